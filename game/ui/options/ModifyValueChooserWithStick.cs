/// Lets players change the value of a selected row by pushing a stick to the left or right.
public class ModifyValueChooserWithStick : Behaviour
{
    const float Pushed = 0.85f;

    public delegate void NoParamDelegate();

    public SceneObject toModifyHandler;     // the object with the chooser that left and right change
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
