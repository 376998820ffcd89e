/*
 * Builds the templates for everything foes set off: fuses, bursts, noise signs, dust and warning
 * rings. All pairs each template with a count of ready copies and builds the templates anew at
 * each read. Most entries start from FightEffects.Effect and chain further parts onto it, while
 * the longer ones have a method of their own. WithBlast makes an effect harmful: it adds a "Blast"
 * child with a trigger, and a clip that switches this child on and soon off again.
 * BurstWarningRing stands apart from the list, since it attaches its ring directly to a given foe
 * and returns the Animator that shows and hides it.
 */
namespace Brondelix.Content;

/// Effects of foes, for example of those that burst or dive.
public static class FoeEffects
{
    /// <summary>
    /// PutOut and Fuse belong to the same poppy: one is shown while the fuse is out, the other
    /// while it burns. Burst is the only one of these four that uses BlastRadius and Damage;
    /// BurrBurst passes its own 3.6 and 10.
    /// </summary>
    public const string Fuse = "PoppyFuse", PutOut = "PoppyPutOut", Burst = "PoppyBurst", BurrBurst = "BurrBurst";
    /// <summary>
    /// Several values differ from the names of their constants, for example "Cross" for
    /// DiggerBeaten, so refer to an effect by its constant and not by a guessed string.
    /// </summary>
    public const string Feathers = "Feathers", Noise = "Noise", RockBreak = "RockBreak", DiggerBeaten = "Cross", MothDust = "MothDust",
        LightThroughBoards = "BoardLight", TorchRing = "HouseLightRing", Tomato = "TomatoSplash";

    /// <summary>
    /// The radius feeds the damage trigger, the size of the flash and the warning ring alike.
    /// Change it here only, so that the ring goes on showing the area that really hurts.
    /// </summary>
    const float BlastRadius = 7.5f, Damage = 15;        // units; points of life that heroes and foes lose
    /// <summary>
    /// The trigger is on from 0 to 0.12 seconds. The clip lasts twice as long, 0.24 seconds, so the
    /// key that switches the trigger off lies well inside it. Smoke and pieces may linger after
    /// that without hurting anybody.
    /// </summary>
    const float DamageTime = 0.12f;                     // seconds

    static readonly Color spark = Color.Hex("#ffe27a"), warning = Color.Hex("#ff5a64");

    /// All foe effects, each with the number of copies that are kept ready.
    public static (SceneObject Effect, int Ready)[] All =>
    [
        (Sparks(), 4),
        (Smoke(), 4),
        (Bang(), 3),
        (FightEffects.Effect(Feathers, "Digger_Plump").Cloud(7, size: 2.4f).Pieces("effects/leaf-1", 14, size: 1.1f), 2),
        (NoiseSign(), 4),
        (FightEffects.Effect(DiggerBeaten, "Digger_Sniff").Cloud(9, size: 3).With<CharacterFX>(fx => fx.offset = new(0, 25, -0.2f)), 3),
        (FightEffects.Effect(MothDust).Burst("Shade", "theatre/dust", 1, p =>
        {
            (p.radius, p.lifetime, p.startSize, p.gravity, p.order) = (0, 0.8f, 30, new(0, -9, 0), 0);
            // The dust reaches full transparency just as its 0.8 seconds end, so it doesn't vanish
            // with a jerk.
            p.colorOverLife = new(new(0, Color.White.WithAlpha(0.7f)), new(1, Color.White.WithAlpha(0)));
        }).With<CharacterFX>(fx => fx.offset = new(0, 11, 0.2f)), 8),
        (FightEffects.Effect(LightThroughBoards).Burst("Glow", "theatre/footlight-glow", 1, p =>
        {
            (p.radius, p.lifetime, p.startSize, p.order) = (0, 1.05f, 26, 0);
            // Times are shares of the lifetime, and values multiply the start size: the glow opens
            // at 13 units, reaches 26 after about 0.95 seconds and swells to about 31 at its end.
            p.sizeOverLife = new(new CurveKey(0, 0.5f), new(0.9f, 1), new(1, 1.2f));
        }).Burst("Mark", "lamp/fall-mark", 1, p =>
        {
            (p.radius, p.lifetime, p.startSize, p.order) = (0, 1.05f, 5, 0);             // 5 units high, the mark is as wide as the area that the Moth's lunge hits
            // The mark grows from 1.5 to its full 5 units in the first 0.21 seconds and then keeps
            // that size, because from then on it has to show the true width of the lunge.
            p.sizeOverLife = new(new CurveKey(0, 0.3f), new(0.2f, 1), new(1, 1));
        }).Pieces("fight/spark", 8, size: 0.9f).With<CharacterFX>(fx => fx.offset = new(0, 0, 0.2f)), 3),
        (Torch.MakeLightRing(TorchRing, radius: 95), 2),
        (FightEffects.Effect(Tomato, "Tomato_Splash").Pieces("theatre/tomato", 8, size: 0.7f).Cloud(4, size: 1.6f), 1),
        (FightEffects.Effect(RockBreak, "Rock_Land").Cloud(8, size: 2.4f).Pieces("burrow/rock-2", 5, size: 1.2f), 4),
        (FightEffects.Effect(BurrBurst, "Burr_Burst").Flare("spark", 7, 0.14f).Ring(9).Cloud(7, size: 2.4f).Pieces("fight/thorn", 9, size: 0.8f)
            .WithBlast(3.6f, damage: 10, new(260, 60)), 4),
    ];

