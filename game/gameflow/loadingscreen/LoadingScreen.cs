/// Covers every change of level with an image, a panel with small heroes to play with, or a little scene far away from the level.
public partial class LoadingScreen : Behaviour
{
    const float FadeOutFactor = 2;              // times the usual fade: how long the image takes to clear

    static readonly Vector3 StagePosition = new(-3000, -3000, 0);

    public bool isHiden;                        // off at the start of the game, when the screen is already up
    public float fadeOutTime = 3;               // real seconds that the screen stays up after the load
    public bool skipsDelayAtStart;              // skips `fadeOutTime` before the title, because players have already waited through the logos
    public Image img;
    public ChangeLoadingScreenParam DefaultSettings = new();
    public LoadingScreenParam CurrentSettings = new();
    public PopulateUI[] allPopulateUI = [];

    [NotStored] public bool overrideNextLoading;
    [NotStored] public Routine showProcess, willHideSoonProcess;
    [NotStored] public SceneObject instantiatedPrefab;
    [NotStored] public Transform instantiatedObjectsHolder;
    [NotStored] public float currentMinimumTime, timeSinceStartedLoading;       // seconds of game time

    static float FadeTime => GlobalGameParam.singleton.loadingFadeTime;

    /// True from the moment when the screen appears until players can move.
    public bool IsUp { get; private set; } = true;

    public override void OnWake()
    {
        if (img == null) img = Get<Image>();
        IsUp = !isHiden;
    }

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.AllScenesLoaded, HideInOneSecond);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.AllScenesLoaded, HideInOneSecond);

    public override void OnFrame()
    {
        if (!isHiden) timeSinceStartedLoading += Clock.Delta;
    }

    public void Show()
    {
        if (!isHiden) return;
        TavikDebug.LogUI("LoadingScreen Show " + Clock.Now);
        overrideNextLoading = isHiden = false;
        currentMinimumTime = timeSinceStartedLoading = 0;
        Stop(willHideSoonProcess);
        Object.Active = IsUp = true;
        if (ScenesLoader.GameIsFirstLaunching)
        {
            Stop(showProcess);
            DisableImg();
        }
        else CoverOldPicture();
        CallLater(nameof(EnablePopulate), FadeTime);
        if (CurrentSettings.objectToInstantiate != null) PutOnStage(CurrentSettings.objectToInstantiate);
        TavikUtility.RunAfter(PlayerNetSpawner.UnspawnAllPlayers, FadeTime, unscaled: true);
    }

    // Fades the old level out. After a full-screen menu, there is no fade, or the level behind the menu would flash up.
    void CoverOldPicture() => Fade(PlayerUI.IsInAdditionalMenu ? 1 : img != null && img.Enabled ? img.color.A : 0, 1, FadeTime);

    void Uncover() => Fade(1, 0, FadeOutFactor * FadeTime);

    // Fades in real time.
    void Fade(float from, float to, float seconds)
    {
        Stop(showProcess);
        if (img == null) return;
        img.color.A = from;
        img.Enabled = true;
        showProcess = Run(TavikAnimation.FadeAlphaAndDisableBehaviour([img], from, to, seconds, null, to == 0 ? DisableImg : null, true));
    }

    /// Runs when the load is over. The screen stays up a little longer.
    public void HideInOneSecond(object param) => willHideSoonProcess = Run(HideInSeconds(skipsDelayAtStart && ScenesLoader.GameIsFirstLaunching ? 0 : fadeOutTime));

    public IEnumerator<Wait> HideInSeconds(float time)
    {
        while (timeSinceStartedLoading < currentMinimumTime || ScenesLoader.LoadingInProgress) yield return Wait.NextFrame;
        yield return Wait.RealSeconds(time);
        Hide();
    }

    public void Hide()
    {
        if (isHiden) return;
        isHiden = true;
        TavikDebug.LogUI("LoadingScreen Hide " + Clock.Now);
        CancelCalls(nameof(EnablePopulate));
        if (CurrentSettings.populateUIObject != null) CurrentSettings.populateUIObject.Active = false;
        if (instantiatedPrefab != null) FadeStageOut();
        else
        {
            GarbageCollector.RunAndTrim();      // takes as long as several frames; meanwhile, the last image stays on screen
            End();
        }
    }

    void End()
    {
        IsUp = false;
        Uncover();
        if (CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap) GcCustomBehavior.DisableGC();
        EventManager.SendMessage(CustomMessage.EndOfLoading);
    }

    public void EnablePopulate()
    {
        if (CurrentSettings.populateUIObject != null) CurrentSettings.populateUIObject.Active = true;
    }

    public void DisableThis() => Object.Active = false;

    public void DisableImg()
    {
        if (img != null) img.Enabled = false;
    }
}
