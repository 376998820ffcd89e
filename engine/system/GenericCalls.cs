using System.Reflection;
using System.Reflection.Emit;

namespace Brondelix.Engine;

/// Finds the generic methods that a method calls, such as `List<Wait>.Add`. Only the method's code tells which these are.
static class GenericCalls
{
    const byte TwoBytePrefix = 0xFE;                                // first byte of an instruction whose code has two bytes
    const byte MemberRefTable = 0x0A, MethodSpecTable = 0x2B;       // metadata tables that list generic methods

    /// The kind of operand that follows each instruction, by the instruction's code.
    public static readonly IReadOnlyDictionary<int, OperandType> Operands = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => (int)(ushort)code.Value, static code => code.OperandType);

    public static IEnumerable<MethodBase> In(MethodBase method) => method.GetMethodBody()?.GetILAsByteArray() is not { } code ? []
        : In(code, method.Module, method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null, method.IsGenericMethod ? method.GetGenericArguments() : null);

    /// `ofType` and `ofMethod` are the type arguments of the class and of the method that the code belongs to; null if these aren't generic.
    public static IEnumerable<MethodBase> In(byte[] code, Module module, Type[]? ofType, Type[]? ofMethod)
    {
        for (int at = 0; at < code.Length;)
        {
            int number = code[at++];
            if (number == TwoBytePrefix) number = TwoBytePrefix << 8 | code[at++];
            var operand = Operands[number];
            if (operand is OperandType.InlineMethod or OperandType.InlineTok && code[at + 3] is MemberRefTable or MethodSpecTable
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
