/// The platform's achievements. Each unlocked achievement has a file in the player's folder, which contains the date.
public class AchievementBook(string folder, BackgroundWork background)
{
    public bool IsUnlocked(string id) => File.Exists(FileOf(id));

    /// `answer` gets true if the achievement was stored. If the achievement is new, a message tells players its name and what it was given for.
    public void Unlock(string id, Action<bool> answer)
    {
        bool isNew = false;
        var date = Clock.Date;
        background.Do(() =>
        {
            isNew = !IsUnlocked(id);
            if (isNew) AtomicFile.Write(FileOf(id), file => file.Write(System.Text.Encoding.UTF8.GetBytes($"{date:s}\n")));
        }, error =>
        {
            if (isNew && error is null) ToastManager.Toast(Languages.Format("Deeds/Done", Languages.Translate("Deeds/" + id), Languages.Translate("Did/" + id)));
            answer?.Invoke(error is null);
        });
    }

    string FileOf(string id) => Path.Combine(folder, Uri.EscapeDataString(id) + ".txt");
}
