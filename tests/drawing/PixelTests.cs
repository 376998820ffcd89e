using Brondelix.Desktop;
using BufferPNameARB = Silk.NET.OpenGL.BufferPNameARB;
using BufferTargetARB = Silk.NET.OpenGL.BufferTargetARB;

/// Draws with the real renderer into a window that nobody sees, and looks at single pixels.
public class PixelTests : GameTest, IClassFixture<PixelTests.Card>
{
    const int Size = 64;

    public sealed unsafe class Card : IDisposable
    {
        readonly SDL.SDL_Window* shown;
        readonly SDL.SDL_GLContextState* context;
        internal readonly Window Window;
        internal readonly GlPainter Painter;

        public Card()
        {
            App.Reset();                                                    // comes before the window, because a reset would undo the screen's size that the window sets
            SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen");
            Window = new Window(Size, Size);
            Painter = new GlPainter(Window.Gl);
            shown = SDL.SDL3.SDL_GL_GetCurrentWindow();
            context = SDL.SDL3.SDL_GL_GetCurrentContext();
            Leave();
        }

        // Only one thread can draw, and each test may run on another.
        internal void Enter() => SDL.SDL3.SDL_GL_MakeCurrent(shown, context);
        internal void Leave() => SDL.SDL3.SDL_GL_MakeCurrent(shown, null);

        public void Dispose()
        {
            Enter();
            Window.Dispose();
        }
    }

    readonly Card card;
    readonly Camera camera;

    public PixelTests(Card card)
    {
        this.card = card;
        card.Enter();
        Painter.Current = card.Painter;
        (Screen.Width, Screen.Height) = (Size, Size);
        camera = MakeCamera("Camera");
    }

    public override void Dispose()
    {
        card.Leave();
        base.Dispose();
    }

    // The camera sees from -1 to 1, both across and up.
    static Camera MakeCamera(string name)
    {
        var camera = new SceneObject(name).Add<Camera>();
        camera.Transform.Position = new(0, 0, -10);
        (camera.isOrthographic, camera.orthographicHalfHeight) = (true, 1);
        return camera;
    }

