namespace Tavik.Visual;

/// Lets lava flow through the surface that it is painted on.
public class LavaScroller : UpdateOnVisible
{
    static readonly int offset = Shader.Property("_Uoffset");

    public float speed;                         // lengths of the picture in each update
    public float speedMultiply = 1;

    float u;
    Material mat;

    public override void StartVisible() => mat = Get<Renderer>().Is(out var surface) ? surface.Material : null;

    public override void UpdateVisible()
    {
        u += speedMultiply * speed;
        if (mat != null) mat.Set(offset, u);
    }
}
