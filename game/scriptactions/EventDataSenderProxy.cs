namespace ScriptActions;

/// Whom scripts tell that share this asset.
public class EventDataSenderProxy : Asset
{
    public ScriptEventTarget EventTarget = new();
}
