/// The disk as the save manager uses it. Paths are whole. Each call lasts until the disk is done and throws when that refuses:
/// in play they are made on another thread.
public interface ISaver
{
    string RootSavePath { get; }
    bool SaverInitComplet { get; }
    ICloudSaver CloudSaver { get; }

    void Init(Action callback);
    void DeleteSaveFile(string filePath);
    void SaveToFile(string filePath, SaveDataContainer data);
    void OnUserSignIn();
    void OnUserSignOut();
    void BeginSuspendState();
    void ResumeSuspendState();
    bool SaveFileExists(string filePath);

    /// Never throws.
    SaveCopy LoadFromFile(string path, AccessToken accessStatus);

    void CreateTempFlag(string filepath);
}

public enum AccessStatus { Idle = 0, Processing = 1, Done = 2, Failed = 3 }

/// How a reading went.
public class AccessToken
{
    public AccessStatus status;
}
