/// Who plays with what, and which sign tells so.
public class Joining : HeroTest
{
    readonly PlainSpawner spawner;

    public Joining()
    {
        Floor(-300, 300);
        EngineObject.DestroyNow(hero.Object);
        var start = new SceneObject("Start") { Active = false };
        spawner = start.Add<PlainSpawner>();
        spawner.heroes = [Body("Rasko"), Body("Yestin"), Body("Borrak"), Body("Pellwin")];
        start.Active = true;
        Wait(0.1f);
    }

    static IEnumerable<Custom2DController> Playing => PlayerNetSpawner.SpawnedPlayers;

    [Fact]
    public void OneWhoPlaysAloneMayUseKeysAndPad()
    {
        var pad = new Pad("one");
        Input.Plug(pad);
        pad.Press(PadElement.South);
        Wait(0.3f);
        pad.Release(PadElement.South);
        Wait(1);
        Tap(KeyCode.D, 0.5f);
        var rasko = Assert.Single(Playing);
        Assert.True(rasko.GetPosition().X > 3);
    }

    /// A pad whose cable came out, or whose battery is empty.
    [Fact]
    public void APadThatLeavesAndComesBackSteersTheSameHero()
    {
        Pad first = new("one"), second = new("two");
        Input.Plug(first);
        Input.Plug(second);
        Wait(0.1f);
        second.Press(PadElement.DpadRight);
        Wait(1);
        var yestin = Playing.Last();
        float before = yestin.GetPosition().X;
        Wait(0.5f);
        float running = yestin.GetPosition().X - before;

        Input.Unplug(second);
        Wait(1);
        Assert.Equal(0, yestin.RigidB2D.Velocity.X, 0.3f);
        second = new Pad("two");
        Input.Plug(second);
        second.Press(PadElement.DpadRight);
        Wait(0.5f);
        before = yestin.GetPosition().X;
        Wait(0.5f);
        Assert.Equal(running, yestin.GetPosition().X - before, 1f);
        Assert.Equal(2, Playing.Count());
    }

    /// Three pads and the keyboard are four players, each with a hero of his own.
    [Fact]
    public void WithSeveralPadsTheKeyboardHasAPlayerOfItsOwn()
    {
        Pad[] pads = [new("one"), new("two"), new("three")];
        foreach (var pad in pads) Input.Plug(pad);
        Wait(0.1f);
        foreach (var pad in pads) pad.Press(PadElement.DpadLeft);
        Wait(0.2f);
        Press(KeyCode.D);
        Wait(1);
        Assert.Equal([0, 1, 2, 3], Playing.Select(each => each.UniquePlayerPrefabID));
        Assert.Equal([-1, -1, -1, 1], Playing.Select(each => MathF.Sign(each.RigidB2D.Velocity.X)));
    }

    [Fact]
    public void WhoeverFallsOutOfTheWorldComesBackToWhereHeStoodWell()
    {
        var rasko = (PlayerControllerCustom)Assert.Single(Playing);
        Tap(KeyCode.D, 0.5f);
        Wait(0.5f);
        Wait(1);
        float stood = rasko.GetPosition().X;
        rasko.SetPosition(new(400, 0, 0));              // there is no ground
        for (int i = 0; i < 600 && !rasko.IsDead; i++) Wait(1 / 60f);
        Wait(2);
        Assert.Equal((false, true, true), (rasko.IsDead, rasko.EnableInputs, rasko.IsGrounded));
        Assert.Equal(stood, rasko.GetPosition().X, 0.5f);
    }

    [Fact]
    public void TheNextLevelBeginsWithoutThem()
    {
        Assert.Single(Playing);
        EngineObject.DestroyNow(spawner.Object);
        Assert.Empty(Playing);
    }
}
