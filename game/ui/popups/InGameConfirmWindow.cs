/// Asks yes or no. Any player may answer, and the first answer counts. Nothing behind it can be used meanwhile.
public class InGameConfirmWindow : Behaviour
{
    public const float TIME_READY = 0.15f;  // real seconds without input: on a worn pad, the press that opened the window may count twice

    const float RequiredIdleTime = 0.4f;                    // a costly "yes" only counts if its player has pressed nothing for this many real seconds: hammering on buttons isn't an answer
    const float LockedAlpha = 0.35f, BrightenTime = 0.12f;  // alpha of the answers until somebody may choose; real seconds in which they light up

    public Image background;
    public Text titleText, descriptionText;
    public Text confirmButton, cancelButton;        // the labels
    public CanvasGroup answers;

    float timeSinceStart;
    bool isClosed;

    public Action ConfirmAction { get; set; }
    public Action CancelAction { get; set; }

    /// What the back key does. Set it if both "yes" and "no" start something. If it is null, the back key means "no".
    public Action BackAction { get; set; }

    /// Set it if "yes" costs keys, pips, a run or a save: players then need a short rest before they can answer.
    public bool IgnoresHastyPresses
    {
        set => (Get<Modal>().requiredIdleTime, Get<Modal>().ControlWithoutWait) = (value ? RequiredIdleTime : 0, ButtonOf(cancelButton));
    }

    /// Whether players pressed in answer to what is on screen now, and weren't just hammering the button. Calls from code always count.
    public static bool IsPressDeliberate(InputPlayer player) => player is null || player.IdleSecondsBeforePress >= RequiredIdleTime;

    public static InGameConfirmWindow InstantiateConfirmWindow(SceneObject template, Transform parent) =>
        template != null ? Copy(template, parent).Get<InGameConfirmWindow>() : null;

    public override void OnWake() => Object.GetOrAdd<Modal>().Dismissed += GoBack;

    public override void OnStart()
    {
        if (ButtonOf(confirmButton).Is(out var yes) && yes.IsUsable) yes.Select();
    }

    /// A button without a term keeps its label. `backgroundAlpha` runs from 0 to 255.
    public void Init(string titleTerm, string descriptionTerm, string confirmTerm, string cancelTerm, int backgroundAlpha, bool enableCancelButton)
    {
        SetTerm(titleText, titleTerm);
        if (descriptionText != null)
        {
            descriptionText.text = "";
            if (descriptionText.Get<LocalizedText>().Is(out var description)) description.Enabled = !string.IsNullOrEmpty(descriptionTerm);
            SetTerm(descriptionText, descriptionTerm ?? "");
        }
        SetTerm(confirmButton, confirmTerm);
        SetTerm(cancelButton, cancelTerm);
        if (background != null) background.color.A = backgroundAlpha / 255f;
        if (ButtonOf(cancelButton).Is(out var no)) no.Object.Active = enableCancelButton;
    }

    /// Shows this text as the title. Use it for a title that isn't in the list of translations, such as one with a number.
    public void SetTitle(string title) => titleText.text = title;

    public void SetDescriptionLockParameterValue(string paramName, string paramValue)
    {
        if (descriptionText != null && descriptionText.Get<LocalizedText>().Is(out var description)) description.SetValue(paramName, paramValue);
    }

    static void SetTerm(Text text, string term)
    {
        if (term is not null && text != null && text.Get<LocalizedText>().Is(out var label)) label.Term = term;
    }

    static Button ButtonOf(Text label) => label != null ? label.GetAbove<Button>() : null;

    public override void OnFrame()
    {
        timeSinceStart += Clock.UnscaledDelta;
        if (answers != null) answers.alpha = CanBeAnswered ? MathF.Min(1, answers.alpha + Clock.UnscaledDelta / BrightenTime) : LockedAlpha;
        if (timeSinceStart < TIME_READY || OnlineWindowUI.IsWindowActive() || !Modal.Allows(Object)) return;
        foreach (var player in Input.Players)
        {
            if (!Modal.AcceptsPressOf(player)) continue;
            bool validates = player.Pressed(ActionId.MenuValidate);
            if (validates && !(ButtonOf(cancelButton).Is(out var no) && no.IsSelected)) ConfirmButtonDown();
            else if (validates) CancelButtonDown();
            else if (player.Pressed(ActionId.MenuCancel)) GoBack();
        }
    }

    // Players can answer as soon as any one of the active players has pressed nothing for a moment.
    // At the title, no player is active yet. There, players can answer once all of them have pressed nothing for a moment.
    bool CanBeAnswered
    {
        get
        {
            float rest = Get<Modal>().requiredIdleTime;
            bool isAnyBusy = false;
            foreach (var player in Input.Players)
            {
                if (player.SecondsSincePress < rest) isAnyBusy = true;
                else if (PlayerNetSpawner.SlotOf(player.Id) is { activated: true, isAI: false }) return true;
            }
            return !isAnyBusy;
        }
    }

    public void ConfirmButtonDown() => Answer(ConfirmAction, GlobalGameParam.singleton.menu_validateMediumSoundEvent);
    public void CancelButtonDown() => Answer(CancelAction, GlobalGameParam.singleton.menu_cancelMediumSoundEvent);

    void GoBack() => Answer(BackAction ?? CancelAction, GlobalGameParam.singleton.menu_cancelMediumSoundEvent);

    /// Closes the window without an answer.
    public void DestroyWindow()
    {
        isClosed = true;
        if (Get<Modal>().Is(out var modal)) modal.Enabled = false;
        TavikGameObject.Destroy(Object);
    }

    void Answer(Action action, string sound)
    {
        if (isClosed) return;
        Input.ConsumePresses();
        DestroyWindow();
        action?.Invoke();
        Audio.Fire(sound);
    }
}
