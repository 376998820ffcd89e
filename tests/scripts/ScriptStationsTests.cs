/// The stations for scripts that act on things, heroes, the camera and the screen, each used as its sign says.
public class ScriptStationsTests() : YardWalk("ScriptGallery")
{
    void Begin(string name)
    {
        GoTo(name);
        StepOn();
    }

    float LeftOf(Component thing) => thing.Transform.Position.X - station.X;

    Transform Thing(string name) => Next<Transform>(name);

    [Fact]
    public void ThingsAreCarriedAndTurned()
    {
        GoTo("A drawer");
        var drawer = Thing("Drawer");
        Assert.Equal(42, LeftOf(drawer), 0.1f);
        StepOn();
        AssertSoon(() => LeftOf(drawer) < 28.6f);
        Put(28, 9);
        AssertSoon(() => LeftOf(drawer) > 41.4f);
        Assert.Equal(42, At.X, 2f);
        Assert.True(At.Y > 7);

        Begin("A wheel");
        var gondola = Thing("Gondola");
        AssertSoon(() => HeightOf(gondola) < 6, 5);
        Assert.Equal(0, gondola.Angle);
        Put(0);
        GameLoop.RunFor(0.3);
        StepOn();
        float rests = HeightOf(gondola);
        GameLoop.RunFor(0.5);
        Assert.Equal(rests, HeightOf(gondola), 0.1f);

        GoTo("A flower");
        var flower = Thing("Flower");
        Input.Keyboard.Press(KeyCode.D);
        AssertSoon(() => At.X > 12);
        Assert.True(flower.Up.X < 0);
        AssertSoon(() => flower.Up.X > 0);
        Input.Keyboard.Release(KeyCode.D);
    }

    [Fact]
    public void ThingsAreShakenStretchedPushedAndLed()
    {
        GoTo("A shaky shelf");
        var shelf = Thing("Shelf");
        var rest = shelf.Position;
        StepOn();
        AssertSoon(() => Vector3.Distance(rest, shelf.Position) > 0.2f, 0.5f);
        GameLoop.RunFor(1.2);
        Assert.Equal(rest, shelf.Position);

        Begin("Mushrooms");
        var clump = Thing("Clump");
        AssertSoon(() => clump.LocalScale.X == 1.6f);
        Put(0);
        AssertSoon(() => clump.LocalScale.X == 0.5f);

        GoTo("A gust");
        var crate = Next<Grabbable>();
        StepOn();
        AssertSoon(() => HeightOf(crate) > 8);

        Begin("A row");
        var slice = Thing("Slice");
        for (float x = Plate; x < 40; x += 0.5f)
        {
            Put(x);
            GameLoop.RunFrame(1 / 60.0);
        }
        GameLoop.RunFor(1);
        Assert.InRange(Vector2.Distance(slice.Position.Flat(), Hero.GetRigidPosition()), 1, 8);
    }

    [Fact]
    public void HeroesRunActAreCountedAndWinAKey()
    {
        GoTo("A dance");
        Put(0);
        foreach (var move in new Func<bool>[] { () => At.Y > 3, () => Hero.GetSpriteDirection() < 0, () => Hero.stateMachine.IsStateActive(StateNames.Attack), () => Hero.stateMachine.IsStateActive(StateNames.Dash) })
        {
            Put(Plate);
            AssertSoon(move);
            Put(0);
            GameLoop.RunFor(1);
        }

        Begin("An errand");
        AssertSoon(() => Next<SignalLamp>().IsLit, 4);
        Assert.Equal(50, At.X, 2f);
        AssertSoon(() => Hero.GetSpriteDirection() < 0);

        GoTo("A count");
        string Counted() => string.Concat(Scenes.FindAll<VariableSign>().Where(sign => MathF.Abs(sign.Transform.Position.X - station.X - 26) < 6).OrderBy(sign => sign.Transform.Position.X).Select(sign => sign.Get<Text>().text));
        AssertSoon(() => Counted() == "10");
        Put(24);
        AssertSoon(() => Counted() == "11");

        var saved = SaveManager.GetSavedData().savedGameValues;
        for (int visit = 0; visit < 2; visit++)
        {
            Begin("A key");
            Assert.Equal(1, saved.keyCount);
        }
    }

