using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// Draws with OpenGL 3.3. Triangles are gathered while a camera draws, and go to the graphics card when it has finished.
sealed unsafe class GlPainter : Painter
{
    const int LargeMeshVertexCount = 1500;  // vertices; a mesh with at least this many gets memory of its own

    readonly GL gl;
    readonly Textures textures;
    readonly Shaders shaders;
    readonly Batches batches = new();
    readonly ResidentMeshes residents;
    readonly uint vertexArray, vertexBuffer;
    readonly StreamBuffer vertexStream, indexStream;
    readonly Mesh fullScreenQuad = new();   // a rectangle that covers the whole image
    readonly Dictionary<Picture, FilmReel> reels = [];
    Matrix4x4 projection;
    Vector3 eye;
    Picture? currentTarget;

    static readonly string[] softwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "Software Rasterizer", "GDI Generic", "Basic Render"];
    static readonly int timeId = Shader.PropertyId("_Time"), pixelsId = Shader.PropertyId("_Pixels");

    /// Draw calls since the frame began.
    public int DrawCalls { get; private set; }

    public int CompiledShaderCount => shaders.CompiledCount;

    public GlPainter(GL gl)
    {
        this.gl = gl;
        (textures, shaders, residents) = (new(gl), new(gl), new(gl));
        (vertexArray, vertexBuffer, _) = ResidentMesh.CreateBuffers(gl);
        (vertexStream, indexStream) = (new(gl, BufferTargetARB.ArrayBuffer), new(gl, BufferTargetARB.ElementArrayBuffer));
        Screen.HasGpu = !softwareDrivers.Any(gl.GetStringS(StringName.Renderer).Contains);
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        fullScreenQuad.SetVertices([new(-1, -1, 0), new(1, -1, 0), new(1, 1, 0), new(-1, 1, 0)]);
        fullScreenQuad.SetUv([new(0, 0), new(1, 0), new(1, 1), new(0, 1)]);
        fullScreenQuad.SetTriangles([0, 1, 2, 0, 2, 3]);
    }

    public override void Prepare(Texture texture) => textures.Prepare(texture);

    public override bool IsPrepared => textures.ArePrepared;

    public override void Prepare(Material material) => shaders.Prepare(material);

    public override void BeginFrame()
    {
        DrawCalls = 0;
        shaders.ForgetLast();
        ShaderGlobals.Set(timeId, new Vector4(Clock.Now, Clock.UnscaledNow, 0, 0));
        textures.AdaptSizesToScreen();
        textures.UploadUnpacked();
        textures.DropTransient();
        if (!Loading.HidesScene) shaders.CompileNext();     // not before the level is there, because its shaders depend on its haze and clouds
    }

    public override void Begin(Camera camera, Picture picture, Rect area)
    {
        Target(picture, area);
        if (camera.clear == CameraClear.Color && camera.backdrop == null)
        {
            var color = camera.background;
            gl.Enable(EnableCap.ScissorTest);
            gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
            gl.Clear(ClearBufferMask.ColorBufferBit);
            gl.Disable(EnableCap.ScissorTest);
        }
        projection = camera.Projection;
        eye = camera.Transform.Position;
    }

    void Target(Picture picture, Rect area)
    {
        currentTarget = picture;
        textures.DrawInto(picture);
        SetViewport(picture.Size, area);
    }

    void SetViewport(Vector2 size, Rect area)
    {
        Vector2 from = area.Min * size, to = area.Max * size;
        gl.Viewport((int)from.X, (int)from.Y, (uint)(to.X - from.X), (uint)(to.Y - from.Y));
        gl.Scissor((int)from.X, (int)from.Y, (uint)(to.X - from.X), (uint)(to.Y - from.Y));
        ShaderGlobals.Set(pixelsId, new Vector4(size.X, size.Y, 1 / size.X, 1 / size.Y));
    }

    public override void Draw(Mesh mesh, Material material, Texture? texture, in Matrix4x4 place, Color color)
    {
        if (mesh.IndexCount == 0) return;
        var near = place;
        near.Translation = place.Translation - eye + RoundingCorrection;
        color.A *= Opacity;
        if (mesh.VertexCount >= LargeMeshVertexCount && !mesh.IsTransient && residents.Get(mesh) is { } resident) batches.Add(resident, material, texture, near, color);
        else batches.Add(mesh, material, texture, near, color);
    }

    public override void Clip(Rect? area) => batches.Clip = area;

    public override void End()
    {
        Flush();
        currentTarget = null;
    }

    void Flush()
    {
        if (batches.Count == 0) return;
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        int firstCorner = vertexStream.Write(batches.Vertices, batches.VertexCount * sizeof(Vertex)) / sizeof(Vertex);
        int firstIndex = indexStream.Write(batches.Indices, batches.IndexCount * sizeof(int));
        textures.BoundProgram = null;
        ShaderProgram? last = null;
        Rect? clip = null;
        bool ownPlace = false;
        foreach (ref readonly var batch in batches.All)
        {
            var program = shaders.Get(batch.Material);
            program.Use(batch.Material, batch.Texture, textures);
            if (program != last) program.SetView(projection, eye);
            if (batch.Clip != clip) Scissor(clip = batch.Clip);
            if (batch.Resident is { } resident)
            {
                program.SetPlaceAndTint(batch.Place, batch.Tint);
                ownPlace = true;
                gl.BindVertexArray(resident.VertexArray);
                gl.DrawElements(PrimitiveType.Triangles, (uint)resident.IndexCount, DrawElementsType.UnsignedInt, null);
                gl.BindVertexArray(vertexArray);
            }
            else
            {
                if (program != last || ownPlace) program.SetPlaceAndTint(Matrix4x4.Identity, Vector4.One);
                ownPlace = false;
                gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)batch.IndexCount, DrawElementsType.UnsignedInt, (void*)(firstIndex + batch.FirstIndex * sizeof(int)), firstCorner);
            }
            last = program;
            DrawCalls++;
        }
        if (clip != null) Scissor(null);
        batches.Clear();
    }

    void Scissor(Rect? area)
    {
        if (area is not { } inside)
        {
            gl.Disable(EnableCap.ScissorTest);
            return;
        }
        gl.Enable(EnableCap.ScissorTest);
        Vector2 from = Vector2.Max(inside.Min, default), to = Vector2.Max(inside.Max, from);
        gl.Scissor((int)from.X, (int)from.Y, (uint)(to.X - from.X), (uint)(to.Y - from.Y));
    }

    public override void RunPass(Texture? source, Picture target, Material material, Rect? area = null)
    {
        if (currentTarget != null) throw new InvalidOperationException("A full-screen pass can't run while a camera draws");
        if (ReferenceEquals(source, target))
        {
            var copy = Picture.Borrow(target.Width, target.Height, target.HasHalfFloats);
            RunPass(source, copy, Material.Copy);
            RunPass(copy, target, material, area);
            Picture.Return(copy);
            return;
        }
        Target(target, area ?? new(0, 0, 1, 1));
        DrawFullScreen(source, material);
        currentTarget = null;
    }

    void DrawFullScreen(Texture? source, Material material)
    {
        projection = Matrix4x4.Identity;
        eye = default;
        batches.Add(fullScreenQuad, material, source, Matrix4x4.Identity, Vector4.One);
        Flush();
    }

    public override void BeginOverlay()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        SetViewport(Screen.Size, new(0, 0, 1, 1));
        DrawFullScreen(Screen.Picture, Material.Copy);
        projection = Matrix4x4.CreateOrthographicOffCenter(0, Screen.Width, 0, Screen.Height, -10000, 10000);
        eye = default;
        textures.DrawsAtWindowSize = true;
    }

    public override void EndFrame()
    {
        Flush();
        textures.DrawsAtWindowSize = false;
    }

    public override bool Show(Film film, int number, Picture on)
    {
        if (!reels.TryGetValue(on, out var reel)) reels.Add(on, reel = new(film, number));
        return reel.TryShow(number, Clock.IsStepped, textures, on);
    }

    public override void Free(Asset asset)
    {
        if (asset is Picture picture && reels.Remove(picture, out var reel)) reel.Dispose();
        if (asset is Texture texture) textures.Free(texture);
        else if (asset is Mesh mesh) residents.Free(mesh);
    }
}
