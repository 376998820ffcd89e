namespace ScriptActions;

/// The target to which all scripts that share this asset send their events.
public class EventDataSenderProxy : Asset
{
    public ScriptEventTarget EventTarget = new();
}
