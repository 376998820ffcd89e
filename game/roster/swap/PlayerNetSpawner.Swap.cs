using RaskoToTavikLib;

// A slot changes its hero: one goes, and the other appears in his place and carries on his movement.
public partial class PlayerNetSpawner
{
    const float CameraMoveDelay = 1, LeastSpawningDelay = 0.5f; // when no living hero is left: the camera moves within this many seconds; the new hero appears after at least this many
    const float BlinkTime = 0.05f, NewHeroDelay = 0.5f;         // seconds that each blink lasts; seconds until `ChangePlayerAny` brings in the new hero

    static readonly Wait waitAnimOverride = Wait.Seconds(0.05f);

    /// Swaps the hero at once, where he stands.
    public static bool ChangePlayerTo(PlayerControllerCustom controller, int newIndex, bool forceEvenSameIndex, bool checkControlledControl) =>
        ChangePlayerTo(controller, newIndex, Vector2.Zero, 0, 0, -1, -1, forceEvenSameIndex, checkControlledControl);

    /// Returns false if there is no such hero, or if somebody plays him. If `newPos` is (0, 0), the new hero appears where the old one is.
    public static bool ChangePlayerTo(PlayerControllerCustom controller, int newIndex, Vector2 newPos, float invincibleTime, float spawningDelay,
        int overridePrefabPlayerType, int overrideSpawnPrefabId, bool forceEvenSameIndex, bool checkControlledControl)
    {
        if (EntryOf(newIndex) is null || GetHardWareFromPlayer(controller) is not { } slot) return false;
        if (GetPlayerTypePrefab(overridePrefabPlayerType != -1 ? overridePrefabPlayerType : newIndex, slot.index, ForceModeGetPlayerPrefab.None) == null) return false;
        if (!forceEvenSameIndex && PanelsBelongToHeroes && MyInstance.AtLeastOneRealPlayerAlreadyExist(newIndex)) return false;

        if (Same(newPos, Vector2.Zero)) newPos = controller.GetRigidPosition();
        if (!SpawnedPlayers.Exists(static hero => !IsGone(hero) && !hero.IsDead))
        {
            MoveCameraToGoodPlace(newPos.WithZ(0), true, CameraMoveDelay, true, true);
            spawningDelay = float.Max(spawningDelay, LeastSpawningDelay);
            OnPlayerRespawnToRespawnPath?.Invoke();
        }
        StatisticsManager.StopCharacterTimer(controller);
        if (spawningDelay > 0) controller.Run(DelayedChangePlayerTo(spawningDelay, controller, newIndex, newPos, invincibleTime, overridePrefabPlayerType, overrideSpawnPrefabId, checkControlledControl));
        else
        {
            var soulPos = controller.underworldSoul != null ? controller.underworldSoul.Transform.Position.Flat() : Vector2.Zero;
            EffectiveChangePlayerTo(controller, newIndex, newPos, invincibleTime, overridePrefabPlayerType, overrideSpawnPrefabId, checkControlledControl, soulPos);
        }
        PlayerUI.SetPlayerInfoVisibility(true, true);
        return true;
    }

    /// Whether a player already has this hero. Heroes who only stand in for a locked one don't count.
    public bool AtLeastOneRealPlayerAlreadyExist(int newIndex) =>
        SpawnedPlayers.Exists(hero => hero != null && hero.UniquePlayerPrefabID == newIndex && GetHardWareFromPlayer(hero) is not { additiveLockedPlayer: true });

    public static IEnumerator<Wait> DelayedChangePlayerTo(float delay, PlayerControllerCustom controller, int newIndex, Vector2 pos, float invincibleTime,
        int overridePrefabPlayerType, int overrideSpawnPrefabId, bool checkControlledControl)
    {
        yield return Wait.Seconds(delay);
        if (controller.IsDead) pos = Footing.Near(pos);         // others may have come back to the same place meanwhile
        EffectiveChangePlayerTo(controller, newIndex, pos, invincibleTime, overridePrefabPlayerType, overrideSpawnPrefabId, checkControlledControl, Vector2.Zero);
    }

    public static void EffectiveChangePlayerTo(PlayerControllerCustom controller, int newIndex, Vector2 pos, float invincibleTime,
        int overridePrefabPlayerType, int overrideSpawnPrefabId, bool checkControlledControl, Vector2 soulPos)
    {
        var slot = hardwareController[controller.playerIdInputs];
        bool wasGrounded = controller.IsGrounded;
        var movement = controller.IsDead ? null : ChangePlayerData.GetTransferData(controller);
        if (PlayerOverrideAnimationManager.singleton.Is(out var clips))
        {
            if (movement is null) clips.ReinitOverrideAnimForPlayerIndex(slot.index);
            else clips.UnAppplyOverrideAnimForIndex(slot.index);
        }
        // From the feet of a hero who leans, or hangs upside down as gravity turns, an upright one might reach into the floor or the ceiling.
        if (movement is not null && controller.LeansInAir) pos = FeetAround(pos + controller.Transform.Up.Flat() * Footing.Height / 2);
        controller.DisableBody();

        slot.playerprefabIndex = newIndex;
        Unspawn(slot);
        var hero = SpawnHero(slot, overridePrefabPlayerType != -1 ? overridePrefabPlayerType : newIndex, pos, overrideSpawnPrefabId);
        if (hero == null)
        {
            ResetHardwareRespawn(slot);
            return;
        }
        if (movement is not null)
        {
            ChangePlayerData.SetTransferData(hero, movement);
            hero.AnimatorPlay(wasGrounded ? "Idle" : "Fall");      // no entrance: the new hero carries on the movement of the old one
            MyInstance.Run(DelayedApplyOverrideAnimation(slot.index));
            bool awaitsSoul = IsRuleActive(SpecialRules.RuleType.SoulMode) && hero.underworldSoul == null; // a hero who already has his light would wrongly use this place when he next appears
            if (awaitsSoul && hero.onSpawnPlayer != null) hero.onSpawnPlayer.nextSoulPos = soulPos.WithZ(0);
        }
        ProtectHero(hero, invincibleTime);
        if (checkControlledControl) GiveEnemyTo(hero);
    }

