// Which characters are in the level, and who plays them.
public partial class PlayerNetSpawner
{
    const float RefreshInterval = 2;                            // seconds

    static readonly List<Custom2DController> spawnedPlayers = new(), spawnedPlayersAndDeadPlayers = new(), playedHeroes = new();
    static readonly List<PlayerControllerCustom> deadPlayers = new();
    static readonly List<DeadSoul> deadSouls = new();
    static readonly ReadOnlyView<Custom2DController> everybody = new(spawnedPlayersAndDeadPlayers);
    static readonly List<SceneObject> playerObjects = new();

    [NotStored] public readonly List<Custom2DController> playerControllers = new();
    float nextRefreshPlayerList;

    /// Rises whenever these lists may have changed. As long as it stays the same, nobody needs to count the heroes again.
    public static int RosterVersion { get; private set; }

    /// The living characters of all player slots, in the order of the slots.
    public static ReadOnlyView<Custom2DController> SpawnedPlayers { get; } = new(spawnedPlayers);

    /// The living characters that people play, not the computer.
    public static ReadOnlyView<Custom2DController> PlayedHeroes { get; } = new(playedHeroes);

    public static ReadOnlyView<Custom2DController> SpawnedPlayersAndDeadPlayers
    {
        get
        {
            if (spawnedPlayersAndDeadPlayers.Count < SpawnedPlayers.Count)
                foreach (var hero in SpawnedPlayers) spawnedPlayersAndDeadPlayers.AddUniqueList(hero);
            return everybody;
        }
    }

    /// Dead heroes that nobody has revived yet, even if their player carries on with another hero.
    public static ReadOnlyView<PlayerControllerCustom> DeadPlayers { get; } = new(deadPlayers);
    public static ReadOnlyView<DeadSoul> DeadSouls { get; } = new(deadSouls);
    public static List<Custom2DController> AiPlayersControllers { get; } = new();

    /// Enemies that wait for a hero to steer them. The second list also has beaten enemies that nobody has steered yet.
    public static List<Custom2DController> EmptyControlledControllers { get; } = new();
    public static List<Custom2DController> EmptyControlledAndWaitingControllableControllers { get; } = new();

    /// Adds a character to the lists until they are next filled from the level.
    public static void PutInPlay(Custom2DController character)
    {
        RosterVersion++;
        spawnedPlayers.AddUniqueList(character);
        spawnedPlayersAndDeadPlayers.AddUniqueList(character);
        if (!IsFriend(character)) playedHeroes.AddUniqueList(character);
    }

    public static void TakeOutOfPlay(Custom2DController character)
    {
        RosterVersion++;
        spawnedPlayers.Remove(character);
        playedHeroes.Remove(character);
        spawnedPlayersAndDeadPlayers.Remove(character);
    }

    public static void CountAsDead(PlayerControllerCustom hero) => deadPlayers.AddUniqueList(hero);
    public static void RemoveFromDead(PlayerControllerCustom hero) => deadPlayers.Remove(hero);
    public static void AddSoul(DeadSoul soul) => deadSouls.AddUniqueList(soul);
    public static void RemoveSoul(DeadSoul soul) => deadSouls.Remove(soul);

    public static void ClearDeadPlayers()
    {
        deadSouls.Clear();
        deadPlayers.Clear();
    }

    public Custom2DController GetFirstController() => playerControllers.Count > 0 ? playerControllers[0] : null;

    public static void CleanEmptyControlled()
    {
        EmptyControlledAndWaitingControllableControllers.RemoveAll(static enemy => IsGone(enemy) || !IsInState(enemy, StateNames.WaitForControl) && !IsInState(enemy, StateNames.Dead));
        EmptyControlledControllers.RemoveAll(static enemy => IsGone(enemy) || !IsInState(enemy, StateNames.WaitForControl));
    }

    public static void RemoveControllableBody(Custom2DController enemy)
    {
        EmptyControlledControllers.Remove(enemy);
        EmptyControlledAndWaitingControllableControllers.Remove(enemy);
    }

