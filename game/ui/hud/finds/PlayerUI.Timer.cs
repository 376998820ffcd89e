// The time of play, for players who want to see it.
public partial class PlayerUI
{
    const int MaxTimerSeconds = 59 * 60 + 59;                   // seconds

    public SceneObject inGameTimerUI;
    public Text inGameTimerText;

    int shownSeconds = -1;

    static int ElapsedSeconds => (int)float.Min(Adventure.GetElapsedTime(), MaxTimerSeconds);

    public static string GetTimeText() => $"{ElapsedSeconds / 60:D2}:{ElapsedSeconds % 60:D2}";

    public void UpdateTimerDisplay()
    {
        if (inGameTimerUI == null) return;
        inGameTimerUI.Active = !PauseManager.IsPaused && SaveManager.GetSavedData().displayTimerInGame
            && CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap && GlobalGameplayManager.singleton != null;
        if (inGameTimerUI.Active && ElapsedSeconds != shownSeconds) (shownSeconds, inGameTimerText.text) = (ElapsedSeconds, GetTimeText());
    }
}
