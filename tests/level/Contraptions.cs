using Brondelix.Content;

/// Zones, traps, limits on speed and angle, and platforms that need no rider.
public class Contraptions : RideTest
{
    static SceneObject Zone(float size = 200) => SceneBuilding.Place("Zone").OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(size), true));

    static SceneObject Loose(float mass = 1) => SceneBuilding.Template("Loose").With<RigidBody>(b => (b.GravityScale, b.Mass) = (0, mass)).With<CircleCollider>(c => c.IsTrigger = true);

    [Fact]
    public void AHeroSwimsInAnAirZoneUntilItIsSwitchedOff()
    {
        var zone = Zone().With<AirMoveTrigger>(z => z.yForceRatio = 2);
        Tap(KeyCode.J);
        Wait(1);
        Assert.Equal(2, hero.AirMove.yForceRatio);
        zone.Active = false;
        Assert.Null(hero.AirMove);
    }

    [Theory, InlineData(false, 2), InlineData(true, 10)]
    public void AWindBlowsHeavyThingsLessUnlessMassDoesntCount(bool massIndependent, float speed)
    {
        Zone().With<Wind>(w => (w.direction, w.force, w.massIndependent, w.effectOnPlayers) = (Vector2.UnitX, 10, massIndependent, false));
        var body = Put(Loose(mass: 5).With<WindPushable>(), 0, 30).Get<RigidBody>();
        Wait(1);
        Assert.Equal(speed, body.Velocity.X, 0.3f);
    }

    [Fact]
    public void WhenOneOfTwoWindsDropsTheOtherStillBlows()
    {
        var winds = new[] { Zone().With<Wind>(), Zone().With<Wind>() };
        Wait(0.1f);
        winds[0].Active = false;
        Assert.True(hero.IsPushed());
        winds[1].Active = false;
        Assert.False(hero.IsPushed());
    }

    [Fact]
    public void ABeatenFriendDoesntShieldAHeroFromAWind()
    {
        Begin(60, 2);
        party[1].Death(null);
        Zone().With<Wind>();
        Wait(0.1f);
        PassTime(0.5f, () => Assert.True(hero.IsPushed()));
    }

    [Fact]
    public void AFanFreezesUntilThreeSecondsAfterItsLastGust()
    {
        var frost = hero.Object.Add<ReactToFan>(r => (r.controller, r.freeze) = (hero, true));
        for (int gust = 0; gust < 3; gust++)
        {
            frost.Trigger();
            Wait(2.9f);
            Assert.True(hero.Frozen);
        }
        Tap(KeyCode.D, 1);
        Assert.True(!hero.Frozen && At.X > 10);
    }

    [Theory, InlineData(30), InlineData(144)]
    public void ACrusherHurtsOnlyOnItsWayDown(int rate)
    {
        Begin(rate, 1);
        var trap = Put(Hazards.Crusher(16, seconds: 1), 50).GetBelow<CrushTrap>();
        PassTime(0.5f);
        for (int way = 0; way < 4; way++)
        {
            float before = trap.Transform.Position.Y;
            PassTime(0.1f);
            Assert.Equal((way % 2 == 0, way % 2 == 0), (trap.Transform.Position.Y < before, trap.Get<DamageTrigger>().Enabled));
            PassTime(0.9f);
        }
        Drop(50, 0);
        PassTime(2.2f);
        Assert.True(hero.HealthManager.CurrentLife < 100);
    }

    [Fact]
    public void ASpearBushSwitchedOffInMidThrustAimsAgain()
    {
        var bush = Put(Hazards.SpearBush(), 8).Get<SpearBush>();
        Assert.True(GameLoop.RunUntil(() => bush.damageTrigger.Enabled, 1));
        bush.Object.Active = false;
        Drop(16, 0);
        bush.Object.Active = true;
        Wait(1);
        Assert.Equal(92, hero.HealthManager.CurrentLife);
    }

    [Fact]
    public void AMirroredSpearBushFindsHeroesToo()
    {
        Put(Hazards.SpearBush(), 8).Transform.LocalScale = new(-1, 1, 1);
        Wait(1);
        Assert.Equal(92, hero.HealthManager.CurrentLife);
    }

    [Fact]
    public void ACrumblingPlatformLeavesNoInvisibleFloorAndComesBack()
    {
        var field = SceneBuilding.Template("Field").With<AutoDestroyingPlatformHandler>().Child("Stone", o => o.Child("Art").With<BoxCollider>().With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<AutoDestroyingPlatform>(p => (p.myRigid, p.myCollider, p.minLifeTime, p.maxLifeTime, p.shakeTime, p.minDownTime, p.maxDownTime, p.maxAngularVelocityOnDestroy) = (p.Get<RigidBody>(), p.Get<BoxCollider>(), 2, 2, 1, 3, 3, 90)));
        var stone = Put(field, 50, 50).GetBelow<AutoDestroyingPlatform>();
        foreach (var (seconds, isSolid, shows) in new[] { (2.9f, true, true), (0.6f, false, true), (1, false, false), (2, true, true) })
        {
            Wait(seconds);
            Assert.Equal((isSolid, shows), (stone.myCollider.Enabled, stone.Transform.Child(0).Object.Active));
        }
        Assert.Equal((new Vector2(50, 50), 0), (stone.myRigid.Position, stone.myRigid.Angle));
    }

    [Fact]
    public void ABoughWithoutAStopFallsAtItsLimit()
    {
        var bough = Put(Boughs.Tipping(limit: 10), 50, 30).GetBelow<UnstablePlatform>();
        bough.blockAtRotationLimit = false;
        Drop(60, 30.5f);
        Wait(2);
        Assert.True(bough.fallen);
        Wait(10);
        Assert.True(bough == null);
    }

    [Fact]
    public void LimitersCapSpeedAndAngle()
    {
        RigidBody Thrown(SceneObject template, Vector2 speed) => Put(template, 50, 90).Get<RigidBody>().Tuned(b => (b.Velocity, b.Angle) = (speed, -60));
        var capped = Thrown(Loose().With<VelocityLimit>(v => v.yMax = true), new(9, 8));
        var slowed = Thrown(Loose().With<MaxVelocity>().With<AngleLimit>(), new(60, 80));
        Wait(0.1f);
        Assert.True(Vector2.Distance(new(9, 5), capped.Velocity) + Vector2.Distance(new(30, 40), slowed.Velocity) < 0.01f);
        Assert.Equal(-45, slowed.Angle, 0.01f);
    }

    [Fact]
    public void AScalerThatIsTouchedSwellsAndComesBack()
    {
        var swelling = new TransformScaler.Transformation { transitionInTime = 1, desiredScale = new(3), timeWithDesiredScale = 1, transitionOuTime = 2 };
        var zone = Zone(4).With<TransformScaler>(s => (s.triggerOnHit, s.colOption, s.tranistionOnHit) = (true, CollisionOptions.Heroes, swelling));
        foreach (var (seconds, size) in new[] { (0.5f, 2f), (1, 3), (1.5f, 2), (1.5f, 1) })
        {
            Wait(seconds);
            Assert.Equal(size, zone.Transform.LocalScale.X, 0.1f);
        }
    }

    [Fact]
    public void TheBuilderReportsThingsThatWouldNeverWork()
    {
        static IEnumerable<Mistake> Of(SceneObject o) => o.GetAllBelow<IChecked>(true).SelectMany(each => each.SetupMistakes());
        Assert.Empty(Of(Boughs.Brittle()));
        Assert.All([
            Boughs.Brittle().Tagged("Untagged"),
            SceneBuilding.Template("Flea").With<Custom2DController>(c => c.jumpValues = [new(), new() { name = BouncingPlatform.PlainJump }]),
            SceneBuilding.Template("Lift").With<ApplySimilarForces>(),
            SceneBuilding.Template("Wheel").With<RotateAroundPlatform>(),
            SceneBuilding.Template("Twig").Carries(5, GroundTags.AngularGround).With<FallingPlatform>().With<Destructible>().With<DestroyFallingPlatform>(),
        ], (SceneObject wrong) => Assert.Single(Of(wrong)));
    }
}
