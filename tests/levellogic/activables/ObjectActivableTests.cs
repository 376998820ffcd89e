using Tavik.Visual;
using Brondelix.Content;

/// Activables that move, turn, fade, switch and spawn things.
public class ObjectActivableTests : PlayTest
{
    static Transform Thing(float x = 0, float y = 0) => SceneBuilding.Place("Thing", x, y).Transform;

    static (SceneObject platform, PlatformMoverActivable steering) Ferry(Transform target, bool follows = false)
    {
        var platform = SceneBuilding.Place("Ferry").With<RigidBody>(b => (b.GravityScale, b.Drag) = (0, 5)).With<PlatformMover>(m => m.platformMover_speed = 10);
        return (platform, Wired.To<PlatformMoverActivable>(platform, a => (a.target, a.followMovingTarget) = (target, follows)));
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(240)]
    public void APlatformTravelsToItsGoalAndRestsExactlyThere(int framesASecond)
    {
        var (platform, steering) = Ferry(Thing(12, 9));
        steering.Activate();
        GameLoop.RunFrames(framesASecond, 1.0 / framesASecond);
        Assert.InRange(platform.Transform.Position.Length(), 7, 9);
        GameLoop.RunFrames(2 * framesASecond, 1.0 / framesASecond);
        Assert.True(Same(new Vector3(12, 9, 0), platform.Transform.Position));
        Assert.False(platform.Get<PlatformMover>().Enabled);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APlatformCalledBackOnItsWayTurnsRoundAndTravelsHome(bool follows)
    {
        var (platform, steering) = Ferry(Thing(50), follows);
        steering.Activate();
        Wait(2);
        steering.Deactivate();
        Wait(1);
        Assert.InRange(platform.Transform.Position.X, 9, 14);
        Wait(2);
        Assert.Equal(0, platform.Transform.Position.X, 0.001f);
    }

    [Fact]
    public void APlatformStopsWhenSwitchedOffAndStillFindsItsWayHome()
    {
        var (platform, steering) = Ferry(Thing(50));
        steering.Activate();
        Wait(1);
        steering.Object.Active = false;
        float there = platform.Transform.Position.X;
        Wait(1);
        Assert.Equal(there, platform.Transform.Position.X, 0.1f);
        steering.Object.Active = true;
        steering.Deactivate();
        Wait(3);
        Assert.Equal(0, platform.Transform.Position.X, 0.001f);
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 8)]
    public void OnlyAFollowingPlatformReachesATargetThatMoves(bool follows, float end)
    {
        var target = Thing(10);
        var (platform, steering) = Ferry(target, follows);
        steering.Activate();
        Wait(0.3);
        target.Position = new(8, 0, 0);
        Wait(2);
        Assert.Equal(end, platform.Transform.Position.X, 0.001f);
    }

    [Theory]
    [InlineData(true, true, 3)]
    [InlineData(false, true, 18)]               // the object has only come to 5, but its way back starts at its goal, at 20: after half a second at 4 units a second, it is at 18
    [InlineData(true, false, 5)]
    public void AMovedObjectGoesAtItsSpeedAndMayComeBack(bool fromWhereItIs, bool returns, float expected)
    {
        var thing = Thing();
        var mover = Wired.To<MovingObjectActivable>(thing.Object, a =>
            (a.destination, a.instantMove, a.deactivationMoveSpeed, a.shouldMoveFromCurrentPos, a.DeactivateReturnToStart) = (Thing(20), false, 4, fromWhereItIs, returns));
        mover.Activate();
        Wait(0.5);
        mover.Deactivate();
        Wait(0.5);
        Assert.Equal(expected, thing.Position.X, 0.3f);
    }

    [Theory]
    [InlineData(true, 0, 5, 5)]
    [InlineData(false, 0, 0, 5)]
    [InlineData(false, 0.1f, 5, 0)]
    public void OnlyOneOfSeveralObjectsIsMoved(bool instant, float spacing, float firstEnds, float secondEnds)
    {
        Transform first = Thing(), second = Thing();
        Wired.To<MovingObjectActivable>(first, a => (a.references, a.destination, a.instantMove, a.offsetDelay) = ([first, second], Thing(5), instant, spacing)).Activate();
        Wait(1);
        Assert.Equal((firstEnds, secondEnds), (first.Position.X, second.Position.X));
    }

    [Fact]
    public void LoadingPutsThingsAtTheEndOfTheirWay()
    {
        var thing = Thing();
        var (platform, steering) = Ferry(Thing(7));
        steering.Load();
        Wired.To<MovingObjectActivable>(thing, a => (a.destination, a.instantMove) = (Thing(9), false)).Load();
        var tween = Wired.To<ChangeTransformOverTimeActivable>(thing, a => (a.changeScale, a.newScale, a.timeToChangeScale) = (true, new(3), 5));
        tween.Load();
        Assert.Equal((7, 9, 3, false), (platform.Transform.Position.X, thing.Position.X, thing.LocalScale.X, tween.instant));
    }

