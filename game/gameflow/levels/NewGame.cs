/// Starts a new save: players see the opening, and then the supper table, from where the heroes leave for the first level.
/// The opening is shown only once.
public static class NewGame
{
    public const string OpeningScene = "Opening", SupperTableScene = "SupperTable", FirstLevel = "Orchard";

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    /// Whether players have never got past the supper table.
    public static bool IsDue => Save.scene is null or SupperTableScene;

    public static void Begin() => LevelLaunch.Start(new() { scene = SupperTableScene }, Save.alreadyDisplayedIntroVideo ? null : OpeningScene);

    /// Saves that the opening was seen. Players who close the game before the opening ends will see it again.
    public static void MarkOpeningSeen()
    {
        Save.alreadyDisplayedIntroVideo = true;
        SaveManager.SaveTypeSave();
    }
}
