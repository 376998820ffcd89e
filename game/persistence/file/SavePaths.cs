/// The names of a save's three files. Each begins with a path separator, to be added to a folder.
public readonly record struct SavePaths(string pathSave, string pathTemp, string pathTempComplete)
{
    public SavePaths(string prefix, int index) : this(Named(prefix, $"save_game_{index}.gd"), Named(prefix, $"TEMP_{index}.gd"), Named(prefix, $"CompleteSavesTemp_{index}")) { }

    public SavePaths In(string folder) => new(folder + pathSave, folder + pathTemp, folder + pathTempComplete);

    static string Named(string prefix, string name) => $"{Path.DirectorySeparatorChar}{prefix}_{name}";
}
