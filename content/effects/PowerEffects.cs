/*
 * Builds the templates for what the heroes' powers leave in the world, each paired in All with a
 * count of ready copies. The little Rasko is a real physical body that bounces about and hits
 * foes; the others are only to be seen and heard. Scatter makes the bursts that happen once, such
 * as the scraps of a vanished avatar, while Notes streams on and follows its target. ComesAndGoes
 * gives the particles their common way to grow and shrink, and TakeOverEffects uses it too.
 */
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Effects of the heroes' powers: little Raskos, hummed notes, ice, and the sparks of a shot of light.
public static class PowerEffects
{
    /// <summary>
    /// TumblingAvatar asks for AvatarGone by name when an avatar ends, so this effect must stay in
    /// the list below.
    /// </summary>
    public const string Avatar = "RaskoAvatar", AvatarGone = "AvatarGone", Healing = "BonusHeal", Frost = "Frost", Thaw = "Thaw", Sparks = "SoulSparks";

    /// <summary>
    /// The size scales only the drawing. The radius sets the solid body and also how far the
    /// drawing is lowered, here by 1.9, so that its feet stay near the bottom of the circle.
    /// </summary>
    const float AvatarSize = 0.62f, AvatarRadius = 1.4f;

    /// <summary>
    /// One material serves all avatars, so a change at run time would alter every one of them.
    /// Without friction they slide on instead of being braked by the ground.
    /// </summary>
    static readonly PhysicsMaterial springy = new() { Name = "Avatar", friction = 0, bounce = 0.62f };

    /// <summary>
    /// Each read makes a new curve, so no effect can alter that of another. A particle of size 1.5
    /// starts at 0.3, is full after a fifth of its life, and ends at 0.
    /// </summary>
    public static Curve ComesAndGoes => new(new CurveKey(0, 0.2f), new(0.2f, 1), new(0.7f, 0.9f), new(1, 0));

    /// All power effects, each with the number of copies that are kept ready.
    public static (SceneObject Effect, int Ready)[] All =>
    [
        (LittleRasko(), 20),
        (Scatter(AvatarGone, "effects/bit-rasko", 5, "Avatar_Gone").Child(Effects.AirPuff()), 12),
        (Scatter(Sparks, "fight/spark", 4), 12),
        (Notes(), 4),
        (Template(Frost).With<SoundOnEnable>(s => s.sound = "Power_Freeze").Child("Ice", o => o.At(0, 0, -0.3f).Drawn("powers/frost"))
            .With<ClipPlayer>(p => p.clip = Freezing), 6),
        (Scatter(Thaw, "powers/splinter", 12, "Power_Thaw", up: 3), 6),
    ];

    /// <summary>
    /// The ice starts wide and almost flat, shoots up past its height within 0.1 seconds, and
    /// settles at 1.05 by 1.1.
    /// </summary>
    static Clip Freezing => new ObjectClip("Freeze", 0.2f).Scale("Ice", (0, 0.8f, 0.1f), (0.1f, 0.95f, 1.25f), (0.2f, 1.05f, 1.1f));

    /// <summary>
    /// Two circles do different work: the solid one of 1.4 bounces off the world, and the trigger
    /// of 2.2 on the "Blow" child hits foes, so a blow lands before the bodies touch.
    /// TumblingAvatar comes last because GetBelow finds the FightCollider only once that child
    /// exists. The rotation is frozen, so the tumbling comes from the drawing and not from physics.
    /// </summary>
    static SceneObject LittleRasko() => Template(Avatar).OnLayer(Layers.Projectile)
        .With<RigidBody>(b =>
        {
            (b.GravityScale, b.Drag) = (9, 0.5f);
            (b.Frozen, b.Interpolated) = (Freeze.Rotation, true);
        })
        .With<CircleCollider>(c => (c.radius, c.Material) = (AvatarRadius, springy))
        .With<ChangeTransformRigidbodyRandom>(r => (r.changeTransform, r.minScaleRatio, r.maxScaleRatio) = (true, 0.85f, 1.1f))
        .With<SoundOnEnable>(s => s.sound = "Avatar_Out")
        .Child("Graphics", o => o.At(0, -AvatarRadius - 0.5f, -0.2f).Scaled(AvatarSize, AvatarSize).Shows("Rasko", "Tumble"))
        .Child("Blow", o => o.OnLayer(Layers.PlayerFightCollider).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2.2f, true))
            .With<FightCollider>(f =>
            {
                (f.powerUpDamage, f.generatePowerup) = (true, false);
                (f.stayCooldown, f.overrideForceValue) = (0.04f, new(70, 0));
            }))
        .With<TumblingAvatar>(a => (a.hitCollider, a.fxOnGone) = (a.GetBelow<FightCollider>(true), AvatarGone));

    /// <summary>
    /// The source follows its target, but the notes live in world space and stay where they were
    /// hummed.
    /// </summary>
    static SceneObject Notes() => Template(Healing).With<FollowPosition>().With<ParticleSystem>(p =>
    {
        (p.inWorldSpace, p.rate) = (true, 5);
        (p.sprites, p.order) = ([Drawings.Art("powers/note")], 3);
        (p.shape, p.radius) = (ParticleShape.Circle, 2.6f);
        (p.startSpeed, p.gravity) = (new(0.5f, 2), new(0, 7, 0));
        // Positive gravity lifts the notes: from 0.8 to 1.1 seconds of life give a rise of about
        // 2.2 to 4.2 units, apart from their start speed.
        p.lifetime = new(0.8f, 1.1f);
        (p.startSize, p.startAngle, p.sizeOverLife) = (new(1.2f, 1.8f), new(-20, 20), ComesAndGoes);
    });

    /// <summary>
    /// The rate is 0, so one burst at time 0 emits all the pieces. They outlive the 0.1 seconds of
    /// the system by far, up to 0.65 seconds, so the object must not go when the duration ends.
    /// `up` lifts only the pieces, not the object.
    /// </summary>
    static SceneObject Scatter(string name, string art, int number, string sound = "", float up = 0) => Template(name)
        .With<StopAndDestroyParticuleEmit>().With<SoundOnEnable>(s => s.sound = sound)
        .Child("Pieces", o => o.At(0, up, -0.3f).With<ParticleSystem>(p =>
        {
            (p.loops, p.duration) = (false, 0.1f);
            (p.rate, p.bursts, p.sprites) = (0, [new(0, number)], [Drawings.Art(art)]);
            (p.shape, p.radius) = (ParticleShape.Circle, 1.2f);
            (p.startSpeed, p.gravity, p.drag) = (new(8, 18), new(0, -30, 0), 3);
            (p.lifetime, p.startSize, p.startAngle) = (new(0.4f, 0.65f), new(0.9f, 1.5f), new(0, 360));
            (p.angularVelocity, p.sizeOverLife) = (new(-400, 400), ComesAndGoes);
        }));
}
