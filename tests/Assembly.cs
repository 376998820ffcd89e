// The engine's state is process-wide, and the solver can only handle one world at a time: tests in a process run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework(nameof(SharedRun), "tests")]
