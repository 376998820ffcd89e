// Brings a hero into the level for a slot, or takes him out.
public partial class PlayerNetSpawner
{
    const float SpawnMessageDelay = 0.1f, MissingHeroCheckDelay = 0.5f, DuplicateHeroCheckDelay = 0.25f; // seconds after a spawn: message `PlayerSpawned`; pool check; check for two of the same hero

    /// Brings in the first free hero. If the position is the origin, he appears beside the first hero who is there. Returns null if no hero came.
    public static SceneObject SpawnPlayer(int id, Vector3 overridePos)
    {
        int hero = ChooseAvailablePlayerId();
        if (IsPlayerSpawned(id) || hero == -1) return null;
        if (Same(overridePos, Vector3.Zero))
        {
            if (SpawnedPlayersAndDeadPlayers.Count == 0)
            {
                if (MyInstance.LoadPlayer() == null) LoadLastCheckPoint();
                return null;
            }
            overridePos = Footing.Beside(SpawnedPlayers.Count > 0 ? SpawnedPlayers[0] : SpawnedPlayersAndDeadPlayers[0]).WithZ(0);
        }
        return SpawnPlayer(null, overridePos, id, -1, true, true);
    }

    static PlayerControllerCustom SpawnHero(HardwareControllerAndInfo slot, int hero, Vector2 place, int overridePrefabId = -1) =>
        GetPlayerTypePrefab(hero, slot.index, ForceModeGetPlayerPrefab.None).Is(out var template)
        && SpawnPlayer(template, place.WithZ(0), slot.index, overridePrefabId, true, true).Is(out var made) ? made.GetBelow<PlayerControllerCustom>() : null;

    /// Without a `prefab`, brings in the first free hero. If no slot has the number `id`, the hero goes to the first slot that has no hero yet.
    /// With `overridePrefabId`, the hero counts as the hero with that number, whatever he looks like.
    public static SceneObject SpawnPlayer(SceneObject prefab, Vector3 position, int id, int overridePrefabId, bool spawnFx, bool updateUI)
    {
        if ((SlotOf(id) ?? Array.Find(hardwareController, static each => each.spawnedPlayer == null)) is not { } slot) return null;
        if (prefab == null) prefab = GetPlayerTypePrefab(ChooseAvailablePlayerId(), slot.index, ForceModeGetPlayerPrefab.None);
        if (prefab == null) return null;
        int index = overridePrefabId != -1 ? overridePrefabId : prefab.GetBelow<PlayerControllerCustom>(true).uniquePlayerPrefabID;
        RemoveBodyOf(index);

        position.Z = 0;
        var rotation = Footing.Up.Y < 0 ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI) : Quaternion.Identity;
        var made = Param.poolPlayers ? PrefabPool.Instantiate(prefab, position, rotation) : Copy(prefab, position, rotation);
        var hero = made.GetBelow<PlayerControllerCustom>();
        if (made.Get<PrefabPool.PooledObject>() == null) hero.ResetAll();               // a pool does this for its heroes
        hero.UniquePlayerPrefabID = index;
        AssignPlayer(hero, slot);
        PlayerSpawned(hero, slot.index, overridePrefabId);
        ShowOnPanel(hero, index);
        if (spawnFx) InstanciateSpawnFX(position.Flat(), hero);

