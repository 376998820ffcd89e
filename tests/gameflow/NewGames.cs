/// How a new save begins.
public class NewGames : FlowTest
{
    /// <summary>
    /// Both ways through the opening, watched or skipped, must lead to the same save: from then on
    /// the title resumes at the supper table, and after that at the first level.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void TheOpeningAndTheTableComeOnlyOnce(bool isSkipped)
    {
        Boot();
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
        var story = Scenes.FindFirst<Cutscene>();
        Assert.True(GameLoop.RunUntil(() => story.ElapsedTime > 1, 2));
        if (isSkipped)
        {
            Press(KeyCode.Space);                       // a tap isn't enough
            Assert.False(ScenesLoader.LoadingInProgress);
            HoldDown(KeyCode.Space, 0.7f);
            Assert.True(ScenesLoader.LoadingInProgress);
        }
        else
        {
            Assert.True(GameLoop.RunUntil(() => story.ElapsedTime > 3, 3));
            Assert.Null(PlayerUI.Current.panelNameInstance);            // the opening shows no name, as it is no level
            Assert.True(GameLoop.RunUntil(() => ScenesLoader.LoadingInProgress, 12));
            // The story lasts 12 s and the next scene starts loading at that moment, while the
            // cutscene goes on playing.
            Assert.Equal(12, story.ElapsedTime, 0.1f);
            Assert.True(story.IsPlaying, "they run on behind the curtain");
        }
        Arrive(NewGame.SupperTableScene);
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);

        Press(KeyCode.Enter);                           // players haven't gone on from the supper table yet, so the game opens there again
        Arrive(NewGame.SupperTableScene);
        // Leaving the table is what moves the save on; the next visit to the title then opens the
        // first level directly.
        Press(KeyCode.Space);
        Arrive(NewGame.FirstLevel);
        CustomSceneManager.ReturnToMainMenu();
        Arrive(Title);
        Press(KeyCode.Enter);
        Arrive(NewGame.FirstLevel);
    }

    [Fact]
    public void ClosingTheGameDuringTheOpeningShowsItAgain()
    {
        Boot();
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
        // Two of the opening's 12 s have passed, too few for it to count as seen, so the new game
        // after the restart must show it again.
        GameLoop.RunFor(2);
        Quit();
        Boot();
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
    }

    [Fact]
    public void PlayersCanHurryTheOpeningButNotTheTable()
    {
        Boot();
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
        var story = Scenes.FindFirst<Cutscene>();
        Assert.True(GameLoop.RunUntil(() => story.ElapsedTime > 1, 2));
        Press(KeyCode.Backspace);
        Assert.Equal(4, Clock.Scale);
        // About 11 s of story remain, and at four times the speed they take 2.75 s, which fits the
        // limit of 3. At normal speed this would time out.
        Assert.True(GameLoop.RunUntil(() => ScenesLoader.LoadingInProgress, 3));
        Assert.Equal(12, story.ElapsedTime, 0.2f);
        Assert.False(CinematicManager.isInCinematic);
        Arrive(NewGame.SupperTableScene);
        // The faster clock must not leak into the next scene.
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void BackLeavesTheCloseViewOfTheTableFirst()
    {
        Boot();
        BeginNewGame();
        Arrive(NewGame.OpeningScene);
        HoldDown(KeyCode.Space, 0.7f);
        Arrive(NewGame.SupperTableScene);
        var question = Scenes.FindFirst<CharacterChooser>().question;
        // This key opens the close view, which hides the question. The first Backspace then only
        // closes that view, and it takes a second one to leave for the title.
        Press(KeyCode.Z);
        Assert.False(question.Active);
        Press(KeyCode.Backspace);
        Assert.True(question.Active && !ScenesLoader.LoadingInProgress);
        Press(KeyCode.Backspace);
        Arrive(Title);
    }

    [Fact]
    public void TheTableShowsTheButtonsOfPlayersStillChoosing()
    {
        Boot();
        Visit(NewGame.SupperTableScene);
        var pad = Hands.PlugPad();
        var go = Scenes.FindFirst<CharacterChooser>().validateUI.GetBelow<ChangeImgDependingOnDevice>();
        // The keyboard player chooses first, so the pad is the device whose button must be shown
        // after its tap.
        Press(KeyCode.Space);
        Hands.Tap(pad, PadElement.DpadRight);
        GameLoop.RunFor(0.5);
        Assert.Contains("pad-", go.image.sprite.Name);
    }

    [Fact]
    public void ANewGameSkipsAnOpeningWatchedAtTheTitle()
    {
        Boot();
        Scenes.FindFirst<LoadVideoAndPlayIfNeeded>().WaitForLoadedThenDisplayThenComeBack();
        Assert.True(GameLoop.RunUntil(() => PlayVideoWhenIdle.IsGameStoppedByFilm, 5));
        Assert.True(GameLoop.RunUntil(() => !PlayVideoWhenIdle.IsGameStoppedByFilm, 16));
        GameLoop.RunFor(1.5);
        BeginNewGame();
        // Waiting for either scene lets the next line tell a wrong destination from a load that
        // never ends.
        Assert.True(GameLoop.RunUntil(() => IsAt(NewGame.OpeningScene) || IsAt(NewGame.SupperTableScene), 20));
        Assert.True(IsAt(NewGame.SupperTableScene));
    }
}
