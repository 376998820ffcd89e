namespace Brondelix.Engine;

/// The scripts that receive an event: those of `target`. If `target` is null, only the script that sends the event receives it.
public class ScriptEventTarget
{
    public SceneObject? target;
}
