/*
 * Adds the Underworld light to the pack: its tuning as a resource, then the four shots and the
 * light as bundles, all named from that tuning. Make builds the light's root with its physics,
 * sounds and clips, and gathers them in a SoulReferences component. AddColliders and Show then
 * hang the children under the root and fill in the remaining fields of that same component. The
 * ground sensor is attached last, since AddColliders has to create it first.
 */
using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// In the Underworld, each hero's light hangs over him on a thread. Only the light can be hurt, and it shoots.
public sealed class UnderworldSoul : ContentPart
{
    /// <summary>
    /// Shared by the solid ball and the hurt box, and it also places the ground sensor at the
    /// ball's lowest point, so the three stay in line when it changes.
    /// </summary>
    public const float Radius = 1.7f;               // units

    /// <summary>
    /// Without friction the ball slides along walls and ground instead of catching on them.
    /// </summary>
    static readonly PhysicsMaterial smooth = new() { Name = "Soul", friction = 0 };

    /// <summary>
    /// Makes a new object on each read. Fields not set here, such as baseGravity and soulTag, keep
    /// the class's own values, and Make and AddColliders read both. Gravity values are negative, so
    /// maxGravity = -42 pulls harder than groundedGravity = -25. The jump ratio falls in a line
    /// from 1 to 0.3, which makes 0.65 halfway.
    /// </summary>
    public static UnderworldSoulParam Tuning => new()
    {
        anchorDistance = 10,
        elasticJumpAnchorDistance = 15,
        arrowIconDist = 6,
        groundedGravity = -25,
        normalDrag = 4,
        defaultForceFromPlayerRatio = 0.3f,
        forceFromPlayerRatioOnGround = 0.3f,
        forceFromPlayerRatioOnAir = 0.35f,
        forceFromPlayerRatioDash = 0.4f,
        forceFromPlayerRatioOnElasticPlatform = 0.4f,
        forceFromPlayerRatioApplySimilarForces = 0.42f,
        shootButton = ActionId.Attack,
        stopMovingButton = ActionId.Heavy_Attack,
        shootCD = 0.16f,
        shootCD_BR = 0.7f,
        shootCD_PW = 0.55f,
        shootDuration = 0.3f,
        holdButtonToJump = true,
        holdButton = ActionId.Jump,
        cancelJump = ActionId.Grab,
        changeDirectionSpeed = 9,
        jumpDuration = 0.55f,
        jumpForce = 100000,
        jumpForceRatio = Curve.Line(0, 1, 1, 0.3f),
        jumpNoMoveDuration = 0.15f,
        fxOnJump = "AirPuff",
        glideInSpeed = 0.07f,
        glideOutSpeed = 0.5f,
        maxScale = 2.2f,
        maxGravity = -42,
        UnderworldSoulBundle = "UnderworldSoul",
        SoulProjectileRaskoKingBundle = "SoulSpark",
        SoulProjectileYestinBundle = "SoulRibbon",
        SoulProjectileBorrakBundle = "SoulBlob",
        SoulProjectilePellwinBundle = "SoulSeekers",
    };

