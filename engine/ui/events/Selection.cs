namespace Brondelix.Engine;

/// The one object that the buttons of the menus mean. It may be missing or inactive: the next move finds another.
public static class Selection
{
    static SceneObject? current;

    public static SceneObject? Current => current != null ? current : null;

    /// The hooks of a change are running: another one would be refused.
    public static bool IsSelecting { get; private set; }

    /// For the hooks of a change: a player's push or pointer led to it.
    public static bool IsByPlayer { get; internal set; }

    /// Runs the old one's deselect and the new one's select hooks inside the call. The selected one again changes nothing.
    public static void Select(SceneObject? target)
    {
        if (target == current) return;
        if (IsSelecting)
        {
            Log.Warning("{0} can't be selected while {1} is being selected", target, current);
            return;
        }
        IsSelecting = true;
        var before = current;
        current = target;
        Widget.Tell(before, static widget => widget.OnDeselect());
        Widget.Tell(target, static widget => widget.OnSelect());
        IsSelecting = false;
    }

    public static void Clear() => Select(null);

    /// Its select hooks run even when it is selected already.
    public static void SelectAnew(SceneObject? target)
    {
        Clear();
        Select(target);
    }
}
