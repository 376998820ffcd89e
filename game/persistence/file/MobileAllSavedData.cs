/// Keeps progress in slot 0, skills in slot 100, and each level's ghost in the slot with the level's number.
public class MobileAllSavedData : AllSavedData
{
    SaveDataContainer container;

    /// <summary>
    /// Creates an empty container on first use, and again after `SetSaveDataContainer` was given
    /// null.
    /// </summary>
    public override SaveDataContainer GetSaveDataContainer => container ??= new();

    public override void ResetSaveData() => container = new();

    public override void FillSaveDataContainer()
    {
        // `WriteData` catches and logs its own failures, so the skills are still written when the
        // progress can't be.
        FillSaveDataContainer(SaveDataContainer.MainId, SaveManager.GetSavedData());
        FillSaveDataContainer(SkillSaveData.saveId, SaveManager.GetCurrentSkillSaveData());
    }

    public override void ReadSaveData(SaveDataContainer loadedContainer)
    {
        if (loadedContainer is null) return;
        var copy = SaveCopy.Of(loadedContainer);
        SaveManager.SetSavedData(copy.Main);
        SaveManager.SetSkillData(copy.Skills);
    }

    public override void FillSaveDataContainer(int id, object data) => GetSaveDataContainer.WriteData(id, data);
    public override object ReadSaveData(SaveDataContainer loadedContainer, int id) => loadedContainer?.ReadData(id);
    /// <summary>
    /// Keeps the given object itself, not a copy, and loads it into the game at once. Null drops
    /// the container but leaves the current progress and skills alone.
    /// </summary>
    public override void SetSaveDataContainer(SaveDataContainer data) => ReadSaveData(container = data);
}
