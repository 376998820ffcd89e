// The faces on the panels, hidden portraits, and things that fly to the panels.
public partial class PlayerUI
{
    [NotStored] public readonly List<int> playerHiddenPortrait = new();

    readonly List<SceneObject> moveToUIFXList = new();

    public static void UpdatePortraitSprite(Sprite sprite, int index, bool changeInitValues)
    {
        if (sprite == null || Panel(index) is not { } panel || panel.portrait == null) return;
        if (panel.portrait.sprite != sprite) (panel.lastSpritePortrait, panel.portrait.sprite) = (panel.portrait.sprite, sprite);
        if (changeInitValues) panel.portraitPicture = sprite;
    }

    /// Sets the face that the panel shows while its hero is beaten. If the life gauge of a waiting hero is a portrait, it gets the same face.
    public static void UpdateDeadPortraitAndAltLifeBarSprite(Sprite sprite, int index, bool changeInitValues)
    {
        if (sprite == null || Panel(index) is not { } panel) return;
        if (panel.deadImage != null) panel.deadImage.sprite = sprite;
        if (panel.alternativeLifeBar != null && panel.alternativeLifeBar.kind == ImageKind.Filled) panel.alternativeLifeBar.sprite = sprite;
    }

    /// Puts back the panel's previous face. For example, a hero gets his own face back when he lets go of an enemy.
    public void UpdateLastPortraitSprite(int index)
    {
        if (Panel(index) is { } panel && panel.lastSpritePortrait != null) panel.portrait.sprite = panel.lastSpritePortrait;
    }

    static void ShowPortraits(Sprite alive, Sprite dead, int index)
    {
        UpdatePortraitSprite(alive, index, false);
        UpdateDeadPortraitAndAltLifeBarSprite(dead, index, false);
    }

    // ---- heroes not unlocked in this save

    public bool CanActivePlayerPortrait(int playerIndex) => !playerHiddenPortrait.Contains(playerIndex);
    public void AddHiddenPortrait(int index) => playerHiddenPortrait.AddUniqueList(index);
    public void RemoveHiddenPortrait(int index) => playerHiddenPortrait.Remove(index);
    public void ClearHidenPortraitList() => playerHiddenPortrait.Clear();

    public void HidePlayerPortrait(int portraitIndex)
    {
        if (SaveManager.GetSavedData().savedGameValues.PlayerIsUnlock(portraitIndex)) return;
        AddHiddenPortrait(portraitIndex);
        ActivatePlayer(portraitIndex, false);
    }

    public void EnablePlayerPortrait(int playerIndex, bool active, bool refreshAfter)
    {
        RemoveHiddenPortrait(playerIndex);
        ActivatePlayer(playerIndex, active);
        if (refreshAfter) PlayerUIUpdate(true, true);
    }

    // ---- places to which things fly; null if there is no such place

    public static Transform GetPlayerPortraitWorldPos(int playerIndex) => Panel(playerIndex)?.portraitWorldPos;
    public static Transform GetPlayerPortraitUIPos(int playerIndex) => Panel(playerIndex) is { } panel && panel.portraitWorldPos != null ? panel.portrait.Transform : null;
    public static Transform GetScoreIconWorldPos(int playerIndex) => Panel(playerIndex)?.scoreIconWorldPos;

    public static void AddMoveToUIFX(SceneObject newFX)
    {
        if (instance == null) return;
        instance.moveToUIFXList.RemoveNull();
        instance.moveToUIFXList.AddUniqueList(newFX);
    }

    public void HideMoveToUIFX()
    {
        moveToUIFXList.RemoveNull();
        foreach (var effect in moveToUIFXList) PrefabPool.Release(effect);
        moveToUIFXList.Clear();
    }
}
