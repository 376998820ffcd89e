using System.Diagnostics;
using System.Reflection;

// dotnet run -c Release --project benchmarks [-- part of a name]
// Every public static method without arguments of a public static class here is a benchmark and prints its results,
// except those of the bots, which are shared with the tests.
// Each runs in a process of its own: the compiler optimises for what it has seen, and an earlier benchmark would mislead it.
const string Alone = "--alone";

var benchmarks = Assembly.GetExecutingAssembly().GetTypes()
    .Where(type => type is { IsAbstract: true, IsSealed: true, IsPublic: true })
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly))
    .Where(method => method.GetParameters().Length == 0 && !method.IsSpecialName && method.DeclaringType != typeof(Playthrough))
    .ToDictionary(method => $"{method.DeclaringType.Name}.{method.Name}");

if (args is [_, WholeLevel.RecordingArgument, _]) args = args[1..];     // a benchmark's name may stand before `--presses`, and is ignored
if (args is [Alone or WholeLevel.RecordingArgument, var which])
{
    System.Runtime.CompilerServices.RuntimeHelpers.RunModuleConstructor(typeof(Layers).Module.ModuleHandle);       // sets the game's rules before the first reset, or later resets would lose them
    App.Reset();
    string data = Folders.Data = Directory.CreateTempSubdirectory("brondelix-").FullName;      // not the folder with the player's saved games
    Log.Handler = (level, format, arguments, _) =>
    {
        if (level == LogLevel.Error) Console.Error.WriteLine(format, arguments);
    };
    if (args[0] == Alone) benchmarks[which].Invoke(null, null);
    else Console.WriteLine(Playthrough.Record(players: int.Parse(which)));
    Directory.Delete(data, true);
    return Environment.ExitCode;                // set by benchmarks that found a fault
}

var picked = benchmarks.Keys.Where(name => args.Length == 0 || name.Contains(args[0], StringComparison.OrdinalIgnoreCase)).ToList();
if (picked.Count == 0 || args.Length > 1)
{
    Console.Error.WriteLine($"{(args.Length > 1 ? "Name one benchmark, or a part that several share" : "No benchmark has such a name")}. There are: {string.Join(", ", benchmarks.Keys)}");
    return 1;
}
var failed = picked.Where(name => !RunAlone(name)).ToList();
if (failed.Count > 0) Console.Error.WriteLine($"Failed: {string.Join(", ", failed)}");
return failed.Count == 0 ? 0 : 1;

static bool RunAlone(string name)
{
    Console.WriteLine(name);
    using var process = Process.Start(Measure.ProgramPath, [Alone, name]);
    process.WaitForExit();
    return process.ExitCode == 0;
}
