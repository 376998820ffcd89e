namespace Tavik.Visual;

using static BandedGround;

/// Lays a textured band along an outline that runs clockwise. Part of the band lies inside the outline, and part outside.
/// Also lists the points for the mesh that fills the inside.
public sealed class GroundBand
{
    /// How a band is coloured: its own paint, and the colours of the outline's points, whose alpha is the band's width there.
    public struct Paint()
    {
        public Color color = Color.White;
        public Color[] points;                  // colours of the outline's points; their alpha is the band's width there. Null: white and full width everywhere
        public float HDR = 1, pointColorMul = 1, pointColorOffset;

        public readonly Color ColorAt(int point) => points is null ? Color.White : points[point];
    }

    readonly record struct Column(Vector2 Place, Vector2 Normal, float RowWidth, float Distance, eFriezeOrientation Side, Color Color, bool IsBroken);

    readonly ContinousMesh_Param shape;
    readonly Paint paint;
    readonly ContinousFriezeData data;
    readonly Vector2[] outline;
    readonly List<Column> columns = new();
    float length;                               // length from the outline's first point to its last, in repeats of the texture

    public bool fitsBetweenEnds;                // fits whole repeats of the texture between the first and the last point, not all the way round

    public GroundBand(Vector2[] outline, ref ContinousMesh_Param shape, Paint paint, ContinousFriezeData data)
    {
        shape.profileStep = Math.Max(3, shape.profileStep);
        shape.size.X = MathF.Max(0, shape.size.X);
        shape.backFriezeStrech *= 1.001f;
        (this.outline, this.shape, this.paint, this.data) = (outline, shape, paint, data);
    }

    int Count => outline.Length;
    float RepeatsPerUnit => shape.vRatio * 0.001f; // how many times the texture repeats in a unit

    /// Lays the band: fills in its measurements and the three rows for `TavikMesh.BuildFillMesh`.
    public void Build(List<Vector3>[] pointToFill)
    {
        if (Count == 0) return;
        data.pointV2.AddRange(outline);
        FindNormals();
        MeasureDistances();
        for (int k = 0; k < Count; k++) data.pointOrientations.Add(GetOrientation(outline, k));
        if (!shape.isClosed && Count > 1) data.pointOrientations[^1] = data.pointOrientations[^2];      // an open outline has no piece after its last point
        for (int k = 0; k < Count; k++) data.pointV2[k] -= data.angleNormals[k] * shape.groundCenter * WidthAt(k);
        for (int k = 0; k < Count; k++) data.sizeAdjustements.Add(ClampedWidthAt(k) / shape.profileStep);
        AddFillRows(pointToFill);
        AddColumns();
        foreach (var column in columns)
        {
            data.pointColors.Add(column.Color);
            data.isBroken.Add(column.IsBroken);
        }
    }

    void FindNormals()
    {
        for (int k = 0; k < Count; k++) data.angleNormals.Add(-TavikMesh.CornerDirection(outline[(k + Count - 1) % Count], outline[k], outline[(k + 1) % Count]));
        if (shape.isClosed || Count < 3) return;
        (data.angleNormals[0], data.angleNormals[^1]) = (data.angleNormals[1], data.angleNormals[^2]);
    }

    void MeasureDistances()
    {
        for (int k = 0; k < Count; k++)
        {
            if (k > 0) length += RepeatsPerUnit * Vector2.Distance(outline[k], outline[k - 1]);
            data.pointDistances.Add(length);
        }
        if (!fitsBetweenEnds || length == 0) return;
        for (int k = 0; k < Count; k++) data.pointDistances[k] *= MathF.Floor(length) / length;
    }

    float WidthAt(int k) => shape.size.X * paint.ColorAt(k).A;

    // In a notch that is too narrow, the band's inner edge stops where it would cross a neighbouring piece. The outer edge stays.
    float ClampedWidthAt(int k)
    {
        float left = WidthAt(k);
        var end = data.pointV2[k] + data.angleNormals[k] * left;
        for (int j = 1; j < Count; j++)
            if (j != k) StopAt(data.pointV2[j], data.pointV2[j] + data.angleNormals[j] * WidthAt(j));
        for (int j = 0; j < Count - 1; j++)
            if (j != k && j + 1 != k) StopAt(data.pointV2[j + 1], data.pointV2[j]);
        return left;

        void StopAt(Vector2 from, Vector2 to)
        {
            if (!Crosses(data.pointV2[k], end, from, to, out var crossing)) return;
            data.pointV2[k] = crossing;
            left = Vector2.Distance(end, crossing);
        }
    }

