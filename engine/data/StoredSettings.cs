using System.Text.Json;

namespace Brondelix.Engine;

/// Small values that outlive the game: whole numbers and texts by key. They are written out on request and when the game quits.
public static class StoredSettings
{
    static Dictionary<string, string>? values;

    static string FilePath => Path.Combine(Folders.Data, "settings.json");

    static Dictionary<string, string> Values => values ??= Read();

    public static int GetNumber(string key, int otherwise = 0) => Values.TryGetValue(key, out var value) && int.TryParse(value, out int number) ? number : otherwise;

    public static string GetText(string key, string otherwise = "") => Values.TryGetValue(key, out var value) ? value : otherwise;

    public static void Set(string key, int value) => Set(key, value.ToString());

    public static void Set(string key, string value) => Values[key] = value;

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Remove(string key) => Values.Remove(key);

    public static void Clear() => Values.Clear();

    /// A crash on the way leaves the old file whole.
    public static void Save()
    {
        var fresh = FilePath + ".new";
        File.WriteAllText(fresh, JsonSerializer.Serialize(Values, new JsonSerializerOptions { WriteIndented = true }));
        File.Move(fresh, FilePath, true);
    }

    static Dictionary<string, string> Read()
    {
        App.Quitting += Save;
        try
        {
            if (File.Exists(FilePath)) return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(FilePath)) ?? new();
        }
        catch (JsonException error)
        {
            Log.Warning("The stored settings are damaged and start anew: {0}", error.Message);
        }
        return new();
    }
}
