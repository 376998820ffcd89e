namespace Brondelix.Content;

// What switches do to things, and to how they look.
public sealed partial class LogicYard
{
    Action[] ObjectStations => [MovedPlatform, RaisedGate, Floating, CrateThroughLedge, Raining, Removed, Chased, Spun, Grown, RandomTilt, PinnedToScreen];
    Action[] PictureStations => [Enabled, Faded, Swapped, Kindled, Sparks, Animated, AnimatorParameter, BlurredFigure, AmbienceChange];

    static SceneObject AppleSlice(float x, float y = 10) => At("Slice", x, y, 0.5f).Drawn("orchard/things/star-slice");

    void MovedPlatform()
    {
        float x = BellStation("Platform", "ring, then hop on", out var bell, 64);
        var ferry = WithArt(Shelf("Ferry", x, 5, 12).Tagged(GroundTags.MovingPlatform), "things/swing", x, 5)
            .With<RigidBody>(b =>
            {
                (b.Mass, b.Drag) = (1000, 8);
                (b.GravityScale, b.Frozen, b.Interpolated) = (0, Freeze.Y | Freeze.Rotation, true);
            })
            .With<PlatformMover>(m => m.platformMover_speed = 12).With<RegisterControllers>().With<ApplySimilarForces>();
        var goal = Place("Goal", ferry.Transform.Position.X + 28, ferry.Transform.Position.Y);
        bell.Tuned(s => s.toggle = true).Then(Lamp(x - 10, 22)).Then(ActivableFor<PlatformMoverActivable>(ferry, a => a.target = goal.Transform), after: 1.5f);
    }

    void RaisedGate()
    {
        float x = PlateStation("Mover", "the gate rises", out var plate);
        var gate = At("Gate", x, 0, 0.5f).Drawn("orchard/things/gate");
        plate.Then(ActivableFor<MovingObjectActivable>(gate, a =>
            {
                (a.destination, a.instantMove) = (At("Up", x, 10, 0.5f).Transform, false);
                (a.shouldMoveFromCurrentPos, a.activationMoveSpeed, a.deactivationMoveSpeed) = (true, 14, 30);
            }));
    }

    void Floating()
    {
        float x = PlateStation("Body", "the crate floats", out var plate);
        WithArt(Solid("Lid", x, 19, 12, 2), "things/ledge", x - 5, 20);
        plate.Then(ActivableFor<ChangeRigidbody2DValuesTargetActivable>(Put(Props.Crate(), x, Props.Radius), a =>
        {
            a.newValuesOnActivation = new() { changeGravityScale = true, gravityScale = -2 };
            a.newValuesOnDesactivation = new() { changeGravityScale = true, gravityScale = 9 };
        }));
    }

    void CrateThroughLedge()
    {
        float x = PlateStation("Pass through", "the crate drops", out var plate, 40) + 2;
        plate.Then(ActivableFor<IgnoreCollisionReferenceActivable>(Put(Props.Crate(), x, LedgeHeight + Props.Radius), a => a.myColliders = [Ledge(x)]));
    }

    void Raining()
    {
        float x = PlateStation("By chance", "it rains things", out var plate, 48);
        plate.Then(Place("Rain").Add<SpawnGameObjectRandomActivable>(a =>
        {
            (a.toSpawn, a.toSpawnCount) = ([Fleeting(Props.Apple()), Fleeting(Props.Crate())], 2);
            (a.spawnPeriodMin, a.spawnPeriodMax) = (0.5f, 1);
            a.whereToSpawn = [.. Enumerable.Range(0, 4).Select(i => At("Bough", x + 5 * i, 42).Transform)];
        }));
    }

    void Removed()
    {
        var crate = Put(Props.Crate(), BellStation("Destroy", "gone for good", out var bell), Props.Radius);
        bell.Then(ActivableFor<DestroyActivable>(crate));
    }

    void Chased()
    {
        float x = BellStation("Follow", "it comes along, 5 s", out var bell);
        var follows = ActivableFor<FollowTargetActivable>(AppleSlice(x), a => (a.targets, a.offset, a.speed) = (AllHeroes(), new(0, 16, 0.5f), 16));
        bell.ThenOff(follows).Then(follows).ThenOff(follows, after: 5);
    }

    void Spun()
    {
        float x = PlateStation("Spin", "stand on it", out var plate);
        plate.Then(ActivableFor<RotationActivable>(AppleSlice(x), a => a.rotationSpeed = new(0, 0, -200)));
    }

