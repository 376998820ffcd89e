using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Brondelix.Engine;

/// Reads, writes and calls public members by name, for presets, scripts, clip events and delayed calls.
/// If a property and a field have the same name, the property wins. An unknown name does nothing.
public static class Members
{
    sealed record Accessor(Type Type, BackgroundCompiled<Func<object, object?>>? Read, BackgroundCompiled<Action<object, object?>>? Write);

    delegate void Call(object target, object? argument);

    const BindingFlags Reachable = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy;

    [KeepOnReset] static readonly ConcurrentDictionary<(Type owner, string name), Accessor?> accessors = new();
    [KeepOnReset] static readonly ConcurrentDictionary<(Type owner, string name, Type? argument), BackgroundCompiled<Call>?> calls = new();

    /// Reads a public property or field.
    public static bool TryGet(object target, string name, out object? value)
    {
        var read = AccessorOf(target.GetType(), name)?.Read;
        value = read?.Run(target);
        return read is not null;
    }

    /// Writes a public property or field. A whole number is converted to a layer mask, an enumeration or a float where needed.
    public static bool TrySet(object target, string name, object? value)
    {
        if (AccessorOf(target.GetType(), name) is not { Write: { } write } place || !TryConvert(ref value, place.Type)) return false;
        write.Run(target, value);
        return true;
    }

    /// Writes a public property or field, and also returns the value from before.
    public static bool TrySet(object target, string name, object? value, out object? before)
    {
        before = null;
        if (AccessorOf(target.GetType(), name) is not { Write: { } write } place || !TryConvert(ref value, place.Type)) return false;
        before = place.Read?.Run(target);
        write.Run(target, value);
        return true;
    }

    /// The type of a public property or field; null if there is none.
    public static Type? TypeOf(Type owner, string name) => AccessorOf(owner, name)?.Type;

    /// Finds a type by its name, with or without its namespace and assembly. The game's own types come first.
    public static Type? FindType(string name) => TypeNames.Find(name);

    /// Calls a public method. Returns false if there is none of this name. If there are several, the type of the argument decides.
    /// A method without parameters can be called too: it doesn't get the argument. If the method is a routine, it is started.
    public static bool TryCall(object target, string method, object? argument = null)
    {
        var key = (target.GetType(), method, argument?.GetType());
        if (!calls.TryGetValue(key, out var call)) call = calls.GetOrAdd(key, static key => FindCall(key.owner, key.name, key.argument));
        call?.Run(target, argument);
        return call is not null;
    }

    static Accessor? AccessorOf(Type owner, string name)
    {
        if (accessors.TryGetValue((owner, name), out var known)) return known;
        return accessors.GetOrAdd((owner, name), static key => FindAccessor(key.owner, key.name));
    }

    static Accessor? FindAccessor(Type owner, string name)
    {
        MemberInfo? member = FindNearest(owner, type => type.GetProperty(name, Reachable | BindingFlags.DeclaredOnly) is { } property && property.GetIndexParameters().Length == 0 ? property : null);
        member ??= FindNearest(owner, type => type.GetField(name, Reachable | BindingFlags.DeclaredOnly));
        if (member is null) return null;

        var target = Expression.Parameter(typeof(object));
        var value = Expression.Parameter(typeof(object));
        var (type, isStatic, canRead, canWrite) = member is PropertyInfo p
            ? (p.PropertyType, p.GetAccessors(true)[0].IsStatic, p.GetGetMethod() is not null, p.GetSetMethod() is not null)
            : (((FieldInfo)member).FieldType, ((FieldInfo)member).IsStatic, true, !((FieldInfo)member).IsInitOnly && !((FieldInfo)member).IsLiteral);
        if (type.IsByRef || type.IsByRefLike || type.IsPointer) return null;
        var place = Expression.MakeMemberAccess(isStatic ? null : Typed(target, member.DeclaringType!), member);
        bool canWait = !member.DeclaringType!.IsValueType;
        return new(type,
            canRead ? new(Expression.Lambda<Func<object, object?>>(Expression.Convert(place, typeof(object)), target), canWait) : null,
            canWrite ? new(Expression.Lambda<Action<object, object?>>(Expression.Assign(place, Expression.Convert(value, type)), target, value), canWait) : null);
    }

