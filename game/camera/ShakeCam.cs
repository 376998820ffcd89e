/// A layer of the camera that hits and explosions set swinging.
// later: its curves, shakes on one axis or without end, fading with the distance from the source, and overrides.
public class ShakeCam : SingletonTavik<ShakeCam>
{
    public enum ShakeCamPreset { light = 0, normal = 1, heavy = 2, ultraHeavy = 3, none = 4 }

    public class OverridePreset
    {
        public float duration;                          // seconds
        public Curve envelope = new();
    }

    const float Reach = 0.12f;                          // units for each of the amplitude
    const float Beat = 55;                              // radians a second

    float duration, mvtFactor, startedCamShakeSince;

    public static ShakeCam ShakeCamInstance => singleton;
    public bool IsShaking { get; private set; }

    public void StartCamShake(ShakeCamPreset shakeCamPreset, Vector3? source = null, OverridePreset overridePreset = null)
    {
        if (shakeCamPreset == ShakeCamPreset.none) return;
        (duration, mvtFactor) = shakeCamPreset switch
        {
            ShakeCamPreset.light => (0.2f, 1),
            ShakeCamPreset.normal => (0.25f, 3.5f),
            ShakeCamPreset.heavy => (0.4f, 6),
            _ => (0.7f, 15f),
        };
        (IsShaking, startedCamShakeSince) = (true, 0);
    }

    public override void OnFrame()
    {
        if (!IsShaking) return;
        float time = startedCamShakeSince += Clock.Delta, left = float.Max(1 - time / duration, 0);
        Transform.LocalPosition = new Vector3(float.Sin(Beat * time), 0.6f * float.Sin(0.7f * Beat * time), 0) * (Reach * mvtFactor * left * left);
        IsShaking = left > 0;
    }

    public static void StopCamShake()
    {
        if (singleton != null) singleton.IsShaking = false;
    }

    public static void ReinitCamShakePos()
    {
        if (singleton != null) singleton.Transform.LocalPosition = Vector3.Zero;
    }
}
