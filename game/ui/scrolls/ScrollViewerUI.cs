/// A long wall with a page for each level. Pages of finished levels are open; the others have locks, and keys open them.
public partial class ScrollViewerUI : AdditionalMenuUI
{
    const float FadeWaitFactor = 2;         // how long the menu takes to close, as a multiple of `FadeTime`

    public enum MenuSource { MainMenu = 0, PauseMenu = 1, UnlockScroll = 2, FirstUnlock = 3, LevelSelector = 4 }

    public class WorldInfo
    {
        public string worldSuffix = "";
        public ScrollInfo[] scrollList = [];
        public Color wallColor = Color.White;
    }

    public class ScrollInfo
    {
        public string associatedScrollmap = "";                 // name of the page's level; saves know the page by it
        [I2Term] public string levelName = "", lockedTerm = ""; // the page's name, and how to open it
        public Sprite scrollImage;                              // a picture that fills the page
        public SceneObject[] playbills = [];                    // templates, in the order of their numbers in the level
        public SubLevelSet associatedSubLevelSet;
        public int overrideNumberOfKeys = -1;

        [NotStored] public ScrollArtworkPageUI scrollArtwork;

        public int GetNumberOfLocks() => overrideNumberOfKeys > 0 ? overrideNumberOfKeys : associatedSubLevelSet != null ? associatedSubLevelSet.subLevels.Count : 1;
    }

    public Canvas UICanvas;
    public SceneObject playerHelpRef, continuePanelRef, firstUnlockMessageRef, leftArrowRef, rightArrowRef;
    public ScrollArtworkPageUI artworkPagePrefab;
    public Text collectibleText;
    public Animator collectibleInfoAnimator;
    public string collectibleAnimatorNoKeyParam = "NoKey";
    public SceneObject confirmationWindowPrefab;
    public Transform confirmWindowParent;
    [AudioEvent] public string generalSwapSoundEvent = "", lockStartSoundEvent = "", lockStopSoundEvent = "", enterMenuSoundEvent = "UI_Scroll_Enter", exitMenuSoundEvent = "";
    [AudioEvent] public string artworkSelLocked = "UI_Scroll_Locked", artworkSelBuy = "UI_Scroll_Buy", artworkSelUnlock = "UI_Scroll_Unlocked";

    [NotStored] public string scrollToUnlock = "";      // name of the level whose page is shown first
    [NotStored] public bool menuDisable;                // the menu is opening or closing, or a question is open

    readonly List<ScrollArtworkPageUI> instantiatedPages = new();
    bool firstUnlockDisplayed;

    /// The code that opens the menu sets `OpenMenuFrom` before `Init`. The title also sets `MainMenuReference`.
    public MenuSource OpenMenuFrom { get; set; }
    public SceneObject MainMenuReference { get; set; }

    bool LeadsBackToPlay => OpenMenuFrom is MenuSource.UnlockScroll or MenuSource.FirstUnlock;

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;
    static float FadeTime => GlobalGameParam.singleton.loadingFadeTime;

    public override void Init()
    {
        Transform.Position = new(-100000, -100000, 0);
        MenuManager.preventButtonSelection = true;
        Save.needToDisplayNewScrollNotification = false;
        worldOffset = UICanvas.Box.Width;
        bool showsOne = OpenMenuFrom == MenuSource.UnlockScroll;
        firstUnlockDisplayed = OpenMenuFrom == MenuSource.FirstUnlock;
        firstUnlockMessageRef.Active = firstUnlockDisplayed;
        continuePanelRef.Active = showsOne;
        playerHelpRef.Active = !showsOne;
        if (OpenMenuFrom == MenuSource.PauseMenu) scrollToUnlock = AdventureBehavior.LevelName;
        if (OpenMenuFrom == MenuSource.LevelSelector && ScrollViewerDatas.FindOpenable() is [var openable, ..]) scrollToUnlock = openable.associatedScrollmap;
        foreach (var world in GlobalParam.ScrollViewerDatas.worldList)
            foreach (var entry in world.scrollList)
                if (!showsOne || entry.associatedScrollmap == scrollToUnlock) AddPage(world, entry);
        SelectUnlockScroll();
        UpdateCollectibleText();
        base.Init();
        Run(Enter());
    }

    void AddPage(WorldInfo world, ScrollInfo entry)
    {
        var page = Copy(artworkPagePrefab.Object, scrollRoot).Get<ScrollArtworkPageUI>();
        page.SetImage(this, world, entry, instantiatedPages.Count * worldOffset, worldOffset);
        entry.scrollArtwork = page;
        instantiatedPages.Add(page);
    }

    IEnumerator<Wait> Enter()
    {
        menuDisable = true;
        yield return Wait.RealSeconds(FadeTime);
        menuDisable = false;
        Audio.Fire(enterMenuSoundEvent, Object);
        if (firstUnlockDisplayed) Audio.Fire(GlobalGameParam.singleton.scrollMenuFirstTime);
    }

    public void UpdateCollectibleText() => collectibleText.text = Save.GetAvalaibleKeysCount().ToString();

    public void ShowTooFewKeys()
    {
        collectibleInfoAnimator.SetTrigger(collectibleAnimatorNoKeyParam);
        Audio.Fire(artworkSelLocked, Object);
    }

    // ---- leaving

    public void CancelButtonDown()
    {
        if (menuDisable) return;
        Input.ConsumePresses();
        Audio.Fire(exitMenuSoundEvent, Object);
        Audio.Fire(GlobalGameParam.singleton.menu_cancelMediumSoundEvent);
        if (!LeadsBackToPlay && PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
        Run(GoBack());
    }

    public void TriggerDisplayContinuePanel() => continuePanelRef.Active = true;

    /// Closes the menu if a level opened it to show a single page.
    public void TriggerEndUnlockScroll()
    {
        if (OpenMenuFrom == MenuSource.UnlockScroll && !menuDisable) Run(GoBack());
    }

    IEnumerator<Wait> GoBack()
    {
        menuDisable = true;
        MenuManager.preventButtonSelection = false;
        if (menuGameObject != null) menuFadeOutCoroutine = Run(FadeOutMenu());
        yield return Wait.RealSeconds(FadeTime * FadeWaitFactor);
        fadeOnExit = OpenMenuFrom is MenuSource.MainMenu or MenuSource.PauseMenu;
        Exit();
        switch (OpenMenuFrom)
        {
            case MenuSource.MainMenu:
                if (MainMenuReference != null && MainMenuReference.Get<GameModeMenu>().Is(out var title)) title.BackFromScrollViewer();
                EventManager.SendMessage(CustomMessage.CameraInit);
                break;
            case MenuSource.PauseMenu: BackToPause(); break;
            case MenuSource.UnlockScroll or MenuSource.FirstUnlock:
                PauseManager.ResumeGame(true);
                TimeManager.FadeOutSlowMotion(1, 1);
                PlayerUI.GetPlayerUI().ShowUI(null);
                if (OpenMenuFrom == MenuSource.FirstUnlock) Audio.Fire(GlobalGameParam.singleton.pauseMenuExit);
                break;
            case MenuSource.LevelSelector: PlayerUI.GetPlayerUI().BackToMap(afterLevel: false); break;
        }
    }
}
