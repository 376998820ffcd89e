// The templates of heroes, one for each form of a hero. A level loads only those that it needs.
public partial class PlayerNetSpawner
{
    [NotStored] public PlayerAndPrefabs[] currentPlayersPrefabs = [];

    static bool PanelsBelongToHeroes => GlobalGameplayManager.singleton.Is(out var manager) && manager.IsPlayerUIDeterminedByPrefab();

    public static bool AreHeroesInChildForm => TemplatesOf(0) is { overridePlayerSubTypeIndex: PlayerSubType.Child };

    static PlayerAndPrefabs TemplatesOf(int hero) => MyInstance.Is(out var roster) && (uint)hero < roster.currentPlayersPrefabs.Length ? roster.currentPlayersPrefabs[hero] : null;
    static PlayerAndPrefabs.PlayerPrefab FormOf(int hero, PlayerSubType type) => TemplatesOf(hero)?.prefabs.FirstOrDefault(form => form.subType == type);

    /// Returns null if the hero has no such form.
    public static SceneObject GetPlayerTypePrefab(int playerTypeIndex, int hardwareIndex, ForceModeGetPlayerPrefab forceMode)
    {
        if (TemplatesOf(playerTypeIndex) is not { } hero) return null;
        bool heroSays = forceMode == ForceModeGetPlayerPrefab.Prefab || forceMode == ForceModeGetPlayerPrefab.None && PanelsBelongToHeroes;
        return GetPlayerPrefabOfType(playerTypeIndex, hardwareIndex, heroSays ? hero.overridePlayerSubTypeIndex : hardwareController[hardwareIndex].playerSubTypeIndex, forceMode);
    }

    public static SceneObject GetPlayerPrefabOfType(int playerTypeIndex, int hardwareIndex, PlayerSubType playerType, ForceModeGetPlayerPrefab forceMode) =>
        FormOf(playerTypeIndex, playerType)?.LoadNow();

    /// Loads the templates of the heroes' forms that a level needs, and frees the others.
    public static void SwitchToPlayersType(PlayerSubType type)
    {
        if (!MyInstance.Is(out var roster)) return;
        if (type == PlayerSubType.Both)
        {
            roster.LoadAllPlayersType(PlayerSubType.Child);
            roster.LoadAllNormalPlayersAnimators();
            return;
        }
        roster.UnloadAllPlayersOtherThanType(type == PlayerSubType.None ? PlayerSubType.Normal : type);
        if (type != PlayerSubType.None) roster.LoadAllPlayersType(type);
    }

    public void LoadAllNormalPlayersAnimators() => LoadAllPlayersType(PlayerSubType.Normal);
    public void LoadAllPlayersType(PlayerSubType type) => Forms(each => each == type).ForEach(static form => form.Load());
    public void UnloadAllPlayersType(PlayerSubType type) => Forms(each => each == type).ForEach(static form => form.Unload());
    public void UnloadAllPlayersOtherThanType(PlayerSubType type) => Forms(each => each != type).ForEach(static form => form.Unload());

    List<PlayerAndPrefabs.PlayerPrefab> Forms(Func<PlayerSubType, bool> wanted) =>
        [.. defaultPlayers.SelectMany(static hero => hero.prefabs).Where(form => wanted(form.subType))];

    /// Returns the hero's number. If the type names several heroes or none, returns 0, the first hero.
    public int PlayerTypeToIndex(PlayerPrefabType playerType) =>
        playerType is > 0 and <= PlayerPrefabType.VozeruRari && int.IsPow2((int)playerType) ? int.Log2((int)playerType) : 0;

    public void ChangeCurrentPlayerPrefabs(PlayerPrefabType playerType, PlayerSubType playerSubtype, SceneObject newPrefab)
    {
        int hero = PlayerTypeToIndex(playerType);
        if (playerType >= 0 && FormOf(hero, playerSubtype) is { } form) form.prefab = newPrefab;
        if (PanelsBelongToHeroes && newPrefab != null && newPrefab.Get<Custom2DController>().Is(out var character)) ShowPortraits(character, hero, true);
    }

    public static void UpdateAllPlayerPortraits()
    {
        for (int hero = 0; TemplatesOf(hero) is not null; hero++)
            if (GetPlayerTypePrefab(hero, hero, ForceModeGetPlayerPrefab.None).Is(out var template) && template.Get<Custom2DController>().Is(out var character))
                ShowPortraits(character, hero, false);
    }

    static void ShowPortraits(Custom2DController character, int panel, bool forGood)
    {
        PlayerUI.UpdatePortraitSprite(character.UIspritePortrait, panel, forGood);
        PlayerUI.UpdateDeadPortraitAndAltLifeBarSprite(character.UIspriteDead, panel, forGood);
    }

    public static int GetMaxSkinCount(HardwareControllerAndInfo hardware) =>
        GetPlayerTypePrefab(hardware.playerprefabIndex, hardware.index, ForceModeGetPlayerPrefab.Hardware).Is(out var template)
        && template.Get<Custom2DController>().Is(out var hero) ? hero.allSkinData.Length : 0;

    /// If another player has the same hero, no skin is free.
    public static bool CheckAvailableSkin(int playerprefabIndex, PlayerSubType playerSubTypeIndex, int skinID, int myPlayerIndex) =>
        !ActiveHardwareController.Exists(slot => slot.index != myPlayerIndex && slot.playerprefabIndex == playerprefabIndex && slot.playerSubTypeIndex == playerSubTypeIndex);
}
