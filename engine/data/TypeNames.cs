using System.Collections.Concurrent;
using System.Reflection;

namespace Brondelix.Engine;

/// Finds types by the names in stored data.
internal static class TypeNames
{
    const string GameAssembly = "game";

    [KeepOnReset] static readonly ConcurrentDictionary<string, Type?> typesByName = new();

    /// The name may leave out namespace and assembly; "System.Collections.Generic.List`1[Coin]" works too.
    public static Type? Find(string name) => typesByName.GetOrAdd(name, static name =>
    {
        // Ignores the assembly in the name: the type may have moved to another one since.
        try { return Type.GetType(name, static _ => typeof(TypeNames).Assembly, static (_, part, _) => FindByPlainName(part)); }
        catch (Exception error) when (error is ArgumentException or TypeLoadException or BadImageFormatException) { return null; }
    });

    static Type? FindByPlainName(string name)
    {
        var assemblies = OurAssemblies();
        foreach (var assembly in assemblies)
            if (assembly.GetType(name) is { } exact) return exact;
        foreach (var assembly in assemblies)
            if (Array.Find(assembly.GetTypes(), type => type.Name == name) is { } byShortName) return byShortName;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (assembly.GetType(name) is { } elsewhere) return elsewhere;
        return null;
    }

    // The game's own assembly comes first. It may not be loaded yet when the first bundle opens.
    static List<Assembly> OurAssemblies()
    {
        var found = new List<Assembly>();
        try { found.Add(Assembly.Load(GameAssembly)); }
        catch (IOException) { }                       // a tool or a test without the game
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (!assembly.IsDynamic && !found.Contains(assembly) && TypeTable.IsOurs(assembly)) found.Add(assembly);
        return found;
    }
}
