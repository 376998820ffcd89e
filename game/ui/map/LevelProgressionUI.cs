using static CollectibleData;

/// The badges of a level on the map: what players have brought home of it.
public class LevelProgressionUI : Behaviour
{
    public SceneObject coinsCompleteInfo, scrollCompleteInfo, rankEmptyInfo;
    public Image rankCompleteInfo;
    public SceneObject keyCompleteInfo, bestTimeCompleteInfo;

    /// All but the rank.
    public void Show(LevelDescriptor level)
    {
        coinsCompleteInfo.SetActive(AdventureMapSelection.GetCoinsCompleted(level));
        scrollCompleteInfo.SetActive(SaveManager.GetSavedData().CollectibleSaveData.GetMapScrollCollectibleComplete(level.levelName, level.collectibleScrollCount));
        keyCompleteInfo.SetActive(AdventureMapSelection.GetKeyCollected(level));
        bestTimeCompleteInfo.SetActive(AdventureMapSelection.GetBestTimeBeaten(level));
    }
}
