using System.Text;

/// Puts whatever is shared into a folder of its own, ready to be sent, and shows a window that says where.
public class ShareSheet(string folder, BackgroundWork background)
{
    public void Open(string title, string text, string file = null)
    {
        string place = Path.Combine(folder, file is null ? $"{Clock.Date:yyyyMMddHHmmss}.txt" : Path.GetFileName(file));
        background.Do(() =>
        {
            if (file is null) AtomicFile.Write(place, stream => stream.Write(Encoding.UTF8.GetBytes($"{title}\n\n{text}\n")));
            else
            {
                Directory.CreateDirectory(folder);
                File.Copy(file, place, true);
            }
        }, error =>
        {
            if (error is not null) TavikDebug.LogPlatformWarning("A photo or text can't be shared: " + error.Message);
            if (OnlineWindowUI.singleton == null) return;
            if (error is null) OnlineWindowUI.ShowMessageWindow("Photo/Shared", okPressed: null, "PLACE", place);
            else OnlineWindowUI.ShowMessageWindow("Photo/Lost", okPressed: null);
        });
    }
}
