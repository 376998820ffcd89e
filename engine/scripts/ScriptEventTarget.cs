namespace Brondelix.Engine;

/// The scripts that receive an event: those of `target`, or only the sender if it is null.
public class ScriptEventTarget
{
    public SceneObject? target;
}
