// Each beaten hero leaves a soul. Friends revive him there, and checkpoints revive all heroes.
public partial class PlayerNetSpawner
{
    const float ReservationTime = 2;                            // seconds that a revived hero has to appear before the pool is checked for mistakes

    static void GiveSoulsToTheDead()
    {
        deadPlayers.RemoveAll(static hero => hero == null);
        if (!DeadSoulParam.singleton.Is(out var souls)) return;
        foreach (var hero in DeadPlayers)
        {
            if (HasSoul(hero)) continue;
            var place = PlayerCamera.IsInCamera(hero.GetPosition()) ? hero.GetCenterPosition() : CameraMiddle;
            var template = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Specific, souls.deadSoulAssetBundleName);
            if (PrefabPool.Instantiate(template, place with { Z = 0 }, Quaternion.Identity).Is(out var made) && made.Get<DeadSoul>().Is(out var soul)) soul.InitNotControllable(hero);
        }
    }

    static bool HasSoul(Custom2DController hero)
    {
        foreach (var soul in DeadSouls)
            if (soul.deadController == hero) return true;
        return false;
    }

    /// Returns null if that hero has no soul.
    public static DeadSoul SoulOf(int hero)
    {
        foreach (var soul in DeadSouls)
            if (soul.HeroIndex == hero) return soul;
        return null;
    }

    /// Revives all heroes, with full life.
    public static void ResurectEveryOne(Vector2 position)
    {
        foreach (var slot in hardwareController)
            if (slot.respawnInfo.deadSoul.Is(out var steered) && steered.userControllable) steered.ForceResurectThisDeadSoul();
        for (int hero = 0; hero < availablePlayers.Length; hero++)
        {
            RestoreLife(hero, 1);
            PlayerUI.UpdateLifeBar(1, hero, null);
        }
        foreach (var character in spawnedPlayersAndDeadPlayers)
            if (character != null && character.HealthManager != null) character.HealthManager.SetFullLife();
        foreach (var soul in DeadSouls.ToArray()) ResurectEmptyDeadSoul(soul);
        PlayerUI.SetPlayerInfoVisibility(true, false);
        deadPlayers.Clear();
    }

    /// Revives a hero with a share of his life. If he already has more, as from a lantern, he keeps that.
    public static void ResurectThis(int uniquePrefabId, HealthManager health)
    {
        if (EntryOf(uniquePrefabId) is not { } entry) return;
        float ratio = float.Max(DifficultyMode.GetLifeRatioOnResurrected(), LifeLeft(entry));
        RestoreLife(uniquePrefabId, ratio);
        PlayerUI.UpdateLifeBarInstant(ratio, uniquePrefabId, null);
        if (health != null) health.CurrentLife = health.maxLife * ratio;
    }

    // Returns 0 for a hero who has just been beaten, although his entry doesn't say so yet.
    static float LifeLeft(AvailablePlayer entry) => !entry.choosed ? entry.spawningInfo.lastLifeRatio
        : SlotOf(entry.controllerIndex) is { HasLivingCharacter: true } slot ? slot.spawnedPlayer.HealthManager.CurrentLifeRatio : 0;

    // A hero who had no life left can be chosen again, but has lost his power.
    static void RestoreLife(int hero, float lifeRatio)
    {
        var entry = availablePlayers[hero];
        bool wasOut = !entry.HasLife;
        if (wasOut || !entry.choosed || SlotOf(entry.controllerIndex) is { isAI: true, HasLivingCharacter: false }) entry.Free();      // last case: the computer played this hero, who was beaten
        entry.spawningInfo.Reset(!wasOut, lifeRatio);
        if (wasOut) PlayerUI.UpdatePowerUpBar(0, hero);
        PlayerUI.SetPlayerDead(hero, false);
    }

    /// Revives the soul's hero beside a friend. The player `hardwareID` then plays him.
    public static void ResurectDeadSoulAndPlayer(int hardwareID)
    {
        if (SlotOf(hardwareID) is not { } slot || !slot.respawnInfo.deadSoul.Is(out var soul)) return;
        slot.respawnInfo.deadSoul = null;
        if (SpawnedPlayers.Count == 0)
        {
            ResurectEmptyDeadSoul(soul);
            return;
        }
        slot.respawnInfo.choosePlayerIndex = soul.HeroIndex;
        ReleaseThisPlayer(soul.HeroIndex);
        Reserve(soul.HeroIndex, slot, ReservationTime);
        ConfirmChoice(slot);
        RosterEffects.SendEffectToPortrait(RosterEffects.EffectNames.uiResurectPlayerFx, soul.Transform.Position, soul.HeroIndex, PlayerUI.GetColorOfPlayer(slot.index));
        soul.Release();
        if (FindSafeFriend().Is(out var friend)) ReturnBeside(friend, slot);        // if no friend stands safely, the hero returns as soon as one has landed
    }

    /// Removes the soul of a hero who already has his life back. Any player may then choose him.
    public static void ResurectEmptyDeadSoul(DeadSoul soul)
    {
        ReleaseUnlessTaken(soul.HeroIndex);
        Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        RosterEffects.SendEffectToPortrait(RosterEffects.EffectNames.uiResurectPlayerFx, soul.Transform.Position, soul.UI_ID, Param.neutralColor);
        soul.Release();
    }
}
