namespace Brondelix.Engine;

/// Whose hook or routine runs now: new objects join its scene.
internal static class Running
{
    static Component? host;         // of a single call
    static HookList? phase;         // of a phase's loop, which only counts along

    public static Scene? Scene
    {
        get
        {
            var component = host != null ? host : phase?.Current;
            return component != null ? component.Object.Scene : null;
        }
    }

    public static Component? Enter(Component component)
    {
        var before = host;
        host = component;
        return before;
    }

    public static void Leave(Component? before) => host = before;

    public static HookList? EnterPhase(HookList? list)
    {
        var before = phase;
        phase = list;
        return before;
    }
}
