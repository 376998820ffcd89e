using static SkipDialogsButton.DialogBehaviour;

public class Skipping() : StoryTest("Orchard")
{
    static SkipDialogsUI Dialog => Hud.GetBelow<SkipDialogsUI>(true);
    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;
    static StatisticsManager.PerMapStatistics Counts => PlayerNetSpawner.hardwareController[0].perMapStatistics;
    static bool IsOffered => Hud.mobileSkipWindowButton.Active;

    static void LoseAThirdTime()
    {
        Counts.SetLivesLost(2);
        Hero.HealthManager.SetLifeTo(0);
        Wait(2.5f);
        Assert.True(IsOffered);
    }

    /// Presses the keys with pauses, because windows and the dialog don't react at once.
    static void Answer(params KeyCode[] keys)
    {
        foreach (var key in keys)
        {
            Hands.Tap(key);
            Wait(0.7f);
        }
    }

    [Theory]
    [InlineData(3, new[] { 3, 8, 15, 24, 35, 48, 63, 78 })]
    [InlineData(0, new int[0])]
    public void OffersComeAtGrowingIntervalsWithRemindersBetween(int firstAfter, int[] offers)
    {
        SaveManager.GetSavedData().savedGameValues.overrideMaxDeathBeforeSkipWindow = firstAfter;
        for (int death = 1; death <= 80; death++)
        {
            Counts.SetLivesLost((ushort)(Counts.LivesLost + 1));
            PlayerUI.DisplaySkipDialog();
            Assert.Equal((offers.Contains(death), !offers.Contains(death) && offers.Any(offer => offer < death)), (IsOffered, Hud.mobileLightSkipWindowButton.Active));
            GameLoop.RunFrames(1);
        }
    }

    [Fact]
    public void TheOfferAsksFirstAndIgnoresPressesInThePause()
    {
        LoseAThirdTime();
        PauseFor(0.3f, () => Answer(KeyCode.K, KeyCode.Backspace, KeyCode.Tab));          // into the photo mode and back
        Answer(KeyCode.K);
        Assert.True(PauseManager.IsPaused && ShowSkipLevelWindow.confirmationShow && !Dialog.Object.Active);
        Answer(KeyCode.Backspace);
        Assert.True(!PauseManager.IsPaused && !Adventure.LevelFinished && IsOffered);
        Answer(KeyCode.K, KeyCode.Enter);
        Assert.True(Adventure.LevelFinished && AdventureBehavior.lastLevelWasSkipped);
    }

    [Fact]
    public void BorrakOpensOnlyOneWindowToSkipTheLevel()
    {
        LoseAThirdTime();
        Hands.Tap(KeyCode.Tab, KeyCode.K);
        Assert.True(PauseManager.IsPaused && !IsOffered && !Dialog.ConfirmationShow);
        Wait(0.6f);
        Answer(KeyCode.K, KeyCode.Backspace);
        Assert.True(PauseManager.IsPaused && Dialog.buttonsFolder.Active && !Dialog.ConfirmationShow);
        Answer(KeyCode.K);
        Assert.Single(Scenes.FindAll<InGameConfirmWindow>());
        Answer(KeyCode.Enter);
        Assert.True(Adventure.LevelFinished && AdventureBehavior.lastLevelWasSkipped && !Dialog.Object.Active);
    }

    [Theory]
    [InlineData(KeyCode.Enter, KeyCode.Enter)]
    [InlineData(KeyCode.Escape)]
    public void DecliningToSkipBringsTheNextHero(params KeyCode[] keys)
    {
        LoseAThirdTime();
        Answer([KeyCode.Tab, .. keys]);
        Assert.False(PauseManager.IsPaused || Dialog.Object.Active || Adventure.LevelFinished);
        Answer(KeyCode.Space);
        Until(() => PlayerNetSpawner.SpawnedPlayers is [{ EnableInputs: true }]);
    }

    [Theory]
    [InlineData("Orchard", SkipDialogsButton.DialogBehaviour.Random, Skip)]
    [InlineData("HedgeBoss", Help, Skip)]
    [InlineData("MFBoss", Help, Continue)]
    public void TheHeroesAdviceDependsOnTheLevel(string level, SkipDialogsButton.DialogBehaviour second, SkipDialogsButton.DialogBehaviour third)
    {
        Adventure.CurrentLevelDescriptor.levelName = level;
        var fourth = new HashSet<SkipDialogsButton.DialogBehaviour>();
        InEachLanguage(() =>
        {
            for (int i = 0; i < 4; i++)
            {
                Dialog.Object.Active = true;
                Assert.Equal([Continue, second, third], Dialog.characterButtons[..3].Select(button => button.behaviour));
                Assert.All(Dialog.characterButtons, button => Assert.True(Languages.TryTranslate(button.text.Term, out _) && button.text.Get<Text>().Layout.Size >= 24));
                fourth.Add(Dialog.characterButtons[3].behaviour);
                Dialog.Leave();
            }
        });
        Assert.True(fourth.SetEquals([Continue, third]));
    }

    [Fact]
    public void YestinTossesACoin()
    {
        Dialog.Object.Active = true;
        Wait(0.7f);
        var asked = new HashSet<string>();
        for (int toss = 0; toss < 12; toss++)
        {
            Hands.Tap(KeyCode.J);
            var window = Dialog.characterButtons[1].confirmWndComp;
            asked.Add(window.titleText.Get<LocalizedText>().Term);
            window.CancelButtonDown();
            GameLoop.RunFrames(2);
        }
        Assert.True(asked.SetEquals([GlobalParam.SkipDialogsDatas.skipConfirmationTitle, GlobalParam.SkipDialogsDatas.continueConfirmationTitle]));
    }

    [Fact]
    public void AClickOnAHeroIsNoAttack()
    {
        Adventure.CurrentLevelDescriptor.levelName = "HedgeBoss";
        Dialog.Object.Active = true;
        Wait(0.7f);
        Hands.Stroke(byFinger: false, Hands.On(Dialog.characterButtons[2]));
        Assert.Equal("Skip this level?", Scenes.FindFirst<InGameConfirmWindow>().titleText.text);
    }

    [Fact]
    public void YestinWeakensABossOnce()
    {
        Adventure.CurrentLevelDescriptor.levelName = "HedgeBoss";
        LoseAThirdTime();
        Answer(KeyCode.Tab, KeyCode.J, KeyCode.Enter);
        Assert.Equal((true, 0.3f, false), (Adventure.BossHelpEnable, Hud.bossLifeBarInfo.LifeMalusRatio, PauseManager.IsPaused));
        Dialog.Object.Active = true;
        Assert.Equal(SkipDialogsButton.DialogBehaviour.Random, Dialog.characterButtons[1].behaviour);
    }
}
