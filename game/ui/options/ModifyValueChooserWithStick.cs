/// While a row is selected, pushing left and right steps its chooser.
public class ModifyValueChooserWithStick : Behaviour
{
    const float Pushed = 0.85f;

    public delegate void NoParamDelegate();

    public SceneObject toModifyHandler;     // carries the chooser
    public Button buttonToCheck;
    public float coolDown = 0.15f;          // real seconds between two steps
    public NoParamDelegate OnValueChange;

    float currentCD;
    IValueChooser toModify;

    public override void OnEnabled() => toModify = toModifyHandler != null ? toModifyHandler.Get<IValueChooser>() : null;

    public override void OnFrame()
    {
        if (currentCD > 0)
        {
            currentCD -= Clock.UnscaledDelta;
            return;
        }
        if (IsMissing(toModify) || buttonToCheck == null || !buttonToCheck.IsSelected || !buttonToCheck.IsUsable) return;
        foreach (var player in Input.Players)
        {
            float axis = player.Axis(ActionId.Move_Horizontal);
            if (MathF.Abs(axis) <= Pushed) continue;
            if (axis < 0) toModify.SetPreviousValue();
            else toModify.SetNextValue();
            currentCD = coolDown;
            OnValueChange?.Invoke();
        }
    }
}
