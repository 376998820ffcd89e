/*
 * Builds the effects of blows, breakages and foes' ends, and offers its builders to other effect
 * classes. Effect makes the root, and the extension methods after it each add one layer and return
 * the effect, so that a whole effect reads as a chain. The layers come down to Emits, which sets
 * up a single burst and lets the caller change it. Explosion and Sweep also carry attack boxes.
 * CharacterEffects reads All to bundle the effects, to list them and to keep copies ready.
 */
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Effects of hits. They are gold when a hero hits a foe, red when a foe hits a hero, and blue when a blow is blocked.
/// They are made to fly to the right; the game mirrors them, and sizes them by the damage.
public static class FightEffects
{
    /// <summary>
    /// Other classes ask for these effects by name, as the winged beetle does with Burrow when his
    /// dive ends in the ground.
    /// </summary>
    public const string ArmourBreak = "ArmourBreak", FoeGone = "FoeGone", ShotBurst = "ShotBurst", Burrow = "Burrow", Knock = "Knock",
        HandOver = "HandOver", Steam = "Steam", SlugGone = "SlugGone";
    public const string CrateBreak = "CrateBreak", TwigBreak = "TwigBreak", Spores = "Spores", Wither = "Wither";

    /// <summary>
    /// Emits gives this order to each layer first. Flare goes one higher, to lie on top of the
    /// rest, while Mound and Cloud go back to 0 and use DustOffset instead.
    /// </summary>
    const int FrontOrder = 5;                       // in front of all characters
    const float DustOffset = 0.02f;                 // units: dust that lingers is in front of the foe who raised it, and behind heroes

    static readonly Color Gold = Color.Hex("#ffd95e"), Red = Color.Hex("#ff5a64"), Cream = Color.Hex("#fff6dc"), Tin = Color.Hex("#9fdcff");

    /// All fight effects, each with the number of copies that are kept ready.
    public static (SceneObject Effect, int Ready)[] All =>
    [
        (Effect("HitByPlayer").Flare("spark", 5.6f).Splinters(Gold, 5, 14, speed: 95), 16),
        (Effect("HitByPlayerHeavy").Flare("spark", 5, 0.2f).Ring(9).Splinters(Gold, 8, 16, speed: 66, size: 0.5f), 8),
        (Effect("HeroHitByEnemy").Flare("ouch", 2.8f, 0.22f).Splinters(Red, 4, 10, speed: 42, size: 0.35f), 8),
        (Effect("HitByPlayer_Defend").Flare("clang", 14, 0.28f).Splinters(Tin, 4, 8, speed: -80), 6),
        (Effect(ArmourBreak, "Armour_Break").Ring(15).Pieces("fight/shard", 9, size: 1.5f).With<CharacterFX>(fx => fx.offset = new(0, 5.5f, -0.2f)), 4),
        (Effect(FoeGone, "Enemy_Death").Ring(12).Cloud(12, size: 3.4f).Pieces("effects/leaf-2", 8, size: 1), 8),
        (Effect(ShotBurst).Cloud(5, size: 1.5f).Pieces("fight/berry", 5, size: 0.5f), 8),
        (Effect(Burrow, "Foe_Burrow").Mound().Cloud(5, size: 2).Pieces("fight/clod", 9, size: 0.9f)
            .With<CharacterFX>(fx => fx.startPosition = CharacterFX.StartPosition.OnGround), 6),
        (Effect(Knock, "Thing_Struck").Flare("spark", 4), 4),
        (Effect(CrateBreak, "Crate_Break").Cloud(7, size: 2.4f).Pieces("boughs/splinter", 10, size: 2.2f), 2),
        (Effect(TwigBreak, "Twig_Break").Cloud(6, size: 2.6f).Pieces("boughs/splinter", 7, size: 2), 3),
        (Effect(Spores, "Spring_Bounce").Ring(9).Cloud(8, size: 1.6f).With<CharacterFX>(), 4),
        (Effect(Wither).Cloud(6, size: 1.8f).Pieces("effects/leaf-2", 3, size: 1), 2),
        (Effect(HandOver, "Tool_Take").Ring(8).With<CharacterFX>(fx => fx.offset = new(0, 3, -0.2f)), 2),
        (Effect(Steam).Cloud(7, size: 1.5f).With<CharacterFX>(fx => fx.offset = new(0, 5.6f, -0.2f)), 3),
        (Effect(SlugGone, "Slug_Gone").Cloud(5, size: 1.6f).Tuned<StopAndDestroyParticuleEmit>(s => s.delayToDestroy = 1)
            .Child("Slug", o => o.Shows("EmberSlug", "Death")), 8),
        (Explosion(), 2),
        (Sweep(), 1),
        .. FoeEffects.All,
    ];

