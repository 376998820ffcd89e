using Brondelix.Content;
using Xunit.Abstractions;
using static Thumbs;

/// The first level, played by pressing buttons. Each test prints what was pressed.
/// To watch a test, start the game with `--steady --scene Orchard --at X --press` and the printed text.
public partial class OrchardTests(ITestOutputHelper output) : GameTest
{
    static PlayerControllerCustom Hero => Scenes.FindFirst<PlayerControllerCustom>();

    static int[] KeysLeft => [.. Scenes.FindAll<CoinCollectible>(true).Where(find => find.Name == "Key").Select(key => key.index)];
    static int Sleeping => EnemyWaitForTrigger.AllWaitingControllers.Count;

    static bool IsOpen(float gate) => Scenes.FindAll<ClipActivable>().Single(each => each.Name == "BudGate" && Bot.PlaceOf(each).X == gate).IsActivated;

    /// The last player has the keyboard, and the others have pads. But in a party of two, both players have pads.
    static Bot[] Begin(float? at = null, int players = 1)
    {
        (StandaloneStart.startX, GlobalParam.GlobalGameParam) = (at, null);     // null, so that the scene loads everything that the game would have loaded
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Scenes.Load("Orchard");
        Pad[] pads = [.. Enumerable.Range(1, players == 2 ? 2 : players - 1).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(0.5, Bot.Frame);
        if (pads.Length < players) PlayerNetSpawner.SteallKeyboard(players - 1);
        return [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(i < pads.Length ? pads[i] : null)))];
    }

    void Play(Bot[] team, Func<Bot, Steps[]> way, float seconds, Action eachFrame = null)
    {
        Bot.Play(team, way, seconds, eachFrame);
        output.WriteLine($"{Clock.UnscaledNow:0.0} s: {string.Join(' ', team.Select(bot => bot.Thumbs.Recorded))}");
    }

    /// There is no case for Rasko, because another test plays the whole level with him.
    [Theory, InlineData(Yestin), InlineData(Borrak), InlineData(Pellwin)]
    public void EachHeroGetsThroughTheDarkGroveWithThreeKeys(int hero)
    {
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        Play(Begin(), OrchardWay.Outward, seconds: 150);
        Assert.DoesNotContain(KeysLeft, key => key < 3);
        Assert.True(SaveManager.GetSavedData().savedGameValues.keyCount >= 3);
    }

    [Fact]
    public void TheCameraStaysCalmWithFourPlayers()
    {
        const float jerk = 8, longestAway = 4;      // units a second by which the camera's speed may change within a frame; seconds that a hero may be off screen
        var team = Begin(players: 4);
        var camera = PlayerCamera.singleton;
        var away = new float[4];
        Vector3 at = camera.GetCameraCompPosition(), speed = default;
        Play(team, OrchardWay.Outward, seconds: 150, eachFrame: () =>
        {
            foreach (var (i, bot) in team.Index())
            {
                away[i] = bot.Hero == null || PlayerCamera.IsInCamera(bot.Hero.GetPosition()) ? 0 : away[i] + Clock.Delta;
                Assert.True(away[i] < longestAway, $"Player {i + 1} is lost at {bot.Place}");
            }
            var now = (camera.GetPosition() - at) / Clock.Delta;
            if (Clock.Now > 1) Assert.True((now - speed).Length() < jerk, $"At {at} from {speed} to {now}");
            (at, speed) = (camera.GetPosition(), now);
        });
    }

    [Fact]
    public void TheFirstGateStaysShutUntilItsLanternIsStruck()
    {
        var team = Begin(at: 36);
        Play(team, bot => [Bot.Hold(Buttons.Right, 60), .. Enumerable.Repeat<Steps>([.. Bot.Hold(Buttons.Right | Buttons.Jump, 22), Buttons.Right], 8)], seconds: 9);
        Assert.True(team[0].Place.X < 57);
        Play(team, bot => [Bot.Hold(Buttons.None, 90), bot.Light(45), bot.Run(59)], seconds: 9);
    }

    [Fact]
    public void TheFerryLeavesWhenItsLanternIsLitAndCanBeCalledBack()
    {
        var team = Begin(at: 122);
        var deck = Scenes.FindAll<PlatformMover>().Single(each => Bot.PlaceOf(each).X < 200);
        void StaysUp() => Assert.True(team[0].Place.Y > 13, $"He fell at {team[0].Place}");
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
        Play(team, bot => [bot.Run(134), Bot.Hold(Buttons.None, 200)], seconds: 20, StaysUp);
        Assert.Equal(132, Bot.PlaceOf(deck).X, 0.1f);
        Play(team, OrchardWay.Ferry, seconds: 12, StaysUp);
        Assert.Equal(160, Bot.PlaceOf(deck).X, 0.1f);
        Play(team, bot => [bot.Light(171), Bot.Hold(Buttons.None, 240)], seconds: 10);
        Assert.Equal(132, Bot.PlaceOf(deck).X, 0.1f);
    }

    [Fact]
    public void TheFerryAlsoTakesAHeroOnItsVeryEnd()
    {
        var bot = Alone(120);
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
        Play(bot, 9, bot.Light(123.5f), Bot.Hold(Buttons.None, 40));
        bot.Hero.SetPosition(LevelPart.World(127, 15).WithZ(0));
        GameLoop.RunFor(5);
        Assert.True(bot.Place is { X: > 150, Y: > 14 }, $"{bot.Place}");
    }

    [Fact]
    public void AFightShutsEverybodyInAndHasMoreFoesForMorePlayers()
    {
        var team = Begin(at: 330, players: 4);
        int came = 0;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += _ => came++;
        Play(team[..1], bot => [bot.Run(374), Bot.Hold(Buttons.None, 30)], seconds: 5);
        Assert.False(IsOpen(344) || IsOpen(404));
        Assert.All(team, bot => Assert.InRange(bot.Place.X, 346, 402));

        Play(team, bot => [OrchardWay.Win(bot, 404)], seconds: 80);
        Assert.Equal(11 + 4 * 3 * 2, came);
        var hurt = team.First(bot => bot.Hero != null).Hero.HealthManager;
        hurt.SetLifeTo(20);
        GameLoop.RunFor(4);
        Assert.True(IsOpen(344) && IsOpen(404));
        Assert.True(hurt.CurrentLife >= 45, $"{hurt.CurrentLife}");
    }

    [Fact]
    public void AHeroBeatenInAFightComesBackInsideAndCanWinIt()
    {
        var team = Begin(at: 360);
        Play(team, bot => [bot.Run(374), Bot.Hold(Buttons.Left, 70)], seconds: 5);
        team[0].Hero.Death(null);
        Play(team, bot => [Bot.Until(() => bot.Hero != null)], seconds: 10);
        Assert.InRange(team[0].Place.X, 360, 368);
        Play(team, OrchardWay.Porch, seconds: 60);
    }

    [Fact]
    public void StandingInTheGroveAllocatesNothing()
    {
        var team = Begin(at: 412);
        Play(team, bot => [bot.Light(420), Bot.Hold(Buttons.None, 600)], seconds: 15);
        GameLoop.RunFor(1);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(60)));
    }

    [Theory]
    [InlineData(30, false), InlineData(452, true), InlineData(552, false), InlineData(880, true)]
    public void AHeroHasLightBehindHimAtDuskAndIsBrightInTheDark(float at, bool isDark)
    {
        Begin(at);
        GameLoop.RunFor(1);
        var aura = Scenes.FindFirst<HeroLight>();
        Assert.Equal((!isDark, isDark), (aura.light.Enabled, Hero.graphics.Get<MeshRenderer>().color.R > 1));
    }

    [Fact]
    public void HeroesCanJumpPastASleeperInTheDarkButLightWakesIt()
    {
        var team = Begin(at: 424);
        int asleep = Sleeping;
        Play(team, bot => [bot.Run(431), bot.Leap(452, 2)], seconds: 5);
        GameLoop.RunFor(2);
        Assert.Equal(asleep, Sleeping);
        Play(team, bot => [bot.Light(472), Bot.Hold(Buttons.None, 120)], seconds: 9);
        Assert.Equal(asleep - 1, Sleeping);
    }

    [Theory]
    [InlineData(600, false, false), InlineData(715, true, false), InlineData(782, true, true), InlineData(56, true, true, true)]
    public void MovesOpenOneByOneUntilTheLevelIsDone(float at, bool dashes, bool holdsABlow, bool wasDone = false)
    {
        if (wasDone) SaveManager.GetSavedData().infoPerScene.Add(new() { scene = "Orchard", levelIsDone = true });
        Begin(at);
        GameLoop.RunFor(1);
        Assert.Equal((dashes, holdsABlow), (GlobalAbilitySet.IsAbilityAvailable(AbilityType.Dash), GlobalAbilitySet.IsAbilityAvailable(AbilityType.SpecialAttack)));
    }

    /// Heroes climb out of the hollow to the right. They climb out of the gap and the valley to either side.
    [Theory]
    [InlineData(67, -5, 76, KeyCode.D)]
    [InlineData(146, -4, 168, KeyCode.D)]
    [InlineData(146, -4, 124, KeyCode.A)]
    [InlineData(262, 1, 296, KeyCode.D)]
    [InlineData(262, 1, 228, KeyCode.A)]
    public void HeroesClimbOutOfEveryHollow(float x, float y, float outside, KeyCode way)
    {
        Begin();
        Hero.SetPosition(new(x, y - 15.5f, 0));
        Input.Keyboard.Press(way);
        bool IsOut() => way == KeyCode.D ? Hero.GetRigidPosition().X > outside : Hero.GetRigidPosition().X < outside;
        for (int i = 0; i < 25 && !IsOut(); i++)
        {
            Input.Keyboard.Press(KeyCode.Space);
            GameLoop.RunFor(0.4);
            Input.Keyboard.Release(KeyCode.Space);
            GameLoop.RunFor(0.3);
        }
        Assert.True(IsOut(), $"{Hero.GetRigidPosition()}");
    }

    [Theory]
    [InlineData("Orchard", DashType.MiniAir), InlineData("Clearing", DashType.MiniAir), InlineData("FightYard", DashType.Air)]
    public void TheFirstWorldHasOnlyTheSmallAirDash(string level, DashType dash)
    {
        if (level == "Orchard") StandaloneStart.startX = 715;
        Scenes.Load(level);
        GameLoop.RunFor(2);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Input.Keyboard.Press(KeyCode.LeftShift);
        GameLoop.RunFor(0.1);
        Assert.Equal((float)dash, Hero.Animator.GetFloat("DashType"));
    }
}
