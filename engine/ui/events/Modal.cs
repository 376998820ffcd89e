namespace Brondelix.Engine;

/// A window or an open list. While it is on, players can use only the controls inside it. Afterwards, the earlier selection returns.
public sealed class Modal : Behaviour
{
    static readonly List<Modal> openModals = new();

    public bool closesOnCancel;                         // any player's cancel dismisses it
    public bool closesOnPressOutside;
    public float requiredIdleTime;                      // real seconds that a player must go without a press before the next one counts here
    public List<StoredCall> onDismissed = new();

    /// The one control, such as "no", that players can select at any time. They can select the others only after `requiredIdleTime` without a press.
    /// Otherwise, a player who is still fighting could move the selection just before a friend confirms it.
    public Selectable? ControlWithoutWait { get; set; }

    SceneObject? opener;
    float openedAt;

    /// Called when a player wants to leave without an answer. The listener has to close the window.
    public event Action? Dismissed;

    /// The newest open modal; null if none is open.
    public static Modal? Top => openModals.Count > 0 ? openModals[^1] : null;

    public static bool Allows(SceneObject target) => Top is not { } top || target.Transform.IsWithin(top.Transform);

    /// Whether that player's last press was meant for what is open now.
    public static bool AcceptsPressOf(InputPlayer? player) => player is null || Top is not { } top || player.IdleSecondsBeforePress >= top.requiredIdleTime;

    internal static bool CanSelect(InputPlayer? player, Selectable control) =>
        AcceptsPressOf(player) || Top!.ControlWithoutWait == control || player!.SecondsSincePress >= Top.requiredIdleTime;

    /// Dismisses the newest open modal. Returns false if none is open.
    public static bool DismissTop()
    {
        if (Top is not { } top) return false;
        top.onDismissed.Run();
        top.Dismissed?.Invoke();
        return true;
    }

    /// Whether the object was selected when one of the open modals opened. Only modals that opened before `until`, in real time, count.
    internal static bool WasOpenedFrom(SceneObject target, float until)
    {
        foreach (var modal in openModals)
            if (modal.opener == target && modal.openedAt < until) return true;
        return false;
    }

    internal override void JoinPlay()
    {
        (opener, openedAt) = (Selection.Current, Clock.UnscaledNow);
        openModals.Add(this);
    }

    internal override void LeavePlay()
    {
        int at = openModals.IndexOf(this);
        if (at < 0) return;
        openModals.RemoveAt(at);
        if (at < openModals.Count)
        {
            if (Contains(openModals[at].opener)) openModals[at].opener = opener; // the newer modal's `opener` is in this window, which closes now: later, select this window's `opener` instead
        }
        else if (!Selection.IsSelecting && Contains(Selection.Current)) Selection.Select(opener != null && opener.ActiveInHierarchy ? opener : null);
    }

    bool Contains(SceneObject? target) => target == null || target.Transform.IsWithin(Transform);
}
