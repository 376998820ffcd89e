/// Shows what is new in the game, on a few pages over the title's menu. Players see it only once, when they come back after an update.
public class NewContentUI : Behaviour
{
    public class UpdateContent
    {
        public string updateName = "";
        public List<ContentDescription> contentsDescription = new();
    }

    public class ContentDescription
    {
        [I2Term] public string titleTerm = "";
        public SceneObject content;
    }

    const string LatestUpdate = "Update01";
    const float NoInputTime = 0.5f;             // real seconds for which presses are ignored, so that the press that led here doesn't turn a page

    public List<UpdateContent> updateContent = new();
    public SceneObject displayElement;
    public LocalizedText titleLocaliseCmp;
    public GameModeMenu gameModeMenu;

    readonly List<ContentDescription> contentToDisplay = new();
    int currentDescriptionIndex = -1;
    CanvasGroup gameModeMenuCanvas;
    bool isInit, isActive;

    static SavedData Save => SaveManager.GetSavedData();

    public override void OnStart()
    {
        displayElement.Active = false;
        gameModeMenuCanvas = gameModeMenu.gameModeMenuObject.Get<CanvasGroup>();
    }

    public override void OnFrame()
    {
        if (!isInit && gameModeMenu.gameModeMenuObject.ActiveInHierarchy && !PlayerUI.IsInAdditionalMenu && SaveManager.InitDone) Init();
        if (!isActive || !Input.AnyPressed(ActionId.MenuValidate)) return;
        TurnPage();
        Input.ConsumePresses();                 // the menu behind must not react to the same press
    }

    /// Turns to the next page, by a press, a click or a tap. The back key does the same.
    public void TurnPage()
    {
        if (!isActive) return;
        NextDescription();
        Audio.Fire(GlobalGameParam.singleton.menu_switchMediumSoundEvent);
    }

    public void Init()
    {
        isInit = true;
        foreach (var update in updateContent)
        {
            if (NeedToDisplayUpdate(update)) contentToDisplay.AddRange(update.contentsDescription);
            foreach (var page in update.contentsDescription) page.content.SetActive(false);
        }
        if (contentToDisplay.Count == 0)
        {
            CloseNewContent();
            return;
        }
        displayElement.Active = true;
        SetMenuInteractable(false);
        NextDescription();
        TavikUtility.RunAfterWithCoroutine(this, () => isActive = true, NoInputTime, unscaled: true);
    }

    /// Players who start with this version know no older one, so nothing is news to them, now or later.
    public bool NeedToDisplayUpdate(UpdateContent update)
    {
        if (update.updateName != LatestUpdate || Save.alreadyDisplayedNewContent) return false;
        Save.alreadyDisplayedNewContent = true;
        return !NewGame.IsDue;
    }

    public void NextDescription()
    {
        if (currentDescriptionIndex + 1 >= contentToDisplay.Count)
        {
            CloseNewContent();
            return;
        }
        if (currentDescriptionIndex >= 0) contentToDisplay[currentDescriptionIndex].content.SetActive(false);
        var page = contentToDisplay[++currentDescriptionIndex];
        if (titleLocaliseCmp != null) titleLocaliseCmp.Term = page.titleTerm;
        page.content.SetActive(true);
    }

    public void CloseNewContent()
    {
        isActive = false;
        Object.Active = false;
        SetMenuInteractable(true);
    }

    void SetMenuInteractable(bool may)
    {
        if (gameModeMenuCanvas != null) gameModeMenuCanvas.takesInput = may;
    }
}
