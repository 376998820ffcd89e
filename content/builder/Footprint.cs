using System.Diagnostics.Tracing;
using System.Reflection;
using System.Runtime;
using System.Security.Cryptography;

namespace Brondelix.Content;

/// Notes which of our methods a build runs, and which sources and drawings it reads. As long as these stay the same, the result is up to date.
sealed class Footprint : EventListener
{
    const string RuntimeEventSource = "Microsoft-Windows-DotNETRuntime";
    const EventKeywords Compiling = (EventKeywords)0x1010;           // the events to listen to: a method was compiled, or was inlined into another method
    public const string FileName = "footprint";
    static readonly TimeSpan reportTimeLimit = TimeSpan.FromSeconds(5);
    static readonly Type[] alwaysNotedTypes = [typeof(Builder), typeof(SharedContent), typeof(Project), typeof(Drawings)];

    [KeepOnReset] static readonly Dictionary<string, string> sources = new();
    [KeepOnReset] static Footprint current;

    readonly OrderedDictionary<string, bool> methods = new();       // in the order in which they ran
    readonly long methodsBefore;
    long begun, done;
    volatile bool isOver;

    Footprint() => methodsBefore = JitInfo.GetCompiledMethodCount();

    /// Starts to record what the build uses. Methods that ran in this folder's last build are compiled on another core, before they are needed.
    public static void BeginRecording(string folder)
    {
        if (current is not null) return;
        current = new();
        string file = Path.Combine(folder, FileName);
        string[] known = File.Exists(file) ? [.. File.ReadLines(file).Where(BuildNotes.IsMethod)] : [];
        new Thread(() => EarlyCompiler.Compile(known.TakeWhile(_ => !current.isOver).SelectMany(Code.Ours.FindMethods))) { IsBackground = true }.Start();
        Task.Run(() => Code.Ours.HashesOf(known));          // in advance: these hashes are needed at the end
    }

    /// Notes a file or folder whose content decides whether the build is still up to date.
    public static void AddSource(string path)
    {
        lock (sources)
            if (!sources.ContainsKey(path)) sources.Add(path, HashOf(path));    // the hash of the content as it is now, because somebody may change the file during the build
    }

    static string HashOf(string path) =>
        Directory.Exists(path) ? BuildStamps.StampOfFiles(path) : File.Exists(path) ? Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path))) : "";

    /// Returns everything noted so far, or null if the runtime didn't report every method.
    public static BuildNotes EndRecording()
    {
        if (current is null) return null;
        current.isOver = true;
        for (var until = DateTime.UtcNow + reportTimeLimit; !current.HasAllMethods; Thread.Sleep(5))
            if (DateTime.UtcNow > until) return null;
        lock (current.methods)
            lock (sources)
                return new([.. current.methods.Keys, .. sources.Keys], new(sources));
    }

    /// What a build used. Each line names a method that ran, or a file or folder that was read.
    public sealed class BuildNotes(string[] lines, Dictionary<string, string> known = null)
    {
        public string[] Lines => lines;
        public string[] Methods { get; } = [.. lines.Where(IsMethod)];
        public string SourceHash => field ??= Pack.HashOf([.. lines.Where(static line => !IsMethod(line)).Order(StringComparer.Ordinal).Select(path => known?[path] ?? HashOf(path))]);

        public static bool IsMethod(string line) => line.Contains("::");
    }

    bool HasAllMethods
    {
        get
        {
            long all = JitInfo.GetCompiledMethodCount() - methodsBefore;
            lock (methods) return done == begun && done >= all;
        }
    }

    protected override void OnEventSourceCreated(EventSource source)
    {
        if (source.Name != RuntimeEventSource) return;
        foreach (var type in alwaysNotedTypes)
            foreach (var method in type.GetMembers(BindingFlags.DeclaredOnly | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic).OfType<MethodBase>())
                methods.TryAdd(Code.NameOf(type.FullName, method.Name), true);
        EnableEvents(source, EventLevel.Verbose, Compiling);
    }

    // Notes which methods run. The runtime reports each method that it compiles, and each one that it inlines into another method.
    protected override void OnEventWritten(EventWrittenEventArgs told)
    {
        if (told.EventName is null) return;
        lock (methods)
            if (told.EventName.StartsWith("MethodJittingStarted", StringComparison.Ordinal)) begun++;
            else if (told.EventName.StartsWith("MethodJitInliningSucceeded", StringComparison.Ordinal)) methods.TryAdd(Code.NameOf(Told("InlineeNamespace"), Told("InlineeName")), true);
            else if (told.EventName.StartsWith("MethodLoadVerbose", StringComparison.Ordinal))
            {
                methods.TryAdd(Code.NameOf(Told("MethodNamespace"), Told("MethodName")), true);
                done++;
            }

        string Told(string what) => (string)told.Payload[told.PayloadNames.IndexOf(what)];
    }
}
