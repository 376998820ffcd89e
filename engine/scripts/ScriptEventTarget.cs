namespace Brondelix.Engine;

/// Has no effect, because no code reads it. It was meant to name the object whose scripts receive an event.
public class ScriptEventTarget
{
    public SceneObject? target;
}