    // Searches the type itself before its base types, because its own member hides theirs of the same name.
    static MemberInfo? FindNearest(Type owner, Func<Type, MemberInfo?> find)
    {
        for (var at = owner; at is not null; at = at.BaseType)
            if (find(at) is { } found) return found;
        return null;
    }

    static Expression Typed(Expression target, Type type) =>
        type.IsValueType ? Expression.Unbox(target, type) : Expression.Convert(target, type);

    static BackgroundCompiled<Call>? FindCall(Type owner, string name, Type? argument)
    {
        MethodInfo? best = null;
        int bestRank = int.MaxValue;
        foreach (var method in owner.GetMethods(Reachable))
        {
            if (method.Name != name || method.ContainsGenericParameters) continue;
            int rank = Rank(method.GetParameters(), argument);
            if (rank >= bestRank) continue;             // if two methods fit equally well, the first one wins: it belongs to the most derived type
            (best, bestRank) = (method, rank);
        }
        return best is null ? null : Compile(best, bestRank <= ByConversion);
    }

    const int Exact = 0, ByType = 1, ByConversion = 2, WithoutArgument = 3, DefaultsOnly = 4, NoMatch = int.MaxValue;

    static int Rank(ParameterInfo[] wanted, Type? argument)
    {
        if (wanted.Length == 0) return argument is null ? Exact : WithoutArgument;
        if (Array.Exists(wanted, parameter => parameter.ParameterType.IsByRef)) return NoMatch;
        bool restIsOptional = wanted.Skip(1).All(parameter => parameter.IsOptional);
        if (argument is null) return restIsOptional && wanted[0].IsOptional ? DefaultsOnly : NoMatch;
        if (!restIsOptional) return NoMatch;
        var type = wanted[0].ParameterType;
        return type == argument ? Exact : type.IsAssignableFrom(argument) ? ByType : CanConvert(argument, type) ? ByConversion : NoMatch;
    }

    static BackgroundCompiled<Call> Compile(MethodInfo method, bool passesArgument)
    {
        var target = Expression.Parameter(typeof(object));
        var argument = Expression.Parameter(typeof(object));
        var wanted = method.GetParameters();
        var values = new Expression[wanted.Length];
        for (int i = 0; i < wanted.Length; i++)
        {
            var type = wanted[i].ParameterType;
            values[i] = i > 0 || !passesArgument
                ? wanted[i].DefaultValue is { } value ? Expression.Convert(Expression.Constant(value), type) : Expression.Default(type)
                : Expression.Convert(Expression.Call(typeof(Members), nameof(ConvertValue), null, argument, Expression.Constant(type, typeof(Type))), type);
        }
        Expression call = Expression.Call(method.IsStatic ? null : Typed(target, method.DeclaringType!), method, values);
        if (method.ReturnType == typeof(IEnumerator<Wait>)) call = Expression.Call(typeof(Members), nameof(Start), null, target, call);
        return new(Expression.Lambda<Call>(Expression.Block(typeof(void), call), target, argument), canWait: !method.DeclaringType!.IsValueType);
    }

    static void Start(object target, IEnumerator<Wait> steps)
    {
        if (target is Component component) component.Run(steps);
    }

    static object? ConvertValue(object? value, Type type)
    {
        TryConvert(ref value, type);
        return value;
    }

    static bool IsNumber(Type type) => type.IsPrimitive && type != typeof(bool) && type != typeof(char) && type != typeof(nint) && type != typeof(nuint);
    static bool IsWholeNumber(Type type) => IsNumber(type) && type != typeof(float) && type != typeof(double);

    static bool CanConvert(Type from, Type to) =>
        IsNumber(from) && IsNumber(to) && (IsWholeNumber(from) || !IsWholeNumber(to)) || IsWholeNumber(from) && (to == typeof(LayerMask) || to.IsEnum);

    /// Converts the value to this type. Returns false if that isn't possible.
    static bool TryConvert(ref object? value, Type type)
    {
        if (value is null) return !type.IsValueType || Nullable.GetUnderlyingType(type) is not null;
        if (type.IsInstanceOfType(value)) return true;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (!CanConvert(value.GetType(), type)) return false;
        value = type == typeof(LayerMask) ? new LayerMask(Convert.ToInt32(value))
            : type.IsEnum ? Enum.ToObject(type, value)
            : Convert.ChangeType(value, type);
        return true;
    }
}
