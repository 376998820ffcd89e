using System.Reflection;
using System.Reflection.Emit;

namespace Brondelix.Engine;

/// Finds what is generic in the code of a method: which `List<Wait>.Add` it calls stands only there.
static class GenericCalls
{
    const byte LongCode = 0xFE;                                     // begins a code of two bytes
    const byte OfGenericType = 0x0A, WithItsTypes = 0x2B;           // tables in which such methods stand

    /// What follows each code, by its number.
    public static readonly IReadOnlyDictionary<int, OperandType> Operands = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => (int)(ushort)code.Value, static code => code.OperandType);

    public static IEnumerable<MethodBase> In(MethodBase method) => method.GetMethodBody()?.GetILAsByteArray() is not { } code ? []
        : In(code, method.Module, method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null, method.IsGenericMethod ? method.GetGenericArguments() : null);

    /// With the types for which the code itself is generic.
    public static IEnumerable<MethodBase> In(byte[] code, Module module, Type[]? ofType, Type[]? ofMethod)
    {
        for (int at = 0; at < code.Length;)
        {
            int number = code[at++];
            if (number == LongCode) number = LongCode << 8 | code[at++];
            var operand = Operands[number];
            if (operand is OperandType.InlineMethod or OperandType.InlineTok && code[at + 3] is OfGenericType or WithItsTypes
                && Resolve(module, BitConverter.ToInt32(code, at), ofType, ofMethod) is { } found) yield return found;
            at += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }

    static MethodBase? Resolve(Module module, int token, Type[]? ofType, Type[]? ofMethod)
    {
        try
        {
            return module.ResolveMember(token, ofType, ofMethod) is MethodBase { ContainsGenericParameters: false } found
                && (found.IsGenericMethod || found.DeclaringType is { IsGenericType: true }) ? found : null;
        }
        catch (Exception error) when (error is ArgumentException or TypeLoadException or MissingMemberException or BadImageFormatException or IOException) { return null; }
    }
}
