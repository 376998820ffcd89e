using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brondelix.Engine;

/// Remembers from one game to the next what each player's keys and buttons do, and who has which device.
public static class ControlsFile
{
    static readonly JsonDocumentOptions documentOptions = new() { AllowDuplicateProperties = false };
    static readonly JsonSerializerOptions serializerOptions = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    record Player(int Id, List<string> Devices, Dictionary<DeviceKind, List<Binding>> Maps);

    static string Path => System.IO.Path.Combine(Folders.Data, "controls.json");

    /// Returns false if the disk refuses.
    public static bool Save()
    {
        var players = Input.Players.Select(player => new Player(player.Id, player.Devices.ConvertAll(HardwareIdOf),
            InputPlayer.MapKinds.ToDictionary(kind => kind, kind => player.Map(kind).Bindings)));
        return AtomicFile.TryWrite(Path, file => JsonSerializer.Serialize(file, players));
    }

    /// Skips single entries that can't be read. Returns false if there is no file, or nothing in it can be read.
    public static bool Load()
    {
        if (!File.Exists(Path)) return false;
        try
        {
            if (JsonNode.Parse(File.ReadAllText(Path), documentOptions: documentOptions) is not JsonArray players) throw new JsonException("The file isn't a list of players");
            return players.Count(Apply) > 0;
        }
        catch (Exception error) when (error is JsonException || AtomicFile.IsDiskError(error))
        {
            Log.Warning("The saved controls can't be read: {0}", error.Message);
            return false;
        }
    }

    static bool Apply(JsonNode? kept)
    {
        if (kept is not JsonObject || Read<int?>(kept["Id"]) is not { } id || Input.Player(id) is not { } player) return false;
        int read = InputPlayer.MapKinds.Count(kind => kept["Maps"] is JsonObject maps && maps[kind.ToString()] is JsonArray bindings && Apply(bindings, player, kind));
        AddMissingBindings(player);
        if (Read<string[]>(kept["Devices"]) is not { Length: > 0 } devices) return read > 0;
        foreach (var device in Input.Devices)
            if (devices.Contains(HardwareIdOf(device))) player.AddDevice(device);
        return true;
    }

    // If a binding is damaged, its action gets the default binding back.
    static bool Apply(JsonArray kept, InputPlayer player, DeviceKind kind)
    {
        var bindings = kept.Select(each => Read<Binding>(each)).ToList();
        if (bindings.Count > 0 && bindings.TrueForAll(static binding => binding is null)) return false;
        var whole = bindings.Where(binding => binding is not null && Fits(binding, kind)).Select(static binding => binding!).ToList();
        if (whole.Count < bindings.Count) whole.AddRange(Input.DefaultMap(kind).Bindings.Where(first => !whole.Exists(binding => binding.Action == first.Action)));
        player.SetMap(new(kind, whole));
        return true;
    }

    // Adds bindings for actions that are newer than the file. Keyboard and mouse count as one: a player who strikes by mouse needs no key for it.
    static void AddMissingBindings(InputPlayer player)
    {
        foreach (var kind in InputPlayer.MapKinds)
        {
            if (kind == DeviceKind.Mouse) continue;
            var map = player.Map(kind);
            var missing = Input.DefaultMap(kind).Bindings.Where(first => Input.Action(first.Action) is { RepeatsAnotherAction: false } && map.First(first.Action) is null
                && (kind != DeviceKind.Keyboard || player.Map(DeviceKind.Mouse).First(first.Action) is null));
            map.Bindings.AddRange(missing.ToList());
        }
    }

    static T? Read<T>(JsonNode? node)
    {
        try { return node.Deserialize<T>(serializerOptions); }
        catch (Exception error) when (error is JsonException or NotSupportedException) { return default; }
    }

    static bool Fits(Binding binding, DeviceKind kind)
    {
        int elements = kind switch
        {
            DeviceKind.Keyboard => Input.Keyboard.ElementCount,
            DeviceKind.Mouse => Input.Mouse.ElementCount,
            DeviceKind.Custom => Input.TouchControls.ElementCount,
            _ => Pad.PadElementCount,
        };
        return Input.Action(binding.Action) is not null && binding.Element >= 0 && binding.Element < elements && Enum.IsDefined(binding.Pole) && Enum.IsDefined(binding.Range);
    }

    static string HardwareIdOf(InputDevice device) => device is Pad pad ? pad.HardwareId : device.Kind.ToString();
}
