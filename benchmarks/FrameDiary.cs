using System.Diagnostics;
using System.Diagnostics.Tracing;
using System.Runtime;
using System.Runtime.InteropServices;

/// Plays frames and notes how long each took, and why: methods that were compiled at their first call, garbage collections, or the game itself.
/// `ThreadTime` leaves out the time in which other programs had the core.
sealed class FrameDiary : EventListener
{
    public readonly record struct Frame(double ThreadTime, double WallTime, long Bytes, long MethodCount, double CompilingTime, double GarbageCollectionTime, DateTime From, DateTime To, string Place);

    const EventKeywords CompilerAndCollector = (EventKeywords)0x11;
    const int MostNames = 6, MostFrames = 60_000;

    readonly List<(DateTime at, string name)> compiledMethods = new();
    readonly long threadId = OperatingSystem.IsLinux() ? gettid() : 0;

    public List<Frame> Frames { get; } = new(MostFrames);

    public Frame Play(double seconds, Func<string> at)
    {
        var (bytes, methods, compiling, collecting) = (GC.GetAllocatedBytesForCurrentThread(), JitInfo.GetCompiledMethodCount(true), JitInfo.GetCompilationTime(true), GC.GetTotalPauseDuration());
        var (from, own, start) = (DateTime.UtcNow, Measure.ThreadMilliseconds(), Stopwatch.GetTimestamp());
        GameLoop.RunFrame(seconds);
        var frame = new Frame(Measure.ThreadMilliseconds() - own, Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes,
            JitInfo.GetCompiledMethodCount(true) - methods, (JitInfo.GetCompilationTime(true) - compiling).TotalMilliseconds, (GC.GetTotalPauseDuration() - collecting).TotalMilliseconds,
            from, DateTime.UtcNow, at());
        Frames.Add(frame);
        return frame;
    }

    /// Waits a little first, because the runtime reports compiled methods late.
    public void PrintLongest(int count)
    {
        Thread.Sleep(300);
        foreach (var each in Frames.OrderByDescending(each => each.ThreadTime).Take(count))
        {
            Console.WriteLine($"    {each.ThreadTime,5:0.0} ms ({each.WallTime:0.0} by the clock), {each.Bytes >> 10,5} KB   {each.Place}"
                + (each.MethodCount > 0 ? $"; {each.CompilingTime:0.0} compiling {each.MethodCount} methods" : "") + (each.GarbageCollectionTime > 0 ? $"; {each.GarbageCollectionTime:0.0} collecting" : ""));
            lock (compiledMethods)
            {
                string[] names = [.. compiledMethods.Where(method => method.at >= each.From && method.at <= each.To).Select(method => method.name)];
                if (names.Length > 0) Console.WriteLine($"          {string.Join(", ", names.Take(MostNames))}{(names.Length > MostNames ? ", ..." : "")}");
            }
        }
    }

    protected override void OnEventSourceCreated(EventSource source)
    {
        if (source.Name == "Microsoft-Windows-DotNETRuntime") EnableEvents(source, EventLevel.Verbose, CompilerAndCollector);
    }

    protected override void OnEventWritten(EventWrittenEventArgs written)
    {
        if (compiledMethods is null || written.OSThreadId != threadId || written.EventName is not { } what) return;
        string told = what.StartsWith("MethodLoadVerbose") ? $"{written.Payload[6]}.{written.Payload[7]}"
            : what.StartsWith("GCStart") ? $"collection of generation {written.Payload[1]}, reason {written.Payload[2]}" : null;
        if (told is not null)
            lock (compiledMethods) compiledMethods.Add((written.TimeStamp, told));
    }

    [DllImport("libc")]
    static extern int gettid();
}
