using Brondelix.Content;
using static Bot;
using static OrchardWay;
using static Thumbs;

/// The first level in the real game, with friends who come, go and fall at the worst moment.
public class NobodyBlocksTheWay : FlowTest
{
    public enum Mishap { Dawdles, LosesHisPad, Leaves, IsBeatenAndLosesHisPad }

    const string Level = Playthrough.Level;

    readonly Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];

    Bot First => team[0];

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    static IEnumerable<AI2DController> Awake => Scenes.FindAll<AI2DController>().Where(foe => !foe.IsIn(StateNames.WaitForTrigger));

    /// At a lantern, or set down further on.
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
        Assert.True(GameLoop.RunUntil(() => !IsAt(Level), 6), "The level does not begin anew");
        Arrive(Level);
        AwaitHeroes();
        GameLoop.RunFor(1);
    }

    static void SetDown(Vector2 place)
    {
        var there = LevelPart.World(place.X, place.Y + 1);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers) hero.SetPosition(there.At(0));
        PlayerCamera.singleton.SetPosition(there.At(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(0.5);
    }

    void Go(float seconds, params Steps[] way) => Play([First], _ => way, seconds);

    static void Befall(Mishap mishap, params Bot[] friends)
    {
        foreach (var friend in friends)
        {
            if (mishap == Mishap.IsBeatenAndLosesHisPad) friend.Hero.Death(null);
            if (mishap == Mishap.Leaves) friend.Thumbs.Pad.Press(PadElement.RightShoulder);
            else if (mishap != Mishap.Dawdles) Input.Unplug(friend.Thumbs.Pad);
        }
    }

    static void GameOver()
    {
        foreach (var hero in PlayerNetSpawner.availablePlayers) hero.spawningInfo.lastLifeRatio = 0;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray()) hero.Death(null);
    }

    static void LastLantern()
    {
        PlayerUI.Current.EffectivePausePlayerUI(false, false);
        PlayerUI.Current.RestartButtonDown();
    }

    public static TheoryData<Mishap> Mishaps => [.. Enum.GetValues<Mishap>()];

    [Theory, MemberData(nameof(Mishaps))]
    public void InAFight(Mishap mishap)
    {
        Begin(players: 4, lantern: 1, at: new(330, 13));
        Go(9, First.Run(374), Hold(Buttons.None, 120));
        Befall(mishap, team[1..]);
        Go(120, Porch(First));
        Assert.Equal(mishap == Mishap.Dawdles ? 4 : 1, PlayerNetSpawner.ActiveHardwareCount);
    }

    [Theory, MemberData(nameof(Mishaps))]
    public void OnTheFerry(Mishap mishap)
    {
        Begin(players: 3, lantern: 0, at: new(122, 14.5f));
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
        Play(team[1..2], bot => [bot.Light(123.5f), bot.Run(134)], 9);
        Befall(mishap, team[1..3]);
        GameLoop.RunFor(7);
        Go(40, Repeat(() => First.Place.X > 166, () => [First.Run(176)]), First.Run(198));
    }

    [Theory, MemberData(nameof(Mishaps))]
    public void AtTheLanternsThatBurnOut(Mishap mishap)
    {
        Begin(players: 4, lantern: 2, at: new(509, 11));
        Befall(mishap, team[1..]);
        Go(90, Repeat(() => IsOn("BudGate", 610, 13), () => [First.Run(509), Land(First, 509), InFiveSeconds(First), Hold(Buttons.None, 10)]), First.Run(617), Brambles(First), LampSwings(First));
    }

    [Theory, MemberData(nameof(Mishaps))]
    public void AtTheDoor(Mishap mishap)
    {
        Begin(players: 3, lantern: 3, at: new(880, 36));
        Go(90, WakeTheTree(First), ToTheTop(First));
        Go(9, First.Run(898));
        Befall(mishap, team[1..3]);
        Input.Unplug(First.Thumbs.Pad);
        Play(team[3..], _ => [Hold(Buttons.Jump, 4), Hold(Buttons.None, 10), Hold(Buttons.Jump, 4)], 1);
        LevelEndTest.AwaitScreen();
        GameLoop.RunFor(12);
        Press(KeyCode.Enter);
        Press(KeyCode.Enter);
        Arrive(Title);
        Assert.False(PauseManager.IsPaused);
        Assert.True(SaveManager.GetSavedData().GetLevelIsDone(Level));
        Press(KeyCode.Enter);
        AwaitLevel();
    }

    [Fact]
    public void FriendsJoinInTheMiddleOfAFight()
    {
        Begin(players: 1, lantern: 3);
        Go(9, First.Run(820), Hold(Buttons.None, 100), Hold(Buttons.Left, 90));
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        GameLoop.Frames(2);
        Assert.All(team, bot => Assert.InRange(bot.Place.X, 791, 849));
        Play(team, bot => [Win(bot, 850), Hold(Buttons.None, 60), bot.Run(853)], 90);
    }

    [Fact]
    public void WhoAloneHasAPadButNoHeroGetsOneWhenTheOthersHaveGone()
    {
        Begin(players: 4, lantern: 3);
        Go(9, First.Run(820), Hold(Buttons.None, 30));
        First.Hero.Death(null);
        Befall(Mishap.LosesHisPad, team[1..]);
        Go(120, Until(() => First.Hero != null), HighPorch(First));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void ThePorchIsFoughtAnewAndPaysOnce(bool byGameOver)
    {
        void Again()
        {
            if (byGameOver) GameOver();
            else LastLantern();
            AwaitLevel();
        }

        Begin(players: 2, lantern: 1, at: new(330, 13));
        Go(9, First.Run(374), Hold(Buttons.None, 200));
        Again();
        Assert.Equal(216, First.Place.X, 1f);
        Assert.Empty(Awake);
        for (int round = 0; round < 2; round++)
        {
            SetDown(new(330, 13));
            Play(team[..2], bot => [bot.Run(374), Win(bot, 404), Hold(Buttons.None, 150), bot.Run(356), bot.Run(398), Hold(Buttons.None, 10)], 90);
            Assert.Equal((11, 1, 11), (Save.coinsCount, Save.keyCount, GlobalGameplayManager.singleton.adventureBehavior.CoinsOfThisVisit));
            if (round == 1) Play(team[..2], bot => [bot.Run(412)], 9);
            Again();
        }
        Assert.Equal((411, 11), (MathF.Round(First.Place.X), GlobalGameplayManager.singleton.adventureBehavior.CoinsOfThisVisit));
        Go(20, First.Run(350), Hold(Buttons.None, 120), First.Run(412));
        Assert.Empty(Awake);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void WhatWasOpenedOpensAgain(bool byGameOver)
    {
        void Again()
        {
            if (byGameOver) GameOver();
            else LastLantern();
            AwaitLevel();
        }
        static (bool, bool) Moves() => (GlobalAbilitySet.IsAbilityAvailable(AbilityType.Dash), GlobalAbilitySet.IsAbilityAvailable(AbilityType.SpecialAttack));

        Begin(players: 1, lantern: 2, at: new(509, 11));
        Go(60, InOneBreath(First), Brambles(First), First.Light(725));
        Again();
        Assert.Equal((false, false), Moves());
        SetDown(new(509, 11));
        Go(90, InOneBreath(First), Brambles(First), LampSwings(First), First.Run(820), Hold(Buttons.None, 200));
        Assert.Equal((true, true), Moves());
        Again();
        Assert.Equal((true, true), Moves());
        Go(60, First.Run(770), Land(First, 770), First.Run(724), LampSwings(First));
        int purse = 0;
        for (int round = 0; round < 2; round++)
        {
            Go(150, HighPorch(First), First.Run(854), Strike(Buttons.Right), Hold(Buttons.None, 150), First.Run(866), First.Run(848), First.Run(862), Hold(Buttons.None, 10));
            if (round == 1) Assert.Equal(purse, Save.coinsCount);
            purse = Save.coinsCount;
            if (round == 0) Again();
        }
        Go(90, WakeTheTree(First), ToTheDoor(First));
        LevelEndTest.AwaitScreen();
    }
}
