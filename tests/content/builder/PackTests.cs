using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

public class PackTests : ContentTest
{
    public class Switch : Behaviour
    {
        public SceneObject target;
        public List<Step> steps = new();
        public Label label;
    }

    public record Label(string Text);

    public class Step { public Component who; }

    /// Notes down, while the content is built, which scene it is in and whether it is active.
    public class Placed : Behaviour, IStoreHooks
    {
        public string seen;
        public void BeforeStoring() => seen = $"{Object.Scene.Name} {Object.ActiveInHierarchy} {Scenes.Active.Name} {App.IsPlaying}";
        public void AfterLoading() { }
        public override void OnWake() => seen += " awake";
    }

    static SceneObject Door() => Template("Door").Child("Handle", o => o.With<Switch>());

    static void Gone(Pack pack)
    {
        var lamp = Template("Lamp");
        var door = Door();
        door.GetBelow<Switch>().target = lamp;
        EngineObject.Destroy(lamp);
        pack.Bundle("gpes/door", door);
    }

    static void Elsewhere(Pack pack)
    {
        SceneObject lamp = null;
        pack.Scene("Cave", () => lamp = Place("Lamp"));
        var door = Door();
        door.GetBelow<Switch>().steps.Add(new() { who = lamp.Transform });
        pack.Bundle("gpes/door", door);
    }

    static void Twice(Pack pack)
    {
        var door = Door();
        pack.Bundle("gpes/door", door);
        pack.AddResource("Door", door);
    }

    static void Labelled(Pack pack)
    {
        var door = Door();
        door.GetBelow<Switch>().label = new("Exit");
        pack.Bundle("gpes/door", door);
    }

    public static TheoryData<string, Action<Pack>> Mistakes => new()
    {
        { "Door/Handle: Switch.target refers to something that was destroyed", Gone },
        { "Door/Handle: Switch.steps[0].who refers to \"Lamp\" in the scene \"Cave\"", Elsewhere },
        { "stands in \"gpes/door\" already", Twice },
        { "Door/Handle: Switch.label holds a Label, which the game can't make", Labelled },
        { "is no template", pack => pack.Bundle("gpes/door", new SceneObject("Door")) },
    };

    [Theory, MemberData(nameof(Mistakes), DisableDiscoveryEnumeration = true)]
    public void AMistakeEndsTheBuildAndNamesTheObjectAndTheField(string message, Action<Pack> add) =>
        Assert.Contains(message, Assert.Throws<ContentException>(() => Build(add)).Message);

    [Fact]
    public void ObjectsKnowTheirPlaceInTheSceneWhileItIsWritten()
    {
        var inTemplate = Template("Tree").With<Placed>();
        Build(pack =>
        {
            pack.Scene("First", () => Place("a").With<Placed>());
            pack.Scene("Second", () => Place("b").With<Placed>());
            pack.AddResource("Tree", inTemplate);
        });
        Assert.Equal("First True First False awake", Scenes.Load("First").Roots[0].Get<Placed>().seen);
        Assert.Equal("Second True Second False awake", Scenes.Load("Second").Roots[0].Get<Placed>().seen);
        Assert.StartsWith(" True ", Resources.Load<SceneObject>("Tree").Get<Placed>().seen);
    }

    [Fact]
    public void OnlyWhatChangedIsWritten()
    {
        Folders.Content = Folders.Data;
        Directory.CreateDirectory(Bundle.Root);
        int Write(float size, params string[] names)
        {
            var pack = new Pack(Bundle.Root);
            foreach (var name in names) pack.Bundle($"gpes/{name}", Door().Scaled(size, 1));
            return pack.Write();
        }
        Assert.Equal(2, Write(1, "a", "b"));
        Assert.Equal(0, Write(1, "a", "b"));
        Assert.Equal(1, Write(2, "a"));
        Assert.False(Bundle.Exists("gpes/b"));
    }

    [Fact]
    public void PiecesThatAreBuiltSeparatelyShareTheirTexture()
    {
        Folders.Content = Folders.Data;
        foreach (string piece in new[] { "pear", "plum" })
        {
            string folder = Directory.CreateDirectory(Path.Combine(Folders.Data, piece)).FullName;
            var pack = new Pack(folder) { BatchName = piece };
            foreach (string name in new[] { "a", "b" }) pack.Bundle($"gpes/{piece}-{name}", Template(name).Drawn("fight/berry"));
            pack.Write();
            foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            {
                string place = Path.Combine(Bundle.Root, Path.GetRelativePath(folder, file));
                Directory.CreateDirectory(Path.GetDirectoryName(place));
                File.Copy(file, place, true);
            }
        }

        Sprite Shown(string piece) => Bundle.Load($"gpes/{piece}-b").Get<SceneObject>("b").Get<SpriteRenderer>().sprite;
        Assert.NotSame(Shown("pear"), Shown("plum"));
        Assert.Same(Shown("pear").texture, Shown("plum").texture);
    }
}
