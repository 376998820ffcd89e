/// A long press shows a button that a menu hides.
public class SecretMenuCommand : Behaviour
{
    public Platform platform;
    public bool overrideInEditor, overrideInWindow;
    public int triggerButton;
    public bool onlyToggle;                                     // the button is already in the menu and only needs enabling
    public bool secretButton;
    public Button hiddenButton, referenceButton;                // the hidden button goes above the reference
    public bool goUnderReference;                               // the hidden button goes below the reference instead
    public bool secretButtonIsLevel;
    public GameModeMenu.MapToLoad bonusMap = new();
    public SceneObject loadSceneComp;
    public Color activeColor = Color.White;

    [NotStored] public bool commandExecuted;
    LoadSceneActivable loadSceneAct;

    bool IsForThisPlatform => App.Platform == platform || overrideInWindow && App.Platform == Platform.WindowsDesktop;

    public override void OnStart()
    {
        if (!onlyToggle) hiddenButton.Object.Active = false;
        if (loadSceneComp != null) loadSceneAct = loadSceneComp.Get<LoadSceneActivable>();
    }

    public override void OnFrame()
    {
        if (commandExecuted || !IsForThisPlatform || !Input.Players[0].LongPressed(triggerButton)) return;
        commandExecuted = true;
        if (onlyToggle) EnableButton();
        else if (secretButton) InsertButton();
    }

    void EnableButton()
    {
        (hiddenButton.Object.Active, hiddenButton.interactable) = (true, true);
        if (hiddenButton.Get<SkipNonInteractable>().Is(out var skip)) Destroy(skip);
        if (hiddenButton.GetBelow<Text>(true).Is(out var words)) words.color = activeColor;
    }

    void InsertButton()
    {
        hiddenButton.Object.Active = true;
        if (hiddenButton.Transform.Parent != Transform)
        {
            hiddenButton.Transform.SetParent(Transform);
            hiddenButton.Transform.SiblingIndex = referenceButton.Transform.SiblingIndex + (goUnderReference ? 1 : 0);
        }
        if (goUnderReference) Link(referenceButton, hiddenButton, referenceButton.down);
        else Link(referenceButton.up, hiddenButton, referenceButton);
        if (!secretButtonIsLevel) return;
        if (hiddenButton.GetBelow<Text>(true).Is(out var words)) words.text = bonusMap.ButtonText;
        hiddenButton.onClick.Insert(0, new(this, nameof(OnButtonClicked)));     // first, so that the level is chosen before the button's own call loads it
    }

    static void Link(Selectable above, Selectable between, Selectable below)
    {
        (between.up, between.down) = (above, below);
        if (above != null) above.down = between;
        if (below != null) below.up = between;
    }

    public void OnButtonClicked() => loadSceneAct.checkPointToLoad = bonusMap.destination;
}