    [Fact]
    public void AScriptIsToldWhenAHeroComesBack()
    {
        GoTo("Back again");
        var (lamp, burnt) = (Next<SignalLamp>(), Hero);
        Put(24);
        AssertSoon(() => burnt.IsDead);
        GameLoop.RunFor(2.2);
        Tap(KeyCode.Space);
        AssertSoon(() => lamp.IsLit, 4);
    }

    [Fact]
    public void TheCameraRollsClimbsAndMovesOnByItself()
    {
        var camera = PlayerCamera.singleton;
        var calm = camera.Drift;
        GoTo("A ship");
        Put(28);
        GameLoop.RunFor(0.2);
        Assert.NotEqual(calm, camera.Drift);
        Put(50);
        AssertSoon(() => camera.Drift == calm);

        GoTo("A rail");
        Put(5);
        GameLoop.RunFor(1);
        float low = camera.GetPosition().Y;
        Put(75);
        GameLoop.RunFor(8);
        Assert.InRange(camera.GetPosition().Y - low, 8, 14);
        GoTo("A march");
        GameLoop.RunFor(4);
        Assert.Equal(low, camera.GetPosition().Y, 2f);

        StepOn();
        Assert.False(camera.GetCamTargetInUpdate);
        AssertSoon(() => camera.GetPosition().X > station.X + 80, 8);
        AssertSoon(() => camera.GetCamTargetInUpdate, 6);

        GoTo("Shy");
        var owl = Thing("Owl");
        Put(20);
        GameLoop.RunFor(1.2);
        Assert.Equal(1, owl.LocalScale.X);
        Put(120);
        AssertSoon(() => owl.LocalScale.X == -1, 5);
    }

    [Fact]
    public void ThingsAreBrokenPlayedPaintedAndTakenAway()
    {
        GoTo("A crate");
        var gate = Next<ClipActivable>();
        Next<Destructible>().Hit(100, null);
        AssertSoon(() => gate.IsActivated);

        Begin("Hops");
        var lamp = Next<SignalLamp>();
        AssertSoon(() => lamp.TimesLit == 2, 4);

        Begin("A coat of paint");
        var beetle = Next<SkeletonRenderer>();
        AssertSoon(() => beetle.ReplacementOf(beetle.Get<MeshRenderer>().SharedMaterial) != null);
        Put(0);
        AssertSoon(() => beetle.ReplacementOf(beetle.Get<MeshRenderer>().SharedMaterial) == null);

        GoTo("Gone");
        var crate = Next<Grabbable>();
        StepOn();
        Assert.True(crate != null);
        AssertSoon(() => crate == null);
    }

    [Fact]
    public void ABossOfTwoHasOneBar()
    {
        GoTo("A boss");
        var hud = PlayerUI.GetPlayerUI();
        HealthManagerGeneric[] both = [.. Scenes.FindAll<AI2DController>().Where(each => each.Transform.Position.X > station.X).OrderBy(each => each.Transform.Position.X).Take(2).Select(each => each.HealthManager)];
        StepOn();
        Assert.True(hud.bossLifeBarActivated);
        both[0].SetLifeTo(both[0].maxLife / 2);
        GameLoop.RunFor(0.1);
        Assert.Equal(0.75f, hud.bossLifeBarInfo.LastLifeRatio / (1 - hud.bossLifeBarInfo.LifeMalusRatio), 0.01f);
        foreach (var each in both) each.GetAbove<CustomBehavior>().Death(null);
        AssertSoon(() => !hud.bossLifeBarActivated);
    }

    [Fact]
    public void ThingsSoundTheLouderTheNearerHeIs()
    {
        var heard = new List<string>();
        Audio.EventFired += (name, _, _) => heard.Add(name);
        Begin("A horn");
        GameLoop.RunFor(1.5);
        Assert.Equal(2, heard.Count(name => name == "Caller_Horn"));

        Resources.LoadRequired<SoundLibrary>("Sounds");
        GoTo("Hot and cold");
        Put(20);
        AssertSoon(() => Purr > 0);
        GameLoop.RunFor(0.2);
        float far = Purr;
        Put(34);
        GameLoop.RunFor(0.2);
        Assert.True(Purr > 2 * far);
        Put(0);
        AssertSoon(() => Purr == 0);
    }

    static float Purr => Voices.All.Where(voice => !voice.IsFree && voice.Group?.name == "PowerEmpty").Sum(voice => voice.Volume);
}