    // These two effects hurt. A character's clip starts them, and their hits count as his.
    static SceneObject Explosion()
    {
        // Ring takes a width and the attack box a radius, so 2 * Radius keeps the ring one with
        // the area that hurts. The box is switched off after 0.15 seconds, halfway through a clip
        // of 0.3.
        const float Radius = 5, Hurts = 0.15f;      // units, seconds
        return Effect(AnimationEventsHandler.ExplosionFx, "Enemy_Hit_Ground").Ring(2 * Radius).Cloud(12, size: 3).Pieces("fight/clod", 9, size: 0.9f)
            .Child("Blast", blast => blast.AddAttackBox(Radius))
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Blast", 2 * Hurts).Switch("Blast", (0, true), (Hurts, false)));
    }

    static SceneObject Sweep()
    {
        // The box sits at Reach - Width = 4.6 and has a radius of 2.4, so its outer rim lies
        // exactly at 7, the edge of the square.
        const float Reach = 7, Width = 2.4f;
        var square = new Mesh { Name = "Sweep" };
        Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        // Stretches the unit square to one around the origin: corner (1, 0) becomes (7, -7). The
        // plain corners still serve as texture coordinates below.
        square.SetVertices([.. corners.Select(corner => ((2 * corner - Vector2.One) * Reach).WithZ(0))]);
        square.SetUv(corners);
        // Two triangles that share the diagonal from corner 0 to corner 2.
        square.SetTriangles([0, 1, 2, 0, 2, 3]);
        // Has to follow SetVertices, because the bounds are fitted to those corners.
        square.FitBounds();
        // Starts from Template and not from Effect, as there are no particles here whose end could
        // be waited for; PlayerAttackFx has the duration.
        return Template(AnimationEventsHandler.SweepFx)
            .With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial, m.order) = (square, new("Sweep") { Name = "Sweep" }, FrontOrder))
            .Child("Arm", arm => arm.Child("Edge", edge => edge.At(Reach - Width, 0).AddAttackBox(Width)))
            .With<PlayerAttackFx>(s =>
            {
                (s.renderers, s.colliderArm) = ([s.Get<MeshRenderer>()], s.Transform.Find("Arm"));
                (s.duration, s.endUv) = (0.3f, 1);
                // The gold starts to fade at 0.7 of the sweep, which is 0.21 of its 0.3 seconds.
                s.colorOverTime = new(new(0, Cream), new(0.7f, Gold), new(1, Gold.WithAlpha(0)));
            });
    }

    /// <summary>
    /// A kinematic body is moved by its transform and not by forces, and a trigger reports what it
    /// touches without pushing it. So the box can follow the effect and strike without shoving
    /// anybody.
    /// </summary>
    static void AddAttackBox(this SceneObject o, float radius) => o.OnLayer(Layers.PlayerFightCollider).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius, true)).With<FightCollider>();

    /// <summary>
    /// Comes first in a chain, since later calls build on it: SlugGone tunes the
    /// StopAndDestroyParticuleEmit that is added here.
    /// </summary>
    public static SceneObject Effect(string name, string sound = "")
    {
        var effect = Template(name).With<StopAndDestroyParticuleEmit>();
        return sound == "" ? effect : effect.With<SoundOnEnable>(s => s.sound = sound);
    }

    /// <summary>
    /// Puts the burst on a child of its own, so that an effect can have several. Emits alone works
    /// on the object it is given, which is how Flare stays on the root.
    /// </summary>
    public static SceneObject Burst(this SceneObject effect, string name, string art, int number, Action<ParticleSystem> set) =>
        effect.Child(name, o => o.Emits(art, number, set));

    /// <summary>
    /// With no rate and no loop, the particles all come from the one burst at time 0. The caller's
    /// settings run last and so win over these; Ring sets no speed and therefore stays where it is.
    /// </summary>
    static SceneObject Emits(this SceneObject o, string art, int number, Action<ParticleSystem> set) => o.With<ParticleSystem>(p =>
    {
        (p.loops, p.duration) = (false, 0.05f);
        (p.rate, p.bursts, p.order) = (0, [new(0, number)], FrontOrder);
        (p.sprites, p.shape, p.startSpeed) = ([Drawings.Art(art)], ParticleShape.Circle, 0);
        set(p);
    });

    // A flare that is there at once, and soon gone. It is on the root, so that the effect's other parts are mirrored with it.
    public static SceneObject Flare(this SceneObject effect, string art, float size, float seconds = 0.18f) => effect.Emits("fight/" + art, 1, p =>
    {
        (p.lifetime, p.startSize, p.startAngle, p.order) = (seconds, size, new(-40, 40), FrontOrder + 1);
        p.sizeOverLife = new(new CurveKey(0, 0.55f), new(0.22f, 1), new(0.5f, 0.9f), new(1, 0));
    });

    public static SceneObject Ring(this SceneObject effect, float size) => effect.Burst("Ring", "fight/ring", 1, p =>
    {
        (p.lifetime, p.startSize) = (0.26f, size);
        // The ring reaches its full size only at the end: one of size 9 starts at 2.7 and is at
        // 7.2 after about a third of its life.
        p.sizeOverLife = new(new CurveKey(0, 0.3f), new(0.35f, 0.8f), new(1, 1));
        // Stays fully visible for the first 0.4 of its life and fades while it still grows.
        p.colorOverLife = new(new(0.4f, Color.White), new(1, Color.White.WithAlpha(0)));
    });

    static SceneObject Mound(this SceneObject effect) => effect.Burst("Mound", "fight/mound", 1, p =>
    {
        (p.lifetime, p.startSize) = (0.6f, 6);
        (p.radius, p.order, p.sortingOffset) = (0, 0, DustOffset);
        // The mound shoots up a little too far, to 6.6 units, settles at 6 and then sinks away.
        p.sizeOverLife = new(new CurveKey(0, 0.8f), new(0.12f, 1.1f), new(0.55f, 1), new(1, 0));
    });

    // Splinters fly the way the blow went, or back if `speed` is negative. A harder blow makes more of them.
    static SceneObject Splinters(this SceneObject effect, Color color, int least, int most, float speed, float size = 0.7f) =>
        effect.Burst("Splinters", "fight/streak", least, p =>
    {
        (p.shape, p.angle) = (ParticleShape.Cone, 50);
        (p.startSpeed, p.drag, p.stretch) = (new(speed / 2, speed), 7, 0.03f);
        (p.lifetime, p.startSize, p.startColor, p.otherColor) = (new(0.2f, 0.36f), new(0.7f * size, 1.3f * size), color, Cream);
        p.sizeOverLife = new(new CurveKey(0, 1), new(0.6f, 0.8f), new(1, 0));
        // Aims the cone to the side, the way effects fly here, whereas Pieces leaves its cone
        // unturned. A speed of -80 gives speeds from -40 to -80, and so the splinters go back.
        p.Transform.LocalAngle = -90;
        // The component sits on the root but steers the child's particles. Its lower limit is the
        // number that the burst already has, so damage can only add splinters.
        effect.With<ChangeParticleSystem>(c => c.particleSysAndParam = [new() { particleSystem = p, minBurst = least, maxBurst = most }]);
    });

    /// <summary>
    /// The size is the upper limit: 1.5 gives pieces from 1.05 to 1.5.
    /// </summary>
    public static SceneObject Pieces(this SceneObject effect, string art, int number, float size) => effect.Burst("Pieces", art, number, p =>
    {
        (p.shape, p.angle) = (ParticleShape.Cone, 80);
        (p.startSpeed, p.gravity, p.drag) = (new(16, 32), new(0, -70, 0), 1.5f);
        p.lifetime = new(0.55f, 0.8f);
        (p.startSize, p.startAngle, p.angularVelocity) = (new(0.7f * size, size), new(0, 360), new(-500, 500));
        p.sizeOverLife = new(new CurveKey(0, 1), new(0.8f, 1), new(1, 0));
    });

    /// <summary>
    /// The size also sets how far the dust spreads: at 3 the puffs measure 1.8 to 3, start within a
    /// radius of 1.5 and fly off at 3 to 15, until the strong drag slows them.
    /// </summary>
    public static SceneObject Cloud(this SceneObject effect, int number, float size) => effect.Burst("Cloud", "effects/dust-1", number, p =>
    {
        (p.radius, p.startSpeed) = (size / 2, new(size, 5 * size));
        (p.drag, p.gravity) = (6, new(0, 6, 0));
        (p.order, p.sortingOffset) = (0, DustOffset);
        p.lifetime = new(0.35f, 0.6f);
        (p.startSize, p.startAngle, p.angularVelocity) = (new(0.6f * size, size), new(0, 360), new(-120, 120));
        p.sizeOverLife = new(new CurveKey(0, 0.7f), new(0.2f, 1), new(1, 0));
    });
}
