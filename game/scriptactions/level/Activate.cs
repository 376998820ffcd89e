namespace ScriptActions;

/// Switches pieces of the level on or off.
public class Activate : ScriptAction
{
    public bool activate;
    [Needed] public Activable[] activables = [];

    public override void OnEnter()
    {
        foreach (var each in activables)
        {
            try { Activable.Set(each, activate); }
            catch (Exception error) { TavikDebug.DebugLogError($"Error when trying to Activate {each}  .{error.Message}{error.StackTrace}"); }
        }
        Finish();
    }
}
