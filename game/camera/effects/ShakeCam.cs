/*
 * Shakes the picture by writing an offset into its own object's local position each frame. The
 * start methods first store duration, amplitude, speed and envelope, then StartShake resets the
 * clock and sets IsShaking, and OnFrame does the rest until the time is up. There is one set of
 * these values, so a new shake replaces the running one instead of adding to it. The end of a
 * shake doesn't reset the position; ReinitCamShakePos does.
 */
using Tavik.Visual;

/// Shakes the camera after hits and explosions.
public class ShakeCam : Behaviour
{
    public enum ShakeCamPreset { light = 0, normal = 1, heavy = 2, ultraHeavy = 3, none = 4 }

    public enum ShakeCamType { normal = 0, onlyX = 1, onlyY = 2, infinite = 3 }

    /// <summary>
    /// Replaces a preset's duration and envelope together; amplitude and speed remain those of the
    /// preset.
    /// </summary>
    public class OverridePreset
    {
        public float duration;                          // seconds
        public Curve envelope = new();
    }

    const float maxDistanceFromSourceInv = 1 / 30f;     // a source farther than 30 units from every hero isn't felt
    const float MaxTimeOffset = 100;                    // seconds; each shake starts at a random point of the curves, no later than this

    public Curve xChange, yChange, zChange;             // units for an amplitude of 1; the curves repeat after their last key
    public Curve envelope;                              // strength over the shake's time, 0 to 1
    public float zRatioIntensity;                       // share of the shake that goes into the depth; x and y get the rest

    static ShakeCam shakeCamInstance;

    /// <summary>
    /// mvtFactor is the amplitude, and speed is how many seconds of the curves pass in one second
    /// of shaking.
    /// </summary>
    float duration, mvtFactor, speed, startedCamShakeSince;
    Vector3 movementFactor, randomizeOffsetAnimation;
    Vector3? source;
    bool isInfinite;
    Curve currentEnvelope;

    public bool IsShaking { get; private set; }

    public static ShakeCam ShakeCamInstance
    {
        get
        {
            // Covers a call that comes before OnWake has set the instance, or after that instance
            // is gone.
            if (shakeCamInstance == null) shakeCamInstance = Scenes.FindFirst<ShakeCam>();
            return shakeCamInstance;
        }
        set => shakeCamInstance = value;
    }

    public override void OnWake() => shakeCamInstance = this;

    public void StartCamShake(ShakeCamPreset shakeCamPreset, Vector3? source = null, OverridePreset overridePreset = null) =>
        StartCamShakeType(ShakeCamType.normal, shakeCamPreset, source, overridePreset);

    public void StartCamShakeX(ShakeCamPreset shakeCamPreset, Vector3? source = null, OverridePreset overridePreset = null) =>
        StartCamShakeType(ShakeCamType.onlyX, shakeCamPreset, source, overridePreset);

    public void StartCamShakeY(ShakeCamPreset shakeCamPreset, Vector3? source = null, OverridePreset overridePreset = null) =>
        StartCamShakeType(ShakeCamType.onlyY, shakeCamPreset, source, overridePreset);

    public void StartInfiniteCamShake(ShakeCamPreset shakeCamPreset, Vector3? source = null, OverridePreset overridePreset = null) =>
        StartCamShakeType(ShakeCamType.infinite, shakeCamPreset, source, overridePreset);

    /// Only the normal type heeds an override.
    public void StartCamShakeType(ShakeCamType type, ShakeCamPreset shakeCamPreset, Vector3? source = null, OverridePreset overridePreset = null)
    {
        // A dropped request leaves a running shake as it is.
        if (AssetBundleCustomManager.PoolingInProgress || shakeCamPreset == ShakeCamPreset.none) return;
        SetShakeCamPreset(shakeCamPreset, type == ShakeCamType.normal ? overridePreset : null);
        StartShake(type, source);
    }

    /// <summary>
    /// Takes its numbers directly instead of from a preset. Of the override only the envelope
    /// counts here; the duration is the argument's.
    /// </summary>
    public void StartCamShake(float duration, float mvtFactor, float speed, Vector3? source = null, OverridePreset overridePreset = null)
    {
        if (AssetBundleCustomManager.PoolingInProgress) return;
        (this.duration, this.mvtFactor, this.speed, currentEnvelope) = (duration, mvtFactor, speed, overridePreset?.envelope ?? envelope);
        StartShake(ShakeCamType.normal, source);
    }

