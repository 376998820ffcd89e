/// Unlocks every level on the map.
public class UnlockAllMobileLevelsButton : Behaviour
{
    public void UnlockAllMobileLevels()
    {
        if (Scenes.FindFirst<AdventureMapSelection>().Is(out var map)) map.DebugUnlockAllMobileLevels(true);
    }
}