        Reserve(index, slot, MissingHeroCheckDelay);
        slot.SetActive(true);
        (slot.spawnedPlayer, slot.playerprefabIndex) = (hero, index);
        if (slot.index == 0 && !slot.additiveLockedPlayer) GameOption.LastPlayedHero = index;
        ResetHardwareRespawn(slot);
        hero.ChangeSkin(Save.GetSkinForCharacter(index), true, false);
        EventManager.SendDelayedMessage(CustomMessage.PlayerSpawned, SpawnMessageDelay);
        if (updateUI) PlayerUI.PlayerUIUpdate(false, true);
        MyInstance.timeWhithoutSameIdCheck = DuplicateHeroCheckDelay;
        StatisticsManager.StartCharacterTimer(hero);
        if (hero.Get<OnSpawnPlayer>().Is(out var setUp)) setUp.LoadSpawningInfo();      // only now are the hero and his player known
        return made;
    }

    // Another player may take a revived hero while the hero's old body still belongs to the player who had him before.
    static void RemoveBodyOf(int hero)
    {
        foreach (var slot in hardwareController)
        {
            if (slot.spawnedPlayer == null || !slot.spawnedPlayer.IsDead || slot.spawnedPlayer.UniquePlayerPrefabID != hero) continue;
            EffectiveDestroyPlayer(slot.spawnedPlayer);
            slot.respawnInfo.nothingToDoNext = false;           // lets the player who had this body choose a hero again, or he would wait for ever
            return;
        }
    }

    public static void PlayerSpawned(Custom2DController controller, int id, int overridePrefabId)
    {
        if (id < 0 || controller == null) return;
        controller.UpdatePlayerInput(id);
        PlayerUI.SetPlayerChoosed(overridePrefabId != -1 ? overridePrefabId : controller.GetIdPlayerUI_ID(), true, id);
        EventManager.SendMessage(controller, CustomMessage.PlayerSpawned);
    }

    static void ShowOnPanel(Custom2DController hero, int index)
    {
        PlayerUI.ReinitNotChoosedPlayers();
        if (PanelsBelongToHeroes) ShowPortraits(hero, index, false);
        HideFullPower(hero);
    }

    static void HideFullPower(Custom2DController hero)
    {
        if (hero.FightP != null) hero.FightP.wasFullMana = false;
        PlayerUI.NotFullManaFx(hero.GetIdPlayerUI_ID());
    }

    public static void InstanciateSpawnFX(Vector2 fxPos, Custom2DController controller)
    {
        if (MyInstance != null && controller != null) RosterEffects.Show(MyInstance.fxOnSpawnPlayer, fxPos, PlayerUI.GetColorOfPlayer(controller.playerIdInputs));
    }

    /// Hands this hero an enemy that waits to be steered.
    static void GiveEnemyTo(PlayerControllerCustom hero)
    {
        if (!IsRuleActive(SpecialRules.RuleType.NoControlledOnRespawn)) hero.EmptyControlledHandling();
    }

    // ---- going

    public static void UnspawnAllPlayers()
    {
        for (int id = 0; id < SlotCount; id++)
        {
            try { UnspawnPlayer(id); }
            catch (Exception error) { TavikDebug.LogNetworkError(error.Message); }
        }
    }

    /// Puts the hero back into the pool and remembers his life and power.
    public static void UnspawnPlayer(int id)
    {
        if (!IsPlayerSpawned(id)) return;
        if (PlayerOverrideAnimationManager.singleton.Is(out var clips)) clips.ReinitOverrideAnimForPlayerIndex(id, null);
        Unspawn(hardwareController[id]);
    }

    // The slot keeps the animations that a level has given it, for its next hero.
    static void Unspawn(HardwareControllerAndInfo slot)
    {
        if (slot.spawnedPlayer == null) return;
        var character = RestoreHero(slot);
        if (character.isPlayer) MakeHeroChoosable(character, slot);
        EffectiveDestroyPlayer(character);
        slot.spawnedPlayer = null;
    }

    // Ends whatever stands in for the hero (a form, an enemy that he steers, himself as a child) and returns his own body.
    static Custom2DController RestoreHero(HardwareControllerAndInfo slot)
    {
        var character = slot.spawnedPlayer.LeaveTransformation();
        if (character.stateMachine is ControlledStateMachine steered && steered.playerController.Is(out var rider))
        {
            if (rider.isInControlledBonus) rider.Run(rider.EffectiveEndOfControlBonus(character, true));
            else steered.TransitionTo(StateNames.WaitForControl);
            character = rider;
        }
        if (slot.playerSubTypeIndex != PlayerSubType.Child || !character.ControllingPlayer.Is(out var grown)) return character;
        grown.SwitchToNormalController(false);
        return grown;
    }

    static void MakeHeroChoosable(Custom2DController hero, HardwareControllerAndInfo slot)
    {
        PlayerUI.SetPlayerChoosed(hero.GetIdPlayerUI_ID(), false, slot.index);
        HideFullPower(hero);
        if (EntryOf(hero.UniquePlayerPrefabID) is not { } entry) return;
        if (!entry.choosed || entry.controllerIndex == slot.index) entry.Free();        // a revived hero may already belong to another player, and must stay with that player
        if (hero.IsDead || hero.HealthManager == null) return;
        entry.spawningInfo.lastLifeRatio = hero.HealthManager.CurrentLifeRatio;
        if (hero.FightP != null) entry.spawningInfo.lastPowerUpRatio = hero.FightP.CurrentPowerUpRessourceRatio;
    }

    public static void EffectiveDestroyPlayer(Custom2DController toDestroy)
    {
        if (toDestroy == null) return;
        toDestroy = toDestroy.LeaveTransformation();
        var slot = GetHardWareFromPlayer(toDestroy);
        toDestroy.Invisible = true;
        TakeOutOfPlay(toDestroy);
        if (Param.poolPlayers) PrefabPool.Release(toDestroy.Object);
        else
        {
            if (toDestroy.PlayerController != null) CompleteDestroy(toDestroy);
            toDestroy.UnspawnRelated();
        }
        if (slot is not null && slot.spawnedPlayer == toDestroy) slot.spawnedPlayer = null;
    }

    /// Destroys a character with everything that follows it about.
    public static void CompleteDestroy(Custom2DController controller)
    {
        if (controller.PlayerController.Is(out var hero))
        {
            if (hero.capeGameObject != null) TavikGameObject.Destroy(hero.capeGameObject.Transform.Root.Object);
            if (hero.transformationManager != null) TavikGameObject.Destroy(hero.transformationManager.Object);
        }
        foreach (var shadow in controller.shadows)
            if (shadow != null) TavikGameObject.Destroy(shadow.Object);
        if (controller.fluidEffectorGameObject != null) TavikGameObject.Destroy(controller.fluidEffectorGameObject);
        TavikGameObject.Destroy(controller.Object);
    }
}
