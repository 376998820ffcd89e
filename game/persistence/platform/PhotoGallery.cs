/// The gallery of the device: an album is a folder among the player's own pictures.
public class PhotoGallery(string folder, BackgroundWork background)
{
    public string FolderOf(string album) => Path.Combine(folder, album);

    /// `answer` gets the text of an error, or null.
    public void Save(string file, string album, string name, Action<string> answer) => background.Do(() =>
    {
        Directory.CreateDirectory(FolderOf(album));
        File.Copy(file, Path.Combine(FolderOf(album), name), true);
    }, error =>
    {
        if (error is not null) TavikDebug.LogPlatformWarning("A photo can't be saved: " + error.Message);
        answer(error?.Message);
    });
}