    void Grown()
    {
        var slice = AppleSlice(BellStation("Tween", "grows and shrinks", out var bell));
        ChangeTransformOverTimeActivable To(float size, float angle) => ActivableFor<ChangeTransformOverTimeActivable>(slice, a =>
        {
            (a.changeScale, a.newScale, a.timeToChangeScale) = (true, new(size, size, 1), 0.6f);
            a.scaleChangeCurve = Curve.Ease(0, 0, 1, 1);
            (a.changeRotation, a.newRot, a.timeToChangeRot) = (true, new(0, 0, angle), 0.6f);
        });
        bell.Then(To(2.2f, -120)).Then(To(1, 0), after: 1.2f);
    }

    void RandomTilt()
    {
        float x = PlateStation("By lot", "tilt and size", out var plate, 54);
        for (int i = 0; i < 3; i++)
            plate.Then(At("Pot", x + 8 * i, 8, 0.5f).Drawn("grabs/pot")
                .Add<RandomizeTransformActivable>(a => (a.angleRandomizer, a.scaleRandomizer) = (25, Curve.Line(0, 0.5f, 1, 2))));
    }

    void PinnedToScreen()
    {
        float x = BellStation("Screen pin", "in the corner, 5 s", out var bell);
        var slice = AppleSlice(x);
        var pin = ActivableFor<SetToScreenPosActivable>(slice, a => (a.follow, a.screenPos) = (true, new(0.9f, 0.8f)));
        bell.Then(pin).ThenOff(pin, after: 5).Then(ActivableFor<MovingObjectActivable>(slice, a => a.destination = At("Home", x, 10, 0.5f).Transform));
    }

    void Enabled()
    {
        float x = PlateStation("Enable", "there and gone", out var plate);
        plate.Then(Enabler(AppleSlice(x)));
    }

    void Faded()
    {
        float x = PlateStation("Fade", "the fern hides it", out var plate);
        AppleSlice(x, 3);
        plate.Then(ActivableFor<SpriteFadingActivable>(At("Fern", x, -0.3f, -0.5f).Scaled(1.6f, 1.6f).Drawn("orchard/plants/fern"),
            a => (a.fadeDuration, a.targetAlpha) = (0.6f, 0.15f)));
    }

    void Swapped()
    {
        float x = PlateStation("Sprite", "pot or apple", out var plate);
        plate.Then(At("Pot", x, 8, 0.5f).Drawn("grabs/pot")
            .Add<ChangeSpriteOnSwitchActivation>(a => (a.offSprite, a.onSprite) = (Drawings.Art("grabs/pot"), Drawings.Art("grabs/apple"))));
    }

    void Kindled()
    {
        float x = PlateStation("Particles", "the heap burns", out var plate);
        At("Heap", x, 0, 0.3f).Scaled(0.7f, 0.7f).Drawn("fight/compost");
        var flames = Put(FightYard.Flames(), x, 1.3f).Tuned<ParticleSystem>(p => (p.emits, p.prewarmed) = (false, false));
        plate.Then(Place("Kindler").Add<ParticuleEmitterActivable>(a => a.childsParticleSystemsToEnable = flames));
    }

    void Sparks()
    {
        float x = BellStation("Effect", "there, and on you", out var bell);
        bell.Then(At("Burst", x, 6).Add<SpawnFxActivable>(a => a.toSpawn = FightEffects.FoeGone))
            .Then(Place("On heroes").Add<SpawnFxActivable>(a =>
            {
                (a.toSpawn, a.spawnType, a.targetReference) = (FightEffects.HandOver, SpawnFxActivable.SpawnFxType.toBone, AllHeroes());
                (a.boneName, a.followBonePosition, a.onlyOnFirstRef) = ("FXbone", true, false);
            }));
    }

    void Animated()
    {
        var slice = AnimatedAppleSlice(BellStation("Animate", "it hops", out var bell));
        bell.Then(ActivableFor<AnimateActivable>(slice, a => a.stateToPlay = "Hop"));
    }

    void AnimatorParameter()
    {
        var slice = AnimatedAppleSlice(PlateStation("Animator", "it rocks", out var plate));
        AnimatorParametersTargetActivable Rocks(bool on) =>
            ActivableFor<AnimatorParametersTargetActivable>(slice, a => (a.parameterToChange, a.newBoolValue) = ("Rocks", on));
        plate.Then(Rocks(true)).ThenOff(Rocks(false));
    }

    void BlurredFigure()
    {
        float x = PlateStation("Blur", "he drifts away", out var plate);
        Ambience.Zone(Ambience.Rain, x, 8, 34);
        plate.Then(ActivableFor<SetToBlurTargetActivable>(Put(Dummy.Make(), x)));
    }

    void AmbienceChange()
    {
        float x = PlateStation("Look", "the night falls", out var plate, 28);
        plate.Then(At("Look", x).Add<ArtSettingActivable>(a => a.artsetting = Ambience.Night));
    }
}
