/// The logic yard's stations for activables, each used as its sign says.
public class ActivableStationsTests() : YardWalk("SC1-LogicYard")
{
    void Ring(string name = null)
    {
        if (name != null) GoTo(name);
        StepOn();
        Tap(KeyCode.L);
    }

    [Fact]
    public void HeroesAreHurtHealedHeldAndMoved()
    {
        Ring("Hurt and heal");
        AssertSoon(() => Hero.HealthManager.CurrentLifeRatio < 1);
        Ring("Revival");
        AssertSoon(() => Hero.HealthManager.CurrentLifeRatio == 1);

        Ring("Rooted");
        Assert.False(Hero.EnableInputs);
        AssertSoon(() => Hero.EnableInputs, 2.5f);

        GoTo("To a state");
        Put(Plate);
        AssertSoon(() => Hero.stateMachine.IsStateActive(StateNames.Dash));
        GameLoop.RunFor(1);
        GoTo("Action");
        StepOn();
        AssertSoon(() => At.Y > 5);
        GameLoop.RunFor(1);
        Ring("Run");
        AssertSoon(() => At.X > 41, 3);
    }

    [Fact]
    public void HammeringLightsOneLampAndWaitingTheOther()
    {
        Ring("All together");
        var won = Next<SignalLamp>();
        AssertSoon(() => Scenes.FindAll<SignalLamp>().Any(lamp => lamp.IsLit && float.Abs(lamp.Transform.Position.X - won.Transform.Position.X - 8) < 1), 4);
        GameLoop.RunFor(1);
        Ring();
        for (int press = 0; press < 5; press++)
        {
            Assert.Equal(0, won.TimesLit);
            Tap(KeyCode.Space);
        }
        AssertSoon(() => won.IsLit, 0.5f);
    }

    [Fact]
    public void ABurntHeroComesBackAtThePlaceSetByTheBell()
    {
        Ring("Respawn");
        var first = Hero;
        Put(28);
        AssertSoon(() => first.IsDead);
        GameLoop.RunFor(2.2);
        Tap(KeyCode.Space);
        AssertSoon(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 4);
        Assert.InRange(At.X, -45, -35);
    }

    [Fact]
    public void BeetlesRiseDropAndFall()
    {
        Ring("Gravity");
        var beetle = Next<AI2DController>();
        AssertSoon(() => HeightOf(beetle) > 5);
        AssertSoon(() => HeightOf(beetle) < 1, 3);

        GoTo("Second ground");
        beetle = Next<AI2DController>();
        Assert.True(HeightOf(beetle) > 10);
        Ring();
        GameLoop.RunFor(2.5);
        Assert.Equal(0, HeightOf(beetle), 0.5f);

        GoTo("Unspawn");
        beetle = Next<AI2DController>();
        Ring();
        AssertSoon(() => beetle.IsDead);
    }

    [Theory]
    [InlineData("Sleeper")]
    [InlineData("Sight")]
    [InlineData("Temper")]
    public void ABeetleAttacksOnlyAfterTheBell(string name)
    {
        GameLoop.RunFor(2);                     // gives the scene time to clear away distant enemies
        GoTo(name);
        StepOn();
        GameLoop.RunFor(3);
        Assert.Equal(1, Hero.HealthManager.CurrentLifeRatio);
        Ring();
        AssertSoon(() => Hero.HealthManager.CurrentLifeRatio < 1, 7);
    }

    [Fact]
    public void TheRamHurlsOnlyWhileTheLampIsLit()
    {
        Ring("Harder");
        var ram = Next<DummyMachine>();
        Assert.True(Flight() > 4);
        Ring();
        Assert.True(Flight() < 2);

        float Flight()
        {
            float top = 0;
            Put(ram.Transform.Position.X - station.X - 7);
            Hero.HealthManager.SetFullLife();
            AssertSoon(() => Hero.HealthManager.CurrentLifeRatio < 1, 5);
            GameLoop.RunUntil(() => (top = Math.Max(top, At.Y)) < 0, 1.5);
            return top;
        }
    }

    [Fact]
    public void ThePlatformCarriesItsRiderToTheEnd()
    {
        Ring("Platform");
        Put(20, 5.2f);
        GameLoop.RunFor(5);
        Assert.Equal(48, Next<PlatformMover>().Transform.Position.X - station.X, 0.01f);
        Assert.Equal(48, At.X, 3f);
        Assert.Equal(5, At.Y, 0.5f);
    }

