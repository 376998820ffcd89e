using Brondelix.Content;

/// Things with health, and components that help to remove them.
public class Breaking : RideTest
{
    const KeyCode Attack = KeyCode.J;

    readonly List<string> sounds = new();

    public Breaking() => Audio.EventFired += (name, _, _) => sounds.Add(name);

    static SceneObject Pot(float health, Action<Destructible> set = null) => SceneBuilding.Template("Pot").OnLayer(Layers.LevelDesign)
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(3, 6), true))
        .With<Destructible>(d => (d.maxHealth, d.soundOnHit, d.soundOnDestruct, d.soundWhenCantHit) = (health, "Coin_Pick", "Pot_Break", "Thing_Struck")).Tuned(set ?? (_ => { }))
        .With<DestroyOnCollision>(d => (d.collisionType, d.collisionLayer) = (DestroyOnCollision.CollisionType.Trigger, LayerMask.All));

    [Fact]
    public void QuickHitsSoundOnceAndTheLastOneBreaksTheThing()
    {
        var pot = Put(Pot(3), 50).Get<Destructible>();
        int told = 0;
        pot.DestroyedEvent += () => told++;
        for (int i = 0; i < 4; i++) pot.Hit(1, null);
        Assert.False(pot.Get<Collider>().Enabled);
        Wait(0.1f);
        Assert.Equal(["Coin_Pick", "Pot_Break"], sounds);
        Assert.True(told == 1 && pot == null);
    }

    [Fact]
    public void ThingsOnlyPellwinCanBreakThrowOthersBack()
    {
        var pot = Put(Pot(1, d => d.canBeDestroyBy = Destructible.DestructibleByType.OnlyPellwin).OnLayer(Layers.EnemyDamageReceiver), 4).Get<Destructible>();
        Tap(Attack);
        Wait(0.6f);
        pot.Hit(5, null);
        Assert.True(!pot.wasDestroyed && At.X < -1, $"{At.X}");
        pot.Hit(5, Make("Pellwin", new(20, 0, 0)));
        Assert.True(pot.wasDestroyed);
    }

    [Theory, InlineData(30), InlineData(144)]
    public void AHazardHurtsThingsTwiceASecondButABodyNever(int rate)
    {
        Begin(rate, 1);
        var pot = Put(Pot(100), 0).With<RigidBody>(b => b.Kind = BodyKind.Kinematic).Get<Destructible>();
        PassTime(1);
        Assert.Equal(100, pot.currentHealth);
        SceneBuilding.Place("Fire").OnLayer(Layers.DamageToPlayer).With<CircleCollider>(c => c.IsTrigger = true).With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.LevelDesign), 2));
        PassTime(2);
        Assert.Equal(92, pot.currentHealth);
    }

    [Fact]
    public void ARestoredThingHasHealthButNoCollidersAndCanBreakByItself()
    {
        var pot = Put(Pot(2, d => d.autoDestroyAfter = 1).With<RestoreDestructibleAfterDelay>(r => r.restorationDelay = 2), 50).Get<Destructible>();
        Wait(1.1f);
        Assert.True(pot.wasDestroyed);
        Wait(2);
        Assert.True(pot.currentHealth == 2 && !pot.Get<Collider>().Enabled);
    }

    [Fact]
    public void ACrateBreaksUnderAFewBlows()
    {
        var crate = Put(Props.Crate(), 4, Props.Radius);
        int blows = 0;
        for (; blows < 9 && crate != null; blows++)
        {
            hero.RigidB2D.Position = new(crate.Transform.Position.X - 4, 0);
            Tap(Attack);
            Wait(1.5f);
        }
        Assert.InRange(blows, 2, 4);
    }

    [Fact]
    public void ThingsHurtOnlyInFlightAndACrateBreaksOnItsVictim()
    {
        var foe = Put(Dummy.Body(), 50).Get<HealthManager>();
        Put(Props.Apple(), 50, Props.Radius);
        Wait(1);
        float life = foe.CurrentLife;
        Assert.Equal(foe.maxLife, life);
        var crate = Put(Props.Crate(), 42, 5);
        crate.Get<RigidBody>().Velocity = new(40, 0);
        Wait(0.5f);
        Assert.True(foe.CurrentLife == life - 8 && crate == null, $"{foe.CurrentLife}");
    }

    [Fact]
    public void AnAppleGrowsAgainFiveSecondsAfterABlow()
    {
        var apple = Put(Props.Apple(), 4, Props.Radius).Get<RigidBody>();
        Wait(1);
        Tap(Attack);
        Wait(4.8f);
        Assert.True(apple.Position.X > 20);
        Wait(0.8f);
        Assert.Equal(4, apple.Position.X, 0.1f);
    }

    [Fact]
    public void HelpersRemoveThingsInTime()
    {
        var graph = new AnimatorGraph { Name = "Once" };
        graph.Layer("Base").State("Pop", new ObjectClip("Pop", 0.8f));
        SceneObject[] things =
        [
            Put(SceneBuilding.Template("Late").With<DestroyDelay>(d => d.delay = 1), 50),
            Put(SceneBuilding.Template("Played").With<Animator>(a => a.graph = graph).With<DestroyAtEndOfAnimatorState>(d => (d.additionnalAnimState, d.delay) = (["Pop"], 0.2f)), 50),
            Put(Pot(3).With<DestroyOverTime>(d => d.delayBetweenHits = 0.5f), 50),
        ];
        Wait(0.9f);
        Assert.All(things, each => Assert.True(each != null));
        Wait(0.3f);
        Assert.All(things, each => Assert.True(each == null));
    }
}
