using Brondelix.Content;
using static Bot;
using static OrchardWay;
using static Thumbs;

/// The first level in the real game, with friends who join, leave and are beaten at the worst moment.
public class FriendsNeverBlockTheWay : FlowTest
{
    const string Level = Playthrough.Level;

    readonly Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];

    Bot First => team[0];

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    static (int Purse, int Keys, int New, string Counted) Paid =>
        (Save.coinsCount, Save.keyCount, GlobalGameplayManager.singleton.adventureBehavior.CoinsOfThisVisit, PlayerUI.GetCoinCollectibleText(true));

    static IEnumerable<AI2DController> Awake => Scenes.FindAll<AI2DController>().Where(foe => !foe.IsIn(StateNames.WaitForTrigger));

    /// Starts the level at a lantern. Then moves the heroes to `at`, if it is given.
    void Begin(int players, int lantern, Vector2? at = null)
    {
        Boot();
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        LevelLaunch.Start(GlobalParam.CheckPointsList.GetCheckPointsPerSceneOrdered(Level)[lantern]);
        AwaitLevel();
        foreach (var friend in team[1..players]) Playthrough.Join(friend);
        if (at is { } place) SetDown(place);
    }

    void AwaitLevel()
    {
        Assert.True(GameLoop.RunUntil(() => !IsAt(Level), 6), "The level doesn't start again");
        Arrive(Level);
        AwaitHeroes();
        GameLoop.RunFor(1);
    }

    static void SetDown(Vector2 place)
    {
        var there = LevelPart.World(place.X, place.Y + 1);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers) hero.SetPosition(there.WithZ(0));
        PlayerCamera.singleton.SetPosition(there.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(0.5);
    }

    void Go(float seconds, params Steps[] way) => Play([First], _ => way, seconds);

    // The second player's pad is unplugged, the third holds the button that leaves, and the fourth is beaten, then unplugged too.
    void LoseThreeFriends()
    {
        team[2].Thumbs.Pad.Press(PadElement.RightShoulder);
        team[3].Hero.Death(null);
        Input.Unplug(team[1].Thumbs.Pad);
        Input.Unplug(team[3].Thumbs.Pad);
    }

    void GameOver()
    {
        foreach (var hero in PlayerNetSpawner.availablePlayers) hero.spawningInfo.lastLifeRatio = 0;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray()) hero.Death(null);
        AwaitLevel();
    }

    void LastLantern()
    {
        PlayerUI.Current.EffectivePausePlayerUI(false, false);
        PlayerUI.Current.RestartButtonDown();
        AwaitLevel();
    }

    [Fact]
    public void OnePlayerGoesOnAfterLosingFriendsInAFight()
    {
        Begin(players: 1, lantern: 3);
        Go(9, First.Run(820), Hold(Buttons.Left, 90));
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        GameLoop.RunFrames(2);
        Assert.All(team, bot => Assert.InRange(bot.Place.X, 791, 849));
        LoseThreeFriends();
        First.Hero.Death(null);                     // no hero is free for the first player until the friends have gone
        Go(120, Until(() => First.Hero != null), HighPorch(First));
        Assert.Equal(1, PlayerNetSpawner.ActiveHardwareCount);
    }

    [Fact]
    public void TheFerryComesBackAfterFriendsAreLostOnIt()
    {
        Begin(players: 4, lantern: 0, at: new(122, 14.5f));
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
        Play(team[1..], bot => [bot.Light(123.5f), bot.Run(134), Until(() => bot.Place.X > 140)], 9);
        LoseThreeFriends();
        GameLoop.RunFor(2);
        Assert.Equal(160, PlaceOf(Scenes.FindAll<PlatformMover>().MinBy(each => PlaceOf(each).X)).X, 0.1f);
        Go(30, First.Run(118), First.Run(119.5f), Strike(Buttons.Right), Hold(Buttons.None, 200), Sequence(Ferry(First)));
    }

    [Fact]
    public void OnePlayerGetsOnWhileThreeOnlyWatch()
    {
        Begin(players: 4, lantern: 2, at: new(606, 13));       // at the gate, as far as possible from the first of its dark lanterns
        Go(60, Repeat(() => IsOn("BudGate", 610, 13), () => [First.Run(509), Land(First, 509), InFiveSeconds(First), Hold(Buttons.None, 10)]), First.Run(617), Brambles(First), LampSwings(First));
    }

    [Fact]
    public void TheDoorDoesNotWaitForLostFriends()
    {
        Begin(players: 4, lantern: 3, at: new(880, 36));
        Go(90, WakeTheTree(First), ToTheDoor(First));
        LoseThreeFriends();
        Input.Unplug(First.Thumbs.Pad);
        LevelEndTest.AwaitScreen();
        GameLoop.RunFor(10);
        GoHome();
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone(Level) && !PauseManager.IsPaused);
    }

    [Fact]
    public void AComputerFriendWaitsForThePlayerAtTheDoorAndIsNotRanked()
    {
        Begin(players: 1, lantern: 3);
        Input.Unplug(team[1].Thumbs.Pad);
        PlayerNetSpawner.BringInHeroFor(1);
        Door.Object.Active = true;
        PlayerNetSpawner.hardwareController[1].spawnedPlayer.SetPosition(LevelPart.World(PlaceOf(Door).X, PlaceOf(Door).Y + 1).WithZ(0));
        GameLoop.RunFor(0.5);
        Assert.Equal(0, Door.ArrivalCount);
        SetDown(PlaceOf(Door));
        Assert.True(GameLoop.RunUntil(() => Door.ArrivalCount == 2, 4));
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        Assert.Single(((AdventureEndOfLevel)PlayerUI.GetCurrentAdditionalMenu).playerStat, stats => stats is { playerID: not -1 });
    }

    [Fact]
    public void APipCountsOnceHoweverOftenTheLevelBeginsAgain()
    {
        Vector2 pip = new(146, -4), lantern = new(216, 37);
        Begin(players: 1, lantern: 0, at: pip);
        GameOver();
        SetDown(pip);
        SetDown(lantern);
        Assert.Equal((5, 0, 5, "5/150"), Paid);
        foreach (var again in new[] { LastLantern, GameOver })
        {
            again();
            SetDown(pip);
            Assert.Equal((5, 0, 5, "5/150"), Paid);
        }
    }

    [Fact]
    public void ThePorchCanBeFoughtAgainButPaysOnce()
    {
        void WinThePorch()
        {
            var next = Scenes.FindAll<CheckPoint>().MinBy(lantern => MathF.Abs(PlaceOf(lantern).X - 412));
            next.autoUnlocked = false;                          // or a foe that flies past the lantern could light it
            SetDown(new(360, 13));
            Play(team[..2], bot => [bot.Run(374), Win(bot, 404), Hold(Buttons.None, 130), bot.Run(360), bot.Run(398), Hold(Buttons.None, 10)], 90);
            Assert.Equal((11, 1, 11, "11/150"), Paid);
            next.autoUnlocked = true;
        }

        Begin(players: 2, lantern: 0, at: new(216, 37));
        SetDown(new(360, 13));
        Go(9, First.Run(374), Hold(Buttons.None, 150));
        GameOver();
        Assert.Equal(216, First.Place.X, 1f);
        WinThePorch();
        LastLantern();
        WinThePorch();
        Go(9, First.Run(412));
        GameOver();
        Go(20, First.Run(360), Hold(Buttons.None, 120));
        Assert.Empty(Awake);
        Assert.Equal((11, 1, 11, "11/150"), Paid);
    }

    [Fact]
    public void RewardsLeftOnThePorchAreStillThereAtTheNextLantern()
    {
        Begin(players: 1, lantern: 2);
        Go(20, First.Run(360), Hold(Buttons.None, 60));
        Assert.Equal((11, 0, 11, "11/150"), Paid);             // no key lies there: in a normal game, the player has won it before this lantern
    }

    [Theory, InlineData(1), InlineData(2)]
    public void TheResultsCountPlaybillsAndTickThemWhenAllAreFound(int found)
    {
        Begin(players: 1, lantern: 3);
        for (int i = 0; i < found; i++) SaveManager.GetSavedData().collectibleSaveData.SetCollected(Level, i, CollectibleData.CollectibleType.Scroll, false);
        Door.Object.Active = true;
        GameLoop.RunFor(0.2);                     // a hero who is already there when the door opens has to wait, and would fall: the bough below the door isn't there in this test
        SetDown(PlaceOf(Door));
        Assert.True(GameLoop.RunUntil(() => PlayerUI.GetCurrentAdditionalMenu is AdventureEndOfLevel { canContinue: true }, 20));
        GameLoop.RunFor(4);
        var screen = (AdventureEndOfLevel)PlayerUI.GetCurrentAdditionalMenu;
        Assert.Equal(($"{found} / 2", found == 2), (screen.scrollCountText.text, screen.scrollAnimator.Enabled));
    }

    [Fact]
    public void UnlockedMovesAndGatesComeBackAfterARestart()
    {
        static (bool, bool) Moves() => (GlobalAbilitySet.IsAbilityAvailable(AbilityType.Dash), GlobalAbilitySet.IsAbilityAvailable(AbilityType.SpecialAttack));

        Begin(players: 1, lantern: 2, at: new(509, 11));
        Go(60, InOneBreath(First), First.Run(621));
        GameOver();
        Assert.Equal((false, false), Moves());
        SetDown(new(509, 11));
        Go(90, InOneBreath(First), Brambles(First), LampSwings(First), First.Run(820), Hold(Buttons.None, 150));
        LastLantern();
        Assert.Equal((true, true), Moves());
        Go(60, First.Run(770), Land(First, 770), First.Run(724), LampSwings(First), First.Run(820), Until(() => !IsOn("BudGate", 850, 35)));
    }
}
