/// A copy of the save, as found on the disk or in the cloud. Parts that can't be read are null.
public sealed record SaveCopy(SaveDataContainer Container, SavedData Main, SkillSaveData Skills)
{
    public static readonly SaveCopy None = new(null, null, null);

    /// The raw text, even if nothing in it can be read.
    public byte[] Text { get; private init; } = [];

    /// The file exists and may be fine, but the system doesn't let us open it now.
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
