using System.Reflection;

namespace Brondelix.Engine;

/// Public members reached by name: presets, scripts, clip events and delayed calls use them.
public static class Members
{
    /// False when there is no such method; that is no error.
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
