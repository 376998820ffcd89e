public enum SavedGameStatus { Success = 1, InternalError = -2, BadInputError = -4 }

/// One of the platform's saved games, opened.
public sealed record SavedGame(string Filename);

/// The platform's saved games, here files in the player's own folder. All methods answer before they return, except `Commit`.
public class SavedGames(string folder, BackgroundWork background)
{
    public virtual void FetchAll(Action<SavedGameStatus, SavedGame[]> answer) => Query(All, answer);

    public virtual void Open(string name, Action<SavedGameStatus, SavedGame> answer)
    {
        bool isName = name.Length > 0 && name.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-');
        answer(isName ? SavedGameStatus.Success : SavedGameStatus.BadInputError, isName ? new(name) : null);
    }

    /// A saved game that was never written is empty.
    public virtual void Read(SavedGame game, Action<SavedGameStatus, byte[]> answer) => Query(() => File.Exists(FileOf(game)) ? Saver.Read(FileOf(game)) : [], answer);

    /// `write` is called on another thread.
    public virtual void Commit(SavedGame game, Action<Stream> write, Action<SavedGameStatus> answer) =>
        background.Do(() => AtomicFile.Write(FileOf(game), write), error => answer(error is null ? SavedGameStatus.Success : SavedGameStatus.InternalError));

    /// Shows the saved games one after the other, and offers to delete each.
    public void ShowSelection(string title, int mostShown) => FetchAll((_, games) =>
    {
        if (games is { Length: > 0 }) Offer(title, new(games.Take(mostShown)));
        else ToastManager.Toast(Languages.Translate("Save/NoCloud"));
    });

    void Offer(string title, Queue<SavedGame> games)
    {
        if (!games.TryDequeue(out var game) || !PlayerUI.Current.Is(out var hud)) return;
        var window = InGameConfirmWindow.InstantiateConfirmWindow(hud.confirmationWindowPrefab, hud.confirmWidowParent);
        window.IgnoresHastyPresses = true;
        window.Init(title, "Save/InCloud", "Save/Delete", "Save/Keep", backgroundAlpha: 200, enableCancelButton: true);
        window.SetDescriptionLockParameterValue("GAME", $"{game.Filename}, {File.GetLastWriteTime(FileOf(game)):yyyy-MM-dd HH:mm}");
        window.CancelAction = () => Offer(title, games);
        window.ConfirmAction = () => background.Do(() => File.Delete(FileOf(game)), _ => Offer(title, games));
    }

    string FileOf(SavedGame game) => Path.Combine(folder, game.Filename);

    SavedGame[] All() => !Directory.Exists(folder) ? []
        : [.. Directory.GetFiles(folder).Where(static file => !Path.HasExtension(file)).Order().Select(static file => new SavedGame(Path.GetFileName(file)))];

    static void Query<T>(Func<T> ask, Action<SavedGameStatus, T> answer)
    {
        var (status, found) = (SavedGameStatus.Success, default(T));
        try { found = ask(); }
        catch (Exception error) when (AtomicFile.IsDiskError(error)) { status = SavedGameStatus.InternalError; }
        answer(status, found);
    }
}
