using System.Reflection;

// dotnet run -c Release --project benchmarks [-- part of a name]
// Every public static method without arguments of a static class here is a benchmark and prints its figures.
foreach (var type in Assembly.GetExecutingAssembly().GetTypes().Where(type => type is { IsAbstract: true, IsSealed: true, IsPublic: true }))
    foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly))
    {
        var name = $"{type.Name}.{method.Name}";
        if (method.GetParameters().Length > 0 || args.Length > 0 && !name.Contains(args[0], StringComparison.OrdinalIgnoreCase)) continue;
        App.Reset();
        Console.WriteLine(name);
        method.Invoke(null, null);
    }
