/// One of the four player slots.
public class HardwareControllerAndInfo
{
    public int index;                           // number of this slot and of its player
    public PlayerSubType playerSubTypeIndex;
    public int playerprefabIndex;               // the hero played here, or chosen last
    public Custom2DController spawnedPlayer;    // this player's hero; a beaten hero stays in this field until the player has another
    public RespawnInfo respawnInfo = new();
    public StatisticsManager.PerMapStatistics perMapStatistics = new();
    public bool additiveLockedPlayer;           // no unlocked hero was left, so this player has a stand-in for a locked one
    public int firstChooseIndex = -1;           // the hero on offer while the player joins
    public DevicesAtHand devicesAtHand = new();
    public float heldToLeaveFor;                // seconds for which the player has held the button that leaves the game; pauses and cutscenes don't count
    public bool hasLeft;                        // the player left this level, and the device waits for his return
    public float untouchedFor;                  // seconds of play since its devices were last touched
    public bool isAI;                           // a friend played by the computer
    public bool gaveUpHero;                     // this friend left to free a hero for a player, and comes back at the next start of a level

    /// Whether its player has joined.
    public bool activated { get; private set; }

    public InputPlayer Player => Input.Players[index];
    public bool HasLivingCharacter => spawnedPlayer != null && !spawnedPlayer.IsDead;
    public bool IsJoining => respawnInfo.firstSpawnRoutine.IsRunning;
    public bool HasDevice => Player.Pads.Count > 0 || Player.HasKeyboard || devicesAtHand.LastSteeringDevice is TouchControls;

    /// Whether one of its devices is pressed or moved in this frame.
    public bool IsTouched => Player.Devices.Exists(static device => device.IsBeingUsed);

    public void SetActive(bool active)
    {
        if (active == activated) return;
        (activated, hasLeft, gaveUpHero, untouchedFor) = (active, false, false, 0);
        PlayerNetSpawner.OnActivatedHardwareChanged?.Invoke();
    }
}

/// How far a player is on the way back into the level.
public class RespawnInfo
{
    public Routine firstSpawnRoutine;           // runs while the player joins
    public bool willRespawnSoon;                // the player has chosen a hero, who will appear as soon as there is a place for him
    public bool nothingToDoNext;                // the hero is on the way, or the game is over
    public int choosePlayerIndex = -1;
    public int tappedHero = -1;                 // the hero whose portrait the beaten player has tapped, to come back with him as soon as possible; -1 for none
    public float timeSinceLastStickMoveChooseNextPlayer, timeSinceDead;
    public float timeWaitingForFriend;          // seconds of waiting for a friend to stand safely
    public bool soundEventDone;
    public DeadSoul deadSoul;                   // the soul that the player steers while no hero is left
}
