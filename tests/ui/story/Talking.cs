public class Talking : StoryTest
{
    readonly List<string> heard = new();

    public Talking() => Audio.EventFired += (name, _, _) => heard.Add(name);

    static StoryTextUI Box => Hud.storyText;
    static string Line => Box.textLocalize.Term;
    static float Alpha => Box.Get<CanvasGroup>().alpha;
    static string Face => Box.portraitRef.Get<Image>().sprite.Name;

    static void Say(bool confirmed, Cutscene held, params string[] lines) =>
        DialogManager.singleton.StartDialog(lines, confirmed, 0.5f, null, held != null, held != null ? held.Object : null);

    [Fact]
    public void ADialogPlaysOnceWhileHeroesRunOnAndWaitsInAPause()
    {
        GoTo(38);
        Assert.Equal(("Dialogs/Soup1", "Quince", true), (Line, Face, Hero.EnableInputs));
        PauseFor(5, () => Assert.Equal((0, true), (Alpha, Box.testTextTyper.IsTyping)));
        Assert.Equal(1, Alpha);
        Wait(4);
        Assert.Equal(("Dialogs/Soup2", "Borrak"), (Line, Face));
        Until(() => !Hud.DialogActive, 7);
        GoTo(20);
        GoTo(38);
        Assert.Equal(0, Alpha);
        Assert.Equal(["Voice_Quince", "Voice_Borrak", "Voice_Quince", "Voice_Stop"], heard.Where(name => name.StartsWith("Voice_")));
    }

    [Fact]
    public void OnePressHurriesALineAndTheNextGoesOn()
    {
        Say(true, null, "Soup1", "Soup2", "Soup3");
        Wait(0.1f);
        Hands.Tap(KeyCode.Enter);
        Until(() => Box.continueIndicatorRef.Object.Active, 0.7f);
        Wait(3);
        Assert.Equal("Dialogs/Soup1", Line);
        Hands.Tap(KeyCode.J);
        Wait(1);
        Hud.EndOfDialog();
        Assert.True(Hud.DialogActive);
        Hands.Tap(KeyCode.Enter);
        Wait(0.5f);
        Assert.Equal(("Dialogs/Soup2", false, 0), (Line, Hud.DialogActive, Alpha));
    }

    [Fact]
    public void AFingerContinuesADialogAndFastForwardRunsThroughIt()
    {
        Say(true, null, "Soup1", "Soup2", "Soup3");
        Wait(3);
        Hands.Stroke(byFinger: true, Screen.Size / 2);
        Wait(3);
        Assert.Equal("Dialogs/Soup2", Line);
        CinematicManager.isInCinematic = CinematicManager.singleton.isHoldingSkipCineButton = true;
        Until(() => !Hud.DialogActive, 2);
    }

    [Theory]
    [InlineData(KeyCode.Enter)]
    [InlineData(KeyCode.Backspace)]
    public void ThePressThatClosesThePauseDoesNotSkipTheLine(KeyCode key)
    {
        Say(true, null, "Soup1", "Soup2");
        Wait(3);
        Hands.Tap(KeyCode.Escape);
        Wait(0.5f);
        Hands.Tap(key);
        Wait(0.5f);
        Assert.Equal((false, "Dialogs/Soup1"), (PauseManager.IsPaused, Line));
    }

    [Fact]
    public void ALineWithoutItsBundleIsShownWithItsOwnPicture()
    {
        var line = GlobalParam.DialogList.GetDialog("Soup2");
        line.portraitBundleName = "Nowhere";
        Say(true, null, "Soup2");
        Wait(1);
        Assert.Equal(("Borrak", 1), (Face, Box.portraitRef.Get<Image>().color.A));
        Assert.NotEmpty(Errors);
        Errors.Clear();
    }

    [Fact]
    public void ADialogThatBeginsWhileTheLastOneFadesIsSeen()
    {
        Say(true, null, "Soup1");
        Wait(1);
        Hud.EndOfDialog();
        Wait(0.1f);
        Say(true, null, "Soup2");
        Wait(1);
        Assert.Equal((1, "Borrak"), (Alpha, Face));
    }

    [Theory]
    [InlineData("Soup1", 0)]
    [InlineData("Recipe1", 2)]
    public void ALongLineMovesUpUntilItsEndIsSeen(string line, int linesMoved)
    {
        Say(true, null, line);
        Wait(4);
        var lines = Box.textMeshProRef.Layout.Lines;
        Assert.Equal(linesMoved * (lines[0].Top - lines[1].Top), Box.textScrollRect.ContentArea.Top - Box.textScrollRect.ViewArea.Top, 1f);
    }

    [Fact]
    public void ALineNeverMovesWhileItIsRead()
    {
        Say(false, null, "Soup1", "Soup2");
        Wait(0.3f);
        var behind = new SceneObject { Transform = { Position = Camera.Main.ScreenToWorld(Hands.On(Box).WithZ(Camera.Main.WorldToScreen(Hero.GetPosition()).Z)) } };
        Box.Get<Notice>().subject = behind.Transform;
        Wait(0.7f);
        Assert.Equal(("Dialogs/Soup1", false), (Line, IsHigh()));
        Until(() => Line == "Dialogs/Soup2", 3);
        PlayerUI.ShowOil();
        Wait(0.6f);
        Assert.Equal(("Dialogs/Soup2", true), (Line, IsHigh()));
        Assert.True(Hands.On(Box, y: 1).Y < Hands.On(Hud.checkpointInfo.checkpointBonusGauge, y: 0).Y);

        static bool IsHigh() => Hands.On(Box).Y > Screen.Size.Y / 2;
    }

    static Cutscene Held()
    {
        var cutscene = new SceneObject().Add<Cutscene>();
        cutscene.length = 60;
        cutscene.Play();
        cutscene.Pause();
        return cutscene;
    }

    [Theory]
    [InlineData("Soup2")]
    [InlineData("Unknown", "Soup2", "Unknown")]
    [InlineData("Unknown")]
    public void AHeldCutscenePlaysOnAfterTheLastLine(params string[] lines)
    {
        var cutscene = Held();
        Say(false, cutscene, lines);
        Assert.Equal(!lines.Contains("Soup2"), cutscene.IsPlaying);
        Until(() => cutscene.IsPlaying && !Hud.DialogActive, 1.5f);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void AHeldCutscenePlaysOnWhenItsDialogIsCutShort(bool byAnother)
    {
        var cutscene = Held();
        Say(true, cutscene, "Soup2");
        if (byAnother) Say(true, null, "Soup1");
        else Hud.EndOfDialog();
        Assert.True(cutscene.IsPlaying);
    }

    [Fact]
    public void ADialogWhoseCutsceneIsOverEndsWithItsLine()
    {
        var cutscene = Held();
        Say(false, cutscene, "Soup2", "Soup3");
        cutscene.Skip();
        Until(() => !Hud.DialogActive, 1.5f);
        Assert.Equal(("Dialogs/Soup2", false), (Line, cutscene.IsPlaying));
    }

    [Theory]
    [InlineData("", "Voice_Quince_EN")]
    [InlineData("Chinese", "Voice_Quince")]
    [InlineData("Elvish", "Voice_Quince")]
    public void AVoiceSpeaksTheChosenLanguage(string language, string voice)
    {
        GlobalParam.DialogList.allSuffix = [new() { language = GameOption.AudioLanguage.English, Name = "_EN" }];
        SaveManager.GetSavedData().optionsGameValues.AudioLanguage = language;
        Say(false, null, "Soup1");
        Assert.Contains(voice, heard);
    }

    [Fact]
    public void EveryLineAndSpeakerHasItsWords() => Assert.All(GlobalParam.DialogList.DialogDictionary.Values, line =>
        Assert.True(Languages.TryTranslate(line.localizeId, out _) && Languages.TryTranslate(line.speakerId, out _)));
}
