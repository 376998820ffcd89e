/// A film that stops the game: the screen goes black, the film fades in, and afterwards the game is there again as it was.
public abstract class GameStoppingVideo : Behaviour, IPreloads
{
    public float idleTime = 30;                 // real seconds until it begins
    public Image blackScreen, backgroundImage;
    public float fadeDuration = 1;              // real seconds
    public float videoFadeDuration = 2;         // real seconds until the film shows fully; it begins to show when `fadeDuration` seconds are left
    [VideoName] public string clipName = "";

    protected Routine displayRun, playRun;

    [NotStored] public VideoController player;

    public bool isVideoPlaying { get; protected set; }

    /// Whether the game stands still for the film. This begins as soon as the screen starts to darken.
    public bool IsGameStopped { get; private set; }

    Image videoImage;

    public Image VideoRawImage => videoImage != null ? videoImage : videoImage = Get<Image>();

    public IEnumerator<Wait> Preload()
    {
        yield return Wait.For(Resources.LoadOverFrames<Film>(Film.Folder + clipName));
    }

    public override void OnStart() => Restart();

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.BeforeSceneLoading, OnLoad);

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, OnLoad);
        OnLoad(null);
    }

    /// Ends whatever is being shown.
    public void OnLoad(object scene)
    {
        displayRun.Stop();
        ContinueGame();
        if (blackScreen != null) blackScreen.Enabled = false;
    }

    /// Starts waiting again until it is time for the film.
    public virtual void Restart()
    {
        OnLoad(null);
        player = Object.GetOrAdd<VideoController>();
        player.Init(clipName, backgroundImage);
        HideVideoImage();
        if (ScenesLoader.singleton != null) displayRun = Run(Display());
    }

    protected abstract IEnumerator<Wait> Display();

    protected static bool IsGameReady => ScenesLoader.singleton != null && PlayerUI.Current != null;

    protected virtual void StopGame()
    {
        IsGameStopped = true;
        TimeManager.SetTimeScaleFromLevelDesign(0);         // if time were stopped in any other way, `TimeManager` would start it again at once
        PlayerNetSpawner.canSpawnPlayer = false;
    }

    /// Lets the game carry on, however the film has ended.
    protected virtual void ContinueGame()
    {
        if (!IsGameStopped) return;
        (IsGameStopped, isVideoPlaying) = (false, false);
        playRun.Stop();
        if (player != null) player.Hide();
        TimeManager.ResetTimeScale();
        PlayerNetSpawner.canSpawnPlayer = true;
    }

    protected void Play()
    {
        isVideoPlaying = true;
        playRun = player.Run(player.DisplayVideo());
    }

    protected bool IsShowing => playRun.IsRunning && player.isPlaying;

    public void HideVideoImage() => SetAlpha(VideoRawImage, 0);
    public void DisplayVideoImage() => SetAlpha(VideoRawImage, 1);

    protected float BlackScreenAlpha => blackScreen != null ? blackScreen.color.A : 0;

    /// Fades the black screen.
    public IEnumerator<Wait> FadeOverTime(float from, float to)
    {
        if (blackScreen != null) blackScreen.Enabled = true;
        return Fade(blackScreen, from, to, fadeDuration);
    }

    /// Fades the film. This takes `videoFadeDuration` seconds, but the film only changes in the last `fadeDuration` of them.
    public IEnumerator<Wait> FadeInVideoTexture(float from, float to)
    {
        if (blackScreen != null) blackScreen.Enabled = true;
        return Fade(VideoRawImage, from, to, videoFadeDuration);
    }

    IEnumerator<Wait> Fade(Image image, float from, float to, float seconds)
    {
        for (float left = seconds; left >= 0; left -= Clock.UnscaledDelta)
        {
            SetAlpha(image, Blend(from, to, 1 - left / fadeDuration));
            yield return Wait.NextFrame;
        }
        SetAlpha(image, to);
    }

    static void SetAlpha(Image image, float alpha)
    {
        if (image != null) image.color.A = MathF.Min(alpha, 1);
    }
}
