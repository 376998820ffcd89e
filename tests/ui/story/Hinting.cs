using Brondelix.Content;

public class Hinting : StoryTest
{
    static HintTextUI Box => Hud.hintText;
    static string Shown => Box.CanvasGroup.alpha == 1 ? Box.lastHint.Name : null;

    [Fact]
    public void AZoneTeachesOnceAndItsTimeStandsStillInAPause()
    {
        Assert.Equal((Hints.Run, "A", "D"), (Shown, Box.hintImg.text.text, Box.hintImg2.text.text));
        PauseFor(6, () => Assert.Equal(0, Box.CanvasGroup.alpha));
        Assert.Equal(Hints.Run, Shown);
        Wait(5);
        GoTo(15);
        GoTo(0);
        Assert.Equal((0, false), (Box.CanvasGroup.alpha, Hud.HintActive));
    }

    [Fact]
    public void AZoneShowsTheButtonOfWhoCameFirstUntilHeLeaves()
    {
        Wait(3);                                        // until the first one has been read
        Hands.Tap(Hands.PlugPad("one"), PadElement.DpadDown);
        Hands.PlugPad("two");
        Hands.Tap(KeyCode.Space, KeyCode.Space);
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count == 2);
        var friend = PlayerNetSpawner.SpawnedPlayers.Single(hero => hero != Hero);
        var zone = Hints.At(Hints.Strike, 12, 0, 10).Get<HintTrigger>();
        (zone.hideWhenLeavingTrigger, zone.triggerOnlyOnce) = (true, false);

        friend.SetPosition(LevelPart.World(16, 0.2f).At(0));
        Wait(0.4f);
        GoTo(18);
        GoTo(0);
        Assert.Equal((Hints.Strike, "J"), (Shown, Box.hintImg.text.text));
        friend.SetPosition(LevelPart.World(4, 0.2f).At(0));
        Wait(0.4f);
        Assert.Null(Shown);
        GoTo(18);
        Assert.Equal((Hints.Strike, "glyphs/pad-x"), (Shown, Box.hintImg.image.sprite.Name));
    }

    [Fact]
    public void WhoWasToldBeforeIsOnlyToldAgainWhenHeHesitates()
    {
        HintActivable[] walls = [.. Enumerable.Range(0, 2).Select(_ => Hints.Shown(Hints.Horns).Tuned(wall => wall.patience = 3))];
        foreach (float stays in new[] { 1, 3 })         // seconds; nobody reads the first
        {
            walls[0].Activate();
            Wait(0.5f);
            Assert.Equal(Hints.Horns, Shown);
            Wait(stays - 0.5f);
            walls[0].Deactivate();
            Wait(0.5f);
        }
        walls[1].Activate();
        Wait(1.5f);
        walls[1].Deactivate();                          // he runs to and fro
        Wait(2);
        walls[1].Activate();
        Wait(1);
        Assert.Null(Shown);
        Wait(1);
        Assert.Equal(Hints.Horns, Shown);
    }

    /// Neither a zone that is left nor one that is entered takes it from who has to read it now.
    [Fact]
    public void AWarningIsReadToItsEnd()
    {
        var (left, entered) = (Hints.Shown(Hints.Race), Hints.Shown(Hints.Howl));
        left.Activate();
        Wait(0.5f);
        for (int times = 0; times < 2; times++)
        {
            PlayerUI.Warn(Hints.Saddle, Hero, 3);
            Wait(0.5f);
            left.Deactivate();
            entered.Activate();
            Wait(2);
            Assert.Equal(Hints.Saddle, Shown);
            Wait(2);
            Assert.Equal(Hints.Howl, Shown);
        }
    }

    [Theory]
    [InlineData(Hints.Jump, 7)]
    [InlineData(Hints.Coins, 8)]
    public void AHintCountsFromItsRequestAndCanBeWithdrawnOnItsWay(string hint, int frames)
    {
        Hud.ApplyHint(hint, 0);
        GameLoop.Frames(frames - 1);
        Assert.True(Hud.HintActive && Box.lastHint.Name != hint);
        GameLoop.Frames(2);
        Hud.RemoveHint(Hints.Run);
        Wait(0.3f);
        Assert.Equal(hint, Shown);

        Hud.ApplyHint(Hints.Dash, 0);
        Hud.RemoveHint(Hints.Dash);
        Wait(0.5f);
        Assert.Equal((0, false), (Box.CanvasGroup.alpha, Hud.HintActive));
    }

    [Fact]
    public void EveryHintFitsItsBannerInEveryLanguage() => InEachLanguage(() =>
    {
        foreach (var hint in GlobalParam.HintList.HintDictionary.Values)
        {
            Hud.ApplyHint(hint.Name, 0);
            GameLoop.Frames(10);
            Assert.True(Languages.TryTranslate(hint.localizedMessageToShow, out _) && Box.hintText.Layout is { FitsItsRoom: true, Size: >= 24 }, Box.hintText.text);
            Assert.InRange(Box.backgroundTransform.Width - Box.layoutGroup.Measure().X, 20, 60);
        }
    });

    [Fact]
    public void TheFirstLightIsExplainedOnceAndNoHintStartsInACutscene()
    {
        Wait(5);
        CinematicManager.isInCinematic = true;
        Hud.PowerUpTutorialCheck();
        Assert.False(PlayerUI.TryFirstDeathHint() || SaveManager.GetSavedData().savedGameValues.alreadyDisplayedPowerUpTutorial);
        CinematicManager.isInCinematic = false;
        Hero.HealthManager.SetLifeTo(0);
        Wait(2.1f);
        Hands.Tap(KeyCode.Space);
        Until(() => Shown == Hints.Death, 10);
        Assert.True(SaveManager.GetSavedData().savedGameValues.alreadyDisplayedDeathTutorial);
    }

    [Fact]
    public void AHintAndADialogKeepClearOfEachOtherAndOfTheBossBar()
    {
        Hud.ApplyHint(Hints.Glide, 0);
        Hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        Wait(1);
        Component[] upward = [.. new Component[] { Box.backgroundTransform, Hud.storyText }.OrderBy(each => Hands.On(each, y: 0).Y)];
        Assert.True(Hands.On(upward[1], y: 0).Y > Hands.On(upward[0], y: 1).Y);
        Assert.True(Hands.On(upward[0], y: 0).Y > Hands.On(Hud.bossLifeBarInfo.portrait.title, y: 1).Y);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AHintHangsBelowTheCardWithTheNameOfALevelOrABoss(bool isBoss)
    {
        Hud.ApplyHint(Hints.Run, 0);
        Wait(0.5f);
        if (isBoss) Hud.SetBossName("Bosses/Centipede", "Bosses/CentipedeText", 5);
        else Hud.SetLevelName("Here");
        Wait(2);
        var lowest = Hud.panelNameInstance.GetAllBelow<Text>()[^1].Get<CanvasRect>();
        Assert.True(Hands.On(Box.backgroundTransform, y: 1).Y < Hands.On(lowest, y: 0).Y);
    }

    [Fact]
    public void AHintAndALineThatStandMakeNoGarbage()
    {
        Hud.ApplyHint(Hints.Glide, 0);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        Wait(3);
        Assert.Equal(0, Allocated.By(() => GameLoop.Frames(60)));
    }
}
