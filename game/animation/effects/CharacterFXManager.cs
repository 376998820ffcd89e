/// Tells which effect belongs to what happens to a character, for each kind of character and on each kind of ground.
/// "Default" stands in for whatever has no effect of its own.
public class CharacterFXManager : Asset
{
    public const string defaultCharacterType = "Default", defaultGroundType = "Default";

    static readonly string[] usualGroundEvents = ["Stand", "Run", "Jump", "Land", "Slide", "WallSlide", "Pushed"];

    public class CharacterDictionary : SerializableDictionary<string, CharacterFXList>;

    public List<string> groundTypes = [defaultGroundType];
    public CharacterDictionary characterTypes = new();

    FxList catalogue;

    public override void OnLoaded()
    {
        if (groundTypes.Count == 0) groundTypes.Add(defaultGroundType);
        if (characterTypes.Count() == 0) characterTypes[defaultCharacterType] = new();
        catalogue = GlobalParam.FxList;
        if (catalogue != null) catalogue.RenameEvent += Rename;
    }

    /// While it is put together: each kind gets a table for every ground that there is, with all the usual events.
    public void Edited()
    {
        foreach (string kind in characterTypes.keys.ToArray())
        {
            var tables = (characterTypes[kind] ??= new()).groundTypes;
            foreach (string gone in tables.keys.Except(groundTypes).ToArray()) tables.Remove(gone);
            foreach (string ground in groundTypes)
            {
                if (!tables.TryGetValue(ground, out var table)) tables[ground] = table = new();
                foreach (string usual in usualGroundEvents)
                    if (!table.eventPrefabNames.ContainsKey(usual)) table.eventPrefabNames[usual] = "";
            }
        }
    }

    void Rename(string oldName, string newName)
    {
        foreach (var character in characterTypes.Values)
        {
            Rename(character.eventPrefabNames, oldName, newName);
            foreach (var ground in character.groundTypes.Values) Rename(ground.eventPrefabNames, oldName, newName);
        }
    }

    static void Rename(SerializableStringDictionary names, string oldName, string newName)
    {
        for (int i = 0; i < names.values.Count; i++)
            if (names.values[i] == oldName) names.values[i] = newName;
    }

    /// Empty for none.
    public string this[string characterType, string characterEvent] =>
        characterTypes[characterType][characterEvent] is { Length: > 0 } own ? own : characterTypes[defaultCharacterType][characterEvent];

    /// Any effect for this very ground goes before those for any ground.
    public string this[string characterType, string groundType, string groundEvent]
    {
        get
        {
            CharacterFXList own = characterTypes[characterType], any = characterTypes[defaultCharacterType];
            string name = own[groundType, groundEvent];
            if (name == "") name = any[groundType, groundEvent];
            if (name == "") name = own[defaultGroundType, groundEvent];
            return name != "" ? name : any[defaultGroundType, groundEvent];
        }
    }

    public bool IsCharacterFX(string name, string type) => characterTypes.TryGetValue(type, out var own)
        && (own.eventPrefabNames.ContainsKey(name) || characterTypes.TryGetValue(defaultCharacterType, out var any) && any.eventPrefabNames.ContainsKey(name));

    public bool IsGroundFX(string name, string type) => characterTypes.TryGetValue(type, out var own)
        && (own.KnowsOnGround(name) || characterTypes.TryGetValue(defaultCharacterType, out var any) && any.KnowsOnGround(name));
}
