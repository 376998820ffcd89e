using static CollectibleData;
using static PermanentAdventureBonuses;

/// What players gain for good by finding playbills.
public class Rewards : RosterTest
{
    const float UsualLife = 100;

    public Rewards() : base(1) => GlobalParam.LoadUnlockableList();

    static void FindAllPlaybills()
    {
        foreach (var find in GlobalParam.CollectibleList.AllCollectibleData.subDirectories.Where(group => group.type == CollectibleType.Scroll).SelectMany(group => group.All))
            SaveManager.GetSavedData().CollectibleSaveData.SetCollected(find.associatedMap, find.collectibleIndex, find.type, false);
    }

    // Checks how much stronger heroes are than usual: a `life` of 0.3 means 30% more life.
    // `power` is how much faster the power gauge fills, `blows` how much harder heroes strike.
    void AssertStronger(float life, float power, float blows)
    {
        GoOnWithNext(0);
        var foe = new SceneObject("Foe") { Active = false }.Add<AI2DController>();
        var health = HeroOf(0).HealthManager;
        Assert.Equal((UsualLife * (1 + life), 1), (health.maxLife, health.CurrentLifeRatio));
        Assert.Equal((1 + power, 10 * (1 + blows)), (HeroOf(0).FightP.PowerUpGain, Controller2DFightComponent.ApplyDifficultyRatio(10, foe)));
    }

    [Fact]
    public void PlaybillsMakeHeroesStrongerUntilANewGameBegins()
    {
        FindAllPlaybills();
        AssertStronger(0.3f, 0.3f, 0.2f);
        SaveManager.StartNewGame();
        AssertStronger(0, 0, 0);
    }
}