    static MeshRenderer Square(Color color, float z = 0, float half = 1, string shader = "Sprite")
    {
        var mesh = new Mesh();
        mesh.SetVertices([new(-half, -half, 0), new(half, -half, 0), new(half, half, 0), new(-half, half, 0)]);
        mesh.SetUv([new(0, 0), new(1, 0), new(1, 1), new(0, 1)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        mesh.FitBounds();
        var renderer = new SceneObject("Square").Add<MeshRenderer>();
        (renderer.SharedMesh, renderer.SharedMaterial, renderer.color) = (mesh, new Material(shader), color);
        renderer.Transform.Position = new(0, 0, z);
        return renderer;
    }

    // Checks colours at points of the screen, from -1 to 1.
    void AssertShows(params (float x, float y, string color)[] expected)
    {
        GameLoop.RunFrame(0.02);
        var pixels = ScreenPicture.Read(card.Window.Gl);
        foreach (var (x, y, color) in expected)
        {
            var pixel = pixels.AsSpan(((int)((y + 1) * Size / 2) * Size + (int)((x + 1) * Size / 2)) * 4, 3);
            var wanted = Color.Hex(color);
            float off = Vector3.Distance(new(pixel[0], pixel[1], pixel[2]), new Vector3(wanted.R, wanted.G, wanted.B) * 255);
            Assert.True(off < 6, $"at {x} {y}: #{pixel[0]:x2}{pixel[1]:x2}{pixel[2]:x2} instead of {color}");
        }
    }

    [WindowFact]
    public unsafe void Memory_for_a_crowded_picture_is_given_back_when_pictures_stay_small()
    {
        const BufferTargetARB target = BufferTargetARB.CopyWriteBuffer;
        var gl = card.Window.Gl;
        gl.BindBuffer(target, gl.GenBuffer());
        var memory = new StreamBuffer(gl, target);
        int SizeAfter(int writes, int length)
        {
            fixed (byte* data = new byte[length])
                for (int i = 0; i < writes; i++) memory.Write(data, length);
            return (int)gl.GetBufferParameter(target, BufferPNameARB.Size);
        }

        int crowded = SizeAfter(1, 100_000);
        Assert.Equal(crowded, SizeAfter(1500, 60_000));
        Assert.InRange(SizeAfter(2000, 1000), 1000, crowded / 20);
    }

    [WindowTheory]
    [InlineData(0)]
    [InlineData(100_000)]
    public void A_texture_stands_upright_wherever_it_is(float far)
    {
        var texture = new Texture(2, 2) { isFiltered = false };
        texture.Write(0, 0, 2, 2, [255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 0, 0, 0, 0]);    // from the top left
        var square = Square(Color.White);
        square.texture = texture;
        camera.background = Color.Hex("#808080");
        camera.Transform.Position += new Vector3(far, -far, 0);
        square.Transform.Position += new Vector3(far, -far, 0);
        AssertShows((-0.5f, 0.5f, "#ff0000"), (0.5f, 0.5f, "#00ff00"), (-0.5f, -0.5f, "#0000ff"), (0.5f, -0.5f, "#808080"));
        texture.Write(1, 1, 1, 1, [255, 255, 255, 255]);
        AssertShows((-0.5f, -0.5f, "#0000ff"), (0.5f, -0.5f, "#ffffff"));
        square.Mesh.SetUv([new(1, 0), new(2, 0), new(2, 1), new(1, 1)]);
        AssertShows((-0.5f, 0.5f, "#00ff00"), (0.5f, 0.5f, "#00ff00"));
        texture.wrap = TextureWrap.Repeat;
        AssertShows((-0.5f, 0.5f, "#ff0000"), (0.5f, 0.5f, "#00ff00"));
    }

    /// An old texture may be freed long after its window has closed. By then, a new texture may have the same `PainterIndex`.
    [WindowFact]
    public void Freeing_a_texture_of_an_earlier_window_leaves_this_one_alone()
    {
        var square = Square(Color.White);
        square.texture = new Texture(1, 1);
        square.texture.Write(0, 0, 1, 1, [255, 0, 0, 255]);
        AssertShows((0, 0, "#ff0000"));
        EngineObject.DestroyNow(new Texture(1, 1) { PainterIndex = square.texture.PainterIndex });
        AssertShows((0, 0, "#ff0000"));
    }

    [WindowFact]
    public void Textures_that_were_read_arrive_upright_without_being_drawn()
    {
        using var picture = new SkiaSharp.SKBitmap(1, 2);
        picture.Pixels = [SkiaSharp.SKColors.Red, SkiaSharp.SKColors.Blue];
        var file = picture.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100).ToArray();
        var textures = Enumerable.Range(0, 8).Select(_ => new Texture(1, 2, file) { isFiltered = false, hasMipmaps = true }).ToList();
        textures.ForEach(texture => texture.OnLoaded());
        EngineObject.DestroyNow(textures[1]);
        (Clock.IsStepped, Loading.HidesScene) = (false, true);
        Assert.False(Loading.AreTexturesReady);

        Assert.True(SpinWait.SpinUntil(() => { GameLoop.RunFrame(0.02); return Loading.AreTexturesReady; }, TimeSpan.FromSeconds(30)));
        Square(Color.White).texture = textures[^1];
        AssertShows((0, 0.5f, "#ff0000"), (0, -0.5f, "#0000ff"));
    }

    /// A real driver takes 10 to 50 ms to compile a shader, so players would see the game stop for a moment.
    [WindowFact]
    public void Shaders_of_materials_that_were_read_are_compiled_while_the_loading_screen_is_still_up()
    {
        var (mist, lamp) = (Square(Color.White, shader: "Scenery"), Square(Color.White, shader: "Scenery"));
        mist.SharedMaterial.Set("_Mist", Color.White);
        mist.SharedMaterial.Set("_LightD", Vector4.One);
        lamp.SharedMaterial.Set("_LightC", Vector4.One);
        (mist.Enabled, lamp.Enabled, Loading.HidesScene) = (false, false, true);
        GameLoop.RunFrame(0.02);                    // compiles what every picture needs
        mist.SharedMaterial.OnLoaded();
        new Material(mist.SharedMaterial).OnLoaded();
        lamp.SharedMaterial.OnLoaded();
        int begun = card.Painter.CompiledShaderCount;
        GameLoop.RunFrames(3);
        Assert.Equal(begun, card.Painter.CompiledShaderCount);       // the level's look isn't known yet

        Loading.HidesScene = false;
        for (int i = 1; i <= 2; i++)
        {
            GameLoop.RunFrame(0.02);
            Assert.Equal(begun + i, card.Painter.CompiledShaderCount);
        }
        (mist.Enabled, lamp.Enabled) = (true, true);
        GameLoop.RunFrames(3);
        Assert.True(mist.IsInView && lamp.IsInView);
        Assert.Equal(begun + 2, card.Painter.CompiledShaderCount);
    }

    /// Where two textures of a built ground meet, they fade into each other.
    [WindowFact]
    public void Nothing_shows_through_where_two_things_fade_into_each_other()
    {
        camera.background = Color.Hex("#ff0000");
        MeshRenderer left = Square(Color.Hex("#0000ff"), 0.1f, shader: "Scenery"), right = Square(Color.Hex("#00ff00"), shader: "Scenery");
        Color solid = Color.White, gone = solid.WithAlpha(0);
        left.SharedMesh.SetColors([solid, gone, gone, solid]);
        right.SharedMesh.SetColors([gone, solid, solid, gone]);
        foreach (var each in new[] { left, right })
        {
            each.SharedMaterial.Set("_MistHeights", new Vector4(0, 1, 0, 0));
            each.SharedMaterial.Set("_Steepness", 3f);
        }
        AssertShows((-0.98f, 0, "#0006f9"), (-0.2f, 0, "#00ff00"), (0, 0, "#00ff00"), (0.9f, 0, "#00ff00"));
    }

    [WindowFact]
    public void Textures_skip_their_finest_pixels_until_the_window_grows()
    {
        using var picture = new SkiaSharp.SKBitmap(512, 512);
        picture.Pixels = [.. Enumerable.Range(0, 512 * 512).Select(i => i % 2 == 0 ? SkiaSharp.SKColors.Red : SkiaSharp.SKColors.Blue)];
        var file = picture.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100).ToArray();
        Texture Columns(bool isEnlarged) => new(512, 512, file) { isFiltered = false, hasMipmaps = true, isShownEnlarged = isEnlarged };
        var square = Square(Color.White);
        square.Mesh.SetUv([new(0, 0), new(2 / 512f, 0), new(2 / 512f, 2 / 512f), new(0, 2 / 512f)]);
        square.texture = Columns(true);
        AssertShows((-0.5f, 0, "#ff0000"), (0.5f, 0, "#0000ff"));
        square.texture = Columns(false);
        AssertShows((-0.5f, 0, "#800080"), (0.5f, 0, "#800080"));
        Screen.Height = 1080;
        AssertShows((-0.5f, 0, "#ff0000"), (0.5f, 0, "#0000ff"));
        Screen.RenderScale = 0.5f;
        AssertShows((-0.5f, 0, "#800080"), (0.5f, 0, "#800080"));
    }

