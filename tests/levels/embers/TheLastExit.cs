/// Behind the last door the credits roll, and only then come the results.
public class TheLastExit : LevelEndTest
{
    [Fact]
    public void TheCreditsRollAndTheLevelIsDone()
    {
        Boot();
        Visit("MFBoss");
        var exit = Scenes.FindAll<TransitionPoint>(inactiveToo: true)[0];
        exit.Object.Active = true;
        exit.transitionDelay = 0;
        exit.ForceTransition();
        Assert.True(GameLoop.RunUntil(static () => PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI, 15));
        GameLoop.RunFor(2);
        (PlayerUI.GetCurrentAdditionalMenu as CreditsMenuUI).CancelButtonDown();
        AwaitScreen();
        GameLoop.RunFor(2);
        Assert.True(Save.GetLevelIsDone("MFBoss"));
    }

    [Fact]
    public void BetweenSoupAndCreditsTheStageStaysDark()
    {
        Boot();
        Visit("MFBoss");
        Scenes.FindAll<CinematicZoneTrigger>(true).Single(static scene => scene.Name.Contains("Epilogue")).Activate();
        Scenes.FindFirst<LeaveLevelActivable>().exit.Object.Active = true;
        Assert.True(GameLoop.RunUntil(static () => CinematicManager.isInCinematic, 5));
        Scenes.FindFirst<LeaveLevelActivable>().Activate();
        Assert.True(GameLoop.RunUntil(static () => !CinematicManager.isInCinematic, 30));
        var veil = ((CameraFade)PlayerCamera.singleton.fadeOutThenInActivable).veil;
        float lightest = 0;
        int shown = 0;                                          // frames in which the HUD or the films' skip prompt was shown
        Assert.True(GameLoop.RunUntil(() =>
        {
            if (PlayerUI.GetCurrentAdditionalMenu is CreditsMenuUI) return true;
            lightest = Math.Max(lightest, 1 - veil.alpha);
            if (PlayerUI.Current.Is(out var hud) && hud.ShownUI() || CinematicManager.singleton.skipButtonRoot.Active) shown++;
            return false;
        }, 15));
        Assert.InRange(lightest, 0, 0.05f);
        Assert.Equal(0, shown);

        GameLoop.RunFor(2);
        (PlayerUI.GetCurrentAdditionalMenu as CreditsMenuUI).CancelButtonDown();
        AwaitScreen();
        Assert.Equal(0, veil.alpha);                            // or the heroes on their podium would stand in the dark
    }
}
