/// Lets players move the touch controls with one finger and resize them with two. On leaving, it asks whether to keep the changes.
public partial class CustomizableTouchManager : Behaviour
{
    const int BackgroundAlpha = 200;

    public class CustomizableTouchLink
    {
        public CustomizableTouchElement customTouchElement;
        public CanvasRect[] associatedTouchButtons = [];        // buttons that move with the element
        public CanvasRect[] associatedTouchZones = [];          // zones that take on the element's size
    }

    public CustomizableTouchLink[] customizableElements = [];
    public CanvasRect[] forbiddenZone = [];                                 // where no control may lie
    public float selectedElementAlpha = 150, unselectedElementAlpha = 64;   // opacity of a control's image: 0 is invisible, 256 is solid
    public SceneObject confirmationWindowPrefab;
    [I2Term] public string confirmResetTitleTerm, confirmResetDescTerm, confirmApplyTitleTerm, confirmApplyDescTerm;
    public CanvasRect mainCanvas;

    [NotStored] public Action onExitCustimizeMenu;
    [NotStored] public int selectedElement = -1;

    bool moving, disableUpdate, init;
    InGameConfirmWindow confirmWndComp;

    static List<OptionsSaveValues.MobileCustomTouchControllerElement> SavedElements
    {
        get => SaveManager.GetSavedData().optionsGameValues.customTouchControllerInfo;
        set => SaveManager.GetSavedData().optionsGameValues.customTouchControllerInfo = value;
    }

    public override void OnWake() => Init();

    /// Remembers the controls' original layout, as the default and as the last saved one.
    public void Init()
    {
        if (init) return;
        foreach (var link in customizableElements)
        {
            var element = link.customTouchElement;
            element.CustomTouchManager = this;
            if (link.associatedTouchButtons.Length > 0) element.elementRect.AnchoredPosition = link.associatedTouchButtons[0].AnchoredPosition;
            if (link.associatedTouchZones.Length > 0) element.ResizeTouchRegion(link.associatedTouchZones[0].Width);
            element.SaveCurrentValueAsDefault();
            element.SaveCurrentValueAsLastValid();
        }
        init = true;
    }

    public override void OnEnabled()
    {
        (selectedElement, moving) = (-1, false);
        foreach (var link in customizableElements) link.customTouchElement.MarkAsSelected(false);
    }

    // ---- leaving and resetting

    /// Leaves the page. If something was changed, it first asks whether to keep the changes.
    public void ApplyModification()
    {
        if (Array.Exists(customizableElements, static link => link.customTouchElement.IsChanged)) AskToConfirm(confirmApplyTitleTerm, confirmApplyDescTerm, ConfirmApplyModification, CancelApplyModification);
        else Leave();
    }

    public void ResetToDefault() => AskToConfirm(confirmResetTitleTerm, confirmResetDescTerm, ConfirmResetToDefault, CancelResetToDefault);

    void AskToConfirm(string title, string description, Action confirm, Action cancel)
    {
        if (confirmWndComp != null) return;
        confirmWndComp = InGameConfirmWindow.InstantiateConfirmWindow(confirmationWindowPrefab, Transform.Parent);
        if (confirmWndComp == null) return;
        confirmWndComp.Init(title, description, null, null, BackgroundAlpha, true);
        (confirmWndComp.ConfirmAction, confirmWndComp.CancelAction) = (confirm, cancel);
        disableUpdate = true;
    }

    public void ConfirmApplyModification()
    {
        SaveLastValidPositionAndSize();
        EffectiveApplyModificationToIngameUI();
        AddCurrentValuesToSave();
        Leave();
    }

    public void CancelApplyModification()
    {
        ResetLastValidePositionAndSize();
        EffectiveApplyModificationToIngameUI();
        Leave();
    }

    void Leave()
    {
        disableUpdate = false;
        onExitCustimizeMenu?.Invoke();
    }

    public void ConfirmResetToDefault()
    {
        foreach (var link in customizableElements) link.customTouchElement.ResetToDefault();
        disableUpdate = false;
    }

    public void CancelResetToDefault() => disableUpdate = false;

    // ---- saving

    public void SaveLastValidPositionAndSize()
    {
        foreach (var link in customizableElements) link.customTouchElement.SaveCurrentValueAsLastValid();
    }

    public void ResetLastValidePositionAndSize()
    {
        foreach (var link in customizableElements) link.customTouchElement.ResetToLastValid();
    }

    public void EffectiveApplyModificationToIngameUI()
    {
        foreach (var link in customizableElements)
        {
            foreach (var button in link.associatedTouchButtons) button.AnchoredPosition = link.customTouchElement.elementRect.AnchoredPosition;
            foreach (var zone in link.associatedTouchZones) zone.Size = link.customTouchElement.touchRegion.Size;
        }
    }

    public void AddCurrentValuesToSave()
    {
        SavedElements ??= new();
        SavedElements.Clear();
        foreach (var link in customizableElements)
        {
            var (place, size) = (link.customTouchElement.elementRect.AnchoredPosition, link.customTouchElement.touchRegion.Width);
            SavedElements.Add(new() { xPos = place.X, yPos = place.Y, size = size });
        }
    }

    /// Loads the saved layout. Controls that would lie outside this screen are moved inside.
    public void LoadElementValuesFromSave()
    {
        Init();
        if (SavedElements is not { } kept) return;
        for (int i = 0; i < customizableElements.Length && i < kept.Count; i++)
        {
            var element = customizableElements[i].customTouchElement;
            if (!float.IsFinite(kept[i].xPos + kept[i].yPos + kept[i].size)) continue;
            element.Set(new(kept[i].xPos, kept[i].yPos), kept[i].size);
            MoveIntoScreen(element);
        }
        SaveLastValidPositionAndSize();
        EffectiveApplyModificationToIngameUI();
    }

    void MoveIntoScreen(CustomizableTouchElement element)
    {
        if (mainCanvas == null) return;
        var (screen, box) = (mainCanvas.Area, element.touchRegion.AreaIn(mainCanvas.Transform));
        element.elementRect.AnchoredPosition += Vector2.Max(screen.Min - box.Min, default) + Vector2.Min(screen.Max - box.Max, default);
    }
}
