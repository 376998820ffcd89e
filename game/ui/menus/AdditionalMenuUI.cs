/// A menu that fills the screen. It borrows the game's camera, fades in, and gives everything back when it leaves.
/// `Init` usually runs before `OnStart`, so `Init` can't use anything that `OnStart` creates. Only at the end of a level does `OnStart` run first.
public abstract partial class AdditionalMenuUI : Behaviour
{
    protected const float MENU_FADEIN_DURATION = 1, MENU_FADEOUT_DURATION = 0.5f;       // real seconds
    const int FramesBeforeFadeIn = 15;
    const float AlphaWithoutGroup = -1;

    public SceneObject menuGameObject;      // everything visible; its canvas group fades it
    public CameraTargetEditor camTarget;    // if null, the first one among the menu's children
    public bool lockCamera = true;
    public string soundBankPrefabName = "";
    public BundleReference soundBankBundle;
    public bool fadeOnExit = true;          // whether a black screen clears once the menu has gone

    protected Routine menuFadeInCoroutine, menuFadeOutCoroutine;

    public bool FadeOnExit { set => fadeOnExit = value; }

    /// -1 for a menu without a canvas group.
    public float menuAlpha
    {
        get => MenuGroup != null ? MenuGroup.alpha : AlphaWithoutGroup;
        set
        {
            if (MenuGroup != null) MenuGroup.alpha = value;
        }
    }

    CanvasGroup MenuGroup => menuGameObject != null ? menuGameObject.Get<CanvasGroup>() : null;

    public virtual void Init()
    {
        GcCustomBehavior.EnableGC();
        MenuInput.IgnoreHeldSticks();
        if (camTarget == null) camTarget = GetBelow<CameraTargetEditor>();
        if (PlayerCamera.singleton.Is(out var camera)) Borrow(camera);
        if (menuGameObject != null)
        {
            menuAlpha = 0;
            menuFadeInCoroutine = Run(FadeInMenu());
        }
        Run(LoadSoundBank());
    }

    /// Starts the menu's fade if it isn't running yet, but closes the menu a frame later.
    /// To let players see the whole fade, start it and wait for its end before you call this.
    public virtual void Exit()
    {
        if (menuGameObject != null && !menuFadeOutCoroutine.IsRunning) menuFadeOutCoroutine = Run(FadeOutMenu());
        GiveCameraBack();
        GcCustomBehavior.DisableGC();
        TavikUtility.RunAfterOneFrame(() => PlayerUI.GetPlayerUI().DisableAdditionalMenu(fadeOnExit));
    }

    /// Returns to the pause, for menus that were opened from there.
    protected static void BackToPause()
    {
        PauseManager.ResumeGame(true);              // a game that is still paused can't be paused again
        PlayerUI.GetPlayerUI().EffectivePausePlayerUI(extraMenu: true, fromAdditionalMenu: false);
    }

    protected IEnumerator<Wait> FadeInMenu()
    {
        for (int i = 0; i < FramesBeforeFadeIn; i++) yield return Wait.NextFrame;
        if (MenuGroup != null) yield return Wait.For(TavikAnimation.FadeAlpha(MenuGroup, menuAlpha, 1, MENU_FADEIN_DURATION, realTime: true));
        menuFadeInCoroutine = default;
    }

    protected IEnumerator<Wait> FadeOutMenu()
    {
        menuFadeInCoroutine.Stop();
        if (MenuGroup == null) menuGameObject.Active = false;
        else yield return Wait.For(TavikAnimation.FadeAlpha(MenuGroup, menuAlpha, 0, MENU_FADEOUT_DURATION, realTime: true));
        menuFadeOutCoroutine = default;
    }

    IEnumerator<Wait> LoadSoundBank()
    {
        if (soundBankBundle is not { IsValid: true }) yield break;
        yield return Wait.For(soundBankBundle.Load());
        if (soundBankBundle.Prefab.Is(out var bank)) Copy(bank, Transform);
    }
}