    // Returns where the feet of an upright hero belong, given the middle of his body. He keeps clear of the floor and the ceiling.
    static Vector2 FeetAround(Vector2 middle)
    {
        const float Half = Footing.Height / 2;
        var feet = middle - Half * Footing.Up;
        for (int side = -1; side <= 1; side += 2)
            if (Physics.RayCast(middle, side * Footing.Up, Half, LayerMask.Of(Layers.Ground), out var hit, triggers: false)) feet -= side * (Half - hit.Distance) * Footing.Up;
        return feet;
    }

    public static IEnumerator<Wait> DelayedApplyOverrideAnimation(int playerIndex)
    {
        yield return waitAnimOverride;
        if (PlayerOverrideAnimationManager.singleton.Is(out var clips)) clips.AppplyOverrideAnimForIndex(playerIndex);
    }

    // The hero blinks while nothing can hurt him.
    static void ProtectHero(PlayerControllerCustom hero, float seconds)
    {
        string unseen = PixelShaderPresets.SpecialPresetToName(PixelShaderPresets.SpecialPreset.Invisible);
        if (seconds <= 0)
        {
            if (hero.pixelShaderPresetsComponent != null) hero.pixelShaderPresetsComponent.RemoveChanges(unseen);
            return;
        }
        hero.ProtectedUntil = Clock.Now + seconds;
        if (!IsRuleActive(SpecialRules.RuleType.SoulMode))
        {
            hero.InvincibleBonus();
            hero.CallLater(nameof(hero.UnBlockDamageReceiverChanges), seconds);
            hero.ActivateDamageReceiver(seconds + Clock.Step);
        }
        hero.Run(RaskoToTavikAnimation.IntermitentColors(hero.pixelShaderPresetsComponent, unseen, BlinkTime, BlinkTime, seconds, true));
    }

    /// Lets a new hero join in what the friend beside him does: ride, hang on a corner, or glide with his light.
    public static void ApplyFromOtherState(Custom2DController player, Custom2DController firstInSafePlace)
    {
        player.RigidB2D.Velocity = firstInSafePlace.GroundVelocity;      // or a ferry would run from under him
        if (!player.PlayerController.Is(out var hero) || !firstInSafePlace.PlayerController.Is(out var friend)) return;
        if (ChangePlayerData.CornerStateOf(friend) is { } corner) corner.SetOtherPlayerAttachedToSameCorner(hero);
        hero.TeleportPlayerTo(friend, true);
        ChangePlayerData.TransferGlideSoulTo(friend, hero);
    }

    /// Replaces the hero a moment later: by the slot's own hero if he is free, or else by any free one.
    /// Without `newPos`, the new hero drops in from above the old one.
    public static void ChangePlayerAny(PlayerControllerCustom controller, Vector2 newPos = default)
    {
        if (GetHardWareFromPlayer(controller) is not { } slot) return;
        int hero = EntryOf(slot.playerprefabIndex) is { Available: true } ? slot.playerprefabIndex : ChooseAvailablePlayerId();
        if (hero == -1) return;
        var left = controller.GetRigidPosition();
        if (Same(newPos, Vector2.Zero)) newPos = left + Vector2.UnitY * DropHeight;
        slot.playerprefabIndex = hero;
        UnspawnPlayer(slot.index);
        TavikUtility.RunAfter(() => { if (slot.activated && slot.spawnedPlayer == null && MayTake(hero, slot)) SpawnHero(slot, hero, newPos); }, NewHeroDelay);
        if (SpawnedPlayers.Count == 0) MoveCameraToGoodPlace(left.WithZ(0), true, CameraMoveDelay, true, true);
        PlayerUI.SetPlayerInfoVisibility(true, true);
    }

    /// Replaces each living hero where he stands, in the form that he must have now.
    public static void RespawnAllAlivePlayers()
    {
        if (CinematicManager.isInCinematic) CinematicManager.MakeAllPlayerVisibleAgain();
        else MyInstance.UpdatePlayerList(null);
        if (!ScenesLoader.LoadingFinished) return;
        foreach (var character in SpawnedPlayers.ToArray())
        {
            if (character == null || !character.PlayerController.Is(out var hero) || GetHardWareFromPlayer(hero) is not { } slot) continue;
            if (slot.additiveLockedPlayer) ChangePlayerTo(hero, slot.playerprefabIndex, Vector2.Zero, 0, 0, StandInHero, slot.playerprefabIndex, true, true);
            else ChangePlayerTo(hero, slot.playerprefabIndex, true, true);
        }
    }
}
