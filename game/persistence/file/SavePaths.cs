/// The names of a save's three files. Each begins with a path separator, to be added to a folder.
public readonly record struct SavePaths(string pathSave, string pathTemp, string pathTempComplete)
{
    public SavePaths(string prefix, int index) : this(PrefixedName(prefix, $"save_game_{index}.gd"), PrefixedName(prefix, $"TEMP_{index}.gd"), PrefixedName(prefix, $"CompleteSavesTemp_{index}")) { }

    public SavePaths In(string folder) => new(folder + pathSave, folder + pathTemp, folder + pathTempComplete);

    static string PrefixedName(string prefix, string name) => $"{Path.DirectorySeparatorChar}{prefix}_{name}";
}
