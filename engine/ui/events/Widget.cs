namespace Brondelix.Engine;

/// Something on a canvas that reacts to the selection, the menu buttons and the pointer. All widgets of an object get the same calls.
public abstract class Widget : Behaviour
{
    CanvasRect? box;

    /// Its place and size.
    public CanvasRect Box => box != null ? box : box = Object.GetOrAdd<CanvasRect>();

    /// Called when its object becomes the selected one, and when it no longer is.
    public virtual void OnSelect() { }
    public virtual void OnDeselect() { }

    /// Called on the selected object when a player pushes in a direction, confirms or goes back. Return true if that did something: then nothing else reacts.
    public virtual bool OnMove(MoveDirection way) => false;
    public virtual bool OnSubmit() => false;
    public virtual bool OnCancel() => false;

    /// Called when the pointer comes over its object or a child of it, and when it leaves.
    public virtual void OnPointerEnter() { }
    public virtual void OnPointerLeave() { }

    /// A press goes to the object under the pointer, or to its nearest parent with a widget. A click is a press that ends where it began.
    public virtual void OnPointerDown(Pointer pointer) { }
    public virtual void OnPointerUp(Pointer pointer) { }
    public virtual void OnPointerClick(Pointer pointer) { }

    /// Called when a pressed pointer begins to move. The nearest widget that returns true is dragged until the pointer lets go.
    public virtual bool TakesDrag(Pointer pointer) => false;
    public virtual void OnDrag(Pointer pointer) { }

    /// Called when the mouse wheel turns over the object; `notches` is above 0 when it turns away from the player.
    /// Return false to pass the turn on to the object's parents.
    public virtual bool OnWheel(float notches) => false;

    internal static void Notify(SceneObject? target, Action<Widget> hook) => Notify(target, hook, static (widget, hook) => hook(widget));

    internal static void Notify<T>(SceneObject? target, T news, Action<Widget, T> hook) =>
        Ask(target, (news, hook), static (widget, call) =>
        {
            call.hook(widget, call.news);
            return false;
        });

    /// Returns the first widget of the object whose hook returns true.
    internal static Widget? Ask<T>(SceneObject? target, T news, Func<Widget, T, bool> hook)
    {
        for (int i = 0; target != null && i < target.components.Count; i++)
        {
            if (target.components[i] is not Widget { IsOn: true } widget) continue;
            var before = HookContext.Enter(widget);
            try { if (hook(widget, news)) return widget; }
            catch (Exception error) { Log.Exception(error, widget); }
            finally { HookContext.Leave(before); }
        }
        return null;
    }

    /// Returns the first widget whose hook returns true. The object's own widgets are tried first, then those of its parents upward.
    internal static Widget? AskUpward<T>(SceneObject? target, T news, Func<Widget, T, bool> hook)
    {
        for (var at = target != null ? target.Transform : null; at != null; at = at.Parent)
            if (Ask(at.Object, news, hook).Is(out var widget)) return widget;
        return null;
    }
}

public enum MoveDirection { Left, Right, Down, Up }