    [Theory]
    [InlineData(true, 4)]
    [InlineData(false, -5)]
    public void AFollowerChasesOneMemberUntilItIsCalledOff(bool last, float expected)
    {
        var (follower, many) = (Thing(), new SceneObject().Add<SimpleReference>());
        var follows = Wired.To<FollowTargetActivable>(follower, a => (a.targets, a.speed, a.offset, a.followLastReferenced) = (many, 5, new(1, 0, 0), last));
        follows.Activate();                     // there is nobody to chase yet
        many.AddReference(Thing(-30));
        many.AddReference(Thing(3).Object);
        follows.Activate();
        Wait(1);
        follows.Deactivate();
        Wait(1);
        Assert.Equal(expected, follower.Position.X, 0.2f);
    }

    [Fact]
    public void SpinsAddUpAndEndTogether()
    {
        var thing = Thing();
        var spin = Wired.To<RotationActivable>(thing.Object, a => a.rotationSpeed = new(0, 0, 30));
        spin.Activate();
        spin.Activate();
        Wait(1);
        spin.Deactivate();
        Wait(1);
        Assert.Equal(60, thing.Angle, 2f);
    }

    [Theory]
    [InlineData(2, 45, 2)]
    [InlineData(0, 90, 3)]
    public void ATweenStopsHalfwayAndOneWithoutLengthEndsAtOnce(float seconds, float angle, float size)
    {
        var thing = Thing();
        var tween = Wired.To<ChangeTransformOverTimeActivable>(thing, a =>
        {
            (a.changeRotation, a.newRot, a.timeToChangeRot) = (true, new(0, 0, 90), seconds);
            (a.changeScale, a.newScale, a.timeToChangeScale, a.scaleChangeCurve) = (true, new(3), seconds, new());
        });
        tween.Activate();
        Wait(1);
        tween.Deactivate();
        Wait(2);
        Assert.Equal(angle, thing.Angle, 1.5f);
        Assert.Equal(size, thing.LocalScale.X, 0.05f);
    }

    [Fact]
    public void OnlyTheLastRandomTiltAndSizeAreTakenBack()
    {
        var lot = new SceneObject().Add<RandomizeTransformActivable>(a => (a.angleRandomizer, a.scaleRandomizer) = (20, Curve.Constant(2)));
        lot.Deactivate();                       // changes nothing: a switch may deactivate before it ever activates
        lot.Activate();
        float tilt = lot.Transform.LocalAngle;
        lot.Activate();
        Assert.Equal(4, lot.Transform.LocalScale.X);
        lot.Deactivate();
        Assert.InRange(float.Abs(Angles.ShortestTurn(0, tilt)), 0.01f, 20);
        Assert.Equal(tilt, lot.Transform.LocalAngle, 0.01f);
        Assert.Equal(2, lot.Transform.LocalScale.X);
    }

    [Fact]
    public void AFadeCalledBackTakesAsLongToReturn()
    {
        var sprite = new SceneObject("Below", Thing()).Add<SpriteRenderer>(s => s.color.A = 0.8f);
        var fade = Wired.To<SpriteFadingActivable>(sprite.Transform.Parent.Object, a => a.fadeDuration = 2);
        Wait(2);
        fade.Activate();
        Wait(1);
        Assert.Equal(0.4f, sprite.color.A, 0.02f);
        fade.Deactivate();
        Wait(0.5);
        Assert.Equal(0.6f, sprite.color.A, 0.02f);
        fade.Deactivate();
        fade.Activate();                        // a fade lasts no longer than the previous one ran: that one had no time, so this one ends at once
        Assert.Equal(0, sprite.color.A);
    }

    [Fact]
    public void AnEnablerSwitchesEachKindOfTargetInItsOwnWay()
    {
        var (thing, member) = (new SceneObject(), new SceneObject());
        var (sprite, body, many) = (member.Add<SpriteRenderer>(), member.Add<RigidBody>(), new SceneObject().Add<SimpleReference>());
        many.AddReference(member);
        var enabler = Wired.To<EnableActivable>(thing, a => a.references = [thing, sprite, body, many]);
        Assert.Equal((false, false, true, false, true), (thing.Active, sprite.Enabled, body.IsKinematic, many.Enabled, member.Active));
        enabler.Activate();
        Assert.Equal((true, true, false, true), (thing.Active, sprite.Enabled, body.IsKinematic, many.Enabled));
    }

    [Fact]
    public void AnEnablerWithoutTargetsSwitchesItsOwnObjectOff() => Assert.False(new SceneObject().Add<EnableActivable>().Object.Active);

