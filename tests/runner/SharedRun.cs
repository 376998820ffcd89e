using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

/// Lets several processes go through the same tests: each takes the next one that no other has taken yet.
public sealed class SharedRun(IMessageSink messages) : XunitTestFramework(messages)
{
    /// Names the folder in which the processes note what they took. Without it one process runs everything.
    public const string FolderVariable = "BRONDELIX_TAKEN_TESTS";

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    static bool Take(IXunitTestCase test)
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder) return true;
        var note = Path.Combine(folder, test.UniqueID);
        try
        {
            File.Open(note, FileMode.CreateNew, FileAccess.Write, FileShare.ReadWrite).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(note))
        {
            return false;
        }
    }

    static bool HasFixture(IXunitTestCase test) => test.TestMethod.TestClass.Class.Interfaces.Any(each => each.Name.StartsWith("Xunit.IClassFixture"));

    sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink diagnostics) : XunitTestFrameworkExecutor(assembly, sources, diagnostics)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> tests, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> tests, IMessageSink diagnostics, IMessageSink results, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, tests, diagnostics, results, options)
    {
        // Tests that share a fixture, a window or a graphics card, stay together. They take longest, so they begin.
        protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource cancel)
        {
            var summary = new RunSummary();
            var portions = TestCases.OrderByDescending(HasFixture).ThenBy(test => test.DisplayName, StringComparer.Ordinal).ThenBy(test => test.UniqueID, StringComparer.Ordinal)
                .GroupBy(test => HasFixture(test) ? test.TestMethod.TestClass.Class.Name : test.UniqueID);
            foreach (var portion in portions)
                if (!cancel.IsCancellationRequested && Take(portion.First()))
                    summary.Aggregate(await RunTestCollectionAsync(bus, portion.First().TestMethod.TestClass.TestCollection, portion, cancel));
            return summary;
        }
    }
}
