namespace ScriptActions;

/// Checks that the target of an action has the component that the action needs.
static class Targets
{
    /// Without a target, the script's own object is meant. A target that is only known during play passes the check.
    public static IEnumerable<Mistake> Needs<T>(this ScriptAction action, string field, ScriptVariable<SceneObject> target, bool orBelow = false) where T : Component
    {
        var thing = target.IsNone ? action.Object : target.value;
        if (thing != null && (orBelow ? thing.GetBelow<T>(true) : thing.Get<T>()) == null) yield return new(field, $"means \"{thing.Name}\", which has no {typeof(T).Name}: add one, or name another");
    }
}
