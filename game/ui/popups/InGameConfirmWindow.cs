/// Asks yes or no. Any player may answer, and the first answer counts. Nothing behind it can be used meanwhile.
public class InGameConfirmWindow : Behaviour
{
    public const float TIME_READY = 0.15f;  // real seconds in which no button answers: the one that opened it may still bounce

    const float Rest = 0.3f;                // the same, for whoever was still hammering when it came

    public Image background;
    public Text titleText, descriptionText;
    public Text confirmButton, cancelButton;        // the labels

    readonly List<InputPlayer> busy = [.. Input.Players];         // their hands haven't rested since before it came: what they press isn't meant for it
    float timeSinceStart;
    bool isClosed;

    public Action ConfirmAction { get; set; }
    public Action CancelAction { get; set; }

    /// Where "no" is an answer like any other, the back key does this in its place.
    public Action BackAction { get; set; }

    /// Its "yes" costs keys, pips or the level: whoever is still hammering must let go first.
    public bool WaitsForRest { get; set; }

    public static InGameConfirmWindow InstantiateConfirmWindow(SceneObject template, Transform parent) =>
        template != null ? Copy(template, parent).Get<InGameConfirmWindow>() : null;

    public override void OnWake() => Object.GetOrAdd<Modal>().Dismissed += GoBack;

    public override void OnStart()
    {
        if (ButtonOf(confirmButton).Is(out var yes) && yes.IsUsable) yes.Select();
    }

    /// A button without a term keeps its own. The alpha runs from 0 to 255.
    public void Init(string titleTerm, string descriptionTerm, string confirmTerm, string cancelTerm, int backgroundAlpha, bool enableCancelButton)
    {
        Say(titleText, titleTerm);
        if (descriptionText != null)
        {
            descriptionText.text = "";
            if (descriptionText.Get<LocalizedText>().Is(out var description)) description.Enabled = !string.IsNullOrEmpty(descriptionTerm);
            Say(descriptionText, descriptionTerm ?? "");
        }
        Say(confirmButton, confirmTerm);
        Say(cancelButton, cancelTerm);
        if (background != null) background.color.A = backgroundAlpha / 255f;
        if (ButtonOf(cancelButton).Is(out var no)) no.Object.Active = enableCancelButton;
    }

    /// In place of a term: what holds a number.
    public void SetTitle(string title) => titleText.text = title;

    public void SetDescriptionLockParameterValue(string paramName, string paramValue)
    {
        if (descriptionText != null && descriptionText.Get<LocalizedText>().Is(out var description)) description.SetValue(paramName, paramValue);
    }

    static void Say(Text text, string term)
    {
        if (term is not null && text != null && text.Get<LocalizedText>().Is(out var label)) label.Term = term;
    }

    static Button ButtonOf(Text label) => label != null ? label.GetAbove<Button>() : null;

    public override void OnFrame()
    {
        timeSinceStart += Clock.UnscaledDelta;
        if (WaitsForRest) busy.RemoveAll(static player => player.RestsFor >= Rest);
        else busy.Clear();
        if (ButtonOf(confirmButton).Is(out var answer)) answer.Transform.Parent.Object.GetOrAdd<CanvasGroup>().takesInput = !busy.Contains(Input.Mouse.Owner);     // its buttons are blows too
        if (timeSinceStart < TIME_READY || OnlineWindowUI.IsWindowActive() || !Modal.Allows(Object)) return;
        foreach (var player in Input.Players)
        {
            if (busy.Contains(player)) continue;
            bool validates = player.Pressed(ActionId.MenuValidate);
            if (validates && !(ButtonOf(cancelButton).Is(out var no) && no.IsSelected)) ConfirmButtonDown();
            else if (validates) CancelButtonDown();
            else if (player.Pressed(ActionId.MenuCancel)) GoBack();
        }
    }

    public void ConfirmButtonDown() => Answer(ConfirmAction, GlobalGameParam.singleton.menu_validateMediumSoundEvent);
    public void CancelButtonDown() => Answer(CancelAction, GlobalGameParam.singleton.menu_cancelMediumSoundEvent);

    void GoBack() => Answer(BackAction ?? CancelAction, GlobalGameParam.singleton.menu_cancelMediumSoundEvent);

    /// Without an answer.
    public void DestroyWindow()
    {
        isClosed = true;
        if (Get<Modal>().Is(out var modal)) modal.Enabled = false;
        TavikGameObject.Destroy(Object);
    }

    void Answer(Action action, string sound)
    {
        if (isClosed) return;
        Input.SpendPresses();
        DestroyWindow();
        action?.Invoke();
        Audio.Fire(sound);
    }
}
