// Asks for a new key. Meanwhile, nothing else reacts to keys.
public partial class OptionPCControlsMenu
{
    const float DialogHideDelay = 0.1f;                         // real seconds

    /// Actions without a row of their own. When players give `follows` a new key, `action` gets the same key.
    static readonly (int action, int follows)[] sameKeyActions = [(ActionId.CloudButton, ActionId.Controlled_Action), (ActionId.enterDoor, ActionId.Move_Vertical)];

    static readonly int[] menuActions = [ActionId.MenuValidate, ActionId.MenuCancel, ActionId.MenuTriggerLeft, ActionId.MenuTriggerRight];

    public SceneObject chooseKeyDialog;
    public LocalizedText chooseKeyDialogText;
    [I2Term] public string chooseKeyTerm, chooseKeyRetryTerm, takenTerm;

    BindingListener inputMapper, mouseInputMapper;              // the second one listens for mouse buttons while the first listens for keys
    ChangeImgDependingOnAction asked;
    Binding replacedBinding;
    Binding clashingBinding;                                    // the chosen key, if it already does something else: players press it again to confirm
    bool isKeyTaken;
    Routine hideDialog;

    public void ChangeInput(ChangeImgDependingOnAction changeComp, Binding actionToChange)
    {
        (asked, replacedBinding, clashingBinding) = (changeComp, actionToChange, null);
        chooseKeyDialogText.SetValue("MOVE", changeComp.GetAbove<SelectableLook>().words.text);
        ListenForBinding();
        DisplayChooseKeyDialog(false);
    }

    void ListenForBinding()
    {
        bool isKeyboard = controllerType == DeviceKind.Keyboard;
        bool isOnMouse = isKeyboard && replacedBinding is not null && CurrentPlayerComp.Map(DeviceKind.Mouse).Bindings.Contains(replacedBinding);
        inputMapper = CreateListener(isKeyboard ? DeviceKind.Keyboard : DeviceKind.Joystick, isOnMouse ? null : replacedBinding);
        mouseInputMapper = isKeyboard && !menuActions.Contains(asked.actionNeeded) ? CreateListener(DeviceKind.Mouse, isOnMouse ? replacedBinding : null) : null;
        inputMapper.Stopped += OnStopped;
        if (mouseInputMapper is not null) mouseInputMapper.Stopped += () => { if (isKeyTaken) inputMapper.Stop(); };
    }

    BindingListener CreateListener(DeviceKind kind, Binding replaces)
    {
        var listener = new BindingListener(CurrentPlayerComp) { AllowsClash = AllowsClash };
        listener.Bound += binding => OnBound(kind, binding, replaces is null);
        listener.Listen(kind, asked.actionNeeded, asked.isAxis ? asked.axisContribution : AxisPole.Positive, replaces);
        return listener;
    }

    // If the action moved from a key to the mouse, or the other way round, its old binding goes.
    void OnBound(DeviceKind kind, Binding binding, bool isNewThere)
    {
        if (isNewThere && replacedBinding is not null && kind is DeviceKind.Keyboard or DeviceKind.Mouse)
            CurrentPlayerComp.Map(kind == DeviceKind.Mouse ? DeviceKind.Keyboard : DeviceKind.Mouse).Bindings.Remove(replacedBinding);
        var map = CurrentPlayerComp.Map(kind).Bindings;
        map.RemoveAll(other => other.Element == binding.Element && IsSpare(other));
        foreach (var (action, follows) in sameKeyActions)
            if (follows == binding.Action && binding.Pole == AxisPole.Positive && map.FindIndex(other => other.Action == action && other.Element == replacedBinding?.Element) is >= 0 and var at)
                map[at] = binding with { Action = action };
        if (kind == DeviceKind.Mouse) inputMapper.Stop();
        RefreshKeyBindingImage();
        OnValidateMenu();
    }

    static bool IsSpare(Binding binding) => Input.Action(binding.Action) is { RepeatsAnotherAction: true };

    /// If the key already does something else, asks the player once more. If he presses the same key again, it does both things from then on.
    bool AllowsClash(Binding binding, Binding other)
    {
        if (menuActions.Contains(binding.Action) != menuActions.Contains(other.Action) || IsSpare(other) || sameKeyActions.Any(each => each.action == other.Action)) return true;
        bool isMeant = clashingBinding is not null && (clashingBinding.Element, clashingBinding.Range) == (binding.Element, binding.Range);
        if (isMeant && !menuActions.Contains(binding.Action)) return true;      // in menus, each action needs a key of its own
        (clashingBinding, isKeyTaken) = (binding, true);
        return false;
    }

    void OnStopped()
    {
        mouseInputMapper?.Stop();
        if (isKeyTaken) DisplayChooseKeyDialog(true);
        else if (!hideDialog.IsRunning) hideDialog = Run(HideChooseKeyDialog());
    }

    void DisplayChooseKeyDialog(bool conflict)
    {
        isKeyTaken = false;
        hideDialog.Stop();
        if (conflict) ListenForBinding();
        (canCancel, canvasGroup.takesInput, MenuInput.IsOn) = (false, false, false);
        chooseKeyDialogText.Term = !conflict ? chooseKeyTerm : menuActions.Contains(asked.actionNeeded) ? takenTerm : chooseKeyRetryTerm;
        chooseKeyDialog.Active = true;
        OnValidateMenu();
    }

    IEnumerator<Wait> HideChooseKeyDialog()
    {
        yield return Wait.RealSeconds(DialogHideDelay);
        StopAsking();
    }

    // Also called when the page closes while it is still asking.
    void StopAsking()
    {
        if (!chooseKeyDialog.Active) return;
        (isKeyTaken, clashingBinding) = (false, null);
        hideDialog.Stop();
        inputMapper.Stop();
        hideDialog.Stop();
        (canCancel, canvasGroup.takesInput, MenuInput.IsOn) = (true, true, true);
        chooseKeyDialog.Active = false;
    }

    public void ResetButtonDown()
    {
        CurrentPlayerComp.ResetMap(controllerType);
        if (controllerType == DeviceKind.Keyboard) CurrentPlayerComp.ResetMap(DeviceKind.Mouse);
        RefreshKeyBindingImage();
        OnValidateMenu();
    }

    void ReinitKeyBindingImage()
    {
        foreach (var row in keyBindingList) (row.changeImgCmp.playerId, row.changeImgCmp.controllerType) = (CurrentPlayer, controllerType);
        RefreshKeyBindingImage();
    }

    void RefreshKeyBindingImage()
    {
        foreach (var row in keyBindingList) row.changeImgCmp.Refresh();
    }
}
