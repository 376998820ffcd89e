namespace Brondelix.Engine;

/// Has the functions that read and copy the members of types compiled by other threads. Who meets a type for the first time would wait for milliseconds each.
internal static class TypesAhead
{
    /// Steps of a load, which reads objects of these types next. Who is urgent, and a stepped game, does without.
    public static IEnumerable<float> Prepare(IEnumerable<Type> types, Func<bool> isUrgent)
    {
        if (Clock.IsStepped || isUrgent()) yield break;
        TypeTable[] tables = [.. types.Select(TypeTable.Of).Where(static table => table.TakePreparation())];
        if (tables.Length == 0) yield break;
        foreach (var table in tables)
        {
            table.FindOwnValues();              // runs constructors of game code: here, and nowhere else
            yield return 0;
        }
        if (!isUrgent())
            foreach (float pause in SlicedWork.Aside(() => Compile(tables, static table => table.PrepareReading()), isUrgent)) yield return pause;
        _ = Task.Run(() => Compile(tables, static table => table.PrepareCopying()));
    }

    static void Compile(TypeTable[] tables, Action<TypeTable> prepare) =>
        Parallel.ForEach(tables, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, prepare);

    /// Finds the types that the content names, and their members, for whoever opens its bundles later. Any thread may.
    public static void Find()
    {
        foreach (string file in Directory.Exists(Bundle.Root) ? Directory.EnumerateFiles(Bundle.Root, "*", SearchOption.AllDirectories) : [])
            try
            {
                using var opened = File.OpenRead(file);
                BundleHeader.Read(opened, file);
            }
            catch (Exception error) when (error is BundleException or IOException or UnauthorizedAccessException) { }       // whoever needs it will say so
    }
}
