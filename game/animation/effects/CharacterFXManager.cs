/// Says which effect belongs to which event of a character, for each kind of character and each kind of ground.
/// Where a kind has no effect of its own, that of "Default" is used.
public class CharacterFXManager : Asset
{
    public const string defaultCharacterType = "Default", defaultGroundType = "Default";

    static readonly string[] standardGroundEvents = ["Stand", "Run", "Jump", "Land", "Slide", "WallSlide", "Pushed"];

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

    /// Runs while the asset is put together: gives each kind of character a table for every ground, with all the usual events.
    public void PrepareForBuild()
    {
        foreach (string kind in characterTypes.keys.ToArray())
        {
            var tables = (characterTypes[kind] ??= new()).groundTypes;
            foreach (string gone in tables.keys.Except(groundTypes).ToArray()) tables.Remove(gone);
            foreach (string ground in groundTypes)
            {
                if (!tables.TryGetValue(ground, out var table)) tables[ground] = table = new();
                foreach (string usual in standardGroundEvents)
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

    /// Returns the name of an effect, or an empty text.
    public string this[string characterType, string characterEvent] =>
        characterTypes[characterType][characterEvent] is { Length: > 0 } own ? own : characterTypes[defaultCharacterType][characterEvent];

    /// Looks first for an effect on this ground: that of this kind of character, or else that of any character.
    /// If there is none, looks in the same order for an effect on any ground.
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
        && (own.HasGroundEvent(name) || characterTypes.TryGetValue(defaultCharacterType, out var any) && any.HasGroundEvent(name));
}
