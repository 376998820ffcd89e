using Brondelix.Desktop;

/// Measures how long it takes to draw thousands of sprites and hundreds of meshes.
/// The graphics driver is set to accept all calls but draw nothing, so that only the time of the game and the driver counts.
public static class Pictures
{
    const int DepthCount = 8, SpriteCount = 5000, MeshCount = 500, MaterialCount = 40;

    public static void SpritesAndMeshes()
    {
        SDL.SDL3.SDL_setenv_unsafe("GALLIUM_NOOP", "1", 1);
        SDL.SDL3.SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "offscreen", 1);
        using var window = new Window(1920, 1080);
        var painter = new GlPainter(window.Gl);
        Painter.Current = painter;
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -60);
        var moving = FillScene();
        int frame = 0;
        var all = Measure.TimeRounds(() =>
        {
            frame++;
            camera.Transform.Position = new(MathF.Sin(frame * 0.01f), 0, -60);
            foreach (var each in moving) each.Rotate(1);
            GameLoop.RunFrame(0.001);
            window.Show();
        });
        Measure.Print($"{SpriteCount} sprites, {MeshCount} meshes, {moving.Count} of them moving", all);
        Console.WriteLine($"  {painter.DrawCalls} draw calls");
        Painter.Current = new Painter();
        Measure.Print("the same without a window", Measure.TimeRounds(() => GameLoop.RunFrame(0.001)));
    }

    static List<Transform> FillScene()
    {
        var chance = new Random(1);
        var moving = new List<Transform>();
        var sprites = MakeSprites();
        for (int i = 0; i < SpriteCount + MeshCount; i++)
        {
            var at = new SceneObject("Thing").Transform;
            int depth = i < SpriteCount ? i % DepthCount : i % MaterialCount % DepthCount;
            at.Position = new(chance.NextSingle() * 50 - 25, chance.NextSingle() * 30 - 15, depth * 5);
            if (i % 10 == 0) moving.Add(at);
            if (i < SpriteCount) at.Object.Add<SpriteRenderer>().sprite = sprites[i % sprites.Length];
            else
            {
                var renderer = at.Object.Add<MeshRenderer>();
                renderer.SharedMesh = MakeMesh(12);
                renderer.SharedMaterial = materials[i % MaterialCount];
            }
        }
        return moving;
    }

    static readonly Material[] materials = Enumerable.Range(0, MaterialCount).Select(i => new Material("Sprite") { Name = $"Material {i}", Color = new(1, i / (float)MaterialCount, 0) }).ToArray();

    static Sprite[] MakeSprites()
    {
        var atlas = new Texture(256, 256);
        return Enumerable.Range(0, 16).Select(i => new Sprite
        {
            texture = atlas,
            rect = new(i % 4 * 64, i / 4 * 64, 64, 64),
            pivot = new(32, 32),
            pixelsPerUnit = 64,
            mesh = MakeMesh(4 + i % 3 * 2),
        }).ToArray();
    }

    // Makes a mesh with this many corners: a strip of triangles, like the meshes of packed drawings.
    static Mesh MakeMesh(int corners)
    {
        var mesh = new Mesh();
        mesh.SetVertices(Enumerable.Range(0, corners).Select(i => new Vector3(i % 2, i / 2 * 2f / (corners - 2), 0)).ToArray());
        mesh.SetUv(mesh.Vertices.ToArray().Select(each => each.Flat()).ToArray());
        mesh.SetTriangles(Enumerable.Range(0, corners - 2).SelectMany(i => new[] { i, i + 1, i + 2 }).ToArray());
        mesh.FitBounds();
        return mesh;
    }
}
