/// The save file as it stands in memory between two saves.
public abstract class AllSavedData
{
    public abstract SaveDataContainer GetSaveDataContainer { get; }

    public abstract void ResetSaveData();

    /// With the progress and the skills as they are now.
    public abstract void FillSaveDataContainer();

    /// Makes its progress and skills the game's. What can't be read starts anew.
    public abstract void ReadSaveData(SaveDataContainer loadedContainer);

    public abstract void FillSaveDataContainer(int id, object data);
    public abstract object ReadSaveData(SaveDataContainer loadedContainer, int id);
    public abstract void SetSaveDataContainer(SaveDataContainer data);
}
