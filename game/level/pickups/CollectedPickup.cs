using static CollectibleData;

/// Remembers what a pickup was when it was touched, and handles what follows over the next frames.
/// The pickup itself goes back to its pool at once, and may soon be in use as another pickup.
sealed class CollectedPickup(CoinCollectible pickup, Custom2DController hero, bool wasKnown)
{
    const float HintTime = 5, QuietTime = 8, LandingTime = 1.5f; // seconds that a hint is shown; seconds without hints before it; seconds that it can wait for a good moment

    readonly string map = AdventureBehavior.LevelName, sound = pickup.pickScrollSound;
    readonly int index = pickup.Index, worth = pickup.realValue, batchSize = pickup.BatchSize;
    readonly CollectibleType type = pickup.RecordType;
    readonly SizeInfo size = pickup.Size;
    readonly Custom2DController hero = hero;
    readonly Custom2DController finder = hero != null && hero.stateMachine is ControlledStateMachine beast ? beast.playerController : hero;     // the hero, or the rider if a beast took the pickup

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;
    static GlobalGameParam Tuning => GlobalGameParam.singleton;
    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;
    static PlayerUI Hud => PlayerUI.Current;

    /// Returns the entry of a pickup in the current level, or null if the catalogue doesn't have it.
    public static CollectibleData FindRecord(int index, CollectibleType type) =>
        GlobalParam.CollectibleList.Is(out var list) ? list.GetCollectible(AdventureBehavior.LevelName, index, type) : null;

    /// Does one step in each frame, so that a row of pips never makes a frame long.
    public IEnumerator<Wait> Collect()
    {
        yield return Wait.NextFrame;
        if (type == CollectibleType.Coin && hero != null) CountCoin();
        yield return Wait.NextFrame;
        if (type == CollectibleType.Key) Sound();
        else if (type == CollectibleType.Coin && Hud != null) Hud.SetCollectibleInfoVisibility(true, false);
        yield return Wait.NextFrame;
        if (!wasKnown) SavePickup();
    }

    void CountCoin()
    {
        if (Adventure == null || Adventure.CoinsAlreadyCollected(index)) return;
        StatisticsManager.CoinsCollected(finder, worth);
        Adventure.AddCoinCollectible(index, finder, size, wasKnown);
    }

    void Sound() => Audio.Fire(sound, hero != null ? hero.Object : null);

    void SavePickup()
    {
        if (!GlobalParam.CollectibleList.Is(out var list) || list.GetCollectible(map, index, type) is null)
        {
            TavikDebug.DebugLog($"Coin collectible null for : {map}_{index:00}_{type}");
            if (type == CollectibleType.Scroll) Sound();
            return;
        }
        var saved = SaveManager.GetSavedData().collectibleSaveData;
        if (saved.IsCollected(list.GetCollectible(map, index, type))) return;               // another pickup with the same number was found before
        saved.SetCollected(map, index, type, false);
        if (type == CollectibleType.Key) SaveKey();
        else if (type == CollectibleType.Scroll) SaveScroll();
        else SaveCoin();
        if (type == CollectibleType.Coin) SaveManager.SaveSoon();
        else SaveManager.SaveTypeSave();
    }

    void SaveKey()
    {
        Sound();
        CountKey(hero);
        if ((Save.alreadyDisplayedKeyTutorial || !TryExplainPickups(otherwise: static () => Hud.DisplayKeyUnlock())) && Hud != null) Hud.DisplayKeyUnlock();
    }

    /// Gives the players a key of this level without a pickup, unless they already have it.
    public static void AwardKey(int index)
    {
        var saved = SaveManager.GetSavedData().collectibleSaveData;
        if (FindRecord(index, CollectibleType.Key) is not { } key || saved.IsCollected(key)) return;
        saved.SetCollected(AdventureBehavior.LevelName, index, CollectibleType.Key, false);
        CountKey(null);
        SaveManager.SaveTypeSave();
        if (Hud != null) Hud.DisplayKeyUnlock();
    }

    static void CountKey(Custom2DController finder)
    {
        int total = Save.GetTotalKeyCount, unspent = Save.GetAvalaibleKeysCount();
        Save.AddCollectedKeys(1);
        if (Adventure != null) Adventure.AddKeyCollectible();
        if (Hud != null) Hud.ShowFoundKey();
        AchievementManager.Check(AchievementName.AllKeys, finder);
        Save.needToDisplayNewSkillNotification |= NextSkillCosts.Any(cost => CrossesMark(cost, unspent, 1));
        Save.needToDisplaySkillTutorial |= !IsDemoMode && CrossesMark(Tuning.tutoriallKeyCount, total, 1);
    }

