/*
 * Checks the rules of lasting progress against the game's real catalogues: finds, bonuses, skills,
 * skins, lanterns, hints and scores. The base class loads the catalogues before each test, and
 * most tests then change the current save through `Find` or `Values` and ask it for totals.
 * Expected numbers therefore depend on the catalogues' content, and can change with it.
 */
using Brondelix.Content;
using static CollectibleData;
using static PermanentAdventureBonuses;

public class Progress : ProgressTest
{
    static CollectibleSaveData Found => Save.CollectibleSaveData;

    static void Find(string level, CollectibleType type, params int[] numbers) => Array.ForEach(numbers, number => Found.SetCollected(level, number, type, false));

    [Fact]
    public void AFindCountsOnceAndOnlyWhenTheCatalogueKnowsIt()
    {
        // Seven different finds are offered here and below, one of them twice. Five entries
        // remain: the repeat adds none, and two that the catalogue lacks are dropped.
        Find("Orchard", CollectibleType.Coin, 0, 0, 80, 93, 94, PickupCatalogue.FirstWebPip);
        Find("Nowhere", CollectibleType.Coin, 1);
        Find("Meadow", CollectibleType.Coin, 1);
        // A sum of values, not a number of finds, and the Meadow's coin is not in it.
        Assert.Equal(11, Found.GetMapCoinCollectibleTotalValue("Orchard"));
        Assert.Equal(5, Found.collectiblesActivated.Count);
    }

    [Fact]
    public void TheGamesTotalsAreTheSumOfAllFinds()
    {
        // Finds in levels that are not among the garden's stages are left out, since the totals
        // cover only the stages.
        var all = GlobalParam.CollectibleList.AllCollectibleData.subDirectories.SelectMany(group => group.All).Where(find => Garden.Stages.Any(stage => stage.Scene == find.associatedMap)).ToList();
        foreach (var find in all) Find(find.associatedMap, find.type, find.collectibleIndex);
        Assert.Equal((100, 100), (Found.GetNumberOfKeysCollectedRatio(), Found.GetNumberOfScrollCollectedRatio()));
        int counted = all.Select(find => find.associatedMap).Distinct().Sum(Found.GetMapCoinCollectibleTotalValue), webs = all.Count(find => find is { type: CollectibleType.Coin, size: SizeInfo.None });
        // The sum per level needs two additions to reach the game's total: coins without a size
        // count as medium ones, and each pot adds its pips less one, so a pot of 10 would add 9.
        Assert.Equal(GlobalGameParam.singleton.totalCoins, counted + webs * GlobalGameParam.singleton.coinMediumValue + Garden.Stages.Sum(stage => stage.Card.Pickups.PiggyPots) * (Hoards.PipsInPot - 1));
        Assert.True(Found.GetMapKeyCollectibleComplete("Orchard", 6) && Found.GetMapScrollCollectibleComplete("Orchard", 2));
        Assert.Equal([0.3f, 0.3f, 0.2f], Enum.GetValues<PermanentAdventureBonusType>().Select(GetMaxUnlockedBonusRatio));
    }

    [Fact]
    public void TheFourthPlaybillOfAColourGivesABonus()
    {
        Find("Orchard", CollectibleType.Scroll, 0, 1);
        Find("Bough", CollectibleType.Scroll, 0);
        Find("Meadow", CollectibleType.Scroll, 0);
        // Four playbills are found by now, but one of them belongs to another bonus. The next one
        // is the fourth for `Life`.
        Assert.Equal(3, GlobalParam.PermanentAdventureBonuses.GetUnlockedCollectibleOfTypeCount(PermanentAdventureBonusType.Life));
        Assert.Equal(0, GetMaxUnlockedBonusRatio(PermanentAdventureBonusType.Life));
        Find("Meadow", CollectibleType.Scroll, 1);
        Assert.Equal(0.1f, GetMaxUnlockedBonusRatio(PermanentAdventureBonusType.Life));
    }

    [Theory]
    [InlineData(-1, 0, 3, true)]
    [InlineData(-1, 0, 2, false)]
    [InlineData(0, 0, 9, false)]
    [InlineData(-1, 1, 9, false)]
    [InlineData(0, 1, 5, true)]
    [InlineData(0, 2, 9, false)]
    [InlineData(1, 2, 7, false)]
    [InlineData(1, 2, 8, true)]
    public void APowersUpgradesAreBoughtInOrder(int owned, int wanted, int keys, bool can)
    {
        var power = SkillList.GetSkill(SkillType.powerUpBorrak);
        // An `owned` of -1 means that the power has not been bought at all. Levels start at 0 and
        // are given here without payment.
        if (owned >= 0) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(power.skillType, owned);
        Values.AddCollectedKeys(keys);
        // The cases show prices of 3, 5 and 8 keys for levels 0, 1 and 2. A level that is owned
        // already, or that skips one, is refused even with 9 keys.
        Assert.Equal(can, power.CanUnlockSkill(wanted, true));
        if (!can) return;
        power.UnlockSkill(wanted);
        // Each allowed case brings exactly the price, so no key may be left.
        Assert.Equal((0, wanted), (Values.GetAvalaibleKeysCount(), SkillList.GetSkillUpgradeLevel(power.skillType)));
    }

    [Fact]
    public void AnOldSaveCatchesUpWithNewCatalogues()
    {
        (GlobalParam.BuyableList, GlobalParam.CheckPointsList) = (new(), new());
        // Must be created while the two lists are empty, so that it lacks their entries as an old
        // save would. Only then are the catalogues loaded again and the gaps filled.
        var old = new SavedData();
        LoadCatalogues();
        old.AddMissingEntries();
        old.savedCheckPointValues.UnlockMap("Meadow");
        Assert.True(old.savedCheckPointValues.IsActivated(new() { scene = "Meadow", descriptor = "Start" }));
        Assert.Equal((true, false), (old.BuyableSaveData.IsUnlocked("Skin_BR_00"), old.BuyableSaveData.IsUnlocked("Skin_BR_03")));
    }

    [Fact]
    public void ASecondHintWithTheSameNameIsRenamed()
    {
        Hint first = new() { Name = "Jump" }, second = new() { Name = "Jump" };
        // The empty group and the empty hint must be skipped. The first hint in the list keeps its
        // name.
        var hints = new HintList { allHintData = [null, new() { hintGroup = [first, null, second] }] };
        Assert.Equal((first, second), (hints.GetHint("Jump"), hints.GetHint("Jump_copy")));
    }

    [Fact]
    public void TheBuilderRefusesACheckpointThatSavesWouldNotKnow()
    {
        var start = new SceneObject("Start") { Active = false }.Add<CheckPoint>();
        (start.id, start.descriptor) = (0, "start");
        // The saves know the Meadow's `Start` with a capital letter, so this descriptor does not
        // match, and the message must name the culprit.
        Assert.Contains("0 \"start\"", Assert.Throws<ContentException>(() => CheckPoints.Check("Meadow", [start])).Message);
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(3, 0)]
    public void DeathsLowerTheScoreToZeroAtMost(ushort deaths, float score)
    {
        new SceneObject("Statistics").Add<StatisticsManager>();
        var counts = new StatisticsManager.PerMapStatistics();
        counts.DamageDone(100);
        counts.EnemyKilled();
        counts.CoinCollected(12);
        counts.SetLivesLost(deaths);
        // Both cases count the same damage, kill and coins, so only the deaths make the
        // difference.
        Assert.Equal(score, counts.GetAllDataCopy().ConvertToScore());
    }
}
