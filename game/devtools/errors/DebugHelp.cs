/// Lists in the log all scripts that switch something on or off.
public class DebugHelp : Behaviour
{
    public override void OnStart()
    {
        foreach (var machine in Scenes.FindAll<ScriptMachine>(true))
            foreach (var action in machine.states.SelectMany(static state => state.actions).OfType<Activate>()) TavikDebug.DebugLog(" activate : " + PathOf(machine.Transform));
    }

    static string PathOf(Transform at) => at.Parent.Is(out var above) ? $"{at.Name} / {PathOf(above)}" : at.Name;
}