    [Fact]
    public void CratesFloatDropAndGo()
    {
        GoTo("Body");
        var crate = Next<Grabbable>();
        StepOn();
        AssertSoon(() => HeightOf(crate) > 10);
        GoTo("Pass through");
        AssertSoon(() => HeightOf(crate) < 2);

        crate = Next<Grabbable>();
        Assert.True(HeightOf(crate) > 10);
        StepOn();
        AssertSoon(() => HeightOf(crate) < 2);

        GoTo("Destroy");
        crate = Next<Grabbable>();
        Ring();
        AssertSoon(() => crate == null);
    }

    [Fact]
    public void APinnedThingKeepsItsPlaceOnScreen()
    {
        GoTo("Screen pin");
        var slice = Next<SpriteRenderer>("Slice");
        Ring();
        Put(30);
        GameLoop.RunFor(3);
        var seen = Camera.Main.WorldToView(slice.Transform.Position);
        Assert.True(Vector2.Distance(new(0.9f, 0.8f), seen.Flat()) < 0.01f, seen.ToString());
    }

    [Fact]
    public void AnEffectRidesItsBoneAndReturnsToItsPoolWithoutIt()
    {
        Ring("Effect");
        var follower = Scenes.FindFirst<FxAttachment.TemporaryBoneFollower>();
        Put(25);
        GameLoop.RunFor(0.05);
        Assert.Equal(Hero.GetPosition().X, follower.Transform.Position.X, 3f);
        AssertSoon(() => follower == null, 4);
    }

    [Fact]
    public void TheCameraShakesOnItsPlateAndADistantQuakeEndsNoOtherShake()
    {
        GoTo("Shake");
        var quake = Next<ShakeCamActivable>();
        StepOn();
        GameLoop.RunFor(2);
        Assert.True(ShakeCam.ShakeCamInstance.IsShaking);
        GoTo("Rooted");
        Assert.False(ShakeCam.ShakeCamInstance.IsShaking);

        ShakeCam.ShakeCamInstance.StartCamShake(ShakeCam.ShakeCamPreset.heavy);
        quake.Activate();
        quake.Deactivate();
        Assert.True(ShakeCam.ShakeCamInstance.IsShaking);
    }

    [Fact]
    public void TheCameraChangesItsPathAndRulesAndGetsThemBack()
    {
        bool LeftLeads() => CameraPath.CurrentCameraPath.IsFartherOnPath(station, station + Vector2.UnitX * 10);
        bool before = LeftLeads();
        Ring("Camera path");
        Assert.NotEqual(before, LeftLeads());
        Ring();
        Assert.Equal(before, LeftLeads());

        var camera = PlayerCamera.singleton;
        (float, bool, bool) Rules() => (camera.MaxTimeOffCam, camera.CameraTeleportEvenFirstPlayerOff, camera.PlayerOffCamAreKilled);
        var usual = Rules();
        Scenes.FindFirst<ChangeCameraParametersActivable>().Deactivate();       // must change nothing, as it hasn't been activated yet
        Ring("Camera rules");
        Assert.Equal((1, false, true), Rules());
        Ring();
        Assert.Equal(usual, Rules());
    }

    [Fact]
    public void APadRumblesUntilHeStepsOff()
    {
        var pad = new Pad("pad");
        Input.Plug(pad);
        GoTo("Rumble");
        StepOn();
        Assert.Equal(0.6f, pad.MotorStrength(PadMotor.Heavy));
        GoTo("Rumble");
        Assert.Equal(0, pad.MotorStrength(PadMotor.Heavy));
    }

    [Fact]
    public void TheGameChangesItsModeAndPauses()
    {
        GoTo("Game mode");
        StepOn();
        Assert.Equal(GlobalGameplayManager.GameMode.Runner, GlobalGameplayManager.singleton.GetCurrentGameMode());
        Ring("Pause");
        Assert.Equal(GlobalGameplayManager.GameMode.Adventure, GlobalGameplayManager.singleton.GetCurrentGameMode());
        Assert.True(PauseManager.IsPaused);
    }

    [Theory]
    [InlineData("Launch")]
    [InlineData("Load")]
    public void TheLastBellsLeadToTheOrchard(string name)
    {
        Ring(name);
        AssertSoon(() => Scenes.Active.Name == "Orchard", 15);
    }
}
