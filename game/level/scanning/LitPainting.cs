/// A painting that shows its colours where a ring of light has come, for as long as painted things are real.
public class LitPainting : Behaviour
{
    const float Fades = 0.5f;                   // seconds

    static readonly int lit = Shader.Property("_Lit");

    [Needed] public Material paint;             // which draws only what is lit
    public float lasts = 3;                     // seconds from the beginning of a ring

    ScanCircle ring;
    Vector2 middle;
    float reach, time = float.MaxValue;         // units; seconds since the ring began

    public override void OnEnabled() => Show(0);

    public override void OnFrame()
    {
        if (ScanCircle.Latest is { IsOnAndActive: true } latest && IsNear(latest)) Follow(latest);
        if (time > lasts + Fades) return;
        time += Clock.Delta;
        Show(Math.Clamp((lasts + Fades - time) / Fades, 0, 1));
    }

    bool IsNear(ScanCircle circle) => Vector2.Distance(circle.Transform.Position.Flat(), Transform.Position.Flat()) < circle.maxScale + 60;

    void Follow(ScanCircle latest)
    {
        float grown = latest.Transform.LocalScale.X;
        if (ring != latest || grown < reach) time = 0;
        (ring, middle, reach) = (latest, latest.Transform.Position.Flat(), grown);
    }

    void Show(float left) => paint.Set(lit, new Vector4(middle, reach, left));
}
