namespace Tavik.Visual;

/// Tells things that stand still in a level when they come into view, cell by cell. The content builder makes the grid.
public class CullingGridManager : Behaviour
{
    public float cellSize = 60;                 // units
    public float cellSizeInv = 1 / 60f;
    public float minRadius, maxRadius = 200;    // units; things with a radius above `maxRadius` are left out of the grid; no code reads `minRadius`
    public CellData[] cellsGrid = [];           // row by row, from the lower left corner of `bound`
    public Rect bound;
    public int gridResolutionX, gridResolutionY;

    HashSet<UpdateOnVisible> previousVisibles = new(), currentVisibles = new();
    int startX, startY, endX, endY;             // the cells in view; the ends are not included

    /// Checks the view once. A thing in several visible cells counts only once.
    public void UpdateCulling()
    {
        if (!PlayerCamera.singleton.Is(out var rig)) return;
        // In a cutscene another camera may draw the level.
        if (Camera.Main.Is(out var eye) && eye != rig.cameraCompPlayground) FindCells(Corner(eye, 0), Corner(eye, 1));
        else FindCells(rig.ViewportBottomLeft, rig.ViewportUpRight);
        (previousVisibles, currentVisibles) = (currentVisibles, previousVisibles);
        currentVisibles.Clear();
        for (int i = startX; i < endX; i++)
            for (int j = startY; j < endY; j++)
                foreach (var each in cellsGrid[i + j * gridResolutionX]?.updateOnVisibles ?? []) currentVisibles.Add(each);
        foreach (var each in currentVisibles)
            if (!previousVisibles.Contains(each)) Count(each, 1, "enterVisibles");
        foreach (var each in previousVisibles)
            if (!currentVisibles.Contains(each)) Count(each, -1, "exitVisibles");
    }

    static Vector2 Corner(Camera eye, float share) => eye.ViewToWorld(new(share, share, -eye.Transform.Position.Z)).Flat();

    void FindCells(Vector2 bottomLeft, Vector2 upRight)
    {
        Vector2 from = (bottomLeft - bound.Min) * cellSizeInv, to = (upRight - bound.Min) * cellSizeInv;
        (startX, startY) = (Math.Max(0, (int)from.X), Math.Max(0, (int)from.Y));
        (endX, endY) = (Math.Min(gridResolutionX, (int)MathF.Floor(to.X) + 1), Math.Min(gridResolutionY, (int)MathF.Floor(to.Y) + 1));
    }

    // An error in one thing is only logged, so that the other things are still counted.
    static void Count(UpdateOnVisible each, int change, string set)
    {
        if (each == null) return;
        try { each.visibleRendererCounter += change; }
        catch (Exception error) { TavikDebug.DebugLogError($"CullingGridManager:UpdateCulling {set} error : {error}", each); }
    }
}
