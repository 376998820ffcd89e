using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

/// The runtime compiles a method when it is first called, which would make the first blow and the first foe cost several frames.
/// This class compiles methods in advance. It runs none of their code, not even static constructors.
public static class EarlyCompiler
{
    const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    [KeepOnReset] static readonly ConcurrentDictionary<nint, bool> compiledGenerics = new();

    /// Compiles these assemblies, the engine and the solver on another thread.
    public static void Start(params Assembly[] game)
    {
        Assembly[] all = [.. game, typeof(App).Assembly, typeof(nkast.Aether.Physics2D.Dynamics.World).Assembly];
        new Thread(() =>
        {
            foreach (var each in all)
            {
                try { Compile(each); }
                catch (Exception error) when (AtomicFile.IsDiskError(error)) { }        // another program, such as a virus scanner, keeps the file to itself: the methods are compiled when they are first called
            }
        })
        { Name = "Early compiler", IsBackground = true }.Start();
    }

    // Reads the methods from the assembly's file: what reflection finds would stay in memory, and every garbage collection would look through it.
    static void Compile(Assembly assembly)
    {
        if (!File.Exists(assembly.Location)) return;
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var names = file.GetMetadataReader();
        var module = assembly.ManifestModule;
        foreach (var each in names.MethodDefinitions)
        {
            var method = names.GetMethodDefinition(each);
            if (method.RelativeVirtualAddress == 0 || method.GetGenericParameters().Count > 0) continue;
            if (names.GetTypeDefinition(method.GetDeclaringType()).GetGenericParameters().Count > 0) continue;
            Prepare(module.ModuleHandle.ResolveMethodHandle(MetadataTokens.GetToken(each)));
            if (file.GetMethodBody(method.RelativeVirtualAddress).GetILBytes() is { } code) CompileGeneric(GenericCalls.In(code, module, null, null));
        }
    }

    /// Compiles all methods of these types, and the generic methods that they call.
    public static void Compile(IEnumerable<Type> types)
    {
        foreach (var type in types.Where(static type => !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate))))
        {
            var methods = type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)).ToArray();
            Compile(methods);
            foreach (var method in methods) CompileGeneric(GenericCalls.In(method));
        }
    }

    /// Compiles only these methods. Generic ones have to wait until their types are known.
    public static void Compile(IEnumerable<MethodBase> methods)
    {
        foreach (var method in methods)
        {
            if (method.IsAbstract || method.ContainsGenericParameters || method.DeclaringType is not { ContainsGenericParameters: false }
                || method.Attributes.HasFlag(MethodAttributes.PinvokeImpl)) continue;
            Prepare(method.MethodHandle);
        }
    }

    // Compiles each generic method for the types with which it is called. Then does the same for all generic methods that this method calls.
    static void CompileGeneric(IEnumerable<MethodBase> called)
    {
        var waiting = new Stack<MethodBase>(called);
        while (waiting.TryPop(out var method))
        {
            if (method.IsAbstract || IsBuiltIn(method) || !compiledGenerics.TryAdd(method.MethodHandle.Value, true)) continue;
            Prepare(method.MethodHandle);
            if (method.DeclaringType?.TypeInitializer is { } first) waiting.Push(first);
            foreach (var next in GenericCalls.In(method)) waiting.Push(next);
        }
    }

    // A method that can't be compiled is skipped, as it may never be called: a packed game lacks the parts of the runtime that it doesn't use.
    static void Prepare(RuntimeMethodHandle method)
    {
        try
        {
            method.GetFunctionPointer();            // otherwise a virtual method without an address would be skipped
            RuntimeHelpers.PrepareMethod(method);
        }
        catch (Exception error) when (error is not OutOfMemoryException) { }
    }

    // Methods that stand for a single instruction of the processor have no code to compile.
    static bool IsBuiltIn(MethodBase method) =>
        method.DeclaringType?.Namespace is "System.Runtime.Intrinsics" or "System.Runtime.CompilerServices" || method.DeclaringType is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(Vector<>);
}
