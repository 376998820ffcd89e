/// The logos at the start of the game, while everything gets ready behind them.
public class SplashScreen : Behaviour
{
    public const string LoaderScene = "sceneloader";
    const string KeyArtName = "Canvas_KeyArt";

    public SceneObject publisherLogo, taviklogo, characterlogo;
    public SceneObject chineseWarningLogo;
    public bool displayChineseWarningLogo;
    public float chineseWarningDisplayDuration = 5;

    public override void OnStart() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        EventManager.SendMessage(CustomMessage.BeforeSceneLoading);
        if (Scenes.FindObject(KeyArtName) != null) yield return Wait.For(ShowLogos());
        yield return Wait.Seconds(0.25f);

        if (!TryLoadLoaderScene(out var loading)) yield break;
        loading.MayFinish = false;
        Loading.SecondsPerFrame = ScenesLoader.EagerFrameBudget;    // load quickly: the scene contains the whole HUD, and players are waiting
        while (loading.Progress < 0.9f) yield return Wait.NextFrame;
        if (loading.Error is not null) App.Quit(loading.Error.Message);
        loading.MayFinish = true;
        yield return Wait.NextFrame;

        EventManager.SendMessage(CustomMessage.EndOfLoading);
        yield return Wait.Seconds(0.75f);
        EventManager.SendMessage(CustomMessage.AllScenesLoaded);
    }

    static bool TryLoadLoaderScene(out Operation loading)
    {
        loading = null;
        try { loading = Scenes.LoadOverFrames(LoaderScene); }
        catch (BundleException error) { App.Quit(error.Message); }
        return loading is not null;
    }

    IEnumerator<Wait> ShowLogos()
    {
        Run(Preload());
        Switch(taviklogo, false);
        Switch(characterlogo, false);
        if (displayChineseWarningLogo)
        {
            Switch(publisherLogo, false);
            Switch(chineseWarningLogo, true);
            yield return Wait.RealSeconds(chineseWarningDisplayDuration);
        }
        Switch(publisherLogo, true);
        Switch(chineseWarningLogo, false);
        yield return Wait.RealSeconds(2.5f);

        Switch(publisherLogo, false);
        Switch(taviklogo, true);
        yield return Wait.RealSeconds(1.5f);

        Switch(taviklogo, false);
        Switch(characterlogo, true);
        PlatformManager.Init();
    }

    static IEnumerator<Wait> Preload()
    {
        yield return Wait.RealSeconds(0.5f);        // the first logo has faded in: a slow frame no longer shows
        GlobalParam.Preload();
        Scenes.Preload(LoaderScene);
        Scenes.Preload(CustomSceneManager.c_MainMenuSceneName);
    }

    static void Switch(SceneObject logo, bool on)
    {
        if (logo != null) logo.Active = on;
    }

    public IEnumerator<Wait> FadeOut(Image image, float fadeTime)
    {
        var color = image.color;
        for (float elapsed = 0; elapsed < fadeTime;)
        {
            yield return Wait.NextFrame;
            elapsed += Clock.Delta;
            image.color = color.WithAlpha(1 - Math.Clamp(elapsed / fadeTime, 0, 1));
        }
    }
}
