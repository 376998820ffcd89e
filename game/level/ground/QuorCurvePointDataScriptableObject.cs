using static QuorCurvePoint;
using static QuorCurveToBoxCollider;

/// A set of pieces for the points of a curve, one list for each kind of place.
public class QuorCurvePointDataScriptableObject : Asset, IStoreHooks
{
    public string levelArtObjectsDirectory = "";            // where an editing tool looks for pieces
    public bool loadButton;
    public List<GameObjectAndRatio> horizontalLevelArtGameObjects = new(), verticalLevelArtGameObjects = new(), roofLevelArtGameObjects = new();
    public List<GameObjectAndRatio> cornerExteriorLevelArtGameObjects = new(), cornerInteriorLevelArtGameObjects = new();
    public List<GameObjectAndRatio> cornerExteriorRoofLevelArtGameObjects = new(), cornerInteriorRoofLevelArtGameObjects = new();
    public List<GameObjectAndRatio> edgeHorizontalLevelArtGameObjects = new(), edgeVerticalRoofLevelArtGameObjects = new();

    // In the order of `LevelArtPointType`.
    List<GameObjectAndRatio>[] ArtLists =>
    [
        horizontalLevelArtGameObjects, verticalLevelArtGameObjects, roofLevelArtGameObjects,
        cornerExteriorLevelArtGameObjects, cornerInteriorLevelArtGameObjects, cornerExteriorRoofLevelArtGameObjects, cornerInteriorRoofLevelArtGameObjects,
        edgeHorizontalLevelArtGameObjects, edgeVerticalRoofLevelArtGameObjects,
    ];

    /// The point shares the lists and doesn't copy them.
    public void SetValuesToPoint(QuorCurvePoint point)
    {
        for (int type = 0; type < ArtLists.Length; type++) point.CatalogueOf((LevelArtPointType)type) = ArtLists[type];
    }

    /// Does nothing in the game: an editing tool would fill the lists.
    public void LoadDirectory() { }

    public void BeforeStoring() => Array.ForEach(ArtLists, RecalculateRatio);
    public void AfterLoading() { }

    /// Scales the weights so that they add up to 1. A weight that was out of range is set to 0 or 1, and the others share the rest.
    public static void RecalculateRatio(List<GameObjectAndRatio> list)
    {
        if (list is not { Count: > 0 }) return;
        if (list.Sum(static each => each.ratio) == 0) list.ForEach(each => each.ratio = 1f / list.Count);

        GameObjectAndRatio clamped = null;
        float sum = 0;
        foreach (var each in list)
        {
            float ratio = Math.Clamp(each.ratio, 0, 1);
            if (ratio != each.ratio) (clamped, each.ratio) = (each, ratio);
            else sum += ratio;
        }
        if (sum == 0) return;
        float left = clamped is null ? 1 : 1 - clamped.ratio;
        foreach (var each in list)
            if (each != clamped) each.ratio = Math.Clamp(left * each.ratio / sum, 0, 1);
    }
}