    void SaveScroll()
    {
        if (Adventure != null) Adventure.AddScrollCollectible();
        Save.needToDisplayNewScrollNotification = true;
        Sound();
        if (Hud != null) Hud.DisplayScrollUnlock();
    }

    void SaveCoin()
    {
        int total = Save.coinsCount, worth = this.worth * batchSize;
        Save.AddCollectedCoins(worth);
        AchievementManager.Check(AchievementName.PickUp100Coins, hero);
        AchievementManager.Check(AchievementName.ThousandCoins, hero);
        Save.needToDisplaySkinTutorial |= !IsDemoMode && CrossesMark(Tuning.tutorialCoinCount, total, worth);
        TryExplainPickups();
        Save.needToDisplayNewSkinNotification |= GlobalParam.BuyableList.Is(out var shop)
            && shop.All.Any(skin => CrossesMark(skin.cost, total, worth) && !SaveManager.GetSavedData().buyableSaveData.IsUnlocked(skin.UniqueName));
    }

    static bool IsDemoMode => GlobalSettingsInfo.singleton.Is(out var settings) && settings.demoMode;

    static bool CrossesMark(int mark, int before, int gain) => before < mark && mark <= before + gain;

    /// The cost of each skill that isn't learned yet, and of the next upgrade of each learned one.
    static IEnumerable<int> NextSkillCosts
    {
        get
        {
            if (!GlobalParam.SkillList.Is(out var list)) yield break;
            foreach (var skill in list.SkillToUnlock)
            {
                int next = SkillList.GetSkillUpgradeLevel(skill.skillType) + 1;
                if (next == 0 || skill is PowerUpSkill power && next <= power.updateData.Length) yield return skill.GetSkillCost(next);
            }
        }
    }

    const float KeyRange = 40;                      // units: heroes this close to a key are busy getting it, so no explanation is shown

    // A good moment: all heroes stand on the ground and aren't near a key, and neither foes nor vanishing ground are on screen.
    static bool IsTimeToRead => PlayerNetSpawner.SpawnedPlayers is { Count: > 0 } heroes && heroes.TrueForAll(static hero => hero != null && !hero.IsDead && hero.IsGrounded)
        && !ThingsPlayersWatch.IsAnyOnScreen && !ThingsPlayersWatch.VanishingGround.Exists(static ground => PlayerCamera.IsInCamera(ground.Position))
        && !Scenes.FindAll<CoinCollectible>().Any(static find => find.type == CoinCollectible.CollectibleType.Key && IsNear(find.Transform.Position));

    static bool IsNear(Vector3 place) => PlayerNetSpawner.SpawnedPlayers.Exists(hero => hero != null && Vector3.Distance(hero.GetPosition(), place) < KeyRange);

    /// Explains what keys or pips are for, once for each saved game, but only after a time without hints.
    /// If this is a bad moment, the explanation comes with a later find.
    static bool TryExplainPickups(Action otherwise = null)
    {
        bool isKeyDue = !Save.alreadyDisplayedKeyTutorial && Save.GetTotalKeyCount > 0, isPipDue = !Save.alreadyDisplayedCoinTutorial && Save.coinsCount > 0;
        if (!isKeyDue && !isPipDue || !Hud.Is(out var hud) || hud.QuietFor < QuietTime || !PlayerUI.IsAdventure || !GlobalParam.HintList.Is(out var hints)) return false;
        string hint = isKeyDue ? hints.firstKeyTutorial : hints.firstCoinTutorial;
        hud.Run(Explain(hud, hint, isKeyDue, otherwise));
        return true;
    }

    // Waits up to `LandingTime` for a good moment, because heroes may still be in the air.
    static IEnumerator<Wait> Explain(PlayerUI hud, string hint, bool isOfKeys, Action otherwise)
    {
        yield return Wait.NextFrame;
        for (float waited = 0; waited < LandingTime && hud.CanShowHint && !IsTimeToRead; waited += Clock.Delta) yield return Wait.NextFrame;
        if (!hud.CanShowHint || !IsTimeToRead)
        {
            otherwise?.Invoke();
            yield break;
        }
        hud.ApplyHint(hint, HintTime);
        hud.CallWhenRead(hint, () =>
        {
            if (isOfKeys) Save.alreadyDisplayedKeyTutorial = true;
            else Save.alreadyDisplayedCoinTutorial = true;
        });
    }
}