    // A sign over somebody who was loud, so that players without sound notice it too.
    static SceneObject NoiseSign()
    {
        // One particle with radius 0, so the sign appears at an exact spot and not somewhere in a
        // circle. The effect follows the character but ignores his rotation, which keeps the sign
        // upright.
        var heard = FightEffects.Effect(Noise).Ring(14).Burst("Alarm", "creatures/common/alarm", 1, p =>
        {
            (p.radius, p.lifetime, p.startSize) = (0, 1.1f, 3.4f);
            // The sign pops up from about 1 unit to 4.25 after 0.11 seconds, settles at 3.4, and
            // shrinks to nothing in the last 0.17 seconds.
            p.sizeOverLife = new(new CurveKey(0, 0.3f), new(0.1f, 1.25f), new(0.2f, 1), new(0.85f, 1), new(1, 0));
        }).With<CharacterFX>(fx => (fx.offset, fx.follow, fx.applyControllerRotation) = (new(0, 3, -0.2f), true, false));
        // Burst names its child after its first argument, so this "Alarm" must match the one
        // above. Only the sign is lifted by 5, on top of the offset of 3 for the whole effect; the
        // ring stays lower, around the character.
        heard.Transform.Find("Alarm").LocalPosition = new(0, 5, 0);
        return heard;
    }

    /// <summary>
    /// The effect hangs on the bone but takes neither its rotation nor its scale, so a swinging or
    /// stretched bone doesn't distort the sparks. They live in world space and trail behind a
    /// moving poppy. At 14 a second and at most 0.3 seconds of life, only about four are seen at
    /// once.
    /// </summary>
    static SceneObject Sparks() => Template(Fuse)
        .With<BoneFollower>(b => (b.boneName, b.followBoneRotation, b.followBoneScaleXY, b.offset) = ("Bone_Projectile", false, false, new(0, 0, -0.1f)))
        .With<ParticleSystem>(p =>
        {
            (p.inWorldSpace, p.rate, p.order) = (true, 14, 3);
            (p.sprites, p.startColor) = ([Drawings.Art("fight/streak")], spark);
            (p.shape, p.startSpeed, p.gravity, p.stretch) = (ParticleShape.Circle, new(3, 7), new(0, -16, 0), 0.05f);
            (p.lifetime, p.startSize) = (new(0.15f, 0.3f), new(0.25f, 0.5f));
        });

    // Smoke over a poppy whose fuse is out, and a ring that shrinks until the fuse burns again.
    static SceneObject Smoke() => Template(PutOut)
        .With<CharacterFX>(fx =>
            (fx.follow, fx.releaseAtEndOfAnimationAndParticles, fx.applyControllerRotation, fx.offset) = (true, false, false, new(0, 2, -0.2f)))
        .Child("Ring", o => o.Scaled(0.9f, 0.9f)
            .With<SpriteRenderer>(s => (s.sprite, s.order, s.color) = (Drawings.Art("fight/ring"), 3, Color.White.WithAlpha(0.75f))))
        .Child("Smoke", o => o.At(0, 3).With<ParticleSystem>(p =>
        {
            (p.inWorldSpace, p.rate, p.sprites) = (true, 5, [Drawings.Art("effects/dust-1")]);
            (p.startSpeed, p.gravity, p.drag) = (0, new(0, 9, 0), 1.5f);
            (p.lifetime, p.startSize, p.startAngle) = (new(0.6f, 0.9f), new(0.5f, 0.9f), new(0, 360));
            // Each puff swells until 40% of its life and then shrinks to nothing, so it needs no
            // fading colour.
            p.sizeOverLife = new(new CurveKey(0, 0.4f), new(0.4f, 1), new(1, 0));
        }));

