/// A resolution at which the game can be drawn. Width and height are always even.
public class ResolutionMetrics(int width, int height)
{
    public int Width { get; } = width + width % 2;
    public int Height { get; } = height + height % 2;
    public float AverageFPS { get; set; }

    public string Name => $"{Width}x{Height}";

    public void Load() { }
    public void Save() { }
}