    /// While players drag a window, some systems pause the program, and only report that the window needs to be drawn.
    [WindowFact]
    public unsafe void A_dragged_window_is_redrawn_at_once()
    {
        int pictures = 0;
        card.Window.Dragged += () => pictures++;
        var wanted = new SDL.SDL_Event { window = new() { type = SDL.SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, data1 = 1 } };
        SDL.SDL3.SDL_PushEvent(&wanted);
        Assert.Equal(1, pictures);
    }

    [WindowFact]
    public void Broken_art_is_reported_once_and_play_goes_on()
    {
        Square(Color.Red, shader: "Nowhere");
        AssertShows((0, 0, "#ff0000"));
        AssertShows((0, 0, "#ff0000"));
        Assert.Contains("no shader \"Nowhere\"", Assert.Single(Errors));
        Errors.Clear();
        Square(Color.White, z: -1, half: 0.5f).texture = new Texture(4, 4, [1, 2, 3]) { Name = "Torn" };
        AssertShows((0.8f, 0, "#ff0000"));
        AssertShows((0.8f, 0, "#ff0000"));
        Assert.Contains("Torn", Assert.Single(Errors));
        Errors.Clear();
    }

    [WindowFact]
    public void The_level_can_be_drawn_smaller_than_the_window()
    {
        Square(Color.Red, half: 0.5f);
        Screen.RenderScale = 0.5f;
        AssertShows((0, 0, "#ff0000"), (0.4f, 0.4f, "#ff0000"), (0.6f, 0.6f, "#000000"));
        Assert.Equal(Size / 2, Screen.Picture.Width);
    }

