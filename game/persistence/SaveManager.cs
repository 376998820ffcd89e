/// Keeps what players have reached.
// later: files, copies and slots.
public static class SaveManager
{
    static readonly SavedData saved = new();

    public static SavedData GetSavedData() => saved;
    public static SkillSaveData GetCurrentSkillSaveData() => saved.skills;

    public static void SaveNormalSave() { }
}
