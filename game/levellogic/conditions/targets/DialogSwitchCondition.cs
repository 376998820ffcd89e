/// Is on while a dialog is running.
public class DialogSwitchCondition : SwitchCondition
{
    public override void OnFrame() => OnConditionChanged(DialogManager.singleton.Is(out var dialogs) && dialogs.DialogOnAir(), false);
}
