/// Keeps saves in the player's folder.
public class Saver : Behaviour, ISaver
{
    public const long MaxFileSize = 256 << 20;          // bytes; several times the size of a save in which every ghost is as long as possible

    CloudSaver cloudSaver;

    public string RootSavePath => Folders.Data;
    public bool SaverInitComplet => true;
    public ICloudSaver CloudSaver => cloudSaver != null ? cloudSaver : cloudSaver = Object.GetOrAdd<CloudSaver>();

    public void Init(Action callback)
    {
        cloudSaver = Object.GetOrAdd<CloudSaver>();
        callback();
    }

    public bool SaveFileExists(string filePath) => File.Exists(filePath);

    public void DeleteSaveFile(string filePath)
    {
        if (SaveFileExists(filePath)) File.Delete(filePath);
        else TavikDebug.LogSave("!!!! couldn't find files to delete at : " + filePath);
    }

    public void SaveToFile(string filePath, SaveDataContainer data)
    {
        TavikDebug.LogSave("!!!! saving to " + filePath);
        using var file = File.Create(filePath);
        data.WriteJson(file);
        file.Flush(true);                               // the flag file must not reach the disk before this one
    }

    public void CreateTempFlag(string filepath)
    {
        using var flag = File.Create(filepath);
        flag.Flush(true);
    }

    public SaveCopy LoadFromFile(string path, AccessToken accessStatus)
    {
        TavikDebug.LogSave("!!!! Loading from file at path : " + path);
        var copy = SaveCopy.None;
        try { copy = SaveCopy.Of(Read(path)); }
        catch (Exception error) when (AtomicFile.IsDiskError(error))
        {
            TavikDebug.LogSave("!!!! " + error.Message);
            copy = copy with { IsOutOfReach = new FileInfo(path) is { Exists: true, Length: <= MaxFileSize } };
        }
        accessStatus.status = copy.Container is null ? AccessStatus.Failed : AccessStatus.Done;
        return copy;
    }

    public static byte[] Read(string path) => new FileInfo(path).Length <= MaxFileSize ? File.ReadAllBytes(path) : throw new IOException($"{path} is too large for a save");

    public void OnUserSignIn() { }
    public void OnUserSignOut() { }
    public void BeginSuspendState() { }
    public void ResumeSuspendState() { }
}
