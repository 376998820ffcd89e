/// One of the four places for players.
public class HardwareControllerAndInfo
{
    public int index;                           // its own, and its player's
    public PlayerSubType playerSubTypeIndex;
    public int playerprefabIndex;               // the hero that it plays, or chose last
    public Custom2DController spawnedPlayer;    // a dead one stays until another comes
    public RespawnInfo respawnInfo = new();
    public StatisticsManager.PerMapStatistics perMapStatistics = new();
    public bool additiveLockedPlayer;           // no hero was left for it but one who is locked here
    public int firstChooseIndex = -1;           // the hero on offer while it joins
    public DevicesAtHand atHand = new();
    public bool wishedToLeave;                  // in the last frame
    public bool hasLeft;                        // in this level, with a device that waits for its player
    public float untouchedFor;                  // seconds of play in which its devices lay about
    public bool isAI;                           // a friend whom the computer plays
    public bool gaveUpHero;                     // such a friend went home to free his hero, and comes back with the next start

    /// Its player has joined.
    public bool activated { get; private set; }

    public InputPlayer Player => Input.Players[index];
    public bool HasLivingCharacter => spawnedPlayer != null && !spawnedPlayer.IsDead;
    public bool IsJoining => respawnInfo.firstSpawnRoutine.IsRunning;
    public bool HasDevice => Player.Pads.Count > 0 || Player.HasKeyboard;

    /// Something that lies there is pressed or moved.
    public bool IsTouched => Player.Devices.Exists(static device => device.IsUsed);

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
    public Routine firstSpawnRoutine;           // while he joins
    public bool willRespawnSoon;                // he has chosen, and waits for a place
    public bool nothingToDoNext;                // his hero is on his way, or the game is over
    public int choosePlayerIndex = -1;
    public float timeSinceLastStickMoveChooseNextPlayer, timeSinceDead;
    public float waitsForFriend;                // seconds in which none of them has stood safely
    public bool soundEventDone;
    public DeadSoul deadSoul;                   // that he steers while no hero is left for him
}