    static bool IsGone(Custom2DController character) => character == null || !character.Object.ActiveInHierarchy;
    static bool CanBeSteeredNow(Custom2DController character) => character.Ai2DController.Is(out var enemy) && enemy.CanBeCurrentlyControlledByPlayer;

    /// While this is true, players can't choose a hero.
    public bool AtLeastOnePlayerTryingToControlNpc() =>
        EmptyControlledAndWaitingControllableControllers.Exists(static enemy => !IsGone(enemy) && enemy.Ai2DController != null && !CanBeSteeredNow(enemy));

    void RefreshPlayerListIfDue()
    {
        if (nextRefreshPlayerList > 0)
        {
            nextRefreshPlayerList -= Clock.Delta;
            return;
        }
        nextRefreshPlayerList = RefreshInterval;
        UpdatePlayerList(null);
        PlayerUI.PlayerUIUpdate(false, false);
    }

    /// Fills the slots and lists again from the characters in the level.
    public void UpdatePlayerList(object param)
    {
        RosterVersion++;
        FindCharacters();
        foreach (var character in playerControllers)
            if (character.isTransformation) CopyInputFromHero(character);
        spawnedPlayers.Clear();
        spawnedPlayersAndDeadPlayers.Clear();
        playedHeroes.Clear();
        foreach (var slot in hardwareController) AddCharacterOf(slot);
        AiPlayersControllers.Clear();
        foreach (var character in playerControllers)
            if (character.GetIsPlayerIA()) AiPlayersControllers.Add(character);
        if (EnemiesManager.singleton.Is(out var enemies)) enemies.UpdatePlayerListAndFightZones(null);
        UpdateHardwareWithSavedSkin();
    }

    void FindCharacters()
    {
        playerControllers.Clear();
        EmptyControlledControllers.Clear();
        Scenes.FindTagged("Player", playerObjects);
        foreach (var each in playerObjects)
        {
            if (!each.Get<Custom2DController>().Is(out var character)) continue;
            if (IsInPlay(character)) playerControllers.Add(character);
            if (!character.isControlled || character.playerIdInputs != -1 || !IsInState(character, StateNames.WaitForControl)) continue;
            EmptyControlledControllers.Add(character);
            EmptyControlledAndWaitingControllableControllers.AddUniqueList(character);
        }
        playerObjects.Clear();
        EmptyControlledAndWaitingControllableControllers.RemoveAll(static enemy => enemy == null || CanBeSteeredNow(enemy) && !IsInState(enemy, StateNames.Dead));
    }

    static bool IsInPlay(Custom2DController character) => (character.Enabled || character.isPlayer)
        && (!character.Invisible || IsHiddenByCutscene(character))
        && (character.graphics == null || character.graphics.Active || character.WillControlNpc());

    static bool IsHiddenByCutscene(Custom2DController character) => CinematicManager.isInCinematic && !character.IsDead
        && !IsInState(character, StateNames.WaitForControl) && !IsInState(character, StateNames.Dead) && !IsInState(character, StateNames.WaitForTrigger);

    static void CopyInputFromHero(Custom2DController form)
    {
        if (form.PlayerController != null && form.PlayerController.transformationManager.Is(out var forms) && forms.gameObjects.Count > 0 && forms.gameObjects[0].Is(out var hero))
            form.UpdatePlayerInput(hero.Get<Custom2DController>().playerIdInputs);
    }

    void AddCharacterOf(HardwareControllerAndInfo slot)
    {
        slot.spawnedPlayer = null;
        foreach (var character in playerControllers)
        {
            if (character.playerIdInputs != slot.index) continue;
            slot.spawnedPlayer = character;
            slot.SetActive(true);
            if (!slot.additiveLockedPlayer) slot.playerprefabIndex = character.UniquePlayerPrefabID;
            spawnedPlayersAndDeadPlayers.Add(character);
            if (character.IsDead) return;
            spawnedPlayers.Add(character);
            if (!slot.isAI) playedHeroes.Add(character);
            return;
        }
    }

    public static void UpdateHardwareWithSavedSkin()
    {
        foreach (var hero in SpawnedPlayers)
            if (!hero.isControlled) hero.ChangeSkin(Save.GetSkinForCharacter(hero.UniquePlayerPrefabID), false, false);
    }
}
