namespace Brondelix.Engine;

/// Compiles on other threads the functions that read and copy members. Otherwise the first use of each type would hold up a frame for milliseconds.
internal static class TypeWarmup
{
    /// Prepares the types that a load is about to read, bit by bit, so that no frame takes long. Does nothing if the load is urgent, or if `Clock.IsStepped` is on.
    public static IEnumerable<float> Prepare(IEnumerable<Type> types, Func<bool> isUrgent)
    {
        if (Clock.IsStepped || isUrgent()) yield break;
        TypeTable[] tables = [.. types.Select(TypeTable.Of).Where(static table => table.ClaimPreparation())];
        if (tables.Length == 0) yield break;
        foreach (var table in tables)
        {
            table.FindReusableValues();         // runs constructors of game code, so it must happen on this thread
            yield return 0;
        }
        if (!isUrgent())
            foreach (float pause in SlicedWork.InBackground(() => Compile(tables, static table => table.PrepareReading()), isUrgent)) yield return pause;
        _ = Task.Run(() => Compile(tables, static table => table.PrepareCopying()));
    }

    static void Compile(TypeTable[] tables, Action<TypeTable> prepare) =>
        Parallel.ForEach(tables, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, prepare);

    /// Looks up all types in the content, and their members, so that bundles open faster later. Works on any thread.
    public static void ReadAllBundleHeaders()
    {
        foreach (string file in Directory.Exists(Bundle.Root) ? Directory.EnumerateFiles(Bundle.Root, "*", SearchOption.AllDirectories) : [])
            try
            {
                using var opened = File.OpenRead(file);
                BundleHeader.Read(opened, file);
            }
            catch (Exception error) when (error is BundleException or IOException or UnauthorizedAccessException) { }       // whoever opens this bundle later gets the error
    }
}
