namespace Brondelix.Engine;

/// Triangles with colours and texture coordinates. It can be rewritten every frame without allocating memory.
/// After writing through the spans, call `Changed`.
public sealed class Mesh : Asset
{
    [Stored] Vector3[] vertices = [];
    [Stored] Vector3[] normals = [];
    [Stored] Vector2[] uv = [];
    [Stored] Color[] colors = [];
    [Stored] int[] triangles = [];
    [Stored] int vertexCount, indexCount;
    [Stored] bool hasColors, hasUv, hasNormals;
    [Stored] Bounds bounds;

    internal object? PainterData;       // what the painter remembers about this mesh
    internal bool IsTransient;          // rewritten for every drawing, so the painter needn't remember it

    public Mesh() { }

    /// Makes a separate copy of another mesh.
    public Mesh(Mesh other)
    {
        Name = other.Name;
        CopyFrom(other);
    }

    /// Rises with every change.
    public int Version { get; private set; }

    public int VertexCount => vertexCount;

    /// Three indices for each triangle.
    public int IndexCount => indexCount;

    public Span<Vector3> Vertices => vertices.AsSpan(0, vertexCount);
    public Span<int> Triangles => triangles.AsSpan(0, indexCount);

    /// Texture coordinates, 0 to 1 from the lower left corner. Empty unless set.
    public Span<Vector2> Uv => uv.AsSpan(0, hasUv ? vertexCount : 0);

    /// Values may go beyond 0 to 1. Unless set, the span is empty and the mesh is white.
    public Span<Color> Colors => colors.AsSpan(0, hasColors ? vertexCount : 0);

    /// Empty unless set.
    public Span<Vector3> Normals => normals.AsSpan(0, hasNormals ? vertexCount : 0);

    /// The box around the mesh, in the mesh's own space. `FitBounds` works it out; code may also set it.
    public Bounds Bounds { get => bounds; set => bounds = value; }

    /// Changes the size and reuses the memory. Old content stays as far as it fits.
    public void Resize(int newVertexCount, int newIndexCount, bool withColors = true, bool withUv = true, bool withNormals = false)
    {
        (vertexCount, indexCount, hasColors, hasUv, hasNormals) = (newVertexCount, newIndexCount, withColors, withUv, withNormals);
        Reserve(ref vertices, vertexCount);
        Reserve(ref triangles, indexCount);
        if (withColors) Reserve(ref colors, vertexCount);
        if (withUv) Reserve(ref uv, vertexCount);
        if (withNormals) Reserve(ref normals, vertexCount);
        Version++;
    }

    static void Reserve<T>(ref T[] array, int count)
    {
        if (array.Length < count) Array.Resize(ref array, array.Length == 0 ? count : Math.Max(count, array.Length * 2));
    }

    /// Call it after writing through the spans, or the new values aren't drawn.
    public void Changed(bool fitBounds = true)
    {
        if (fitBounds) FitBounds();
        Version++;
    }

    /// Setting a different number of vertices drops the old colours, texture coordinates and normals.
    public void SetVertices(ReadOnlySpan<Vector3> values)
    {
        if (values.Length != vertexCount) hasColors = hasUv = hasNormals = false;
        Fill(ref vertices, values);
        vertexCount = values.Length;
        Version++;
    }

    public void SetTriangles(ReadOnlySpan<int> values)
    {
        Fill(ref triangles, values);
        indexCount = values.Length;
        Version++;
    }

    public void SetUv(ReadOnlySpan<Vector2> values) => hasUv = SetVertexValues(ref uv, values);
    public void SetColors(ReadOnlySpan<Color> values) => hasColors = SetVertexValues(ref colors, values);
    public void SetNormals(ReadOnlySpan<Vector3> values) => hasNormals = SetVertexValues(ref normals, values);

    bool SetVertexValues<T>(ref T[] array, ReadOnlySpan<T> values)
    {
        if (values.Length != 0 && values.Length != vertexCount)
            throw new ArgumentException($"{Name}: {values.Length} values for {vertexCount} vertices");
        Fill(ref array, values);
        Version++;
        return values.Length > 0;
    }

    static void Fill<T>(ref T[] array, ReadOnlySpan<T> values)
    {
        Reserve(ref array, values.Length);
        values.CopyTo(array);
    }

    public void Clear() => Resize(0, 0, false, false);

    public void FitBounds()
    {
        if (vertexCount == 0)
        {
            bounds = default;
            return;
        }
        Vector3 min = vertices[0], max = min;
        foreach (var vertex in Vertices)
        {
            min = Vector3.Min(min, vertex);
            max = Vector3.Max(max, vertex);
        }
        bounds = Bounds.Between(min, max);
    }

    /// Works out the normal of each vertex from the triangles around it. Larger triangles count more.
    public void ComputeNormals()
    {
        Reserve(ref normals, vertexCount);
        var facing = normals.AsSpan(0, vertexCount);
        facing.Clear();
        for (int i = 0; i < indexCount; i += 3)
        {
            var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            var face = Vector3.Cross(vertices[b] - vertices[a], vertices[c] - vertices[a]);
            facing[a] += face;
            facing[b] += face;
            facing[c] += face;
        }
        foreach (ref var normal in facing) normal = Numbers.Unit(normal);
        hasNormals = true;
        Version++;
    }

    internal override void OnFreed() => Painter.Current.Free(this);

    public void CopyFrom(Mesh other)
    {
        Resize(other.vertexCount, other.indexCount, other.hasColors, other.hasUv, other.hasNormals);
        other.Vertices.CopyTo(vertices);
        other.Triangles.CopyTo(triangles);
        other.Colors.CopyTo(colors);
        other.Uv.CopyTo(uv);
        other.Normals.CopyTo(normals);
        bounds = other.bounds;
    }
}
