using System.Runtime.CompilerServices;
using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

public class BundleTests : ContentTest
{
    public class Recipe
    {
        public string name;
        public List<string> steps;
        public Recipe next;
    }

    public class Spicy : Recipe { public int heat; }

    public class Pot : Behaviour, IStoreHooks
    {
        public float size = 1;
        public string label;
        public Recipe recipe;
        public Recipe[] more;
        public Dictionary<string, Recipe> byName = new();
        public Curve boil;
        public Pot other;
        public SceneObject lid;
        public TextAsset text;
        public LayerMask mask;
        public object any;
        public (string name, Pot who) spare;
        [Stored] List<(string, Pot)> pairs = new();
        public List<(string, Pot)> Pairs => pairs;

        [NotStored] public string told = "";
        public override void OnWake() => told += $"wake {Transform.Position.X},";
        public void BeforeStoring() => label += "!";
        public void AfterLoading() => told += $"loaded {other == null},";
    }

    public class Shelf : Asset
    {
        public Shelf neighbour;
        public TextAsset label;
        public int[] jars = [];
        public bool ready;
        public override void OnLoaded() => ready = neighbour != null && label != null;
    }

    static SceneObject MakePot(string name, Action<Pot> set = null) => Template(name).With(set).With<Transform>(t => t.LocalPosition = new(3, 0, 0));

    [Fact]
    public void ATemplateComesBackWithEverythingInIt()
    {
        var label = new TextAsset { Name = "Label", Text = "{soup}" };
        var lid = Template("Lid");
        var pot = MakePot("Pot", p =>
        {
            (p.size, p.label, p.mask, p.any, p.text, p.lid) = (2, "Big", new(256), Hooks.Frame, label, lid);
            p.recipe = new Spicy { name = "Stew", heat = 3 };
            p.recipe.next = p.recipe;
            p.more = [p.recipe, null];
            p.byName["stew"] = p.recipe;
        }).Child("Small", o => o.Off().OnLayer(8).Tagged("Kitchen").With<Pot>());
        var (big, small) = (pot.Get<Pot>(), pot.GetBelow<Pot>(true));
        small = pot.Transform.Find("Small").Object.Get<Pot>();
        (big.other, small.other) = (small, big);
        big.Pairs.Add(("small", small));
        Build(pack => pack.Bundle("gpes/pot", pot));

        var read = Bundle.Load("gpes/Pot").Get<SceneObject>("pot");
        var (readBig, readSmall) = (read.Get<Pot>(), read.Transform.Find("Small").Object.Get<Pot>());
        Assert.True(read.IsTemplate);
        Assert.Equal((2, "Big!", 256, Hooks.Frame, "{soup}", "Lid", "loaded False,"),
            (readBig.size, readBig.label, readBig.mask.Value, readBig.any, readBig.text.Text, readBig.lid.Name, readBig.told));
        var stew = Assert.IsType<Spicy>(readBig.recipe);
        Assert.Equal(("Stew", 3), (stew.name, stew.heat));
        Assert.Same(stew, stew.next);
        Assert.Same(stew, readBig.more[0]);
        Assert.Same(stew, readBig.byName["stew"]);
        Assert.Same(readSmall, readBig.other);
        Assert.Same(readBig, readSmall.other);
        Assert.Equal(("small", readSmall), readBig.Pairs[0]);
        Assert.Equal((false, 8, "Kitchen"), (readSmall.Object.Active, readSmall.Layer, readSmall.Tag));

        // Missing texts, lists and records are stored as empty ones, not as null. Two kinds stay null: curves,
        // and a recipe inside another recipe, because recipes inside recipes would never end.
        Assert.Equal(("", 0, 0), (readBig.more[1].name, readBig.more[1].steps.Count, readSmall.more.Length));
        Assert.Equal(("", null), readSmall.spare);
        Assert.Equal(("", null, null), (readSmall.recipe.name, readSmall.recipe.next, readSmall.boil));

        var copy = EngineObject.Copy(readBig);
        Assert.Equal("wake 3,", copy.told);
    }

    [Fact]
    public void PhysicsAndMaterialsOfATemplateWorkInTheGame()
    {
        var glow = new Material("Sprite") { Name = "Glow", Color = Color.Red, Texture = new Texture(4, 4) { Name = "Dots", wrap = TextureWrap.Repeat } };
        var square = new Mesh { Name = "Square" };
        square.SetVertices([Vector3.Zero, Vector3.UnitX, Vector3.UnitY]);
        square.SetTriangles([0, 1, 2]);
        Build(pack => pack.AddResource("Stone", Template("Stone")
            .With<RigidBody>(b => b.GravityScale = 2)
            .With<BoxCollider>(c => c.size = new(2, 1))
            .With<MeshRenderer>(r => (r.SharedMesh, r.Material) = (square, glow))));

        var stone = EngineObject.Copy(Resources.Load<SceneObject>("Stone"), new Vector3(5, 10, 0));
        GameLoop.RunFor(1);
        Assert.InRange(stone.Transform.Position.Y, -100, 5);
        var shown = stone.Get<MeshRenderer>();
        Assert.Equal((3, Color.Red, TextureWrap.Repeat), (shown.SharedMesh.VertexCount, shown.SharedMaterial.Color, shown.SharedMaterial.Texture.wrap));
        Assert.Equal(glow.GetTexture("_MainTex").Size, shown.SharedMaterial.Texture.Size);
    }

