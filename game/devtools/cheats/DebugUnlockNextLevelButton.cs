/// Unlocks the next level on the map.
public class DebugUnlockNextLevelButton : Behaviour
{
    public void UnlockNextLevel()
    {
        if (Scenes.FindFirst<AdventureMapSelection>().Is(out var map)) map.DebugUnlockNextLevel();
    }
}
