using System.Diagnostics;
using System.Xml.Linq;

/// The program behind `./test`. It shares the tests out among as many processes as there are cores. Each process gets all the arguments.
public static class SideBySide
{
    record Result(int Passed, int Failed, int Skipped, string Trouble = "");

    const int LookForFailuresEvery = 500;       // milliseconds

    public static async Task<int> Main(string[] arguments)
    {
        if (arguments is [EndlessSaver.Argument, var data]) return EndlessSaver.Run(data);
        var folder = Directory.CreateTempSubdirectory("brondelix-run-");
        var runs = Task.WhenAll(Enumerable.Range(0, Environment.ProcessorCount).Select(number => Run(folder.FullName, $"{number}.trx", arguments)));
        while (await Task.WhenAny(runs, Task.Delay(LookForFailuresEvery)) != runs) PrintFailures(folder);
        PrintFailures(folder);
        var results = await runs;
        folder.Delete(true);

        foreach (var result in results) Console.Write(result.Trouble);
        int passed = results.Sum(each => each.Passed), failed = results.Sum(each => each.Failed), skipped = results.Sum(each => each.Skipped);
        if (skipped > 0) Console.WriteLine($"{skipped} tests can't run on this system");
        if (passed + failed + skipped == 0) Console.WriteLine("No test has such a name");
        Console.WriteLine($"{passed} passed, {failed} failed");
        return failed == 0 && passed + skipped > 0 ? 0 : 1;
    }

    static void PrintFailures(DirectoryInfo folder)
    {
        foreach (var note in folder.GetFiles("*" + SharedRun.FailureEnding))
        {
            Console.WriteLine(File.ReadAllText(note.FullName));
            note.Delete();
        }
    }

    static async Task<Result> Run(string folder, string report, string[] arguments)
    {
        string[] command = ["test", typeof(SideBySide).Assembly.Location, "--nologo", "--results-directory", folder,
            "--logger", "console;verbosity=minimal", "--logger", $"trx;LogFileName={report}", .. arguments];
        var start = new ProcessStartInfo("dotnet", command) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment[SharedRun.FolderVariable] = folder;
        start.Environment["DOTNET_TieredCompilation"] = "0";               // compiled only once, at full quality: compiling twice pays only in longer runs
        using var process = Process.Start(start);
        var said = await Task.WhenAll(process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        await process.WaitForExitAsync();

        var result = Read(Path.Combine(folder, report));
        if (process.ExitCode == 0) return result;
        // Failed tests were already printed in full, and the error output names them again.
        // If a process died without reporting a failure, its whole output is shown, because it says why.
        return result with { Failed = Math.Max(result.Failed, 1), Trouble = result.Failed > 0 ? said[1] : string.Concat(said) };
    }

    static Result Read(string report)
    {
        if (!File.Exists(report)) return new(0, 0, 0);
        var counters = XDocument.Load(report).Descendants().First(each => each.Name.LocalName == "Counters");
        int Count(string name) => (int)counters.Attribute(name);
        return new(Count("passed"), Count("failed"), Count("total") - Count("executed"));
    }
}