    [Fact]
    public void ATexturesFileIsReadAgainAfterItWasFreed()
    {
        Build(pack => pack.AddResource("Dots", new Texture(4, 4, [1, 2, 3]) { Name = "Dots" }));
        var dots = Resources.Load<Texture>("Dots");
        dots.ReleasePackedImage();
        Assert.Equal([1, 2, 3], dots.PackedImage);
        Assert.Equal([1, 2, 3], EngineObject.Copy(dots).PackedImage);
    }

    [Fact]
    public void BundlesShareWhatTheyReferTo()
    {
        var label = new TextAsset { Name = "Label", Text = "x" };
        var own = new TextAsset { Name = "Own" };
        var left = new Shelf { Name = "Left", label = label };
        var right = new Shelf { Name = "Right", label = label, neighbour = left };
        left.neighbour = right;
        Build(pack =>
        {
            pack.Bundle("skins/left", left);
            pack.Bundle("skins/right", right, own);
            pack.AddResource("RightShelf", MakePot("RightShelf", p => p.text = own));
        });
        var bundle = Bundle.Load("skins/right");
        var shelf = bundle.Get<Shelf>("Right");
        Assert.Same(shelf, shelf.neighbour.neighbour);
        Assert.Same(shelf.label, shelf.neighbour.label);
        Assert.True(shelf.ready && shelf.neighbour.ready);
        Assert.Same(bundle.Get<TextAsset>("own"), Resources.Load<SceneObject>("RightShelf").Get<Pot>().text);
        Assert.Null(bundle.Get<TextAsset>("Right"));
        Assert.Null(Resources.Load<TextAsset>("RightShelf"));
        Assert.Null(Resources.Load<SceneObject>("Nobody"));
        Assert.Equal(["Right", "Own"], bundle.GetAll<Asset>().Select(each => each.Name));
        Assert.Same(bundle, Bundle.Load(Path.Combine(Bundle.Root, "skins/right")));

        var text = bundle.Get<TextAsset>("Own");
        bundle.Close();
        Assert.True(text != null && shelf != null);
        Assert.Empty(Bundle.Opened);
        Assert.Throws<InvalidOperationException>(() => bundle.Get<TextAsset>("Own"));
        Bundle.Load("skins/right").Close(withAssets: true);
        Assert.True(text == null && shelf == null);
        Assert.Equal("Right", Bundle.Load("skins/right").Get<Shelf>("Right").Name);
    }

