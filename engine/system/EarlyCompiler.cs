using System.Reflection;
using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

/// The runtime compiles a method when it is first called, which would make the first blow and the first foe cost several frames.
/// This has it done in advance. None of the code runs, not even static constructors.
public static class EarlyCompiler
{
    const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// The game, the engine and the solver, on another thread.
    public static void Start(Assembly game)
    {
        Assembly[] all = [game, typeof(App).Assembly, typeof(nkast.Aether.Physics2D.Dynamics.World).Assembly];
        new Thread(() => Compile(all.SelectMany(static each => each.GetTypes()))) { Name = "Early compiler", IsBackground = true }.Start();
    }

    public static void Compile(IEnumerable<Type> types)
    {
        foreach (var type in types.Where(static type => !type.IsSubclassOf(typeof(Delegate))))
            Compile(type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)));
    }

    /// What is generic has to wait until its types are known.
    public static void Compile(IEnumerable<MethodBase> methods)
    {
        foreach (var method in methods)
        {
            if (method.IsAbstract || method.ContainsGenericParameters || method.DeclaringType is not { ContainsGenericParameters: false }
                || method.Attributes.HasFlag(MethodAttributes.PinvokeImpl)) continue;
            method.MethodHandle.GetFunctionPointer();           // a virtual method that has no address yet would be passed over
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
