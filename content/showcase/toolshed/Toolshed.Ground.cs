namespace Brondelix.Content;

public sealed partial class Toolshed
{
    /// Steps whose ground was drawn by hand. It lies straight on the crates because its points snap to a grid.
    void RoughSteps()
    {
        const float step = 4;
        float x = Station(48, "Rough steps", "drawn by hand") + 14;
        Vector2[] drawn =
            [new(0.4f, -0.3f), new(-0.5f, 4.6f), new(3.3f, 3.7f), new(4.2f, 8.9f), new(12.6f, 7.5f), new(11.4f, 4.4f), new(16.3f, 3.1f),
                new(15.5f, 0.6f)];
        At("Steps", x).OnLayer(Layers.Ground).With<GroundFXInfo>(g => g.type = "Wood").With<EdgeCollider>(e => e.points = drawn)
            .With<EdgeCollider2DManualPoints>(g => (g.autoSnap, g.snap_value) = (true, step));
        foreach (var (column, row) in new[] { (0, 0), (1, 0), (1, 1), (2, 0), (2, 1), (3, 0) })
            At("Crate", x + (column + 0.5f) * step, (row + 0.5f) * step, 0.4f).Scaled(0.95f, 0.95f).Drawn("grabs/crate");
    }
}