    [Fact]
    public void EmittersFollowEachSwitchAfterTheDelay()
    {
        ParticleSystem Emitter(bool emits) => new SceneObject("Emitter", Thing()).Add<ParticleSystem>(p => p.emits = emits);
        ParticleSystem listed = Emitter(false), below = Emitter(false), stopped = Emitter(true), referred = Emitter(true);
        var many = new SceneObject().Add<SimpleReference>();
        many.AddReference(referred.Transform.Parent.Object);
        var emitter = new SceneObject().Add<ParticuleEmitterActivable>(a =>
        {
            (a.delay, a.particleSystemToEnable, a.particleSystemToDisable) = (1, [listed, null], [stopped]);
            (a.childsParticleSystemsToEnable, a.childsParticleSystemsToDisable) = (below.Transform.Parent.Object, many);
        });
        emitter.Activate();
        Wait(0.5);
        emitter.Deactivate();
        Assert.False(listed.emits);
        Wait(0.75);
        Assert.Equal((true, true, false, false), (listed.emits, below.emits, stopped.emits, referred.emits));
        Wait(0.5);
        Assert.Equal((false, false, true, true), (listed.emits, below.emits, stopped.emits, referred.emits));
    }

    [Theory]
    [InlineData(3, new[] { 1, 1, 1 })]
    [InlineData(4, new[] { 1, 1, 2 })]
    public void AWaveUsesEveryPlaceOnceBeforeItRepeatsOne(int count, int[] perPlace)
    {
        var rain = new SceneObject().Add<SpawnGameObjectRandomActivable>(a =>
        {
            (a.toSpawn, a.whereToSpawn) = ([SceneBuilding.Template("Drop").With<SpriteRenderer>()], [Thing(1), Thing(2), Thing(3)]);
            (a.toSpawnCount, a.spawnPeriodMin, a.spawnPeriodMax) = (count, 1, 1);
        });
        rain.Activate();
        Wait(1.9);
        rain.Deactivate();
        Wait(2);
        Assert.Equal(perPlace, Scenes.FindAll<SpriteRenderer>().CountBy(drop => drop.Transform.Position.X).Select(place => place.Value).Order());
    }

    [Fact]
    public void AnAnimatorPlaysOnlyAtActivationsAndOnlyStatesThatItHas()
    {
        var graph = new AnimatorGraph().Float("Pose");
        var layer = graph.Layer("Base");
        layer.State("Rest", new ObjectClip("Rest", 1));
        layer.State("Hop", new ObjectClip("Hop", 1));
        var animator = new SceneObject("Looks", Thing()).Add<Animator>(a => a.graph = graph);
        var owner = animator.Transform.Parent.Object;
        var hop = Wired.To<AnimateActivable>(owner, a => a.stateToPlay = "Hop");
        hop.Deactivate();
        Wired.To<AnimateActivable>(owner, a => a.stateToPlay = "Fly").Activate();
        Wait(0.1);
        Assert.True(animator.State().IsName("Rest"));
        hop.Activate();
        Wait(0.1);
        Assert.True(animator.State().IsName("Hop"));

        var pose = Wired.To<AnimatorParametersTargetActivable>(owner, a =>
            (a.paramType, a.parameterToChange, a.setRandomValue, a.randomMaxValue) = (AnimatorParametersTargetActivable.ParameterType.floatType, "Pose", true, 3));
        var drawn = new SortedSet<float>();
        for (int i = 0; i < 40; i++)
        {
            pose.Activate();
            drawn.Add(animator.GetFloat("Pose"));
        }
        Assert.Equal([0f, 1, 2], drawn);
    }

    [Fact]
    public void EachReceiverHearsAllSoundsInTheirOrder()
    {
        var heard = new List<string>();
        Audio.EventFired += (sound, on, _) => heard.Add(on.Name + sound);
        var horn = new SceneObject("A").With<SoundEventTarget>().Child("B", o => o.With<SoundEventTarget>());
        Wired.To<SoundCustomEventTargetActivable>(horn, a => (a.sound, a.additonnalSounds) = ("1", ["2"])).Deactivate();
        Assert.Equal(["A1", "A2", "B1", "B2"], heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnArtSphereGoesOffWithItsCurveUnlessThatIsCutShort(bool isCutShort)
    {
        var sphere = new SceneObject().Add<ArtSettingSphere>(s => s.Enabled = false);
        var look = sphere.Object.Add<ArtSettingActivable>(a =>
            (a.actionType, a.intensityDuringTime, a.changesDuration) = (ArtSettingActivable.ArtSettingActivationType.Sphere, Curve.Line(0, 0, 1, 1), 2));
        look.Activate();
        Wait(1);
        if (isCutShort) look.Deactivate();
        Wait(1.2);
        Assert.Equal(isCutShort, sphere.Enabled);
        Assert.Equal(isCutShort ? 0.5f : 1, sphere.intensity, 0.02f);
    }
}
