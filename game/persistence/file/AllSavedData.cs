/// The contents of the save file, kept in memory between two saves.
public abstract class AllSavedData
{
    public abstract SaveDataContainer GetSaveDataContainer { get; }

    public abstract void ResetSaveData();

    /// Puts the current progress and skills into the container.
    public abstract void FillSaveDataContainer();

    /// Loads the progress and skills from the container. Whatever can't be read starts from scratch.
    public abstract void ReadSaveData(SaveDataContainer loadedContainer);

    public abstract void FillSaveDataContainer(int id, object data);
    public abstract object ReadSaveData(SaveDataContainer loadedContainer, int id);
    public abstract void SetSaveDataContainer(SaveDataContainer data);
}
