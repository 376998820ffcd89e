public class PictureOptions : GameTest
{
    static OptionsSaveValues Options => SaveManager.GetSavedData().optionsGameValues;

    static FPSControl Begin()
    {
        var control = new SceneObject("Frames").Add<FPSControl>();
        GameLoop.Frames(3);
        return control;
    }

    [Theory]
    [InlineData(0, "854x480", 0.444f)]
    [InlineData(9, "1920x1080", 1)]
    public void APresetScalesThePicture(int preset, string name, float scale)
    {
        (Options.benchmarkDone, Options.qualityPreset) = (true, preset);
        Assert.Equal((name, 45), (Begin().CurrentResolution.Name, Screen.FrameCap));
        Assert.Equal(scale, Screen.RenderScale, 0.001f);
    }

    [Fact]
    public void WithoutAGraphicsCardThePictureBeginsAtTheLowestPreset()
    {
        (Screen.HasCard, Clock.IsStepped) = (false, false);
        Assert.Equal((0, 0), (Begin().CurrentResolutionIndex, PictureSteps.Preset));
    }

    [Fact]
    public void TheOptionsKeepTheSizeOfADraggedWindowAndNotThatOfTheFullScreen()
    {
        Begin();
        (Screen.IsFullScreen, Screen.Width, Screen.Height) = (false, 1000, 600);
        GameLoop.Frames(2);
        Assert.Equal((false, 1000, 600), (Options.fullScreen, Options.resolutionW, Options.resolutionH));
        (Screen.IsFullScreen, Screen.Width, Screen.Height) = (true, 3840, 2160);
        GameLoop.Frames(2);
        Assert.Equal((true, 1000, 600, 0.5f), (Options.fullScreen, Options.resolutionW, Options.resolutionH, Screen.RenderScale));
    }
}
