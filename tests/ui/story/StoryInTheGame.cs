using Brondelix.Content;

/// Hints and stories in the whole game: it loads levels and saves progress, and its HUD stays from one level to the next.
public class StoryInTheGame : LevelEndTest
{
    static PlayerUI Hud => PlayerUI.Current;

    [Fact]
    public void AZoneShowsItsHintOnceInAVisitEvenAfterRestarts()
    {
        Boot();
        Visit("Clearing");
        Assert.True(ZoneTeaches());
        GameLoop.RunFor(3);                     // long enough to be read
        PlayerNetSpawner.LoadLastCheckPoint();
        GameLoop.RunFrames(2);
        Arrive("Clearing");
        GameLoop.RunFor(1.5);
        Assert.False(ZoneTeaches());
        Visit("Clearing");
        Assert.True(ZoneTeaches());

        static bool ZoneTeaches()
        {
            var zone = Hints.At(Hints.Dash, 0, 0, width: 20);
            GameLoop.RunFrames(2);
            Hero.SetPosition(zone.Transform.Position);
            GameLoop.RunFor(0.3);
            return Hud.HintActive && Hud.hintText.lastHint.Name == Hints.Dash;
        }
    }

    [Fact]
    public void ALevelShowsItsNameAndSkippingItRemovesEveryHint()
    {
        Boot();
        for (int visit = 0; visit < 2; visit++)
        {
            Visit("Clearing");
            Assert.True(GameLoop.RunUntil(() => Hud.panelNameInstance != null, 3));
            Assert.Equal("The Clearing", Hud.panelNameInstance.GetBelow<Text>().text);
            Hud.ApplyHint(Hints.Coins, 0);
            GameLoop.RunFor(1);
            Assert.Equal(1, CanvasGroup.AlphaOf(Hud.hintText.prefabFolder.GetBelow<Image>().Object));
            DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
            GameLoop.RunFor(1);
            Assert.Equal(1, CanvasGroup.AlphaOf(Hud.storyText.portraitRef));

            Hero.HealthManager.SetLifeTo(0);
            GameLoop.RunFor(1);
            ShowSkipLevelWindow.ConfirmSkipLevel();
            AwaitScreen();
            Assert.Equal((true, 0), (Hud.CanShowHint, CanvasGroup.AlphaOf(Hud.storyText.Object)));
            GoHome();
        }
    }
}
