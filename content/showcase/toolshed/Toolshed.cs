using Tavik.Visual;

namespace Brondelix.Content;

/// The small components that things are made with, one by one: some hold a body back, some follow, some come and go.
public sealed partial class Toolshed() : Yard("Toolshed")
{
    protected override Action[] Stations =>
    [
        Swelling, Drifting, LimitedFall, Followers, Wearing, Touched, VariedCopies, OutOfSight, UnslowedParticles, RoughSteps,
        .. FollowingStations,.. ClipStations,.. FoeStations,.. BoneStations,.. PlayerStations,.. LookStations,.. ViewStations,.. LoadingStations,
            .. HeroStations,.. TrialStations,.. MindStations,
    ];

    static SceneObject Crate(float x, float y) => Put(Props.Crate(), x, y);

    static SceneObject Drawn(string name, float x, float y, string art) => At(name, x, y, 0.5f).Drawn(art);

    static Activable DropAt(SceneObject thing, float x, float y) => Place("Drop").Add<SpawnGameObjectRandomActivable>(a =>
        (a.toSpawn, a.toSpawnCount, a.whereToSpawn, a.triggerOnlyOnce) = ([thing], 1, [At("Bough", x, y).Transform], true));

    void Swelling()
    {
        float x = Station(40, "Swells", "touch the pot") + 20;
        var pot = Zone("Pot", x, 3, 5, 6).Child("Art", o => o.At(0, 0, 0.3f).Drawn("grabs/pot"));
        pot.With<TransformScaler>(t =>
        {
            (t.toScale, t.triggerOnHit, t.colOption) = (pot.Transform.Find("Art"), true, CollisionOptions.Heroes);
            t.tranistionOnHit = new() { transitionInTime = 0.3f, timeWithDesiredScale = 0.6f, desiredScale = new(2, 2, 1), transitionOuTime = 0.8f };
            t.fxToPlayOnhit = FightEffects.Knock;
        });
    }

