public class MemberTests : GameTest
{
    public enum Mood { Calm, Angry }

    public class Record
    {
        public float weight = 2;
        public void Grow(float by) => weight += by;
    }

    public class Stroller : Behaviour
    {
        public string heard = "";
        public float speed = 3;
        public LayerMask ground;
        public Mood mood;
        public Record record = new();
        public float Speed { get => speed; set => speed = value * 10; }
        public int ReadOnly => 1;
        public static int limit = 4;

        public void Say() => heard += "nothing,";
        public void Say(string text) => heard += $"text {text},";
        public void Say(int number) => heard += $"int {number},";
        public void Say(EngineObject which) => heard += $"object {which.Name},";
        public void Step(float length) => heard += $"step {length},";
        public void Optional(bool loud = true) => heard += $"loud {loud},";
        public IEnumerator<Wait> Later()
        {
            heard += "one,";
            yield return Wait.NextFrame;
            heard += "two,";
        }
    }

    public class Runner : Stroller { public new string speed = "fast"; }

    [Theory]
    [InlineData("speed", 7f, 3f, 7f)]
    [InlineData("speed", 7, 3f, 7f)]
    [InlineData("Speed", 2f, 3f, 20f)]
    [InlineData("mood", 1, Mood.Calm, Mood.Angry)]
    [InlineData("limit", 5, 4, 5)]
    public void MembersCanBeSetByNameAndReturnTheirOldValue(string name, object value, object before, object after)
    {
        var walker = new SceneObject().Add<Stroller>();
        Stroller.limit = 4;
        Assert.True(Members.TrySet(walker, name, value, out var old));
        Assert.True(Members.TryGet(walker, name, out var now));
        Assert.Equal((before, after), (old, now));
    }

    class Sprinter : Stroller { }

    /// While the game runs, calls by name are interpreted until another thread has compiled them.
    [Fact]
    public void EarlyCallsWorkLikeLaterOnes()
    {
        Clock.IsStepped = false;
        var walker = new SceneObject().Add<Sprinter>();
        for (int round = 0; round < 20; round++)
        {
            (walker.heard, walker.speed, walker.mood) = ("", 3, Mood.Calm);
            Assert.True(Members.TrySet(walker, "Speed", 2, out var before) && Members.TrySet(walker, "mood", 1));
            Assert.Equal((3f, 20f, Mood.Angry), (before, walker.speed, walker.mood));
            Assert.True(Members.TryCall(walker, "Say", "hello") && Members.TryCall(walker, "Step", 2) && Members.TryCall(walker, "Optional"));
            Assert.Equal("text hello,step 2,loud True,", walker.heard);
            Thread.Sleep(10);
        }
    }

    [Fact]
    public void ValuesThatDontFitChangeNothing()
    {
        var walker = new SceneObject().Add<Stroller>();
        Assert.True(Members.TrySet(walker, "ground", 256));
        Assert.True(walker.ground.Has(8));
        Assert.False(Members.TrySet(walker, "nobody", 1));
        Assert.False(Members.TrySet(walker, "ReadOnly", 1));
        Assert.False(Members.TrySet(walker, "speed", "fast"));
        Assert.False(Members.TrySet(walker, "speed", null));
        Assert.False(Members.TryGet(walker, "secret", out _));
        Assert.Equal(3, walker.speed);

        var runner = new SceneObject().Add<Runner>();
        Assert.Equal(typeof(string), Members.TypeOf(typeof(Runner), "speed"));
        Assert.True(Members.TrySet(runner, "speed", "faster", out var before));
        Assert.Equal("fast", before);

        Assert.True(Members.TrySet(walker.record, "weight", 5f));
        Assert.True(Members.TryCall(walker.record, "Grow", 1));
        Assert.Equal(6, walker.record.weight);
    }

    [Fact]
    public void CallsChooseTheOverloadByTheArgument()
    {
        var walker = new SceneObject("Ann").Add<Stroller>();
        foreach (var argument in new object[] { null, "a", 2, walker, 1.5f }) Assert.True(Members.TryCall(walker, "Say", argument));
        foreach (var (method, argument) in new (string, object)[] { ("Step", 2), ("Optional", null), ("Optional", false), ("Later", null) })
            Assert.True(Members.TryCall(walker, method, argument));
        Assert.False(Members.TryCall(walker, "Fly"));
        Assert.False(Members.TryCall(walker, "Step"));
        GameLoop.RunFrames(1);
        Assert.Equal("nothing,text a,int 2,object Ann,nothing,step 2,loud True,loud False,one,two,", walker.heard);

        var call = new StoredCall(walker, "Say", "again");
        call.Run();
        Assert.EndsWith("text again,", walker.heard);
        EngineObject.DestroyNow(walker.Object);
        call.Run();
    }

    [Fact]
    public void TypesAreFoundByName()
    {
        Assert.Equal(typeof(Transform), Members.FindType("Transform"));
        Assert.Equal(typeof(Layers), Members.FindType(typeof(Layers).AssemblyQualifiedName));
        Assert.Equal(typeof(Stroller), Members.FindType("Stroller"));
        Assert.Equal(typeof(float), Members.FindType("System.Single"));
        Assert.Equal(typeof(List<Stroller>), Members.FindType(typeof(List<Stroller>).ToString()));
        Assert.Null(Members.FindType("Nobody"));
        Assert.Null(Members.FindType(""));
    }
}
