namespace Brondelix.Engine;

/// Which of an event's values is passed to the called method.
public enum EventArgument { None, Integer, Number, Text }

/// At a set time, the clip calls the public method called `name` on the components of the animated object.
public class ClipEvent
{
    public float time;                 // seconds
    public string name = "";
    public EventArgument argumentKind;
    public int integer;
    public float number;
    public string text = "";

    object? boxed;

    internal object? Argument => boxed ??= argumentKind switch
    {
        EventArgument.Integer => integer,
        EventArgument.Number => number,
        EventArgument.Text => text,
        _ => null,
    };
}
