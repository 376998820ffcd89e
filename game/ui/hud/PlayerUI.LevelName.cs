// What a level is called.
// later: the card that shows it.
public partial class PlayerUI
{
    /// In the player's language; with `subLevelFormat` a part of a level tells its number.
    public static string GetFormatedLevelName(LevelDescriptor levelDescriptor, bool subLevelFormat)
    {
        string name = Languages.Translate(levelDescriptor.inGameLevelName);
        if (!subLevelFormat || !levelDescriptor.levelName.Contains('-')) return name;
        string part = Languages.Translate("Mobile/SublevelMenuPart"), number = levelDescriptor.levelName[^1..];
        return $"{name} - {(Languages.Current.StartsWith("Chinese") ? part.Insert(1, number) : $"{part} {number}")}";
    }
}
