using System.Text.Json;

/// The save file: numbered slots, each with one record as bytes, written as JSON.
public class SaveDataContainer
{
    public const int MainId = 0;
    const int MostSlots = 10_000;
    const int ChunkSize = 32 * 1024;            // bytes of text written to the disk at once

    /// Never changes, because another thread may still be writing it to the disk.
    public sealed class SaveData(string dataType, Lazy<byte[]> bytes)
    {
        [KeepOnReset] public static readonly SaveData Empty = new("", []);

        public SaveData(string dataType, byte[] data) : this(dataType, new Lazy<byte[]>(data)) { }

        public string dataType { get; } = dataType;
        public byte[] data => bytes.Value;
    }

    public int version = 1;
    public string writer = "";                  // name of the machine that last wrote this save
    public List<SaveData> dataArray = new();

    public bool HasData(int dataIndex) => (uint)dataIndex < dataArray.Count && dataArray[dataIndex].data.Length > 0;

    /// If this fails, the slot keeps its old data.
    public void WriteData(int dataIndex, object data)
    {
        try
        {
            var slot = SlotOf(data);
            while (dataArray.Count <= dataIndex) dataArray.Add(SaveData.Empty);
            dataArray[dataIndex] = slot;
        }
        catch (Exception error)
        {
            TavikDebug.DebugLogErrorFormat("SaveDataContainer : Exception during data index {0} serialization: \nException : {1} \n{2} ", dataIndex, error.Message, error.StackTrace);
        }
    }

    // A ghost's run is too long to turn into bytes within one frame.
    // The thread that writes the file does it later, which is safe because the run no longer changes.
    static SaveData SlotOf(object record)
    {
        if (record is not LevelGhostSaveData runs) return new(record?.GetType().Name, RecordWriter.Write(record));
        var asNow = new LevelGhostSaveData { allGhosts = [.. runs.allGhosts] };
        return new(nameof(LevelGhostSaveData), new Lazy<byte[]>(() => RecordWriter.Write(asNow)));
    }

    /// Null for a slot that is empty or unreadable.
    public object ReadData(int dataIndex)
    {
        if (!HasData(dataIndex)) return null;
        try { return RecordReader.Read(dataArray[dataIndex].data); }
        catch (Exception error)
        {
            TavikDebug.DebugLogErrorFormat("SaveDataContainer : Exception during data index {0} deserialization: \nException : {1} \n{2}", dataIndex, error.Message, error.StackTrace);
            return null;
        }
    }

    /// Returns a copy. It stays as it is when something is written to this container later.
    public SaveDataContainer Snapshot() => new() { dataArray = [.. dataArray], writer = writer };

    public bool HoldsTheSameAs(SaveDataContainer other) =>
        dataArray.Count == other.dataArray.Count && dataArray.Zip(other.dataArray).All(static pair => pair.First == pair.Second || pair.First.data.AsSpan().SequenceEqual(pair.Second.data));

    public void WriteJson(Stream file)
    {
        using var json = new Utf8JsonWriter(file, new() { Indented = true, NewLine = "\n" });
        json.WriteStartObject();
        json.WriteNumber(nameof(version), 1);
        json.WriteStartArray(nameof(dataArray));
        foreach (var slot in dataArray)
        {
            json.WriteStartObject();
            json.WriteString(nameof(slot.dataType), slot.dataType);
            json.WriteStartArray(nameof(slot.data));
            foreach (byte each in slot.data)
            {
                json.WriteNumberValue(each);
                if (json.BytesPending > ChunkSize) json.Flush();
            }
            json.WriteEndArray();
            json.WriteEndObject();
        }
        json.WriteEndArray();
        if (writer != "") json.WriteString(nameof(writer), writer);
        json.WriteEndObject();
    }

    /// Throws an `InvalidDataException` when the text isn't that of a save file.
    public static SaveDataContainer FromJson(ReadOnlySpan<byte> text)
    {
        var json = new Utf8JsonReader(text.StartsWith("\uFEFF"u8) ? text[3..] : text);      // skips the byte order mark that some editors add
        try
        {
            var (slots, writer) = (default(List<SaveData>), "");
            Expect(json.Read() && json.TokenType == JsonTokenType.StartObject, "an object");
            while (TryReadKey(ref json, out string key))
                if (key == nameof(dataArray)) slots = ReadSlots(ref json);
                else if (key == nameof(writer)) writer = json.GetString() ?? "";
                else json.Skip();
            Expect(slots is not null && !json.Read(), "slots");
            return new() { dataArray = slots, writer = writer };
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or FormatException) { throw new InvalidDataException(error.Message, error); }
    }

    static List<SaveData> ReadSlots(ref Utf8JsonReader json)
    {
        Expect(json.TokenType == JsonTokenType.StartArray, "a list of slots");
        var slots = new List<SaveData>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
        {
            Expect(json.TokenType == JsonTokenType.StartObject && slots.Count < MostSlots, "a slot");
            var slot = SaveData.Empty;
            while (TryReadKey(ref json, out string key))
                if (key == nameof(slot.dataType)) slot = new(json.GetString() ?? "", slot.data);
                else if (key == nameof(slot.data)) slot = new(slot.dataType, ReadBytes(ref json));
                else json.Skip();
            slots.Add(slot);
        }
        return slots;
    }

    static byte[] ReadBytes(ref Utf8JsonReader json)
    {
        Expect(json.TokenType == JsonTokenType.StartArray, "a list of bytes");
        var bytes = new List<byte>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray) bytes.Add(json.GetByte());
        return [.. bytes];
    }

    // Reads a key, and moves the reader on to the key's value. Returns false if there is no key.
    static bool TryReadKey(ref Utf8JsonReader json, out string key)
    {
        key = json.Read() && json.TokenType == JsonTokenType.PropertyName ? json.GetString() : null;
        return key is not null && json.Read();
    }

    static void Expect(bool isThere, string what)
    {
        if (!isThere) throw new InvalidDataException($"The save should have {what} here, but has something else");
    }
}
