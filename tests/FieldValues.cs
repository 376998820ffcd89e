using System.Collections;
using System.Reflection;

/// A snapshot of an object and everything below it: the values of all fields of the game's components, and of their states and plain records.
public sealed class FieldValues
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const float Rounding = 0.02f;

    readonly Dictionary<string, object> values = new();
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    public FieldValues(SceneObject root)
    {
        foreach (var part in root.GetAllBelow<Component>(true))
        {
            string path = (part.Object == root ? "" : part.Object.Name + "/") + part.GetType().Name;
            if (part is Transform) Note(path, (part.Object.Active, part.Object.Layer, part.Transform.LocalScale));
            if (part is Behaviour behaviour) Note(path + ".Enabled", behaviour.Enabled);
            if (part is Collider collider) Note(path + ".IsTrigger", collider.IsTrigger);
            if (part is RigidBody body) Note(path, (body.Kind, body.Frozen, body.Mass, body.Drag, body.GravityScale));
            NoteFields(path, part);
        }
    }

    /// One line for each field that differs, except those whose path ends in one of the names in `but`.
    public IEnumerable<string> DifferencesFrom(FieldValues fresh, string[] but) =>
        from each in fresh.values
        where values.ContainsKey(each.Key) && !Matches(each.Value, values[each.Key]) && !but.Any(name => Ends(each.Key, name))
        select $"{each.Key} is {values[each.Key] ?? "null"}, not {each.Value ?? "null"}";

    // A name that ends in a dot stands for all fields of that thing.
    static bool Ends(string path, string name) => name.EndsWith('.') ? path.Contains(name) : ("." + path.Replace('/', '.')).EndsWith("." + name);

    static bool Matches(object a, object b) => (a, b) switch
    {
        (float x, float y) => x.Equals(y) || MathF.Abs(x - y) < Rounding,
        (Vector2 x, Vector2 y) => Vector2.Distance(x, y) < Rounding,
        (Vector3 x, Vector3 y) => Vector3.Distance(x, y) < Rounding,
        _ => Equals(a, b),
    };

    static bool IsOfTheGame(Type type) => type?.Assembly == typeof(State).Assembly;

    void NoteFields(string path, object owner)
    {
        for (var type = owner.GetType(); IsOfTheGame(type); type = type.BaseType)
            foreach (var field in type.GetFields(Own))
                Note(path + "." + field.Name.Replace("<", "").Replace(">k__BackingField", ""), field.GetValue(owner));
    }

    void Note(string path, object value)
    {
        values[path] = value switch
        {
            null or string or Enum => value,
            Delegate callbacks => callbacks.GetInvocationList().Length,
            Routine routine => routine.IsRunning,
            DelayableManager.DelayableData call => call.IsPending,
            EngineObject other => other != null ? other.Name : null,
            ICollection items => items.Count,
            _ => value.GetType().IsValueType ? value : value.GetType().Name,
        };
        if (value is null or EngineObject or ValueType || !seen.Add(value)) return;
        if (value is List<State> states)
            foreach (var state in states) Note(state.GetType().Name, state);
        else NoteFields(value is State ? value.GetType().Name : path, value);
    }
}
