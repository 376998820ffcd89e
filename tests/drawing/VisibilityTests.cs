public class VisibilityTests : GameTest
{
    class Watcher : Behaviour
    {
        public string heard = "";
        public override void OnSeen() => heard += "+";
        public override void OnUnseen() => heard += "-";
    }

    readonly Camera camera;

    public VisibilityTests()
    {
        camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -10);
    }

    static MeshRenderer MakeSquare(Vector3 position)
    {
        var mesh = new Mesh();
        mesh.SetVertices([new(-1, -1, 0), new(1, -1, 0), new(0, 1, 0)]);
        mesh.SetTriangles([0, 1, 2]);
        mesh.FitBounds();
        var renderer = new SceneObject("Square").Add<MeshRenderer>();
        renderer.SharedMesh = mesh;
        renderer.SharedMaterial = Material.Default;
        renderer.Transform.Position = position;
        return renderer;
    }

    [Fact]
    public void Reports_alternate_through_everything_that_hides_a_renderer()
    {
        var square = MakeSquare(default);
        var watcher = square.Object.Add<Watcher>();
        watcher.Enabled = false;                                            // `OnSeen` and `OnUnseen` are called even on disabled components
        Check("+");
        square.Transform.Position = new(100, 0, 0); Check("+-");
        square.Transform.Position = default; Check("+-+");
        square.Mesh = new Mesh(square.SharedMesh!); Check("+-+");           // with another mesh in the same place, the square stays in view, so nothing is reported
        square.Enabled = false; Check("+-+-");
        square.Enabled = true; Check("+-+-+");
        square.Object.Active = false; Check("+-+-+-");
        square.Object.Active = true; Check("+-+-+-+");
        camera.mask = LayerMask.None; Check("+-+-+-+-");
        camera.mask = LayerMask.All; Check("+-+-+-+-+");
        EngineObject.DestroyNow(square); Check("+-+-+-+-+-");

        void Check(string expected)
        {
            GameLoop.RunFrames(2);
            Assert.Equal(expected, watcher.heard);
        }
    }

    class LateArrival : Behaviour
    {
        public Watcher watcher;
        public override void OnSeen() => watcher = Object.Add<Watcher>();
    }

    [Fact]
    public void Late_components_hear_once_that_their_renderer_is_in_view()
    {
        var square = MakeSquare(default);
        var second = square.Object.Add<SpriteRenderer>();                   // without a sprite: never in view
        var late = square.Object.Add<LateArrival>();
        GameLoop.RunFrames(1);
        var later = square.Object.Add<Watcher>();
        GameLoop.RunFrames(2);
        Assert.Equal("+", late.watcher.heard);
        Assert.Equal("+", later.heard);
        Assert.False(second.IsInView);
    }

    [Fact]
    public void A_distant_resting_thing_is_drawn_as_soon_as_it_comes_into_view()
    {
        var huge = MakeSquare(default).SharedMesh!;
        huge.Bounds = new(default, new(300, 2, 0));
        foreach (var (way, bring) in new (string, Action<MeshRenderer>)[]
        {
            ("moves", square => square.Transform.Position = default),
            ("carried", square => square.Transform.Parent!.Position = new(-100, 0, 0)),
            ("grows", square => square.SharedMesh = huge),
            ("moves while it is off", square =>
            {
                square.Enabled = false;
                square.Transform.Position = default;
                square.Enabled = true;
            }),
            ("is looked for", _ => camera.Transform.Position = new(100, 0, -10)),
        })
        {
            var square = MakeSquare(new(100, 0, 0));
            square.Transform.Parent = new SceneObject("Carrier").Transform;
            GameLoop.RunFor(2);
            Assert.False(square.IsVisibilityTested || square.IsInView, way);
            bring(square);
            GameLoop.RunFrames(1);
            Assert.True(square.IsInView, way);
        }
    }

    [Fact]
    public void Only_things_inside_the_edges_and_clip_planes_are_seen()
    {
        camera.aspect = 1;
        camera.fieldOfView = 90;
        (camera.near, camera.far) = (5, 20);
        foreach (var (center, seen) in new (Vector3, bool)[]
        {
            (new(0, 0, 0), true), (new(10.9f, 0, 0), true), (new(12.5f, 0, 0), false), (new(0, -12.5f, 0), false),
            (new(0, 0, -7), false), (new(0, 0, 9.5f), true), (new(0, 0, 12), false), (new(0, 0, -30), false),
        })
        {
            Assert.Equal(seen, camera.Sees(new Bounds(center, new(2, 2, 2))));
            Assert.Equal(seen, camera.Sees(center, 1));
        }
        camera.isOrthographic = true;
        Assert.True(camera.Sees(new Vector3(5.5f, 0, 9), 1));
        Assert.False(camera.Sees(new Vector3(6.5f, 0, 9), 1));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(100_000, false)]
    [InlineData(100_000, true)]
    public void Points_map_to_the_screen_and_back(float far, bool flat)
    {
        camera.isOrthographic = flat;
        camera.view = new(0.5f, 0, 0.5f, 1);
        camera.Transform.SetWorld(new(far, -far, -10), Angles.ToRotation(new(10, 20, 30)));
        var middle = camera.WorldToScreen(camera.Transform.Position + camera.Transform.Forward * 10);
        Assert.Equal(1440, middle.X, 0.5f);
        Assert.Equal(540, middle.Y, 0.5f);
        Assert.Equal(10, middle.Z, 0.05f);
        var point = new Vector3(far + 2, 1 - far, 3);
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(camera.WorldToScreen(point))) < 0.05f);
    }

    [Fact]
    public void Spheres_report_changes_until_disposed()
    {
        var heard = "";
        var watch = new SphereVisibility(camera, (default, 1), (new(100, 0, 0), 1));
        watch.Changed = (index, visible) => heard += $"{index}{(visible ? '+' : '-')}";
        GameLoop.RunFrames(2);
        Assert.True(watch.IsVisible(0) && !watch.IsVisible(1));
        camera.Transform.Position = new(100, 0, -10);
        GameLoop.RunFrames(2);
        Assert.Equal("0+0-1+", heard);
        watch.Dispose();
        watch.Dispose();
        camera.Transform.Position = default;
        GameLoop.RunFrames(1);
        Assert.Equal("0+0-1+", heard);
    }
}
