/// <summary>
/// Checks that the picture options reach the screen, and that changes of the window reach the
/// options. `Begin` adds an `FPSControl` and runs three frames, so a test sets the options or
/// screen it needs before calling it.
/// </summary>
public class PictureOptions : GameTest
{
    static OptionsSaveValues Options => SaveManager.GetSavedData().optionsGameValues;

    static FPSControl Begin()
    {
        var control = new SceneObject("Frames").Add<FPSControl>();
        GameLoop.RunFrames(3);
        return control;
    }

    [Theory]
    [InlineData(0, "854x480", 0.444f)]
    [InlineData(9, "1920x1080", 1)]
    public void APresetScalesTheResolution(int preset, string name, float scale)
    {
        (Options.benchmarkDone, Options.qualityPreset) = (true, preset);
        // The tuple is evaluated from left to right, so `Begin` has run before the frame cap is
        // read. The scales fit a screen 1080 lines high: 480 / 1080 = 0.444.
        Assert.Equal((name, 45), (Begin().CurrentResolution.Name, Screen.FrameCap));
        Assert.Equal(scale, Screen.RenderScale, 0.001f);
    }

    [Fact]
    public void WithoutAGraphicsCardTheLowestPresetIsUsed()
    {
        (Screen.HasGpu, Clock.IsStepped) = (false, false);
        Assert.Equal((0, 0), (Begin().CurrentResolutionIndex, GraphicsQuality.Preset));
    }

    [Fact]
    public void ASceneOpenedAloneFollowsTheOptionsToo()
    {
        var hud = EngineObject.Copy(Resources.Load<SceneObject>(StandaloneStart.HudName)).Get<PlayerUI>();
        GameLoop.RunFrames(3);
        var page = hud.optionMenu.GetBelow<GraphicOptions>(true);
        page.Init();
        page.myQualityChooser.SetAsIndex(1);
        page.ApplyAllChanges();
        Assert.Equal(1, GraphicsQuality.Preset);
    }

    [Fact]
    public void TheOptionsRememberTheWindowsSizeNotTheFullScreens()
    {
        Begin();
        (Screen.IsFullScreen, Screen.Width, Screen.Height) = (false, 1000, 600);
        GameLoop.RunFrames(2);
        Assert.Equal((false, 1000, 600), (Options.fullScreen, Options.resolutionW, Options.resolutionH));
        (Screen.IsFullScreen, Screen.Width, Screen.Height) = (true, 3840, 2160);
        GameLoop.RunFrames(2);
        // The size of the window, 1000 x 600, outlasts the change to full screen. A scale of 0.5
        // is what 1920x1080 gives on 3840x2160.
        Assert.Equal((true, 1000, 600, 0.5f), (Options.fullScreen, Options.resolutionW, Options.resolutionH, Screen.RenderScale));
    }
}
