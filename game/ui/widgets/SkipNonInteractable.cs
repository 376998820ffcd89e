/// Skips this control while it can't be used: the selection moves on in the direction of the stick.
public class SkipNonInteractable : Widget
{
    const float Pushed = 0.5f;

    Selectable m_Selectable;

    public override void OnWake() => m_Selectable = Get<Selectable>();

    public override void OnSelect()
    {
        if (m_Selectable.interactable && Object.Active) return;
        SkipIfPushed(ActionId.Move_Horizontal, -1, MoveDirection.Left, MoveDirection.Right);
        SkipIfPushed(ActionId.Move_Horizontal, 1, MoveDirection.Right, MoveDirection.Left);
        SkipIfPushed(ActionId.Move_Vertical, -1, MoveDirection.Down, MoveDirection.Up);
        SkipIfPushed(ActionId.Move_Vertical, 1, MoveDirection.Up, MoveDirection.Down);
    }

    void SkipIfPushed(int axis, float sign, MoveDirection way, MoveDirection back)
    {
        if (!Array.Exists(Input.Players, player => player.Axis(axis) * sign > Pushed)) return;
        var next = m_Selectable.Neighbour(way);
        Run(DelaySelect(IsActive(next) ? next : m_Selectable.Neighbour(back)));
    }

    /// Waits until the end of the frame, because the selection that led here is still under way.
    public IEnumerator<Wait> DelaySelect(Selectable select)
    {
        yield return Wait.EndOfFrame;
        if (IsActive(select)) select.Select();
        else TavikDebug.LogUIWarning("Please make sure your explicit navigation is configured correctly.");
    }

    static bool IsActive(Selectable control) => control != null && control.Object.ActiveInHierarchy;
}
