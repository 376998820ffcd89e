/// The sweep of a hero's blow: a bright arc runs round him, and the collider that hits runs with it.
public class PlayerAttackFx : Behaviour
{
    public enum eModel { front60 = 0, up180 = 1, up360 = 2 }

    public bool isClockwise, isHeavy;
    public Gradient colorOverTime;
    public float hdrColor = 1;                          // multiplies the colour
    public FightCollider fightCollider;
    public MeshRenderer[] renderers = [];
    public int frames = 1;                              // images in the texture, one above the other
    public Transform colliderArm;
    public float duration;                              // seconds
    public float startUv, endUv;                        // where the sweep starts and ends on a circle around the hero: 0 and 1 are behind him, 0.5 is in front

    float startTime;

    public float fxTimeline { get; private set; }

    public override void OnWake()
    {
        if (fightCollider == null) fightCollider = GetBelow<FightCollider>();
        frames = int.Max(frames, 1);
        startTime = Clock.Now;
    }

    /// Starts the sweep again. It looks the same for every `model`.
    public void Initialize(eModel model) => startTime = Clock.Now;

    public override void OnFrame()
    {
        float t = fxTimeline = (Clock.Now - startTime) / duration;
        if (!(t <= 1))
        {
            Destroy(Object);
            return;
        }
        foreach (var renderer in renderers) Paint(renderer.Material, t);
        if (renderers.Length > 0 && colliderArm != null) colliderArm.LocalAngle = Blend(-180, 180, Blend(startUv, endUv, t));
    }

    void Paint(Material material, float t)
    {
        material.Set("_UVoffsetX", Blend(startUv, endUv, t * t * (3 - 2 * t)));
        material.Set("_uvOffsetY", float.Floor(t * frames) / frames);
        material.Set("_Color", (colorOverTime?.At(t) ?? Color.White) * hdrColor);
        material.Set("_framesInv", 1f / frames);
    }
}