    [Fact]
    public void AnAssetNeededWhileItLoadsIsThereAtOnce()
    {
        var root = Template("Many");
        for (int i = 0; i < 400; i++) root.Child("Pot", o => o.With<Pot>());
        var shared = new TextAsset { Name = "Shared" };
        Build(pack => pack.Bundle("gpes/many", root, MakePot("Left", p => p.text = shared), MakePot("Right", p => p.text = shared)));
        Loading.SecondsPerFrame = 0.001f;

        var opening = Bundle.LoadOverFrames("gpes/many");
        var bundle = Bundle.Load("gpes/many");
        Assert.True(GameLoop.RunUntil(() => opening.IsDone));
        Assert.Same(bundle, opening.Result);

        var reading = bundle.GetOverFrames<SceneObject>("Many");
        GameLoop.RunFrames(2);
        Assert.InRange(reading.Progress, 0.01f, 0.89f);
        var read = bundle.Get<SceneObject>("Many");
        Assert.Equal(400, read.Transform.ChildCount);
        Assert.True(GameLoop.RunUntil(() => reading.IsDone));
        Assert.Same(read, reading.Result);
        Assert.Null(bundle.GetOverFrames<SceneObject>("Few").Result);

        // `Left` and `Right` share a text. Both are still loading when `Right` is needed without a wait.
        var (left, other) = (bundle.GetOverFrames<SceneObject>("Left"), bundle.GetOverFrames<SceneObject>("Right"));
        var right = bundle.Get<SceneObject>("Right").Get<Pot>();
        Assert.True(GameLoop.RunUntil(() => left.IsDone && other.IsDone));
        Assert.Same(right.text, left.Result.Get<Pot>().text);
        Assert.Same(right, other.Result.Get<Pot>());

        var missing = Bundle.LoadOverFrames("gpes/few");
        Assert.True(GameLoop.RunUntil(() => missing.IsDone));
        Assert.IsType<BundleException>(missing.Error);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AnAssetReadByAnotherThreadIsThereWhenNeeded(bool isWantedAtOnce)
    {
        const int jars = 100_000;
        Build(pack => pack.Bundle("skins/shelf", new Shelf { Name = "Full", jars = [.. Enumerable.Range(0, jars)], label = new TextAsset { Name = "Jam" } }));
        Clock.IsStepped = false;
        var opening = Bundle.LoadOverFrames("skins/shelf");
        if (!isWantedAtOnce) Await(opening);
        var bundle = Bundle.Load("skins/shelf");
        var reading = bundle.GetOverFrames<Shelf>("Full");
        GameLoop.RunFrames(1);
        if (isWantedAtOnce) Assert.Equal(jars - 1, bundle.Get<Shelf>("Full").jars[^1]);
        Await(reading);
        Assert.Equal(("Jam", jars - 1), (reading.Result.label.Name, reading.Result.jars[^1]));

        static void Await(Operation operation) => Assert.True(SpinWait.SpinUntil(() =>
        {
            GameLoop.RunFrames(1);
            return operation.IsDone;
        }, 30_000));
    }

    [Theory]
    [InlineData("is missing", "")]
    [InlineData("was cut short", "cut")]
    [InlineData("is damaged", "body")]
    [InlineData("is damaged", "header")]
    [InlineData("is no bundle", "start")]
    [InlineData("before BundleTests+Pot changed", "members")]
    public void ADamagedBundleIsRefusedAndSaysWhatToDo(string trouble, string damage)
    {
        Build(pack => pack.Bundle("gpes/pot", MakePot("Pot")));
        var file = Path.Combine(Bundle.Root, "gpes/pot");
        var data = File.ReadAllBytes(file);
        if (damage == "") File.Delete(file);
        else if (damage == "members") File.WriteAllBytes(file, OldBundle.From(data, "BundleTests+Pot"));
        else
        {
            if (damage == "cut") Array.Resize(ref data, data.Length - 1);
            else data[damage switch { "start" => 0, "header" => 40, _ => data.Length - 3 }] ^= 1;
            File.WriteAllBytes(file, data);
        }
        var error = Assert.Throws<BundleException>(() => Bundle.Load("gpes/pot"));
        Assert.Contains(trouble, error.Message);
        Assert.Contains("./play", error.Message);
    }

    [Fact]
    public void ContentCanBeRebuiltWhileTheGameIsOpen()
    {
        Build(pack => pack.AddResource("Pot", MakePot("Pot")));
        Assert.NotNull(Resources.Load<SceneObject>("Pot"));
        Build(pack => pack.AddResource("Pot", MakePot("Pot", p => p.size = 7)));
        Resources.FreeUnused();
        Assert.Equal(7, Resources.Load<SceneObject>("Pot").Get<Pot>().size);
    }

    [Fact]
    public void ADamagedResourceIsReportedOnce()
    {
        Build(pack => pack.AddResource("Pot", MakePot("Pot")));
        File.WriteAllBytes(Path.Combine(Bundle.Root, "resources/pot"), [1, 2, 3]);
        for (int i = 0; i < 3; i++) Assert.Null(Resources.Load<SceneObject>("Pot"));
        Assert.Contains("resources/pot", Assert.Single(Errors));
        Errors.Clear();
    }

    class Picture : Asset
    {
        public static int freed;
        internal override void OnFreed() => freed++;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static void MakePicture() => new Picture { Name = "Seen by nobody" }.OnLoaded();

    [MethodImpl(MethodImplOptions.NoInlining)]
    static TextAsset KeepOne(Bundle bundle, List<WeakReference> all)
    {
        foreach (var text in bundle.GetAll<TextAsset>()) all.Add(new(text));
        return bundle.Get<TextAsset>("Kept");
    }

    [Fact]
    public void OnlyAssetsThatNothingRefersToAreFreed()
    {
        Build(pack => pack.Bundle("skins/texts", new TextAsset { Name = "Dropped" }, new TextAsset { Name = "Kept" }));
        var bundle = Bundle.Load("skins/texts");
        var all = new List<WeakReference>();
        var kept = KeepOne(bundle, all);
        GC.Collect();
        Assert.All(all, each => Assert.True(each.IsAlive));
        MakePicture();
        Resources.FreeUnused();
        Assert.Equal(1, Picture.freed);
        Assert.Equal([false, true], all.Select(each => each.IsAlive));
        Assert.Same(kept, bundle.Get<TextAsset>("Kept"));
        Assert.Equal("Dropped", bundle.Get<TextAsset>("Dropped").Name);
    }
}
