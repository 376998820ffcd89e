using Tavik.Visual;

namespace Tavik.Helpers;

/// Flat meshes of outlines, with an edge that fades.
public class TavikMesh
{
    public enum MeshBuilding_Type { angleNormals = 0, barycenter = 1 }

    public struct MeshBuilding_Param
    {
        public float uvScale, uvRatio, uvOffsetX, uvOffsetY;
        public float featherOffset;             // width of the fading edge; below 0, the fade ends at the outline instead of beyond it
        public Color vertexColor;
        public float offsetFromPoint;           // units by which a clockwise outline is pushed inward before the fading edge is added
        public float featherXratio;

        public readonly Vector2 UvAt(Vector3 vertex) => new(vertex.X * uvScale * uvRatio + uvOffsetX, vertex.Y * uvScale + uvOffsetY);
    }

    /// Returns the direction halfway between both neighbours, on the right of somebody who walks along the line.
    /// In a shape that runs counter-clockwise, it points outward.
    public static Vector2 CornerDirection(Vector2 previous, Vector2 point, Vector2 next)
    {
        float sweep = TavikGeometry.AngleBetweenVector2(previous - point, next - point);
        if (sweep < 0) sweep += 360;
        return Unit((previous - point).Rotate(sweep / 2));
    }

    /// Fills a closed outline. Each point may have its own factor for the width of the edge.
    public static Mesh BuildMesh(Vector2[] _points, MeshBuilding_Param param, List<float> featherSizes) => FillOutline(_points, param, featherSizes).ToMesh();

    public static MeshBuilderV3.MyMesh FillOutline(Vector2[] points, MeshBuilding_Param param, List<float> featherSizes)
    {
        int count = points.Length;
        bool fades = param.featherOffset != 0;
        var vertices = new Vector3[fades ? 2 * count : count];
        var colors = new Color[vertices.Length];
        var triangles = new TavikTriangulator([.. points]).Triangulate();
        for (int k = 0; k < count; k++)
        {
            var corner = CornerDirection(points[(k + count - 1) % count], points[k], points[(k + 1) % count]);
            float width = MathF.Abs(param.featherOffset) * (featherSizes is null ? 1 : featherSizes[k]);
            var solid = points[k] + corner * (param.offsetFromPoint + (param.featherOffset < 0 ? width : 0));
            (vertices[k], colors[k]) = (solid.WithZ(0), param.vertexColor);
            if (fades) (vertices[count + k], colors[count + k]) = ((solid - corner * width).WithZ(0), param.vertexColor.WithAlpha(0));
        }
        if (fades) CloseBand(triangles, count);
        return new() { vertices = vertices, triangles = [.. triangles], colors = colors, uv = Array.ConvertAll(vertices, param.UvAt) };
    }

    // Adds the triangles of a closed band between the first `count` vertices and the next `count`.
    static void CloseBand(List<int> triangles, int count)
    {
        for (int k = 0; k < count - 1; k++) triangles.AddRange([k, count + k, k + 1, k + 1, count + k, count + k + 1]);
        if (count > 0) triangles.AddRange([count - 1, 2 * count - 1, 0, count, 0, 2 * count - 1]);
    }

    /// Builds an open line whose edge fades to one side and at both ends. Returns null for fewer than three points.
    public static Mesh BuildMeshFromEdge(Vector2[] pointsParam, MeshBuilding_Param param) => BuildMeshFromEdge(pointsParam.toVector3Array(), param);

    public static Mesh BuildMeshFromEdge(Vector3[] pointsParam, MeshBuilding_Param param)
    {
        int count = pointsParam.Length;
        if (count < 3) return null;
        bool fades = param.featherOffset != 0;
        var vertices = new Vector3[fades ? 2 * count - 2 : count];
        var colors = new Color[vertices.Length];
        (vertices[0], vertices[count - 1]) = (pointsParam[0] with { Z = 0 }, pointsParam[^1] with { Z = 0 });
        for (int k = 1; k < count - 1; k++)
        {
            var corner = CornerDirection(pointsParam[k - 1].Flat(), pointsParam[k].Flat(), pointsParam[k + 1].Flat());
            float width = MathF.Abs(param.featherOffset);
            var solid = pointsParam[k].Flat() + corner * (param.offsetFromPoint + (param.featherOffset < 0 ? width : 0));
            (vertices[k], colors[k]) = (solid.WithZ(0), param.vertexColor);
            if (fades) (vertices[count + k - 1], colors[count + k - 1]) = ((solid - corner * width).WithZ(0), param.vertexColor.WithAlpha(0));
        }
        var triangles = new List<int>();
        if (fades)
        {
            triangles.AddRange([0, count, 1]);
            for (int i = 1; i < count - 2; i++) triangles.AddRange([i, count + i - 1, i + 1, i + 1, count + i - 1, count + i]);
            triangles.AddRange([count - 2, count - 1, 2 * count - 3]);
        }
        return new MeshBuilderV3.MyMesh { vertices = vertices, triangles = [.. triangles], colors = colors, uv = Array.ConvertAll(vertices, param.UvAt) }.ToMesh();
    }

    /// Fills an outline from three rows of points along it. The first row gives the shape.
    /// The fill is solid up to the second row, and has faded out at the third.
    public static Mesh BuildFillMesh(List<Vector3>[] edges, float uvScale, float uvRatio, Color color)
    {
        int count = edges[0].Count;
        var triangles = new TavikTriangulator(edges[0].ConvertAll(static point => point.Flat())).Triangulate();
        CloseBand(triangles, count);
        Vector3[] vertices = [.. edges[1].GetRange(0, count), .. edges[2].GetRange(0, count)];
        var colors = new Color[vertices.Length];
        colors.AsSpan(0, count).Fill(color);
        colors.AsSpan(count).Fill(color.WithAlpha(0));
        var look = new MeshBuilding_Param { uvScale = 0.001f * uvScale, uvRatio = uvRatio };
        return new MeshBuilderV3.MyMesh { vertices = vertices, triangles = [.. triangles], colors = colors, uv = Array.ConvertAll(vertices, look.UvAt) }.ToMesh();
    }
}
