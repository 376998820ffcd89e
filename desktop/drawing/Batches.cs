using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Brondelix.Desktop;

/// Gathers the triangles of many meshes, placed relative to the camera, in as few groups as their drawing order allows.
sealed unsafe class Batches : IDisposable
{
    public struct Batch
    {
        public Material Material;
        public Texture? Texture;
        public Rect? Clip;
        public int FirstIndex, IndexCount;
        public ResidentMesh? Resident;          // a large mesh, which is drawn by itself from its own memory on the graphics card
        public Matrix4x4 Place;
        public Vector4 Tint;
    }

    Batch[] batches = new Batch[64];
    int vertexCapacity = 1 << 14, indexCapacity = 1 << 15;

    public Vertex* Vertices { get; private set; }
    public int* Indices { get; private set; }
    public int VertexCount { get; private set; }
    public int IndexCount { get; private set; }
    public int Count { get; private set; }
    public ReadOnlySpan<Batch> All => batches.AsSpan(0, Count);

    /// From now on, cuts off everything outside this area.
    public Rect? Clip { get; set; }

    public Batches()
    {
        Vertices = (Vertex*)NativeMemory.Alloc((nuint)vertexCapacity, (nuint)sizeof(Vertex));
        Indices = (int*)NativeMemory.Alloc((nuint)indexCapacity, sizeof(int));
    }

    public void Clear()
    {
        Array.Clear(batches, 0, Count);
        VertexCount = IndexCount = Count = 0;
        Clip = null;
    }

    ref Batch Next(Material material, Texture? texture)
    {
        if (Count == batches.Length) Array.Resize(ref batches, Count * 2);
        ref var batch = ref batches[Count++];
        batch = new() { Material = material, Texture = texture, Clip = Clip, FirstIndex = IndexCount };
        return ref batch;
    }

    /// The place is relative to the camera.
    public void Add(Mesh mesh, Material material, Texture? texture, in Matrix4x4 place, Vector4 tint)
    {
        int vertexCount = mesh.VertexCount, indexCount = mesh.IndexCount;
        if (VertexCount + vertexCount > vertexCapacity || IndexCount + indexCount > indexCapacity) Grow(vertexCount, indexCount);
        if (Count == 0 || !Fits(batches[Count - 1], material, texture)) Next(material, texture);
        batches[Count - 1].IndexCount += indexCount;
        Write(mesh, Vertices + VertexCount, place, tint);
        Write(mesh.Triangles, Indices + IndexCount, VertexCount);
        VertexCount += vertexCount;
        IndexCount += indexCount;
    }

    public void Add(ResidentMesh mesh, Material material, Texture? texture, in Matrix4x4 place, Vector4 tint)
    {
        ref var batch = ref Next(material, texture);
        (batch.Resident, batch.Place, batch.Tint) = (mesh, place, tint * new Vector4(tint.W, tint.W, tint.W, 1));
    }

    bool Fits(in Batch last, Material material, Texture? texture) =>
        ReferenceEquals(last.Material, material) && ReferenceEquals(last.Texture, texture) && last.Resident is null && last.Clip == Clip;

    void Grow(int vertexCount, int indexCount)
    {
        while (VertexCount + vertexCount > vertexCapacity) vertexCapacity *= 2;
        while (IndexCount + indexCount > indexCapacity) indexCapacity *= 2;
        Vertices = (Vertex*)NativeMemory.Realloc(Vertices, (nuint)(vertexCapacity * sizeof(Vertex)));
        Indices = (int*)NativeMemory.Realloc(Indices, (nuint)(indexCapacity * sizeof(int)));
    }

    /// Writes a mesh's vertices in the form that the graphics card reads.
    public static void Write(Mesh mesh, Vertex* to, in Matrix4x4 place, Vector4 tint)
    {
        ReadOnlySpan<Vector3> vertices = mesh.Vertices, normals = mesh.Normals;
        ReadOnlySpan<Vector2> uv = mesh.Uv;
        ReadOnlySpan<Color> colors = mesh.Colors;
        var (x, y, z, origin) = (place.X.AsVector128(), place.Y.AsVector128(), place.Z.AsVector128(), place.W.AsVector128());
        ulong color = Vertex.Pack(tint);
        for (int i = 0; i < vertices.Length; i++)
        {
            var vertex = vertices[i];
            var at = x * vertex.X + y * vertex.Y + z * vertex.Z + origin;
            at.WithElement(3, 0).Store((float*)(to + i));           // also sets the normal to 0, because it comes right after the place in memory
            to[i].Uv = uv.Length > 0 ? uv[i] : default;
            to[i].Color = colors.Length > 0 ? Vertex.Pack((Vector4)colors[i] * tint) : color;
        }
        for (int i = 0; i < normals.Length; i++) to[i].Normal = Vertex.PackNormal(Numbers.Unit(Vector3.TransformNormal(normals[i], place)));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Write(ReadOnlySpan<int> triangles, int* to, int first)
    {
        int i = 0;
        fixed (int* from = triangles)
        {
            for (; i + 4 <= triangles.Length; i += 4) (Vector128.Load(from + i) + Vector128.Create(first)).Store(to + i);
            for (; i < triangles.Length; i++) to[i] = from[i] + first;
        }
    }

    public void Dispose()
    {
        NativeMemory.Free(Vertices);
        NativeMemory.Free(Indices);
    }
}
