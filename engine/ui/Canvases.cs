namespace Brondelix.Engine;

/// Brings all canvases in line with their screens and cameras, just before they are drawn.
internal sealed class Canvases : EngineSystem
{
    static readonly List<Canvas> all = new();

    public static void Add(Canvas canvas) => all.Add(canvas);
    public static void Remove(Canvas canvas) => all.Remove(canvas);

    public override void Look()
    {
        for (int i = 0; i < all.Count; i++)
        {
            if (all[i].Root != all[i]) continue;
            all[i].Fit();
            Arrange(all[i].Transform);
        }
    }

    static void Arrange(Transform at)
    {
        if (at.Get<CanvasRect>() is { } rect) rect.Settle();
        foreach (var child in at)
            if (child.Object.Active) Arrange(child);
        if (at.Get<Row>() is { IsOn: true } row) row.Arrange();
    }
}
