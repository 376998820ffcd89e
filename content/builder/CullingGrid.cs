using System.Collections;
using Tavik.Visual;

namespace Brondelix.Content;

/// Builds the grid that tells a level's still objects when they come on screen. Objects that may move find that out by themselves.
internal static class CullingGrid
{
    const float WidestAspect = 2.4f;            // width of the widest screen, as a multiple of its height

    /// Units by which the view is wider on each side for every unit of depth behind the heroes.
    static readonly float viewSpreadPerDepth = WidestAspect * MathF.Tan(Plane.FieldOfView / 2 * Angles.ToRadians);

    public static void AddTo(Unit level)
    {
        if (!level.Objects.OfType<PlayerCamera>().Any()) return;
        var referred = ReferredObjects(level);
        var grid = new CullingGridManager();
        (UpdateOnVisible each, Rect area)[] still = [.. level.Objects.OfType<UpdateOnVisible>().Where(each => !each.always && StandsStill(each, referred))
            .Select(each => (each, area: AreaOf(each))).Where(each => each.area.Width / 2 <= grid.maxRadius)];
        if (still.Length == 0) return;
        var place = SceneBuilding.Place("Culling grid").With<CullingGridManager>(g => Fill(g, still)).With<CullingGridManagerHierarchy>();
        place.Get<CullingGridManagerHierarchy>().cullingGridManagers = [place.Get<CullingGridManager>()];
        foreach (var (each, _) in still) each.isCullingGrid = true;
    }

    static void Fill(CullingGridManager grid, (UpdateOnVisible each, Rect area)[] still)
    {
        grid.cellSizeInv = 1 / grid.cellSize;
        grid.bound = Rect.Between(still.Select(each => each.area.Min).Aggregate(Vector2.Min), still.Select(each => each.area.Max).Aggregate(Vector2.Max));
        (grid.gridResolutionX, grid.gridResolutionY) = ((int)(grid.bound.Width * grid.cellSizeInv) + 1, (int)(grid.bound.Height * grid.cellSizeInv) + 1);
        var cells = new List<UpdateOnVisible>[grid.gridResolutionX * grid.gridResolutionY];
        foreach (var (each, area) in still)
        {
            Vector2 from = (area.Min - grid.bound.Min) * grid.cellSizeInv, to = (area.Max - grid.bound.Min) * grid.cellSizeInv;
            for (int i = (int)from.X; i <= (int)to.X; i++)
                for (int j = (int)from.Y; j <= (int)to.Y; j++) (cells[i + j * grid.gridResolutionX] ??= new()).Add(each);
        }
        grid.cellsGrid = Array.ConvertAll(cells, cell => cell is null ? null : new CellData { updateOnVisibles = [.. cell] });
    }

    // When any of this area is on screen, the object may be in view.
    static Rect AreaOf(UpdateOnVisible each)
    {
        Vector3 middle = each.Transform.PointToWorld(each.cullingPosition), reach = new(each.cullingRadius);
        Vector3 min = middle - reach, max = middle + reach;
        foreach (var drawing in each.Object.GetAllBelow<Renderer>()) (min, max) = (Vector3.Min(min, drawing.Bounds.Min), Vector3.Max(max, drawing.Bounds.Max));
        var more = new Vector2(MathF.Max(0, max.Z) * viewSpreadPerDepth);
        return Rect.Between(min.Flat() - more, max.Flat() + more);
    }

    static bool StandsStill(UpdateOnVisible each, HashSet<SceneObject> referred) =>
        each.ObjectAndParents()
            .All(o => !referred.Contains(o)
                && o.components.TrueForAll(static part =>
                    part is Transform or Renderer or UpdateOnVisible or Sway or RigidBody { Kind: BodyKind.Static }));

    // Objects to which a component refers, and which it may therefore move. References to its own object or to that object's parents don't count.
    static HashSet<SceneObject> ReferredObjects(Unit level)
    {
        var referred = new HashSet<SceneObject>();
        foreach (var component in level.Objects.OfType<Component>())
        {
            if (component is Transform) continue;
            var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
            CollectFrom(component, component, seen, referred);
        }
        return referred;
    }

    static void CollectFrom(object at, Component owner, HashSet<object> seen, HashSet<SceneObject> referred)
    {
        foreach (var member in TypeTable.Of(at.GetType()).Members)
            if (!member.Field.FieldType.IsPrimitive) CollectReference(member.Field.GetValue(at), owner, seen, referred);
    }

    static void CollectReference(object value, Component owner, HashSet<object> seen, HashSet<SceneObject> referred)
    {
        if (value is null or string or Asset || value.GetType() is { IsPrimitive: true } or { IsEnum: true }) return;
        if (value is EngineObject target)
        {
            var o = target is Component component ? component.Object : (SceneObject)target;
            if (!owner.ObjectAndParents().Contains(o)) referred.Add(o);
        }
        else if (!value.GetType().IsValueType && !seen.Add(value)) return;
        else if (value is IEnumerable many)
        {
            if (value.GetType().GetElementType() is { IsPrimitive: true }) return;
            foreach (var each in many) CollectReference(each, owner, seen, referred);
        }
        else if (TypeTable.IsOurs(value.GetType())) CollectFrom(value, owner, seen, referred);
    }
}
