using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;

namespace Brondelix.Engine;

/// Remembers what all static fields of the engine and the game hold, contents of collections included,
/// and restores it on a reset. So no class has to keep a list of what to clear.
internal static class StaticState
{
    record struct StaticField(FieldInfo Field, object? Value);
    record struct InstanceField(object Owner, FieldInfo Field, object? Value);
    record struct ArrayCopy(Array Array, Array Copy);

    [KeepOnReset] static readonly List<StaticField> fields = new();
    [KeepOnReset] static readonly List<InstanceField> instanceFields = new();
    [KeepOnReset] static readonly List<ArrayCopy> arrays = new();
    [KeepOnReset] static readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    [KeepOnReset] static readonly HashSet<Assembly> remembered = new();

    const BindingFlags StaticMembers = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const BindingFlags InstanceMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static void Reset()
    {
        Systems.Reset();
        foreach (var (field, value) in fields) field.SetValue(null, value);
        foreach (var (owner, field, value) in instanceFields) field.SetValue(owner, value);
        foreach (var (array, copy) in arrays) Array.Copy(copy, array, copy.Length);
        Remember(typeof(StaticState).Assembly);
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (IsOurs(assembly)) Remember(assembly);
    }

    static bool IsOurs(Assembly assembly) => assembly.GetName().Name is "engine" or "game" or "content";

    static void Remember(Assembly assembly)
    {
        if (!remembered.Add(assembly)) return;
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsDefined(typeof(CompilerGeneratedAttribute), false) || type.Name.StartsWith('<')) continue;
            foreach (var field in type.GetFields(StaticMembers))
            {
                if (field.IsLiteral || field.IsDefined(typeof(KeepOnResetAttribute))) continue;
                if (type.ContainsGenericParameters)
                {
                    if (!field.IsInitOnly) throw new NotSupportedException($"{type.Name}.{field.Name}: static state of a generic type can't be reset; keep it in a plain class");
                    continue;
                }
                var value = field.GetValue(null);
                if (!field.IsInitOnly) fields.Add(new(field, value));
                RememberObject(value);
            }
        }
    }

    static void RememberObject(object? root)
    {
        var waiting = new Stack<object>();
        if (root is not null) waiting.Push(root);
        while (waiting.TryPop(out var at))
        {
            var type = at.GetType();
            if (!HoldsState(type) || !type.IsValueType && !seen.Add(at)) continue;
            if (at is Array array)
            {
                arrays.Add(new(array, (Array)array.Clone()));
                var element = type.GetElementType()!;
                if (element.IsPrimitive || element.IsEnum) continue;
                foreach (var each in array)
                    if (each is not null) waiting.Push(each);
                continue;
            }
            for (var declaring = type; declaring is not null && declaring != typeof(object); declaring = declaring.BaseType)
                foreach (var field in declaring.GetFields(InstanceMembers))
                {
                    var value = field.GetValue(at);
                    if (!field.IsInitOnly && !type.IsValueType) instanceFields.Add(new(at, field, value));
                    if (value is not null) waiting.Push(value);
                }
        }
    }

    // Values that never change inside, and the runtime's own machinery, aren't looked into.
    static bool HoldsState(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string) || typeof(Delegate).IsAssignableFrom(type)) return false;
        if (type.IsArray || type == typeof(StringBuilder)) return true;
        if (type.Namespace is { } space && (space.StartsWith("System") || space.StartsWith("Microsoft")))
            return space.StartsWith("System.Collections") || type.IsValueType && type.IsGenericType;
        return !typeof(MemberInfo).IsAssignableFrom(type);
    }
}
