/// One copy of the save as it was found, on the disk or in the cloud. What can't be read of it is null.
public sealed record SaveCopy(SaveDataContainer Container, SavedData Main, SkillSaveData Skills)
{
    public static readonly SaveCopy None = new(null, null, null);

    /// As it was found, also when nothing of it can be read.
    public byte[] Text { get; private init; } = [];

    /// The file is there and may be sound, but the system won't give it out now.
    public bool IsOutOfReach { get; init; }

    public bool IsWhole => Main is not null && Skills is not null;

    public static SaveCopy Of(SaveDataContainer container) =>
        new(container, container.ReadData(SaveDataContainer.MainId) as SavedData, container.ReadData(SkillSaveData.saveId) as SkillSaveData);

    public static SaveCopy Of(byte[] text)
    {
        try { return Of(SaveDataContainer.FromJson(text)) with { Text = text }; }
        catch (InvalidDataException error)
        {
            TavikDebug.DebugLog("!!!! " + error.Message);
            return None with { Text = text };
        }
    }
}