    /// <summary>
    /// The flash measures 15 units, the full width of the harmful circle, and the ring gets 17.25.
    /// The offset of 2 equals the height of the warning ring, so both circles share a centre if the
    /// effect starts at the foe's position.
    /// </summary>
    static SceneObject Bang() => FightEffects.Effect(Burst, "Poppy_Bang").Flare("spark", 2 * BlastRadius, 0.16f).Ring(2.3f * BlastRadius).Cloud(16, size: 4)
        .Pieces("fight/berry", 16, size: 0.7f)
        .With<CharacterFX>(fx => fx.offset = new(0, 2, -0.2f))
        .WithBlast(BlastRadius, Damage, new(420, 220));

    // Hurts everybody within the radius, heroes and foes alike.
    static SceneObject WithBlast(this SceneObject effect, float radius, float damage, Vector2 force) => effect
        .Child("Blast", o => o.OnLayer(Layers.DamageToPlayer).With<RigidBody>(b => b.Kind = BodyKind.Kinematic)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius, true))
            .With<DamageTrigger>(t =>
            {
                (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver), damage);
                (t.forceApplied, t.forceDependsOnDir) = (force, true);
            }))
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Blast", 2 * DamageTime).Switch("Blast", (0, true), (DamageTime, false)));

    /// A ring around a foe that is about to burst: everybody inside will be hurt.
    public static Animator BurstWarningRing(SceneObject foe)
    {
        // No transitions are added to this graph, so the ring changes only when somebody plays a
        // state of the returned Animator. The state names, with their odd spelling, are what such
        // a caller has to use.
        var graph = new AnimatorGraph { Name = "ReachOfBurst" };
        var layer = graph.Layer("Base");
        // The ring is also built switched off, so it can't show before this state has run.
        layer.State("Idle", new ObjectClip("Idle", 0.1f).Switch("Ring", (0, false)));
        // The ring overshoots to 1.06, then rests at exactly 1 from 0.4 to 1.6 seconds, where it
        // shows the true radius of 7.5. Two short beats at 1.7 and 1.9 seconds warn that the time
        // is nearly up.
        layer.State("WaitingToExplose", new ObjectClip("Swell", 2).Switch("Ring", (0, true))
            .Scale("Ring", (0, 0, 0), (0.25f, 1.06f, 1.06f), (0.4f, 1, 1), (1.6f, 1, 1), (1.7f, 1.05f, 1.05f), (1.8f, 1, 1), (1.9f, 1.05f, 1.05f),
                (2, 1, 1)));
        // The key at 0 hides the ring at once, so it doesn't stay on over the burst itself.
        layer.State("Explosion", new ObjectClip("Gone", 0.1f).Switch("Ring", (0, false)));
        // As a child of the foe, the ring moves along with him. The Animator sits on this outer
        // object and not on "Ring", because the clips switch "Ring" off and must still be able to
        // switch it on again.
        var circle = new SceneObject("Reach", foe.Transform).At(0, 2, 0.1f);
        return circle.Child("Ring", o => o.Off().Child("Line", line => line.With<LineRenderer>(l =>
        {
            // Forty corners are 9 degrees apart. The straight edges stray from a true circle by
            // only about 0.02 units, far less than the width of the line.
            const int corners = 40;
            (l.inWorldSpace, l.isClosed, l.Count) = (false, true, corners);
            l.width = 0.2f;
            // The last point lies at 351 degrees, and the closed line joins it to the first. A
            // point at 360 would only double the one at 0.
            for (int i = 0; i < corners; i++) l.SetPoint(i, (BlastRadius * Angles.ToDirection(i * 360f / corners)).WithZ(0));
            // Both stops are equal, so no seam shows where the line closes.
            l.color = new(new ColorStop(0, warning.WithAlpha(0.7f)), new ColorStop(1, warning.WithAlpha(0.7f)));
        }))).With<Animator>(a => a.graph = graph).Get<Animator>();
    }
}
