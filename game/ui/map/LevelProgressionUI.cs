/// The badges of a level on the map: what players have found and achieved there.
public class LevelProgressionUI : Behaviour
{
    public SceneObject coinsCompleteInfo, scrollCompleteInfo, rankEmptyInfo;
    public Image rankCompleteInfo;
    public SceneObject keyCompleteInfo, bestTimeCompleteInfo;

    /// Shows all badges but the rank.
    public void Show(LevelDescriptor level)
    {
        coinsCompleteInfo.SetActive(AdventureMapSelection.GetCoinsCompleted(level));
        scrollCompleteInfo.SetActive(AdventureMapSelection.GetScrollsCollected(level));
        keyCompleteInfo.SetActive(AdventureMapSelection.GetKeyCollected(level));
        bestTimeCompleteInfo.SetActive(AdventureMapSelection.GetBestTimeBeaten(level));
    }
}
