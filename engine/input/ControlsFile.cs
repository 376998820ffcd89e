using System.Text.Json;

namespace Brondelix.Engine;

/// Keeps between two games what each player's keys and buttons do, and who holds which device.
public static class ControlsFile
{
    static readonly JsonSerializerOptions strict = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    record Player(int Id, List<string> Devices, Dictionary<DeviceKind, List<Binding>> Maps);

    static string Path => System.IO.Path.Combine(Folders.Data, "controls.json");

    /// False when the disk wouldn't.
    public static bool Save()
    {
        var players = Input.Players.Select(player => new Player(player.Id, player.Devices.ConvertAll(MarkOf),
            InputPlayer.MapKinds.ToDictionary(kind => kind, kind => player.Map(kind).Bindings)));
        return WholeFile.TryWrite(Path, file => JsonSerializer.Serialize(file, players));
    }

    /// False when nothing was kept, or nothing that can be read; then all stays as it is.
    public static bool Load()
    {
        if (!File.Exists(Path)) return false;
        try
        {
            var players = JsonSerializer.Deserialize<Player[]>(File.ReadAllText(Path), strict);
            if (players is null || !players.All(IsWhole)) throw new JsonException("Something is missing");
            foreach (var kept in players)
                if (Input.Player(kept.Id) is { } player) Apply(kept, player);
            return true;
        }
        catch (Exception error) when (error is JsonException or NotSupportedException || WholeFile.IsDiskTrouble(error))
        {
            Log.Warning("The kept controls can't be read: {0}", error.Message);
            return false;
        }
    }

    static bool IsWhole(Player? kept) => kept is not null && kept.Maps.Values.All(static bindings => bindings is not null && !bindings.Contains(null!));

    static void Apply(Player kept, InputPlayer player)
    {
        foreach (var kind in InputPlayer.MapKinds)
            if (kept.Maps.TryGetValue(kind, out var bindings)) player.SetMap(new(kind, bindings.Where(binding => Fits(binding, kind))));
        foreach (var device in Input.Devices)
            if (kept.Devices.Contains(MarkOf(device))) player.Take(device);
    }

    static bool Fits(Binding binding, DeviceKind kind)
    {
        int elements = kind switch
        {
            DeviceKind.Keyboard => Input.Keyboard.ElementCount,
            DeviceKind.Mouse => Input.Mouse.ElementCount,
            DeviceKind.Custom => Input.TouchControls.ElementCount,
            _ => Pad.Elements,
        };
        return Input.Action(binding.Action) is not null && binding.Element >= 0 && binding.Element < elements && Enum.IsDefined(binding.Pole) && Enum.IsDefined(binding.Range);
    }

    static string MarkOf(InputDevice device) => device is Pad pad ? pad.Mark : device.Kind.ToString();
}