    [WindowFact]
    public void The_orchard_is_drawn_without_allocating()
    {
        EngineObject.DestroyNow(camera.Object);
        Scenes.Load("OrchardShow");
        Resources.FreeUnused();                     // assets that earlier tests have left
        GameLoop.RunFrames(120);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(30)));
        Assert.InRange(card.Painter.DrawCalls, 20, 150);
    }

    [WindowFact]
    public void Debug_lines_are_drawn_over_everything()
    {
        Square(Color.Red, z: -5);
        DebugLines.Add(new Vector3(-1, 0.02f, 3), new Vector3(1, 0.02f, 3), Color.Green, seconds: 0.03f);
        AssertShows((0, 0, "#ff0000"));
        App.IsDevelopment = true;
        DebugLines.Add(new Vector3(-1, 0.02f, 3), new Vector3(1, 0.02f, 3), Color.Green, seconds: 0.03f);
        AssertShows((0, 0.01f, "#00ff00"), (0, 0.2f, "#ff0000"));
        AssertShows((0, 0.01f, "#00ff00"));
        GameLoop.RunFrame(0.02);
        AssertShows((0, 0.01f, "#ff0000"));
    }

    [WindowFact]
    public void Layer_then_order_then_nearness_decides_who_lies_in_front()
    {
        var red = Square(Color.Red, z: 5);
        var green = Square(Color.Green, z: 0);
        AssertShows((0, 0, "#00ff00"));
        red.order = 1; AssertShows((0, 0, "#ff0000"));
        green.sortingLayer = 1; AssertShows((0, 0, "#00ff00"));
        green.color = Color.Green.WithAlpha(0.5f); AssertShows((0, 0, "#808000"));
        green.Bounds = new(new(0, 0, 20), Vector3.One);                     // these bounds change only the drawing order, not where the square is drawn
        (red.order, green.sortingLayer) = (0, 0); AssertShows((0, 0, "#ff0000"));
    }

    [WindowFact]
    public void Cameras_draw_their_layers_into_their_part_of_their_target()
    {
        Square(Color.Red).Object.Layer = 3;
        Square(Color.Blue, z: 4).Object.Layer = 4;
        camera.mask = LayerMask.Of(3);
        camera.view = new(0, 0, 0.5f, 1);
        var second = MakeCamera("Second");
        (second.depth, second.mask, second.view) = (1, LayerMask.Of(4), new(0.5f, 0, 0.5f, 1));
        AssertShows((-0.5f, 0, "#ff0000"), (0.5f, 0, "#0000ff"));

        // The second camera draws into a texture on the wall that the first one sees.
        second.target = new Picture(16, 16);
        (second.depth, second.view, camera.view) = (-1, new(0, 0, 1, 1), new(0, 0, 1, 1));
        var wall = Square(Color.White, z: -1, half: 0.5f);
        (wall.texture, wall.Object.Layer) = (second.target, 3);
        AssertShows((0, 0, "#0000ff"), (0.8f, 0, "#ff0000"));

        // A third camera adds to what is there.
        var third = MakeCamera("Third");
        (third.depth, third.clear, third.mask) = (2, CameraClear.Nothing, LayerMask.Of(5));
        Square(Color.Green, half: 0.2f).Object.Layer = 5;
        AssertShows((0, 0, "#00ff00"), (0.4f, 0, "#0000ff"), (0.8f, 0, "#ff0000"));
    }

    [WindowFact]
    public void Own_copies_of_materials_leave_the_shared_one_alone()
    {
        MeshRenderer left = Square(Color.White, half: 0.5f), right = Square(Color.White, half: 0.5f);
        (left.Transform.Position, right.Transform.Position) = (new(-0.5f, 0, 0), new(0.5f, 0, 0));
        right.SharedMaterial = left.SharedMaterial;
        left.Material.Color = Color.Red;
        AssertShows((-0.5f, 0, "#ff0000"), (0.5f, 0, "#ffffff"));
        left.SharedMaterial.Set("_Color", Color.Blue);
        AssertShows((-0.5f, 0, "#ff0000"), (0.5f, 0, "#0000ff"));
        EngineObject.DestroyNow(left.Material);
        AssertShows((-0.5f, 0, "#0000ff"), (0.5f, 0, "#0000ff"));
    }

    class Negative : Behaviour
    {
        public Material material;
        public override void OnPicture(Picture source, Picture target)
        {
            Picture.RunPass(source, source, material);                      // a picture can also be passed into itself
            Picture.RunPass(source, target);
        }
    }

    [WindowFact]
    public void A_camera_passes_its_picture_on_through_materials()
    {
        Square(new Color(1, 0.5f, 0), half: 0.5f);
        var dim = new Material("Copy") { Name = "Dim" };
        camera.Object.Add<Negative>().material = dim;
        AssertShows((0, 0, "#ff8000"), (0.8f, 0.8f, "#000000"));
        dim.Shader = Shader.Find("Sprite");
        dim.Color = new(0.5f, 0.5f, 0.5f);
        AssertShows((0, 0, "#804000"));
        camera.view = new(0, 0, 0.5f, 0.5f);
        camera.background = Color.Blue;
        AssertShows((-0.5f, -0.5f, "#804000"), (0.5f, 0.5f, "#000000"));
    }

    [WindowFact]
    public void A_camera_can_start_from_the_picture_of_another()
    {
        Square(Color.Blue).Object.Layer = 3;
        Square(Color.Red, half: 0.3f).Object.Layer = 4;
        var far = MakeCamera("Far");
        (far.depth, far.mask, far.target) = (-1, LayerMask.Of(3), new Picture(16, 16));
        (camera.clear, camera.mask) = (CameraClear.Nothing, LayerMask.Of(4));
        var eye = camera.Object;
        eye.Active = false;
        var behind = eye.Add<BackgroundFromRT>();
        (behind.shader, behind.cameraBackground, eye.Active) = (Shader.Find("Solid"), far, true);
        AssertShows((0, 0, "#ff0000"), (0.8f, 0, "#0000ff"));
    }

    [WindowFact]
    public void A_new_picture_is_clear()
    {
        var square = Square(Color.White, half: 0.5f);
        square.texture = new Picture(8, 8);
        camera.background = Color.Red;
        AssertShows((0, 0, "#ff0000"), (0.8f, 0, "#ff0000"));
        Square(Color.Green, z: -1, half: 0.2f);
        square.texture = new Picture(8, 8);
        AssertShows((0, 0, "#00ff00"));
    }

    [WindowFact]
    public void Light_beyond_white_is_kept_where_a_picture_can_hold_it()
    {
        var bright = MakeCamera("Bright");
        (bright.depth, bright.mask, camera.mask) = (-1, LayerMask.Of(2), LayerMask.Of(3));
        var square = Square(new Color(2, 1, 0.25f));
        square.Object.Layer = 2;
        var shown = Square(new Color(0.5f, 0.5f, 0.5f));
        shown.Object.Layer = 3;
        shown.texture = bright.target = new Picture(8, 8, halfFloats: true);
        AssertShows((0, 0, "#ff8020"));
        shown.texture = bright.target = new Picture(8, 8);
        AssertShows((0, 0, "#808020"));
    }

    [WindowFact]
    public void A_large_mesh_looks_the_same_once_it_has_settled()
    {
        var square = Square(Color.White);
        square.color = new(1, 1, 1, 0.5f);
        square.Transform.LocalScale = new(0.5f, 1, 1);
        var mesh = square.Mesh;
        mesh.Resize(4000, 6, withUv: false);
        mesh.Colors.Fill(Color.Red);
        mesh.Changed(false);
        for (int i = 0; i < 3; i++)
        {
            AssertShows((0, 0, "#800000"), (0.8f, 0, "#000000"));
            GameLoop.RunFrames(40);
        }
        mesh.Colors.Fill(Color.Green);
        mesh.Changed(false);
        AssertShows((0, 0, "#008000"));
    }
}
