namespace Brondelix.Engine;

/// Knows whose hook or routine is running now, so that new objects join its scene.
internal static class HookContext
{
    static Component? host;         // the component whose hook or routine is running; if null, `phase` knows the component
    static HookList? phase;         // the phase that is running now; it knows which component it is calling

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
