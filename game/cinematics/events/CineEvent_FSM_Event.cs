/// Tells scripts of the level that something has happened.
public class CineEvent_FSM_Event : CutsceneEvent
{
    public ScriptMachine[] targets = [];
    public string eventName = "";

    public override void Trigger()
    {
        foreach (var script in targets)
            if (script != null) script.Send(eventName);
    }
}
