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

    // Each bonus is a share: more life, a gauge that fills faster, harder blows.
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
