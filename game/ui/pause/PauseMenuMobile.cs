/// Shows in the pause how the level is going: name, time, coins, scrolls and key. Two buttons lead to photo mode and the options.
public class PauseMenuMobile : Behaviour
{
    public Text levelTitle, levelTime, levelTargetTime, levelCoins, keyText;
    public SceneObject lockScrollImage, keyUnlocked, keyLocked, timeOut;
    public Selectable firstSelectedItem;

    /// Null in a scene that isn't a level.
    public static LevelDescriptor Level => Adventure != null ? Adventure.CurrentLevelDescriptor : null;

    static AdventureBehavior Adventure => AdventureBehavior.singleton?.GetInstance();

    public override void OnEnabled()
    {
        if (firstSelectedItem != null && firstSelectedItem.interactable) Selection.Reselect(firstSelectedItem.Object);
    }

    public override void OnFrame()
    {
        if (Modal.Top != null || PlayerUI.IsInAdditionalMenu) return;
        foreach (var player in Input.Players)
        {
            bool wantsPhoto = player.Pressed(ActionId.Heavy_Attack) && InGameConfirmWindow.IsPressDeliberate(player); // in play, the same button is a blow: ignore players who are still hammering it
            if (!wantsPhoto && !player.Pressed(ActionId.Start)) continue;
            var hud = PlayerUI.GetPlayerUI();
            Input.ConsumePresses();
            hud.GenericButtonDone();
            if (wantsPhoto) hud.PhotoModeDone();
            else hud.OptionsButtonDone();
            return;
        }
    }

    public void UpdateMenuUI()
    {
        if (!Level.Is(out var level)) return;
        levelTitle.text = PlayerUI.GetFormatedLevelName(level, true);
        levelCoins.text = $"{PlayerNetSpawner.hardwareController.Sum(slot => slot.perMapStatistics.CollectedCoinsCount)} / {level.collectibleCoinCount}";
        ShowTimes(Adventure.GetElapsedTime(), level.bestRankTime);

        var collected = SaveManager.GetSavedData().collectibleSaveData;
        lockScrollImage.SetActive(!collected.GetMapScrollCollectibleComplete(level.levelName, level.collectibleScrollCount));
        bool hasKey = collected.GetMapKeyCollectibleComplete(level.levelName, level.collectibleKeyCount);
        keyUnlocked.SetActive(hasKey);
        keyLocked.SetActive(!hasKey);
        if (keyText != null) keyText.text = $"{collected.GetMapKeyCollectibleTotalValue(level.levelName, level.collectibleKeyCount)} / {level.collectibleKeyCount}";
    }

    void ShowTimes(float elapsedSeconds, string bestRankTime)
    {
        TimeSpan elapsed = LevelTime.FromSeconds(elapsedSeconds), target = LevelTime.Parse(bestRankTime);
        levelTime.text = LevelTime.Format(elapsed);
        levelTargetTime.text = $"({LevelTime.Format(target)})";
        timeOut.SetActive(target < elapsed);
    }
}
