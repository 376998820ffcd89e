/// If the selection lands on this control while it can't be used, it moves on in the direction of the stick.
public class SkipNonInteractable : Widget
{
    const float Pushed = 0.5f;

    Selectable m_Selectable;

    public override void OnWake() => m_Selectable = Get<Selectable>();

    public override void OnSelect()
    {
        if (m_Selectable.interactable && Object.Active) return;
        GoOnIfPushed(ActionId.Move_Horizontal, -1, MoveWay.Left, MoveWay.Right);
        GoOnIfPushed(ActionId.Move_Horizontal, 1, MoveWay.Right, MoveWay.Left);
        GoOnIfPushed(ActionId.Move_Vertical, -1, MoveWay.Down, MoveWay.Up);
        GoOnIfPushed(ActionId.Move_Vertical, 1, MoveWay.Up, MoveWay.Down);
    }

    void GoOnIfPushed(int axis, float sign, MoveWay way, MoveWay back)
    {
        if (!Array.Exists(Input.Players, player => player.Axis(axis) * sign > Pushed)) return;
        var next = m_Selectable.Neighbour(way);
        Run(DelaySelect(IsThere(next) ? next : m_Selectable.Neighbour(back)));
    }

    /// Waits until the end of the frame, because the selection that led here is still under way.
    public IEnumerator<Wait> DelaySelect(Selectable select)
    {
        yield return Wait.EndOfFrame;
        if (IsThere(select)) select.Select();
        else TavikDebug.LogUIWarning("Please make sure your explicit navigation is configured correctly.");
    }

    static bool IsThere(Selectable control) => control != null && control.Object.ActiveInHierarchy;
}
