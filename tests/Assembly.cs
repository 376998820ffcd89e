// The engine's state is process-wide and the solver bears one world at a time: within a process, tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework(nameof(SharedRun), "tests")]
