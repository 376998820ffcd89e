public class CopyTests : GameTest
{
    class Ability
    {
        public string name = "";
        public Ability next;
        public Part user;
        [NotStored] public int uses;
    }

    class Charge : Ability { public float seconds; }

    // A map type with a member of its own. A copy of such a map must still have all the pairs.
    class PairMap<K, V> : Dictionary<K, V> { public List<K> keys = new(); }

    class Buffer(Part owner)
    {
        public readonly Part owner = owner;
        public int size = 4;
    }

    class Part : Behaviour
    {
        static readonly List<int> shared = new() { 7 };

        public int number = 1;
        public string text = "";
        public int[] numbers = [];
        public List<int> defaults = shared;
        public (string name, Part who)[] pairs = [];
        public Part other;
        public SceneObject template;
        public TextAsset asset;
        public Ability first, second;
        public PairMap<string, Ability> map = new();
        public HashSet<Part> friends = new();
        public readonly List<SceneObject> things = new();
        public object any;
        public Action callback;
        public Curve curve;
        [NotStored] public int running;
        [Stored] int hidden;
        int secret;
        public readonly Buffer buffer;

        public Part() => buffer = new(this);
        public int Hidden { get => hidden; set => hidden = value; }
        public int Secret { get => secret; set => secret = value; }
        [field: Stored] public int Kept { get; set; }

        public string wokeAt;
        public override void OnWake() => wokeAt = $"{Transform.Position.X} {(Transform.Parent == null ? "" : Transform.Parent.Name)} {number}";
    }

    static Part MakePart(SceneObject root) => root.Add<Part>();

    [Fact]
    public void ACopyIsDeepAndItsReferencesStayInside()
    {
        var root = SceneObject.Template("Crab");
        var claw = new SceneObject("Claw", root.Transform);
        var (a, b) = (MakePart(root), MakePart(claw));
        var elsewhere = SceneObject.Template("Bubble");
        var text = new TextAsset { Text = "snap" };
        var charge = new Charge { name = "charge", seconds = 2, user = b, uses = 5 };
        charge.next = charge;
        (a.number, a.text, a.numbers, a.other, a.template, a.asset) = (5, "x", [1, 2], b, elsewhere, text);
        (a.first, a.second, a.any, a.callback) = (charge, charge, Hooks.Frame, () => { });
        a.defaults = new() { 8 };
        a.pairs = [("b", b)];
        a.map["one"] = charge;
        a.friends.Add(b);
        a.things.Add(claw);
        a.curve = Curve.Constant(3);
        (a.running, a.Hidden, a.Secret, a.Kept, a.buffer.size) = (1, 2, 3, 4, 9);
        claw.Active = false;
        root.Layer = 8;
        root.Tag = "Enemy";

        var copy = EngineObject.Copy(a);
        var copiedClaw = copy.Transform.Find("Claw").Object;
        var otherCopy = copiedClaw.Get<Part>();

        Assert.Equal(("Crab(Clone)", "Claw", 8, "Enemy", false), (copy.Name, copiedClaw.Name, copy.Layer, copy.Tag, copiedClaw.Active));
        Assert.Equal((5, "x", 2, 4, 9), (copy.number, copy.text, copy.Hidden, copy.Kept, copy.buffer.size));
        Assert.Equal((0, 0, null), (copy.running, copy.Secret, copy.callback));
        Assert.Equal([1, 2], copy.numbers);
        Assert.NotSame(a.numbers, copy.numbers);
        Assert.Same(otherCopy, copy.other);
        Assert.Same(elsewhere, copy.template);
        Assert.Same(text, copy.asset);
        Assert.Same(copy, copy.buffer.owner);

        var copiedCharge = Assert.IsType<Charge>(copy.first);
        Assert.NotSame(charge, copiedCharge);
        Assert.Equal(("charge", 2, 0), (copiedCharge.name, copiedCharge.seconds, copiedCharge.uses));
        Assert.Same(copiedCharge, copiedCharge.next);
        Assert.Same(copiedCharge, copy.second);
        Assert.Same(copiedCharge, copy.map["one"]);
        Assert.Same(otherCopy, copiedCharge.user);
        Assert.Same(otherCopy, Assert.Single(copy.friends));
        Assert.Same(copiedClaw, Assert.Single(copy.things));
        Assert.Equal(("b", otherCopy), copy.pairs[0]);
        Assert.Equal(Hooks.Frame, copy.any);
        Assert.Equal(3, copy.curve.At(1));
        Assert.Equal([8], copy.defaults);
        Assert.Equal([7], new Part().defaults);      // the default that all objects share is never written to
        Assert.Null(otherCopy.curve);
    }

    [Fact]
    public void ACopyIsPlacedBeforeItWakesInsideTheCall()
    {
        var home = new SceneObject("Home").Transform;
        home.Position = new(10, 0, 0);
        var template = SceneObject.Template("Stone");
        template.Transform.Position = new(3, 0, 0);
        MakePart(template).number = 2;

        Assert.Null(template.Get<Part>().wokeAt);
        Assert.Equal("3  2", EngineObject.Copy(template).Get<Part>().wokeAt);
        Assert.Equal("13 Home 2", EngineObject.Copy(template, home).Get<Part>().wokeAt);
        Assert.Equal("4 Home 2", EngineObject.Copy(template, new Vector3(4, 0, 0), home).Get<Part>().wokeAt);

        template.Active = false;
        var asleep = EngineObject.Copy(template);
        Assert.Null(asleep.Get<Part>().wokeAt);
        asleep.Active = true;
        Assert.Equal("3  2", asleep.Get<Part>().wokeAt);
        Assert.Equal(2, Scenes.Active.Roots.Count(root => root.Name == "Stone(Clone)"));
    }

    [Fact]
    public void AnAssetIsCopiedWithItsRecords()
    {
        var original = new Clip("Run", 2) { events = { new() { name = "Step" } } };
        var copy = EngineObject.Copy(original);
        copy.events[0].name = "Other";
        Assert.Equal(("Run(Clone)", 2, "Step"), (copy.Name, copy.length, original.events[0].name));
        Assert.Throws<ArgumentException>(() => EngineObject.Copy<SceneObject>(null));
    }
}