    // Whether two pieces cross. This also works for upright pieces, of which ground has many.
    // Touching an end of the first piece doesn't count.
    static bool Crosses(Vector2 a, Vector2 b, Vector2 c, Vector2 d, out Vector2 crossing)
    {
        Vector2 way = b - a, other = d - c;
        float across = Cross(way, other), share = Cross(c - a, other) / across, itsShare = Cross(c - a, way) / across;
        crossing = a + way * share;
        return share > 1e-5f && share < 1 && itsShare >= 0 && itsShare <= 1;

        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    float DepthAt(float across) => (shape.profile is null ? 0 : Math.Clamp(shape.profile.At(across), -1, 1)) * shape.size.Y - shape.ajustZ;

    // The fill is solid up to the band's inner edge, and then fades out under the band.
    void AddFillRows(List<Vector3>[] rows)
    {
        float inner = DepthAt(0), next = DepthAt(1f / shape.profileStep);
        var firstRow = new HashSet<Vector2>();
        for (int k = 0; k < Count; k++)
        {
            var point = data.pointV2[k] + data.angleNormals[k] * data.sizeAdjustements[k];
            if (firstRow.Add(point)) rows[2].Add(point.WithZ(next));
        }
        for (int i = 0; i < firstRow.Count; i++)
        {
            rows[0].Add((data.pointV2[i] + data.angleNormals[i] * 0.0001f).WithZ(inner));
            rows[1].Add(data.pointV2[i].WithZ(inner));
        }

        // If the ground is thinner than its band, the band's inner edge crosses itself. The outline then decides how to fill the ground.
        if (firstRow.Count == Count && new TavikTriangulator(rows[0].ConvertAll(static point => point.Flat())).Triangulate().Count < 3 * (Count - 2))
            for (int i = 0; i < Count; i++) rows[0][i] = outline[i].WithZ(inner);
    }

    // Where the outline turns from ground to wall, the old texture carries on for one piece and fades out, while the new one fades in.
    void AddColumns()
    {
        for (int k = 0; k < Count; k++)
        {
            eFriezeOrientation before = data.pointOrientations[(k + Count - 1) % Count], now = data.pointOrientations[k];
            Color point = paint.ColorAt(k), solid = SolidColor(point), faded = (paint.color * point).WithAlpha(0);
            columns.Add(ColumnAt(k, data.pointDistances[k], before, solid));
            if (now == before) continue;
            if (!shape.isClosed && k == Count - 1) break;
            int next = (k + 1) % Count;
            float along = next > 0 ? data.pointDistances[next] : length + RepeatsPerUnit * Vector2.Distance(data.pointV2[0], data.pointV2[k]);
            columns.Add(ColumnAt(next, along, before, faded) with { IsBroken = true });
            columns.Add(ColumnAt(k, data.pointDistances[k], now, faded));
        }
        AddLastColumn();
    }

    Column ColumnAt(int k, float along, eFriezeOrientation side, Color color) =>
        new(data.pointV2[k], data.angleNormals[k], data.sizeAdjustements[k], along, side, color, false);

    Color SolidColor(Color point) => (paint.color * paint.HDR * point).WithAlpha(paint.color.A * paint.HDR);

    void AddLastColumn()
    {
        var end = shape.isClosed ? columns[0] : columns[^1];
        float around = length + (shape.isClosed ? RepeatsPerUnit * Vector2.Distance(columns[^1].Place, columns[0].Place) : 0);
        columns.Add(end with { Distance = around, IsBroken = true });
        if (fitsBetweenEnds || around == 0) return;
        float fit = MathF.Floor(around) / around;
        for (int i = 0; i < columns.Count; i++) columns[i] = columns[i] with { Distance = columns[i].Distance * fit };
    }

    /// Returns the band's mesh. Call `Build` first.
    public MeshBuilderV3.MyMesh ToMesh()
    {
        int count = columns.Count, rows = shape.profileStep;
        var mesh = new MeshBuilderV3.MyMesh { vertices = new Vector3[count * (rows + 1)], uv = new Vector2[count * (rows + 1)], colors = new Color[count * (rows + 1)] };
        var triangles = new List<int>();
        for (int row = 0; row <= rows; row++)
            for (int m = 0; m < count; m++)
            {
                int i = row * count + m;
                float across = (float)row / rows;
                var column = columns[m];
                mesh.vertices[i] = (column.Place + column.Normal * column.RowWidth * row * (row == rows ? shape.backFriezeStrech : 1)).WithZ(DepthAt(across));
                mesh.uv[i] = new(column.Side == eFriezeOrientation.verticalLeft ? -column.Distance : column.Distance, TextureV(column.Side, across));
                mesh.colors[i] = row == 0 ? column.Color : ColorAcross(column.Color, across);
                if (row > 0 && m < count - 1 && !column.IsBroken) triangles.AddRange([i - count, i, i - count + 1, i - count + 1, i, i + 1]);
            }
        mesh.triangles = triangles.ToArray();
        return mesh;
    }

    // The colours of the points grow stronger toward the band's outer edge.
    Color ColorAcross(Color column, float across)
    {
        float strength = MathF.Max(0, paint.pointColorOffset + paint.HDR * paint.pointColorMul * across);
        return (paint.color + (column - paint.color) * strength).WithAlpha(column.A);
    }

    static float TextureV(eFriezeOrientation side, float across)
    {
        float strip = side switch { eFriezeOrientation.horizontal => 2, eFriezeOrientation.roof => 0, _ => 1 };
        return (strip + across) / 3;
    }
}
