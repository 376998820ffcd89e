/// All lines that anybody says, by name.
public class DialogList : Asset
{
    public DialogDataDirectory[] AllDialogData = [];
    public LanguageSuffix[] allSuffix = [];

    Dictionary<string, DialogData> dialogDictionary;

    public Dictionary<string, DialogData> DialogDictionary
    {
        get
        {
            if (dialogDictionary is null) GetDialogDataInDirectoryRecursive(AllDialogData, ref dialogDictionary);
            return dialogDictionary;
        }
        set => dialogDictionary = value;
    }

    public DialogData GetDialog(string name) => DialogDictionary.GetValueOrDefault(name ?? "");

    public static void GetDialogDataInDirectoryRecursive(DialogDataDirectory[] directories, ref Dictionary<string, DialogData> byName) =>
        byName = NameIndex.ByName(directories?.SelectMany(static each => each?.dialogGroup ?? []), static line => ref line.Name);

    /// Returns the suffix of sound events in the language chosen for voices.
    public string GetCurrentAudioSuffix() =>
        Enum.TryParse(SaveManager.GetSavedData().optionsGameValues.AudioLanguage, out GameOption.AudioLanguage heard)
            ? Array.Find(allSuffix, each => each.language == heard)?.Name ?? ""
            : "";
}

/// Lines that belong together. Their names must differ from those in all other groups.
public class DialogDataDirectory
{
    public string Name = "";
    public DialogData[] dialogGroup = [];
}

public class LanguageSuffix
{
    public GameOption.AudioLanguage language;
    public string Name = "";
}
