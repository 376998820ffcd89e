/// Pictures of the whole screen, as PNG files in the player's folder.
public static class ScreenPhoto
{
    /// Called at the end of a frame, it takes that frame. The file is there in the next one; two of the same second are one.
    public static string Take()
    {
        string path = $"{Folders.Data.Replace('\\', '/')}/QX_{Clock.Date:yyyyMMddHHmmss}.png";
        Screen.SavePicture(path);
        return path;
    }

    /// False when the disk had no room for it.
    public static bool TryRead(string path, out Texture photo)
    {
        photo = null;
        try
        {
            if (File.Exists(path)) photo = new Texture(Screen.Width, Screen.Height, File.ReadAllBytes(path)) { Name = "Photo" };
        }
        catch (Exception error) when (WholeFile.IsDiskTrouble(error)) { }
        return photo != null;
    }
}
