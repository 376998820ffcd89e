/// A row of fields in a level or a menu scene. The stick walks along it, and any button picks one.
public abstract class ChoiceMenu : Behaviour
{
    const float Pushed = 0.5f;
    const float FirstSelectTime = 0.25f;    // real seconds until the first field is selected

    static readonly int[] confirmActions =
    [
        ActionId.MenuValidate, ActionId.MenuCancel, ActionId.Jump, ActionId.Attack, ActionId.Grab, ActionId.Special_Attack,
        ActionId.Heavy_Attack, ActionId.Start, ActionId.PowerUp, ActionId.Select, ActionId.Change_Player, ActionId.Change_Player_Left,
    ];

    public enum NavigationType { Horizontal = 0, Vertical = 1 }

    public NavigationType navigationType;
    public float changeFieldCD = 0.15f;     // five times the real seconds between two moves, because each of the five input players counts it down

    protected int currentIndex;
    float currentCD, timeBeforeFirstSelect;
    bool needFirstSelect;

    protected abstract int FieldCount { get; }
    protected abstract void Select(int field);
    protected abstract void Unselect(int field);
    protected abstract void OnAnyFieldConfirmed();
    protected abstract void Confirm(int field);

    public override void OnEnabled()
    {
        for (int i = 0; i < FieldCount; i++) Unselect(i);
        (currentIndex, needFirstSelect, timeBeforeFirstSelect) = (0, true, FirstSelectTime);
    }

    public override void OnFrame()
    {
        if (!MenuInput.IsOn || !Modal.Allows(Object)) return;
        foreach (var player in Input.Players)
        {
            if (currentCD > 0) currentCD -= Clock.UnscaledDelta;
            else Move(player.Axis(navigationType == NavigationType.Horizontal ? ActionId.Move_Horizontal : ActionId.Move_Vertical));
            if (!IsConfirmPressed(player)) continue;
            Input.ConsumePresses();
            OnAnyFieldConfirmed();
            if (FieldCount > 0) Confirm(currentIndex);
            break;
        }
        if (!needFirstSelect || (timeBeforeFirstSelect -= Clock.UnscaledDelta) > 0) return;
        needFirstSelect = false;
        if (FieldCount > 0) Select(currentIndex);
    }

    void Move(float axis)
    {
        if (MathF.Abs(axis) <= Pushed || FieldCount == 0) return;
        Unselect(currentIndex);
        currentIndex = (currentIndex + (int)Sign(axis) + FieldCount) % FieldCount;
        currentCD = changeFieldCD;
        Select(currentIndex);
    }

    static bool IsConfirmPressed(InputPlayer player)
    {
        foreach (int action in confirmActions)
            if (player.Pressed(action)) return true;
        return false;
    }
}
