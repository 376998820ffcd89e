namespace Brondelix.Engine;

/// Turns the drawings of a posed skeleton into triangles.
public static class PoseMesh
{
    /// Writes all drawings into one mesh, in the skeleton's space.
    public static void Write(SkeletonPose pose, Mesh mesh) => Write(pose, pose.DrawOrder, mesh);

    internal static void Write(SkeletonPose pose, ReadOnlySpan<LiveSlot> slots, Mesh mesh)
    {
        int vertexCount = 0, indexCount = 0;
        foreach (var slot in slots)
        {
            if (slot.Attachment is not { } shown) continue;
            vertexCount += (shown.columns + 1) * (shown.rows + 1);
            indexCount += shown.columns * shown.rows * 6;
        }
        mesh.Resize(vertexCount, indexCount);
        int vertex = 0, index = 0;
        foreach (var slot in slots)
        {
            if (slot.Attachment is not { } shown) continue;
            WriteTriangles(mesh, shown, vertex, ref index);
            WriteVertices(pose, slot, shown, mesh, ref vertex);
        }
        mesh.Changed();
    }

    static void WriteVertices(SkeletonPose pose, LiveSlot slot, Attachment shown, Mesh mesh, ref int vertex)
    {
        if (shown.chain.Length > 0) shown.Bending ??= new(new SkeletonPose(pose.Skeleton), shown);
        Color color = pose.Color * slot.Color;
        int across = shown.columns + 1, count = across * (shown.rows + 1);
        for (int i = 0; i < count; i++, vertex++)
        {
            var share = new Vector2(i % across / (float)shown.columns, i / across / (float)shown.rows);
            var place = shown.Bending is { } bending ? bending.At(pose, i) : slot.Bone.PointToSkeleton(shown.PointOnBone(share));
            mesh.Vertices[vertex] = new(place, 0);
            mesh.Uv[vertex] = shown.area.Min + share * shown.area.Size;
            mesh.Colors[vertex] = color;
        }
    }

    static void WriteTriangles(Mesh mesh, Attachment shown, int first, ref int index)
    {
        var triangles = mesh.Triangles;
        for (int row = 0; row < shown.rows; row++)
            for (int column = 0; column < shown.columns; column++)
            {
                int corner = first + row * (shown.columns + 1) + column, above = corner + shown.columns + 1;
                triangles[index++] = corner;
                triangles[index++] = above;
                triangles[index++] = above + 1;
                triangles[index++] = corner;
                triangles[index++] = above + 1;
                triangles[index++] = corner + 1;
            }
    }
}
