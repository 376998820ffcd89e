using System.Text.Json;

namespace Brondelix.Engine;

/// Small values that outlast the running game: whole numbers and texts by key. They are saved on request and when the game quits.
public static class StoredSettings
{
    const string WereDamagedKey = "SettingsWereDamaged";

    static Dictionary<string, string>? values;
    static readonly HashSet<string> changed = new();        // keys changed since the last save

    static string FilePath => Path.Combine(Folders.Data, "settings.json");

    static Dictionary<string, string> Values
    {
        get
        {
            if (values is not null) return values;
            App.Quitting += () => Save();
            return values = Read();
        }
    }

    /// Whether values have ever been lost. If so, a missing key may once have had a value.
    public static bool WereDamaged => Has(WereDamagedKey);

    public static int GetNumber(string key, int otherwise = 0) => Values.TryGetValue(key, out var value) && int.TryParse(value, out int number) ? number : otherwise;

    public static string GetText(string key, string otherwise = "") => Values.TryGetValue(key, out var value) ? value : otherwise;

    public static void Set(string key, int value) => Set(key, value.ToString());

    public static void Set(string key, string value)
    {
        Values[key] = value;
        changed.Add(key);
    }

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Remove(string key)
    {
        if (Values.Remove(key)) changed.Add(key);
    }

    /// Writes only the values changed here, since another copy of the game may have changed the others. Returns false if the disk refuses.
    public static bool Save()
    {
        if (changed.Count == 0) return true;
        var merged = Read();
        if (merged.ContainsKey(WereDamagedKey))
            foreach (var (key, value) in Values) merged.TryAdd(key, value);
        foreach (string key in changed)
            if (Values.TryGetValue(key, out var value)) merged[key] = value;
            else merged.Remove(key);
        if (!AtomicFile.TryWrite(FilePath, file => Write(merged, file))) return false;
        changed.Clear();
        return true;
    }

    // Written by hand, because the serializer takes 40 ms to learn a type.
    static void Write(Dictionary<string, string> values, Stream file)
    {
        using var writer = new Utf8JsonWriter(file, new JsonWriterOptions { Indented = true });
        writer.WriteStartObject();
        foreach (var (key, value) in values) writer.WriteString(key, value);
        writer.WriteEndObject();
    }

    static Dictionary<string, string> Read()
    {
        var read = new Dictionary<string, string>();
        if (!File.Exists(FilePath)) return read;
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllText(FilePath));
            foreach (var entry in document.RootElement.EnumerateObject()) Take(entry);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException || AtomicFile.IsDiskError(error)) { Damaged(error.Message); }
        return read;

        void Take(JsonProperty entry)
        {
            try
            {
                if (entry.Value.ValueKind is JsonValueKind.String or JsonValueKind.Number) read[entry.Name] = entry.Value.ToString();
                else Damaged($"\"{entry.Name}\" is neither a text nor a number");
            }
            catch (InvalidOperationException error) { Damaged(error.Message); }     // the text has half a surrogate pair
        }

        void Damaged(string why)
        {
            Log.Warning("The stored settings are damaged: {0}", why);
            read[WereDamagedKey] = "1";
        }
    }
}
