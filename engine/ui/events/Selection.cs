namespace Brondelix.Engine;

/// The one object that the menu buttons act on. It may be missing or inactive: then the next move finds another.
public static class Selection
{
    static SceneObject? current;

    public static SceneObject? Current => current != null ? current : null;

    /// True while the hooks of a change run. Another change would be refused.
    public static bool IsSelecting { get; private set; }

    /// Tells the hooks of a change whether a player's push or pointer caused it.
    public static bool IsByPlayer { get; internal set; }

    /// Runs the old object's `OnDeselect` and the new one's `OnSelect` before it returns. Selecting the same object again changes nothing.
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
        Widget.Notify(before, static widget => widget.OnDeselect());
        Widget.Notify(target, static widget => widget.OnSelect());
        IsSelecting = false;
    }

    public static void Clear() => Select(null);

    /// Selects the object and runs its hooks, even if it is selected already.
    public static void Reselect(SceneObject? target)
    {
        Clear();
        Select(target);
    }
}
