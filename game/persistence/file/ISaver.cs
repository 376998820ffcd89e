/// The file access that the save manager needs. Paths are absolute. Each call waits for the disk, and throws when the disk fails.
/// During play, the calls are made on another thread, so that the game doesn't have to wait.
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

/// Tells how reading a file went.
public class AccessToken
{
    public AccessStatus status;
}
