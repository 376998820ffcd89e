namespace Tavik.Visual;

/// Lets painted lava flow across its surface.
public class LavaScroller : UpdateOnVisible
{
    const float FramesASecond = 60;

    static readonly int offset = Shader.PropertyId("_Uoffset");

    public float speed;                         // texture lengths in a frame, at 60 frames a second
    public float speedMultiply = 1;

    float u;
    Material mat;

    public override void StartVisible() => mat = Get<Renderer>().Is(out var surface) ? surface.Material : null;

    public override void UpdateVisible()
    {
        u = (u + speedMultiply * speed * FramesASecond * Clock.Delta) % 1;
        if (mat != null) mat.Set(offset, u);
    }
}
