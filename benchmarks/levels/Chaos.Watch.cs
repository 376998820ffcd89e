/// Checks that everybody who plays can still do something, and otherwise ends the run.
public static partial class Chaos
{
    const float BlockedLimit = 12;                                      // seconds that a player may be without control; a foe's grip lets go of idle players after 10.4
    const float StillLimit = 30, MissingLimit = 30, AstrayLimit = 5;    // seconds allowed for a player who stands still; for a player without a body; for a body without a player
    const float Scene = 60;                                             // seconds that a cutscene may take
    const float MovedDistance = 2;                                      // units that count as a movement

    sealed class WatchedSlot
    {
        public float BlockedTime, StillTime, MissingTime;       // seconds
        public Vector2 Place;
    }

    static float playTime;                                      // seconds of play, without the time in menus
    static float cutsceneTime;                                  // seconds that the current cutscene has taken

    static readonly WatchedSlot[] watchedSlots = [.. Enumerable.Range(0, Input.PlayerCount).Select(_ => new WatchedSlot())];
    static readonly Dictionary<Custom2DController, float> astray = [];

    static bool IsPlaySuspended => PauseManager.IsPaused || PlayerUI.IsInAdditionalMenu || PlayerUI.IsLoadingScreenUp || ScenesLoader.LoadingInProgress
        || !PlayerNetSpawner.canSpawnPlayer || PlayerNetSpawner.MyInstance is not { firstPlayersAlreadySpawned: true };

    static void CheckNobodyIsStuck()
    {
        if (IsPlaySuspended) return;
        if (!CinematicManager.isInCinematic)
        {
            cutsceneTime = 0;
            WatchSlots();
            return;
        }
        foreach (var one in watchedSlots) one.BlockedTime = one.StillTime = 0;
        if ((cutsceneTime += Tick) > Scene) throw new InvalidOperationException($"{Scenes.Active.Name}: a scene doesn't end: {string.Join("; ", PlayerNetSpawner.SpawnedPlayers.Select(Describe))}");
    }

    static void WatchSlots()
    {
        playTime += Tick;
        foreach (var slot in PlayerNetSpawner.hardwareController) WatchSlot(slot, watchedSlots[slot.index]);
        WatchStrays();
    }

    static void WatchSlot(HardwareControllerAndInfo slot, WatchedSlot one)
    {
        if (!slot.activated || slot.isAI || slot.IsJoining)
        {
            (one.BlockedTime, one.StillTime, one.MissingTime) = (0, 0, 0);
            return;
        }
        if (!slot.HasLivingCharacter)
        {
            (one.BlockedTime, one.StillTime) = (0, 0);
            bool hasLight = slot.respawnInfo.deadSoul != null || PlayerNetSpawner.DeadSouls.Exists(soul => soul.deadController == slot.spawnedPlayer);
            one.MissingTime = hasLight || !slot.HasDevice ? 0 : one.MissingTime + Tick;
            if (one.MissingTime > MissingLimit) Stop(slot, "has had neither a body nor a light for", one.MissingTime);
            return;
        }
        one.MissingTime = 0;
        var hero = slot.spawnedPlayer;
        one.BlockedTime = hero.EnableInputs || MayLackInputs(hero) ? 0 : one.BlockedTime + Tick;
        if (one.BlockedTime > BlockedLimit) Stop(slot, "has been without his buttons for", one.BlockedTime);
        var place = hero.GetPosition().Flat();
        if (Vector2.Distance(place, one.Place) > MovedDistance) (one.Place, one.StillTime) = (place, 0);
        else if (slot.Player.Pads.Count > 0) one.StillTime += Tick;
        if (one.StillTime > StillLimit) Stop(slot, "hasn't moved, whatever he pressed, for", one.StillTime);
    }

    // Heroes may be without control while they ride a beast, hang from a light in the underworld, or are carried by a friend.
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

    static string Describe(Custom2DController hero) => hero == null ? "no hero" : $"{hero.Name} at {Bot.PlaceOf(hero).X:0},{Bot.PlaceOf(hero).Y:0}, "
        + $"{string.Join(" ", hero.stateMachine.possibleTags.Where(hero.stateMachine.IsStateActive))}, showing {hero.Animator.State().Name}";
}
