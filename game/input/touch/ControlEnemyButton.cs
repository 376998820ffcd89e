/// The touch button that takes over an enemy and leaves it again.
public class ControlEnemyButton : Behaviour
{
    public static bool controlButtonDown;       // on for one frame after each press

    public void OnButtonDown()
    {
        controlButtonDown = true;
        TavikUtility.RunAfterOneFrame(ControlButtonBackToNone);
    }

    public void ControlButtonBackToNone() => controlButtonDown = false;

    /// Touch input belongs to the first player's character, so enemies near the other players don't matter.
    public static bool IsFor(Custom2DController character) => PlayerNetSpawner.GetHardWareFromPlayer(character) is not { index: > 0 };

    /// Whether the button was pressed for this character. True only once for each press.
    public static bool ConsumePress(Custom2DController character)
    {
        if (!controlButtonDown || !IsFor(character)) return false;
        controlButtonDown = false;
        return true;
    }
}
