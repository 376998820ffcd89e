/// Pictures of the whole screen, as PNG files in the player's folder.
public static class ScreenPhoto
{
    /// Call it at the end of a frame to take that frame. The file exists from the next frame on. Two pictures from the same second share one file.
    public static string Take()
    {
        string path = $"{Folders.Data.Replace('\\', '/')}/QX_{Clock.Date:yyyyMMddHHmmss}.png";
        Screen.SavePicture(path);
        return path;
    }

    /// Reads a photo from its file. Returns false if there is no such file, for example because the disk was full.
    public static bool TryRead(string path, out Texture photo)
    {
        photo = null;
        try
        {
            if (File.Exists(path)) photo = new Texture(Screen.Width, Screen.Height, File.ReadAllBytes(path)) { Name = "Photo" };
        }
        catch (Exception error) when (AtomicFile.IsDiskError(error)) { }
        return photo != null;
    }
}
