/// How a save begins: with the opening, once, then at the supper table, from where the heroes leave for the first level.
public static class NewGame
{
    public const string Opening = "Opening", Table = "SupperTable", FirstLevel = "Orchard";

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    /// Whether players have never got past the supper table.
    public static bool IsDue => Save.scene is null or Table;

    public static void Begin() => LevelLaunch.Start(new() { scene = Table }, Save.alreadyDisplayedIntroVideo ? null : Opening);

    /// Saves that the opening was seen. If players close the game before its end, they see it again.
    public static void OpeningIsOver()
    {
        Save.alreadyDisplayedIntroVideo = true;
        SaveManager.SaveTypeSave();
    }
}