    /// <summary>
    /// Sets the numbers without starting anything. A shake that is already running uses them from
    /// its next frame.
    /// </summary>
    public void SetShakeCamPreset(ShakeCamPreset shakeCamPreset, OverridePreset overridePreset)
    {
        if (shakeCamPreset == ShakeCamPreset.none) return;
        (duration, mvtFactor, speed) = shakeCamPreset switch
        {
            ShakeCamPreset.light => (0.5f, 1, 0.4f),
            ShakeCamPreset.normal => (0.7f, 3.5f, 0.45f),
            ShakeCamPreset.heavy => (0.9f, 6, 0.45f),
            _ => (1.2f, 15f, 0.6f),
        };
        (duration, currentEnvelope) = overridePreset is null ? (duration, envelope) : (overridePreset.duration, overridePreset.envelope);
    }

    void StartShake(ShakeCamType type, Vector3? from)
    {
        (IsShaking, isInfinite, startedCamShakeSince, source) = (duration > 0, type == ShakeCamType.infinite, 0, from);
        // The zeros of UnitX and UnitY silence the other axes in OnFrame; normal and infinite
        // shakes use all three.
        movementFactor = mvtFactor * (type == ShakeCamType.onlyX ? Vector3.UnitX : type == ShakeCamType.onlyY ? Vector3.UnitY : Vector3.One);
        // The other types keep the offsets of the last normal shake, or zero if there was none.
        if (type == ShakeCamType.normal) randomizeOffsetAnimation = new(RandomOffset(), RandomOffset(), RandomOffset());
    }

    static float RandomOffset() => Dice.Shared.Float(0, MaxTimeOffset);

    public override void OnFrame()
    {
        // An open menu also stops the clock, so the shake goes on afterwards where it was.
        if (!IsShaking || PlayerUI.IsInAdditionalMenu) return;
        startedCamShakeSince += Clock.Delta;
        float share = startedCamShakeSince / duration, depth = MathF.Min(zRatioIntensity, 1);
        float strength = (currentEnvelope?.At(share) ?? 0) * Nearness() * GameOption.CameraShake;
        // With the light preset, 0.25 seconds into the shake, each curve is read 0.25 * 0.4 = 0.1
        // seconds after its random start.
        var at = randomizeOffsetAnimation + new Vector3(startedCamShakeSince * speed);
        // For a zRatioIntensity of 0.25, a heavy shake (6) at full strength moves x and y by 6 *
        // 0.75 = 4.5 and z by 6 * 0.25 = 1.5 where the curves are at 1.
        var offset = new Vector3(xChange.LoopedAt(at.X), yChange.LoopedAt(at.Y), zChange.LoopedAt(at.Z)) * movementFactor * new Vector3(1 - depth, 1 - depth, depth) * strength;
        if (offset.IsValid()) Transform.LocalPosition = offset;
        // An infinite shake starts its envelope and curves over after each duration; the others
        // end here.
        if (share >= 1) (IsShaking, startedCamShakeSince) = (isInfinite, 0);
    }

    /// <summary>
    /// Counts from the hero nearest to the source, not from the camera: 9 units away gives 1 - 9 /
    /// 30 = 0.7. Without a source the shake has full strength; with a source but no heroes it has
    /// none.
    /// </summary>
    float Nearness()
    {
        if (source is not { } from) return 1;
        float nearest = float.MaxValue;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null) nearest = MathF.Min(nearest, Vector3.Distance(from, hero.GetPosition()));
        return MathF.Max(0, 1 - nearest * maxDistanceFromSourceInv);
    }

    /// Stops the shake, but leaves the camera where the shake has moved it.
    public static void StopCamShake()
    {
        if (ShakeCamInstance.Is(out var shake)) (shake.duration, shake.IsShaking) = (0, false);
    }

    /// <summary>
    /// Meant for use after StopCamShake, since a shake that is still running moves the camera again
    /// in its next frame.
    /// </summary>
    public static void ReinitCamShakePos()
    {
        if (ShakeCamInstance.Is(out var shake)) shake.Transform.LocalPosition = Vector3.Zero;
    }
}
