/*
 * Builds the stand and the swallow thrown from it as two separate objects that are joined only by
 * a bundle name. `Add` packs the swallow under its own name in lower case, and `Stand` writes the
 * same name into `toThrow` instead of holding the object. If one of the two names changes without
 * the other, the stand asks for a bundle that `Add` didn't pack.
 */
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Yestin's paper swallow: it flies straight, takes finds that hang in webs, and rings bells.
public sealed class PaperSwallows : ContentPart
{
    /// <summary>
    /// Goes into the swallow's `impulseForceRatio` divided by 100, so 60 becomes 0.6.
    /// </summary>
    const float Pace = 60;                              // units a second

    static readonly LayerMask stoppingLayers = LayerMask.Of(Layers.Ground, Layers.EnemyDamageReceiver);

    public override void Add(Pack pack) => pack.Bundle(EnsureBundlePath(AssetBundleType.Gpe, Swallow().Name.ToLowerInvariant()), Swallow());

    /// The stand from which Yestin throws a swallow.
    public static SceneObject Stand() => Crests.Stone<YestinSpecificTrigger>("SwallowStand", CharacterSpecificTrigger.TriggerType.Yestin, glyphAt: 15)
        .Child("Nest", o => o.At(-4.5f, 8.5f))
        .Child("Way", way => way.At(-4.5f, 8.5f, -0.5f).Off().Child(Prompts.AimingArrow(), arrow => arrow.At(0, 4)))
        .Tuned<YestinSpecificTrigger>(y =>
        {
            (y.toThrow, y.toThrowSpawnPos, y.toRotate) =
                (new() { bundleType = AssetBundleType.Gpe, bundleName = Swallow().Name.ToLowerInvariant() }, y.Transform.Find("Nest"),
                    y.Transform.Find("Way"));
            (y.startAnim, y.stopAnim, y.soundOnThrow, y.fxOnEnd, y.angle) = ("SwallowAim", "SwallowThrow", "Swallow_Throw", PickupEffects.PaperCrumpled, 45);
            // `Swallow` names no layers for its `DisableOnTrigger`; the stand supplies them here.
            y.disableProjectileOptions = new() { layers = stoppingLayers };
        });

    /// <summary>
    /// Without gravity and drag, the body neither sinks nor slows by itself. The collider is a
    /// trigger, so it reports what it touches but doesn't bounce off.
    /// </summary>
    static SceneObject Swallow() => Template("PaperSwallow").OnLayer(Layers.Projectile)
        .With<RigidBody>(b => (b.GravityScale, b.Drag, b.Frozen, b.Interpolated) = (0, 0, Freeze.Rotation, true))
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1.1f, true))
        .With<Grabbable>(g => (g.myRigid, g.impulseForceRatio, g.canBeGrabbed) = (g.Get<RigidBody>(), Pace / 100, false))
        .With<DisableOnTrigger>(d => d.toDisable = d.Object)
        .Child("Art", o => o.At(0, 0, -0.3f).Scaled(0.8f, 0.8f).Drawn("statues/swallow"))
        .With<TrailRenderer>(t =>
            (t.time, t.width, t.widthAlong, t.color) =
                (0.35f, 1, Curve.Line(0, 1, 1, 0.1f),
                    new(new ColorStop(0, Color.Hex("#fff6dc").WithAlpha(0.7f)), new ColorStop(1, Color.Hex("#e9d8ff").WithAlpha(0)))));
}
