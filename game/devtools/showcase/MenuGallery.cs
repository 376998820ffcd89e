/// Handles the buttons of the menu gallery.
public class MenuGallery : Behaviour
{
    public SceneObject page, conditionalButtonsPage;
    public Dropdown language;
    public Typewriter typewriter;

    bool hasOpened;

    /// The answer to the last question, and the number of answers so far.
    public bool LastAnswer { get; private set; }
    public int AnswerCount { get; private set; }

    static PlayerUI Hud => PlayerUI.GetPlayerUI();

    public override void OnEnabled() => Languages.Changed += FollowLanguage;
    public override void OnDisabled() => Languages.Changed -= FollowLanguage;

    public override void OnStart()
    {
        EventManager.SendMessage(CustomMessage.EndOfLoading);           // the page waits for this message
        language.Changed += index => Languages.Current = Languages.All[index];
        FollowLanguage();
    }

    void FollowLanguage()
    {
        language.Show(Languages.All.ToList().IndexOf(Languages.Current));
        TypeSampleText();
    }

    public void TypeSampleText() => typewriter.Type(Languages.Translate("Gallery/Line"), 0.02f);

    public void Ask()
    {
        var window = InGameConfirmWindow.InstantiateConfirmWindow(Hud.confirmationWindowPrefab, Hud.confirmWidowParent);
        window.ConfirmAction += () => RecordAnswer(true);
        window.CancelAction += () => RecordAnswer(false);
        window.Init("Gallery/Question", "Gallery/QuestionDesc", null, null, 200, true);
        window.SetDescriptionLockParameterValue("COINS_COUNT", "87");
    }

    void RecordAnswer(bool answer) => (LastAnswer, AnswerCount) = (answer, AnswerCount + 1);

    public void ShowMessage() => OnlineWindowUI.ShowMessageWindow("Gallery/MessageText", Toast);

    public void ShowNotification() => UIMessagesManager.StartShowingMessage("ControllerReconnected", 3, true, UIMessagesManager.InfoIconType.PadGood);

    public void Toast() => ToastManager.Toast(Languages.Translate("Gallery/ToastText"));

    public void OpenMenu(AdditionalMenuData.AdditionalMenuType type) => Hud.EnableAdditionalMenu(type, false, true, false, null);

    public void OpenMap() => Hud.EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.MapSelector, true, true, false, PrepareMap);

    // Unlocks all levels on the map.
    static void PrepareMap()
    {
        var map = (MapSelector)PlayerUI.GetCurrentAdditionalMenu;
        map.OpenMenuFrom = MapSelector.MenuSource.PauseMenu;
        foreach (var level in map.allWorldInfos.SelectMany(static world => world.allLevelsInfos)) SaveManager.GetSavedData().savedCheckPointValues.UnlockCheckPoint(level.destination);
    }

    // When all other menus are closed, the gallery's page comes back.
    public override void OnFrame()
    {
        hasOpened |= Hud.menuManager.currentMenu == page;
        if (!hasOpened || PlayerUI.IsInAdditionalMenu || Hud.menuManager.currentMenu != null) return;
        PauseManager.ResumeGame(true);
        Hud.SelectMenu(page);
    }

    // Pauses the game first, because players can only go back from this page during a pause.
    public void OpenConditionalButtonsPage()
    {
        PauseManager.PauseGame();
        Hud.SelectMenu(conditionalButtonsPage);
    }

    public void AskToQuit() => Hud.Get<BackButtonOverrideAndroid>().OpenQuitWindow();
}