    void Drifting()
    {
        float x = Station(56, "Drifts", "it takes you along") + 28;
        WithArt(Shelf("Drifting shelf", x, 7, 12).Tagged(GroundTags.MovingPlatform), "things/swing", x, 7)
            .With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true)).With<RegisterControllers>().With<FollowAsSon>()
            .With<BrownianMotionPhysic>(m =>
            {
                (m.move._enablePositionNoise, m.move._positionFrequency, m.move._positionAmplitude, m.move._positionFractalLevel) = (true, 0.3f, 12, 2);
                (m.move._positionScale, m.rotate._enableRotationNoise) = (new(1, 0.4f, 0), false);
            });
    }

    /// Three crates fall from the same height: one freely, one slowly, and one that can't tumble.
    void LimitedFall()
    {
        float x = Station(64, "Held back", "ring: they fall") + 24;
        var bell = When(Bell(x - 14));
        foreach (var (i, held) in ((Action<SceneObject>[])
            [static _ => { }, static crate => crate.With<VelocityLimit>(v => (v.yMin, v.yVelMin) = (true, -8)),
                static crate => crate.With<AngleLimit>(a => a.limitAngle = 10).With<MaxVelocity>(m => m.maxVelocity = 25)])
                .Index())
        {
            var crate = Fleeting(Props.Crate());
            held(crate);
            bell.Then(DropAt(crate, x + 12 * i, 36));
        }
    }

    /// A light floats over the crate, and an arrow points where the crate flies. High up, a slice of fruit moves left and right with the crate.
    void Followers()
    {
        float x = Station(60, "Followers", "throw the crate") + 20;
        var crate = Crate(x, Props.Radius).Get<RigidBody>();
        Drawn("Light", x, 8, "orchard/things/lantern").Scaled(0.4f, 0.4f)
            .With<FollowRigidbody>(f => (f.toFollow, f.followTransform, f.offset) = (crate, true, new(0, 6, 0)));
        var arrow = Drawn("Arrow", x + 6, 14, "orchard/things/star-slice");
        arrow.With<RotateTowardsVelocity>(r => (r.toCheck, r.toRotate, r.rotateSpeed) = (crate, arrow.Transform, 12));
        var (height, depth) = (At("Height", x, 20).Transform, At("Depth", x, 0, 0.5f).Transform);
        Drawn("Over it", x, 20, "orchard/things/star-slice").With<CombinePosition>(c => (c.x, c.y, c.z) = (crate.Transform, height, depth));
    }

    /// A crate that breaks by itself after a while, and leaves dust behind.
    void Wearing()
    {
        float x = Station(48, "Wears out", "ring for a crate") + 24;
        var crate = Props.Crate().With<DestroyOverTime>(d => d.delayBetweenHits = 0.4f)
            .With<SpawnFxOnDisable>(s => (s.fxToSpawn, s.positionToSpawn) = (FightEffects.Wither, s.Transform)).With<DestroyFarFromCam>();
        When(Bell(x - 14)).Then(DropAt(crate, x, 8));
    }

    void Touched()
    {
        float x = Station(44, "Puffs", "walk through") + 14;
        for (int i = 0; i < 3; i++)
        {
            float at = x + 7 * i;
            Zone("Fern", at, 2, 4, 4).Child("Art", o => o.At(0, -2, 0.3f).Drawn("orchard/things/puff"))
                .With<SpawnFxOnTrigger>(s =>
                    (s.fxToSpawn, s.positionToSpawn, s.layerMask) = (FightEffects.Wither, At("Puff", at, 2).Transform, LayerMask.Of(Layers.Player)));
        }
    }

    /// Two rows of copies. In each row, every copy lies or moves a little differently.
    void VariedCopies()
    {
        float x = Station(64, "Never the same", "by lot and by tilt") + 14;
        for (int i = 0; i < 4; i++)
            AnimatedAppleSlice(x + 6 * i).With<PlayAnimationRandom>(p => p.allPossibleAnims = ["Rest", "Rock", "Hop"]).With<RandomTransform>(r => r.isRotate = true);
        for (int i = 0; i < 3; i++)
        {
            var hook = At("Tilted", x + 28 + 6 * i, 6, 0.5f).Turned(60);
            hook.With<SpawnChildGameObject>(s =>
                s.toSpawn = [Template("Hanging pot").Drawn("grabs/pot").With<BlendOrientationFromParent>(b => b.blend = i / 2f)]);
        }
    }

    /// The wheel turns only while it is on screen. The mark under it is for developers, and hidden in play.
    void OutOfSight()
    {
        float x = Station(48, "Out of sight", "it rests unseen") + 24;
        var wheel = At("Wheel", x, 10, 0.5f).Child("Art", o => o.Drawn("orchard/things/star-slice"));
        var turning = wheel.Add<ClipPlayer>(p => p.clip = new ObjectClip("Turn", 4, true).Turn("Art", (0, 0), (4, 360)));
        wheel.With<DisableWhenOffCamera>(d => (d.compToDisable, d.onlyOnStart) = ([turning], false))
            .With<DisableWhenFarFromCamera>(d => d.toDisable = [turning]);
        Drawn("Mark", x, 4, "orchard/things/star-slice").With<HideRenderer>();
    }

    /// Strike at the pot, and time slows down while you aim it; two of the three fountains go on as before.
    void UnslowedParticles()
    {
        float x = Station(70, "Their own time", "strike at the pot") + 24;
        Put(Props.AimedPot(), x, 7);
        Fountain(x + 12);
        Fountain(x + 22).With<ForcePlayParticle>();
        Fountain(x + 32).With<UnscaledParticle>();
    }

    static SceneObject Fountain(float x) => At("Fountain", x, 0, 0.5f).With<ParticleSystem>(p =>
    {
        (p.rate, p.lifetime, p.startSpeed, p.startSize) = (20, 1.2f, 22, new(0.5f, 0.9f));
        (p.angle, p.radius, p.gravity, p.sprites) = (12, 0.5f, new(0, -30, 0), [Drawings.Art("effects/leaf-1")]);
    });
}