    public override void Add(Pack pack)
    {
        // Read once and kept, so the registered resource and the templates are made from the same
        // instance.
        var tuning = Tuning;
        pack.AddResource(GlobalParam.UNDERWORLD_SOUL_PARAM_NAME, tuning);
        // The bundle path comes from the template's own name, and those names come from the
        // tuning, so renaming one there moves both together.
        foreach (var made in SoulShots.Four(tuning).Append(Make(tuning))) pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, made.Name), made);
    }

    static SceneObject Make(UnderworldSoulParam tuning)
    {
        // The order of the components matters: PlayerSoulSounds and SoulReferences look up others
        // on the same object, which must have been added before them. The slide sound's volume
        // grows with speed, from silent at 0 to full at 25, so speed 10 gives 0.4.
        var soul = Template(tuning.UnderworldSoulBundle).OnLayer(Layers.Soul)
            .With<RigidBody>(b =>
            {
                b.GravityScale = tuning.baseGravity;
                (b.Drag, b.AngularDrag, b.Interpolated) = (tuning.normalDrag, 50, true);
            })
            .With<SpringJoint>(j => (j.frequency, j.dampingRatio) = (2.5f, 0.5f))
            .With<PlaySoundAndChangeVolume>(s => (s.volumeDependingOnSpeed, s.fadeOutTime) = (Curve.Line(0, 0, 25, 1), 0.2f))
            .With<PlayerSoulSounds>(s => s.soundDuringSlide = s.Get<PlaySoundAndChangeVolume>())
            .With<ClipPlayer>(p => (p.clip, p.clips) = (Floating, [Straining]))
            .With<SoulReferences>(s => (s.rigid, s.joint, s.sounds, s.animationComp, s.fxOnDeath) =
                (s.Get<RigidBody>(), s.Get<SpringJoint>(), s.Get<PlayerSoulSounds>(), s.Get<ClipPlayer>(), HeroSpawnLights.Twinkle));
        var parts = soul.Get<SoulReferences>();
        AddColliders(soul, parts, tuning);
        Show(soul, parts);
        // Must follow AddColliders, which sets underSoulColList; earlier, the field would not yet
        // hold the sensor.
        return soul.With<AttachToRegisterControllers>(a => a.colliderCheck = parts.underSoulColList);
    }

    static void AddColliders(SceneObject soul, SoulReferences parts, UnderworldSoulParam tuning)
    {
        // Two circles of one size with separate duties: the ball is solid and collides, while the
        // hurt box is a trigger that only takes hits from the two layers in its mask.
        soul.Child("Ball", o => o.OnLayer(Layers.Soul).Tagged(tuning.soulTag).With<CircleCollider>(c => (c.radius, c.Material) = (Radius, smooth)))
            .Child("HurtBox", o => o.OnLayer(Layers.PlayerDamageReceiver).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (Radius, true))
                .With<DamageReceiver>(r => r.shouldBeHitBy = LayerMask.Of(Layers.DamageToPlayer, Layers.Projectile)));
        // Sits on the ball's lowest point with radius 0.7, so it reaches 0.7 units below the ball
        // and notices ground just before or during contact. Both tests are off because ground is
        // neither a player nor controlled by one.
        parts.underSoulColList = new SceneObject("Below", soul.Transform).OnLayer(Layers.Soul)
            .With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (0.7f, new(0, -Radius), true))
            .With<CollidingEnumerator>(e =>
                (e.mask, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.SoulGround), false, false))
            .Get<CollidingEnumerator>();
    }

    static void Show(SceneObject soul, SoulReferences parts)
    {
        // The sprites stand in the order of Cast.Heroes, so an index into one fits the other. The
        // invariant lower case keeps the file names the same under any system language.
        parts.spritePerPlayer = [.. Cast.Heroes.Select(hero => Drawings.Art("roots/lights/" + hero.ToLowerInvariant()))];
        // Both clips address the sprite by the path "Looks/Light", so these two names must not
        // change without them. The sprite itself is not set here.
        soul.Child("Looks", looks => parts.spriteRend = new SceneObject("Light", looks.Transform).At(0, 0, -0.3f).Scaled(0.85f, 0.85f)
            .With<SpriteRenderer>().Get<SpriteRenderer>())
            .Child("Colours", colours => colours.Tagged("ColorChange")
                .Child("Halo", o => o.At(0, 0, 0.1f).Scaled(1.2f, 1.2f).Drawn("souls/halo", Color.White.WithAlpha(0.6f)))
                .Child("Sparks", o => o.With<ParticleSystem>(p => HeroSpawnLights.MakeTrail(p, 2, 0.15f))))
            .Child("Thread",
                o => o.With<LineRenderer>(l =>
                    (l.width, l.color) = (0.28f, Gradient.Between(Color.Hex("#fff4c0"), Color.Hex("#9ff3dc").WithAlpha(0.7f))))
                .With<AdaptLineRendererToBone>(a => (a.boneName, a.setZToValue, a.zValue) = ("Bone_Projectile", true, 0.15f)));
        parts.shootArrow = Arrow("Aim", soul.Transform);
        // Scaled to nothing, so the jump arrow inside stays hidden until the mover grows. It must
        // exist before the next line, which uses it as parent.
        parts.JumpArrowMover = new SceneObject("Sling", soul.Transform).Scaled(0, 0).Transform;
        parts.JumpArrow = Arrow("Arrow", parts.JumpArrowMover);
    }

    /// <summary>
    /// Starts fully transparent; an arrow shows only once its alpha is raised.
    /// </summary>
    static SpriteRenderer Arrow(string name, Transform parent) => new SceneObject(name, parent).At(0, 0, -0.35f)
        .Drawn("powers/aim", Color.White.WithAlpha(0)).Get<SpriteRenderer>();

    /// <summary>
    /// Width and height trade places between 0.88 and 0.82, around the light's own scale of 0.85,
    /// and the last key repeats the first to close the loop.
    /// </summary>
    static Clip Floating => new ObjectClip("PlayerSoul_Charge", 2, loops: true)
        .Scale("Looks/Light", (0, 0.88f, 0.82f), (1, 0.82f, 0.88f), (2, 0.88f, 0.82f)).Turn("Looks/Light", (0, -4), (1, 4), (2, -4));

    /// <summary>
    /// The same idea squashed flat and quick: a shiver of 3 degrees each way, about eight times a
    /// second.
    /// </summary>
    static Clip Straining => new ObjectClip("PlayerSoul_Idle", 0.12f, loops: true)
        .Scale("Looks/Light", (0, 1.05f, 0.66f), (0.06f, 1.1f, 0.62f), (0.12f, 1.05f, 0.66f)).Turn("Looks/Light", (0, -3), (0.06f, 3), (0.12f, -3));
}
