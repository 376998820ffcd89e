/// The effects of one kind of character.
public class CharacterFXList
{
    public class GroundType : SerializableDictionary<string, GroundFXList>;

    public SerializableStringDictionary eventPrefabNames = new();
    public GroundType groundTypes = new();
    public List<string> customEvents = new();

    /// Returns the name of an effect, or an empty text.
    public string this[string characterEvent] => eventPrefabNames.TryGetValue(characterEvent, out string name) ? name ?? "" : "";

    public string this[string ground, string groundEvent] =>
        groundTypes.TryGetValue(ground, out var own) || groundTypes.TryGetValue(CharacterFXManager.defaultGroundType, out own) ? own[groundEvent] : "";

    public bool HasGroundEvent(string groundEvent) =>
        groundTypes.TryGetValue(CharacterFXManager.defaultGroundType, out var any) && any.eventPrefabNames.ContainsKey(groundEvent);
}

/// The effects that a character causes on one kind of ground.
public class GroundFXList
{
    public SerializableStringDictionary eventPrefabNames = new();

    public string this[string groundEvent] => eventPrefabNames.TryGetValue(groundEvent, out string name) ? name ?? "" : "";
}
