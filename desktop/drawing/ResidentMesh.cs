using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// A large mesh that rarely changes: it stays in the graphics card's memory.
sealed unsafe class ResidentMesh
{
    readonly GL gl;
    readonly uint vertexBuffer, indexBuffer;

    public readonly uint VertexArray;
    public readonly int IndexCount;

    public ResidentMesh(GL gl, Mesh mesh)
    {
        this.gl = gl;
        IndexCount = mesh.IndexCount;
        (VertexArray, vertexBuffer, indexBuffer) = CreateBuffers(gl);
        var vertices = new Vertex[mesh.VertexCount];
        fixed (Vertex* data = vertices)
        {
            Batches.Write(mesh, data, Matrix4x4.Identity, Vector4.One);
            gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertices.Length * sizeof(Vertex)), data, BufferUsageARB.StaticDraw);
        }
        fixed (int* data = mesh.Triangles)
            gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(IndexCount * sizeof(int)), data, BufferUsageARB.StaticDraw);
    }

    /// Makes memory for vertices and indices, and tells the shader how to read it.
    public static (uint arrangement, uint corners, uint indices) CreateBuffers(GL gl)
    {
        uint arrangement = gl.GenVertexArray(), corners = gl.GenBuffer(), indices = gl.GenBuffer();
        gl.BindVertexArray(arrangement);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        for (uint i = 0; i < 4; i++) gl.EnableVertexAttribArray(i);
        uint size = (uint)sizeof(Vertex);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 4, VertexAttribPointerType.Int2101010Rev, true, size, (void*)12);
        gl.VertexAttribPointer(2, 2, VertexAttribPointerType.Float, false, size, (void*)16);
        gl.VertexAttribPointer(3, 4, VertexAttribPointerType.HalfFloat, false, size, (void*)24);
        return (arrangement, corners, indices);
    }

    public void Free()
    {
        gl.DeleteVertexArray(VertexArray);
        gl.DeleteBuffer(vertexBuffer);
        gl.DeleteBuffer(indexBuffer);
    }
}
