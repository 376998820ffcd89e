namespace Brondelix.Engine;

/// Which scripts hear an event: those of an object, or the one alone that tells it.
public class ScriptEventTarget
{
    public SceneObject? target;
}
