namespace Tavik.Visual;

// What the ground stores for each corner of its outline.
public partial class Frieze
{
    void FillInPoints() => polyline2D.FillInData<FriezePointData>(
        static (before, after, share) => new()
        {
            color = Blend(before.color, after.color, share),
            noCorner = before.noCorner && after.noCorner,
            noSubPrefabs = before.noSubPrefabs && after.noSubPrefabs,
        },
        static () => new());

    FriezePointData DataOf(int point) => (FriezePointData)polyline2D.points[point].data;

    /// Takes the index of a point on the smoothed outline.
    public Color GetColor(int interpolatedID)
    {
        var (from, to, share) = polyline2D.NeighboursOf(interpolatedID);
        return Blend(DataOf(from).color, DataOf(to).color, share);
    }

    public float GetInterpolationLevel(int interpolatedID) => polyline2D.NeighboursOf(interpolatedID).share;

    /// The change shows with the next build.
    public void SetColor(int id, Color color) => DataOf(id).color = color;

    public void SetColorAll(Color color)
    {
        for (int id = 0; id < polyline2D.points.Count; id++) SetColor(id, color);
    }

    public void BeforeStoring() => BeforeSerialize();
    public void AfterLoading() => AfterDeserialize();

    public void BeforeSerialize()
    {
        if (polyline2D == null) polyline2D = Get<PolyLine2D>();
        if (polyline2D == null || polyline2D.points is null || Object.IsPrefab() || !Object.Active) return;
        FillInPoints();                         // every point needs data, because stored data is matched to points by index
        savePointData = polyline2D.DataOf<FriezePointData>();
    }

    public void AfterDeserialize()
    {
        if (polyline2D != null) polyline2D.RestoreData(savePointData);
    }
}
