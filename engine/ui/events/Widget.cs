namespace Brondelix.Engine;

/// Something on a canvas that hears of the selection, the menu buttons and the pointer. All widgets of an object hear the same.
public abstract class Widget : Behaviour
{
    CanvasRect? box;

    /// Its place and size.
    public CanvasRect Box => box != null ? box : box = Object.GetOrAdd<CanvasRect>();

    /// Its object became the selected one, or is no longer.
    public virtual void OnSelect() { }
    public virtual void OnDeselect() { }

    /// While selected: a player pushed that way, confirmed, or went back. True when that did something: then nothing else comes of it.
    public virtual bool OnMove(MoveWay way) => false;
    public virtual bool OnSubmit() => false;
    public virtual bool OnCancel() => false;

    /// The pointer came over its object or one below, or left it.
    public virtual void OnPointerEnter() { }
    public virtual void OnPointerLeave() { }

    /// Of all that lie under the pointer only the nearest object with a widget is pressed. A click is a press that ends where it began.
    public virtual void OnPointerDown(Pointer pointer) { }
    public virtual void OnPointerUp(Pointer pointer) { }
    public virtual void OnPointerClick(Pointer pointer) { }

    /// A pressed pointer began to move. The nearest widget that wants it is dragged until the pointer lets go.
    public virtual bool TakesDrag(Pointer pointer) => false;
    public virtual void OnDrag(Pointer pointer) { }

    /// The wheel turned over it, away from the player counts up. False passes it on to those above.
    public virtual bool OnWheel(float notches) => false;

    internal static void Tell(SceneObject? target, Action<Widget> hook) => Tell(target, hook, static (widget, hook) => hook(widget));

    internal static void Tell<T>(SceneObject? target, T news, Action<Widget, T> hook) =>
        Ask(target, (news, hook), static (widget, call) =>
        {
            call.hook(widget, call.news);
            return false;
        });

    /// The first widget of the object that says yes.
    internal static Widget? Ask<T>(SceneObject? target, T news, Func<Widget, T, bool> hook)
    {
        for (int i = 0; target != null && i < target.components.Count; i++)
        {
            if (target.components[i] is not Widget { IsOn: true } widget) continue;
            var before = Running.Enter(widget);
            try { if (hook(widget, news)) return widget; }
            catch (Exception error) { Log.Exception(error, widget); }
            finally { Running.Leave(before); }
        }
        return null;
    }

    /// The same from the object upward.
    internal static Widget? AskUpward<T>(SceneObject? target, T news, Func<Widget, T, bool> hook)
    {
        for (var at = target != null ? target.Transform : null; at != null; at = at.Parent)
            if (Ask(at.Object, news, hook).Is(out var widget)) return widget;
        return null;
    }
}

public enum MoveWay { Left, Right, Down, Up }
