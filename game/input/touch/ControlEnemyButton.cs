/// The button on a touch screen that takes an enemy over, and leaves him again.
public class ControlEnemyButton : Behaviour
{
    public static bool controlButtonDown;       // for one frame

    public void OnButtonDown()
    {
        controlButtonDown = true;
        TavikUtility.RunAfterOneFrame(ControlButtonBackToNone);
    }

    public void ControlButtonBackToNone() => controlButtonDown = false;

    /// Fingers play the first player's character; what the others could take over is no concern of theirs.
    public static bool IsFor(Custom2DController character) => PlayerNetSpawner.GetHardWareFromPlayer(character) is not { index: > 0 };

    /// Whether it was pressed for the character. That holds for one answer.
    public static bool Takes(Custom2DController character)
    {
        if (!controlButtonDown || !IsFor(character)) return false;
        controlButtonDown = false;
        return true;
    }
}
