/// When the selection lands on its control while that can't be used, it goes on the way that the stick is pushed.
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

    /// Not at once: the selection that led here is still under way.
    public IEnumerator<Wait> DelaySelect(Selectable select)
    {
        yield return Wait.EndOfFrame;
        if (IsThere(select)) select.Select();
        else TavikDebug.LogUIWarning("Please make sure your explicit navigation is configured correctly.");
    }

    static bool IsThere(Selectable control) => control != null && control.Object.ActiveInHierarchy;
}
