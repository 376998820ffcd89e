using System.Reflection;
using System.Text;
using Xunit.Abstractions;
using Xunit.Sdk;

/// Lets several processes share the same tests: each process takes the next test that no other process has taken yet.
public sealed class SharedRun(IMessageSink messages) : XunitTestFramework(messages)
{
    /// Names the folder in which the processes note what they took and what failed. Without it one process runs everything.
    public const string FolderVariable = "BRONDELIX_TAKEN_TESTS";
    public const string FailureEnding = ".failure";

    static string Folder => Environment.GetEnvironmentVariable(FolderVariable);

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    static bool Take(IXunitTestCase test)
    {
        if (Folder is not { } folder) return true;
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
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, Folder is null ? results : new FailureNotes(results), options);
            await runner.RunAsync();
        }
    }

    /// Notes each failure at once, because the output of `dotnet test` is read only when it ends.
    sealed class FailureNotes(IMessageSink results) : LongLivedMarshalByRefObject, IMessageSink
    {
        public bool OnMessage(IMessageSinkMessage message)
        {
            if (message is IFailureInformation failure)
            {
                string test = (message as ITestMessage)?.Test.DisplayName ?? (message as ITestClassMessage)?.TestClass.Class.Name;
                string text = $"Failed {test}\n{ExceptionUtility.CombineMessages(failure)}\n{ExceptionUtility.CombineStackTraces(failure)}\n{(message as ITestFailed)?.Output}";
                AtomicFile.Write(Path.Combine(Folder, Guid.NewGuid() + FailureEnding), file => file.Write(Encoding.UTF8.GetBytes(text)));
            }
            return results.OnMessage(message);
        }
    }

    sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> tests, IMessageSink diagnostics, IMessageSink results, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, tests, diagnostics, results, options)
    {
        // Tests that share a fixture, such as a window or a graphics card, stay together. They take longest, so they start first.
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
