using Brondelix.Content;
using static PlayTest;

/// Films that stop the game, at the title and in a level.
public class StagedFilms : FlowTest
{
    static PlayVideoWhenIdle Idle => PlayVideoWhenIdle.singleton;
    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;
    static SceneObject Menu => PlayerUI.Current.menuManager.currentMenu;

    static void AssertGameIsBack()
    {
        Assert.Equal((false, 1, true), (Audio.IsPaused, Clock.Scale, PlayerNetSpawner.canSpawnPlayer));
        Assert.False(PlayVideoWhenIdle.IsGameStoppedByFilm);
    }

    [Fact]
    public void AnIdleTitleShowsRealPlayAgainAndAgain()
    {
        Boot();
        GameLoop.RunFor(25);
        Press(KeyCode.Down);
        GameLoop.RunFor(25);
        Assert.False(Idle.IsGameStopped);
        for (int showing = 0; showing < 2; showing++)
        {
            Until(() => Idle.isVideoPlaying, 33);
            GameLoop.RunFor(3);
            Assert.Equal((true, 0, true), (Audio.IsPaused, Clock.Scale, Menu == null));
            Assert.True(Idle.player.image is { Enabled: true, color.A: 1 });
            Until(() => !Idle.isVideoPlaying, Idle.player.player.film.Length + 1);
            GameLoop.RunFor(0.1);
            AssertGameIsBack();
            Assert.Equal(BackButtonOverrideAndroid.TitleMenuName, Menu.Name);
        }
    }

    [Fact]
    public void APressAsksWhetherToSkipAFilmWhileItWaits()
    {
        Boot();
        Until(() => Idle.player.player.Time > 1, 40);
        Press(KeyCode.Space);
        float asked = Idle.player.player.Time;
        GameLoop.RunFor(2);
        Assert.Equal((true, asked), (Idle.skipWindow != null, Idle.player.player.Time));
        Press(KeyCode.Backspace);
        GameLoop.RunFor(1);
        Assert.True(Idle.isVideoPlaying && Idle.skipWindow == null && Idle.player.player.Time > asked + 0.8f);
        Press(KeyCode.Space);
        GameLoop.RunFor(0.3);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.2);
        AssertGameIsBack();
        Until(() => !Idle.blackScreen.Enabled, 1.2f);
        Assert.True(IsAt(Title));
    }

    [Fact]
    public void APressBeforeTheFilmBeginsAsksNothing()
    {
        Boot();
        Until(() => Idle.IsGameStopped, 33);
        GameLoop.RunFor(0.5);
        Press(KeyCode.Down);
        GameLoop.RunFor(0.2);
        AssertGameIsBack();
        Assert.Equal((false, BackButtonOverrideAndroid.TitleMenuName, Title), (Idle.skipWindow != null, Menu.Name, Scenes.Active.Name));
    }

    [Fact]
    public void TheMusicVolumeTurnsDownAFilmAsMuchAsATune()
    {
        Boot();
        Until(() => Idle.isVideoPlaying, 33);
        GameLoop.RunFor(1);
        Assert.Equal(10, VolumeAt(0) / VolumeAt(-20), 1e-3);
        Assert.Equal(0, VolumeAt(-120));                    // the lowest setting

        static float VolumeAt(float decibels)
        {
            GlobalAudioManager.SetMusicVolume(decibels);
            GameLoop.RunFrames(1);
            return Voices.All.Single(static voice => voice.Source == Idle.Get<AudioSource>()).Left;
        }
    }

    [Fact]
    public void LoadingALevelEndsAFilmCompletely()
    {
        Boot();
        Until(() => Idle.player.player.Time > 1, 40);
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive("Clearing");
        AwaitHeroes();
        AssertGameIsBack();
    }

    [Fact]
    public void HeroesStandStillDuringAFilmAndAreAsBeforeAfterwards()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive("Clearing");
        AwaitHeroes();
        var hero = PlayerNetSpawner.SpawnedPlayers[0];
        foreach (bool stoodStill in new[] { true, false })
        {
            hero.WillNeverMove = stoodStill;
            var screen = EngineObject.Copy(Resources.LoadRequired<SceneObject>(FilmScreens.Opening));
            Until(() => Idle.isVideoPlaying, 2);
            Assert.True(hero.WillNeverMove);
            Until(() => !screen.Active, 20);
            Assert.Equal(stoodStill, hero.WillNeverMove);
            AssertGameIsBack();
        }
    }

    [Fact]
    public void TheOpeningComesOnceBeforeTheMapOrWhenAskedFor()
    {
        Boot();
        var opening = Scenes.FindFirst<LoadVideoAndPlayIfNeeded>();
        foreach (bool isFirst in new[] { true, false })
        {
            opening.WaitForLoadedThenDisplayThenLoadMapSelector();
            GameLoop.RunFor(3);
            Assert.Equal((isFirst, true), (opening.IsVideoPlaying(), Save.alreadyDisplayedIntroVideo));
            if (isFirst) Until(() => !PlayVideoWhenIdle.IsGameStoppedByFilm, 14);
        }
        opening.WaitForLoadedThenDisplayThenComeBack();
        GameLoop.RunFor(3);
        Assert.Equal((true, false), (opening.IsVideoPlaying(), opening.toLoadIfAlreadyDisplayed.canGoBackFromSubMenu));
        opening.Cancel();
        Assert.True(opening.toLoadIfAlreadyDisplayed.canGoBackFromSubMenu);
        AssertGameIsBack();
    }

    [Theory, InlineData("opening", true), InlineData("nowhere", false)]
    public void AStudioFilmEndsWhenConfirmedAndAMissingOneAtOnce(string film, bool isThere)
    {
        Boot();
        PlayerUI.Current.menuManager.HideCurrentMenu();
        var root = new SceneObject("Studio").With<Canvas>();
        var studio = root.Part("Film").With<PlayStudioVideo>(v => (v.idleTime, v.clipName, v.sceneLoaded) = (0.5f, film, true)).Get<PlayStudioVideo>();
        Until(() => studio.isVideoPlaying, 3);
        GameLoop.RunFor(1);
        Assert.Equal(isThere, studio.isVideoPlaying);
        Press(KeyCode.Enter);
        GameLoop.RunFor(0.2);
        AssertGameIsBack();
        Until(() => root == null, 2);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void NoFilmBeginsOverAnOpenQuestion(bool isAboutFilm)
    {
        Boot();
        if (isAboutFilm)
        {
            Scenes.FindFirst<LoadVideoAndPlayIfNeeded>().WaitForLoadedThenDisplayThenComeBack();
            Until(() => Idle.player.player.Time > 1, 8);
            Press(KeyCode.Space);
        }
        else PlayerUI.Current.Get<BackButtonOverrideAndroid>().OpenQuitWindow();
        GameLoop.RunFor(40);
        Assert.Equal(isAboutFilm ? 1 : 0, Scenes.FindAll<PlayVideoWhenIdle>().Count(film => film.IsGameStopped));
    }
}
