using System.Reflection;

namespace Brondelix.Engine;

/// Public members reached by name: presets, scripts, clip events and delayed calls use them.
/// A property goes before a field of the same name. An unknown name does nothing.
public static class Members
{
    /// The value of a public property or field.
    public static bool TryGet(object target, string name, out object? value) => throw new NotImplementedException();

    /// Writes a public property or field. A whole number becomes a layer mask or an enumeration where one is wanted.
    public static bool TrySet(object target, string name, object? value) => TrySet(target, name, value, out _);

    /// Also gives the value back that it had.
    public static bool TrySet(object target, string name, object? value, out object? before) => throw new NotImplementedException();

    /// The type of a public property or field; null when there is none.
    public static Type? TypeOf(Type owner, string name) => throw new NotImplementedException();

    /// A type by its name, with or without its namespace and assembly; the game's own come first.
    public static Type? FindType(string name) => throw new NotImplementedException();

    /// False when there is no such method; that is no error. Overloads are chosen by the argument.
    public static bool TryCall(object target, string method, object? argument = null)
    {
        foreach (var candidate in target.GetType().GetMember(method, MemberTypes.Method, BindingFlags.Instance | BindingFlags.Public))
        {
            var wanted = ((MethodInfo)candidate).GetParameters();
            if (wanted.Length != (argument is null ? 0 : 1)) continue;
            if (argument is not null && !wanted[0].ParameterType.IsInstanceOfType(argument)) continue;
            ((MethodInfo)candidate).Invoke(target, argument is null ? null : [argument]);
            return true;
        }
        return false;
    }
}
