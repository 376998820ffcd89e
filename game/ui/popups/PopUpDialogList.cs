namespace Tavik.UI;

/// All lines that characters call out in passing, by category and name.
public class PopUpDialogList : Asset
{
    public PopUpDialogDataDirectory[] AllDialogCategory = [];

    public PopUpDialogData GetDialog(string category, string name) =>
        AllDialogCategory.Where(each => each.Name == category).SelectMany(static each => each.dialogGroup).FirstOrDefault(each => each.name == name);

    public List<PopUpDialogData> GetDialogs(string name) => [.. AllDialogCategory.SelectMany(static each => each.dialogGroup).Where(each => each.name == name)];

    public int GetDialogCount(string name) => GetDialogs(name).Count;

    public PopUpDialogData GetRandomDialog(string name) => GetDialogs(name) is [_, ..] named ? named[Dice.Shared.Int(0, named.Count)] : null;
}

public class PopUpDialogDataDirectory
{
    public string Name = "";
    public PopUpDialogData[] dialogGroup = [];
}

/// One line, and the speaker's face.
public class PopUpDialogData
{
    public string name = "";
    [I2Term] public string localizeId = "";
    public string bundle = "", portraitTextureName = "";
    [AudioEvent] public string popUpSoundName = "";
}

/// Marks a text that names a pop-up dialog.
[AttributeUsage(AttributeTargets.Field)]
public class PopUpDialogAttribute : Attribute;

/// Marks a text that names a category of pop-up dialogs.
[AttributeUsage(AttributeTargets.Field)]
public class PopUpDialogCategoryAttribute : Attribute;
