/// The platform's achievements: a file in the player's folder for each that was unlocked, with its date.
public class AchievementBook(string folder, BackgroundWork background)
{
    public bool IsUnlocked(string id) => File.Exists(FileOf(id));

    /// `answer` gets true if the achievement was stored. A new one is announced, together with what it was given for.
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
