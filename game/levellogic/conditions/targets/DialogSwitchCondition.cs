/// Holds while a dialog is being told.
public class DialogSwitchCondition : SwitchCondition
{
    public override void OnFrame() => OnConditionChanged(DialogManager.singleton.Is(out var dialogs) && dialogs.DialogOnAir(), false);
}
