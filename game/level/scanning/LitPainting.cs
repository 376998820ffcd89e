/// A painting that shows its colours for some seconds where a ring of light has reached it. Of two rings,
/// it reacts to the one nearer to the middle of the screen.
public class LitPainting : Behaviour
{
    const float FadeTime = 0.5f;                // seconds

    static readonly int litProperty = Shader.PropertyId("_Lit");

    [Needed] public Material paint;             // draws only the lit part
    public float litTime = 3;                   // seconds from the start of a ring until the colours fade

    ScanCircle ring;
    Vector2 middle;
    float reach, time = float.MaxValue;         // units that the light reaches; seconds since the ring began
    float ringSize;                             // the ring's size in units; if it shrinks, the ring has come out of its pool again

    public override void OnEnabled() => Show(0);

    public override void OnFrame()
    {
        if (ScanCircle.Latest is { IsOnAndActive: true } latest && IsNear(latest)) FollowRing(latest);
        if (ring is { IsOnAndActive: true }) reach = float.Max(reach, ringSize = ring.Transform.LocalScale.X);
        if (time > litTime + FadeTime) return;
        time += Clock.Delta;
        Show(Math.Clamp((litTime + FadeTime - time) / FadeTime, 0, 1));
    }

    bool IsNear(ScanCircle circle) => Vector2.Distance(circle.Transform.Position.Flat(), Transform.Position.Flat()) < circle.maxScale + 60;

    // Striking a lamp again while it burns only makes it burn longer. Otherwise, players who hammer at it would darken the painting each time.
    void FollowRing(ScanCircle latest)
    {
        float size = latest.Transform.LocalScale.X;
        if (ring == latest && size >= ringSize) return;
        var place = latest.Transform.Position.Flat();
        bool burns = time < litTime;
        if (burns && DistanceFromView(place) > DistanceFromView(middle)) ring = ring == latest ? null : ring;
        else (ring, middle, reach, ringSize, time) = (latest, place, burns && Vector2.Distance(place, middle) < 1 ? reach : size, size, 0);
    }

    static float DistanceFromView(Vector2 place) => Camera.Main.Is(out var camera) ? Vector2.Distance(camera.Transform.Position.Flat(), place) : 0;

    void Show(float left) => paint.Set(litProperty, new Vector4(middle, reach, left));
}
