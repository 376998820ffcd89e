using System.Collections;

namespace Brondelix.Content;

/// Finds mistakes in a script that would otherwise only show as a story that doesn't go on.
internal sealed class ScriptChecks(ScriptMachine script)
{
    public IEnumerable<Mistake> Mistakes() =>
    [
        .. script.states.SelectMany(DeadEnds),
        .. UnreachedStates(),
        .. script.states.SelectMany(state => state.actions.SelectMany(action => MistakesOf(state, action))),
    ];

    /// How messages name an item of a list.
    public static string DescribeItem(object item, int index) => item switch
    {
        ScriptState state => $"[\"{state.name}\"]",
        ScriptAction action => $"[{action.GetType().Name}]",
        _ => $"[{index}]",
    };

    static string PathOf(ScriptState state) => nameof(script.states) + DescribeItem(state, 0);

    bool HasState(string state) => script.states.Exists(each => each.name == state);

    IEnumerable<Mistake> DeadEnds(ScriptState state) =>
        from way in state.transitions
        where !HasState(way.Value) && way.Key != way.Value
        select new Mistake(PathOf(state), $"continues with \"{way.Value}\" after \"{way.Key}\", but there is no such state");

    IEnumerable<Mistake> UnreachedStates()
    {
        var reached = new HashSet<string>();
        var ahead = new Stack<ScriptState>(script.states.Take(1));
        while (ahead.TryPop(out var state))
            if (reached.Add(state.name))
                foreach (var next in script.states.Where(each => state.transitions.ContainsValue(each.name))) ahead.Push(next);
        return script.states.Where(each => !reached.Contains(each.name))
            .Select(each => new Mistake(PathOf(each), "is never reached: let another state lead to it"));
    }

    IEnumerable<Mistake> MistakesOf(ScriptState state, ScriptAction action)
    {
        string path = $"{PathOf(state)}.{nameof(state.actions)}{DescribeItem(action, 0)}";
        action.Machine = script;
        foreach (var own in action is IChecked able ? able.SetupMistakes() : []) yield return own with { Field = $"{path}.{own.Field}" };
        foreach (var (field, value) in EventsAndVariables(action, path))
        {
            if (value is ScriptEvent { name: not (null or "") } said
                && !script.states.Exists(each => each.transitions.TryGetValue(said.name, out string next) && (said.name != next || HasState(next))))
                yield return new(field, $"is \"{said.name}\", which leads nowhere: name it after the next state, or choose a state for it with On");
            if (value is ScriptVariable { readsVariable: true, IsNone: false } variable && !script.Knows(variable))
                yield return new(field, $"is the variable \"{variable}\" of another script: make one with this script's Variable");
        }
    }

    /// The events that an action may send to its script.
    public static IEnumerable<string> EventsOf(ScriptAction action) =>
        EventsAndVariables(action, "").Select(found => found.value).OfType<ScriptEvent>().Select(said => said.name).Where(name => !string.IsNullOrEmpty(name));

    /// The events and variables in an action, also in the lists and records that it holds.
    static IEnumerable<(string field, object value)> EventsAndVariables(object owner, string path) =>
        TypeTable.Of(owner.GetType()).Members.SelectMany(member => In(member.Field.GetValue(owner), $"{path}.{member.Name}"));

    static IEnumerable<(string field, object value)> In(object value, string path) => value switch
    {
        ScriptEvent or ScriptVariable => [(path, value)],
        IList list => list.Cast<object>().SelectMany((each, index) => In(each, $"{path}[{index}]")),
        null or EngineObject or ValueType => [],
        _ => TypeTable.IsOurs(value.GetType()) ? EventsAndVariables(value, path) : [],
    };
}
