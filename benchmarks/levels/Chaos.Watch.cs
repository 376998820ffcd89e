/// Checks that everybody who plays can still do something, and otherwise ends the run.
public static partial class Chaos
{
    const float HeldLimit = 12;                                 // seconds that a player may be without control; a foe's grip lets go of idle players after 10.4
    const float StillLimit = 30, GoneLimit = 30, AstrayLimit = 5; // seconds that a player may stand still despite presses, that a player may lack a body, and that a body may lack a player
    const float Scene = 60;                                     // seconds that a cutscene may take
    const float MovedDistance = 2;                              // units that count as a movement

    sealed class Watched
    {
        public float Held, Still, Gone;                         // seconds
        public Vector2 Place;
    }

    static float playTime;                                      // seconds of play, without the time in menus
    static float cutsceneTime;                                  // seconds that the current cutscene has taken

    static readonly Watched[] watched = [.. Enumerable.Range(0, Input.PlayerCount).Select(_ => new Watched())];
    static readonly Dictionary<Custom2DController, float> astray = [];

    static bool IsPlaySuspended => PauseManager.IsPaused || PlayerUI.IsInAdditionalMenu || PlayerUI.IsLoadingScreenUp || ScenesLoader.LoadingInProgress
        || !PlayerNetSpawner.canSpawnPlayer || PlayerNetSpawner.MyInstance is not { firstPlayersAlreadySpawned: true };

    static void WatchEverybody()
    {
        if (IsPlaySuspended) return;
        if (!CinematicManager.isInCinematic)
        {
            cutsceneTime = 0;
            WatchDuringPlay();
            return;
        }
        foreach (var one in watched) one.Held = one.Still = 0;
        if ((cutsceneTime += Tick) > Scene) throw new InvalidOperationException($"{Scenes.Active.Name}: a scene doesn't end: {string.Join("; ", PlayerNetSpawner.SpawnedPlayers.Select(Describe))}");
    }

    static void WatchDuringPlay()
    {
        playTime += Tick;
        foreach (var slot in PlayerNetSpawner.hardwareController) WatchSlot(slot, watched[slot.index]);
        WatchStrays();
    }

    static void WatchSlot(HardwareControllerAndInfo slot, Watched one)
    {
        if (!slot.activated || slot.isAI || slot.IsJoining)
        {
            (one.Held, one.Still, one.Gone) = (0, 0, 0);
            return;
        }
        if (!slot.HasLivingCharacter)
        {
            (one.Held, one.Still) = (0, 0);
            bool hasLight = slot.respawnInfo.deadSoul != null || PlayerNetSpawner.DeadSouls.Exists(soul => soul.deadController == slot.spawnedPlayer);
            one.Gone = hasLight || !slot.HasDevice ? 0 : one.Gone + Tick;
            if (one.Gone > GoneLimit) Stop(slot, "has had neither a body nor a light for", one.Gone);
            return;
        }
        one.Gone = 0;
        var hero = slot.spawnedPlayer;
        one.Held = hero.EnableInputs || MayLackInputs(hero) ? 0 : one.Held + Tick;
        if (one.Held > HeldLimit) Stop(slot, "has been without his buttons for", one.Held);
        var place = hero.GetPosition().Flat();
        if (Vector2.Distance(place, one.Place) > MovedDistance) (one.Place, one.Still) = (place, 0);
        else if (slot.Player.Pads.Count > 0) one.Still += Tick;
        if (one.Still > StillLimit) Stop(slot, "hasn't moved, whatever he pressed, for", one.Still);
    }

    // Heroes who may be without control: they ride a beast, are a light on a thread, or are carried by a friend.
    static bool MayLackInputs(Custom2DController hero) => hero is AI2DController || SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode)
        || hero.stateMachine.IsStateActive(StateNames.Control) || hero.stateMachine.IsStateActive(StateNames.Grabbed);

    static void WatchStrays()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayersAndDeadPlayers)
        {
            if (hero == null || hero.IsDead || PlayerNetSpawner.SlotOf(hero.playerIdInputs) is { activated: true } slot && slot.spawnedPlayer == hero) astray.Remove(hero);
            else if ((astray[hero] = astray.GetValueOrDefault(hero) + Tick) > AstrayLimit) throw new InvalidOperationException($"{Scenes.Active.Name}: nobody plays {Describe(hero)}");
        }
    }

    static void Stop(HardwareControllerAndInfo slot, string how, float seconds) =>
        throw new InvalidOperationException($"{Scenes.Active.Name}: player {slot.index + 1} {how} {seconds:0} s: {Describe(slot.spawnedPlayer)}");

    static string Describe(Custom2DController hero) => hero == null ? "no hero" : $"{hero.Name} at {hero.GetPosition().X:0},{hero.GetPosition().Y:0}, "
        + $"{string.Join(" ", hero.stateMachine.possibleTags.Where(hero.stateMachine.IsStateActive))}, showing {hero.Animator.State().Name}";
}
