namespace Brondelix.Engine;

/// Passes the players' menu input to the canvases at the start of a frame, and fits the canvases to screens and cameras just before drawing.
internal sealed class Canvases : EngineSystem
{
    static readonly List<Canvas> all = new();

    public static void Add(Canvas canvas) => all.Add(canvas);
    public static void Remove(Canvas canvas) => all.Remove(canvas);

    /// Rises once a frame, before everything on the canvases is arranged.
    public static int LayoutPass { get; private set; } = 1;

    /// The frontmost thing that stops the pointer at a point of the screen.
    public static SceneObject? ObjectAt(Vector2 screenPoint)
    {
        (Canvas on, SceneObject found)? front = null;
        foreach (var canvas in all)
            if ((front is not { } best || canvas.Rank.CompareTo(best.on.Rank) >= 0) && canvas.ObjectAt(screenPoint).Is(out var found)) front = (canvas, found);
        return front?.found;
    }

    public override void SampleInput() => MenuInput.Run();

    public override void Render()
    {
        Afterimage.FadeAll();
        LayoutPass++;
        for (int i = 0; i < all.Count; i++)
        {
            if (all[i].Root != all[i]) continue;
            all[i].FitToView();
            Arrange(all[i].Transform, all[i]);
        }
    }

    // Rows come last: they need to know how large their content is.
    public static void Arrange(Transform at, Canvas? on)
    {
        Row? row = null;
        foreach (var component in at.Object.components)
        {
            if (component is CanvasRect rect) rect.UpdateLayout();
            else if (component is Canvas canvas) on = canvas;
            else if (component is Renderer renderer && on != null) renderer.ShowOn(on);
            else if (component is Row found) row = found;
        }
        foreach (var child in at)
            if (child.Object.Active) Arrange(child, on);
        if (row is { IsOn: true }) row.Arrange();
    }
}
