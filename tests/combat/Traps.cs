using Brondelix.Content;
using static DamageTrigger;

/// Zones that hurt.
public class Traps : FightTest
{
    static DamageTrigger Trap(Action<DamageTrigger> set) => SceneBuilding.Place("Trap", 4, 1).OnLayer(Layers.DamageToPlayer)
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(60, 2), true))
        .With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver), 5))
        .With<Transform>(t => set(t.Get<DamageTrigger>())).Get<DamageTrigger>();

    [Theory]
    [InlineData(TargetType.All, 15, 30)]
    [InlineData(TargetType.Players, 15, 0)]
    [InlineData(TargetType.Enemies, 0, 30)]
    [InlineData(TargetType.Controlled, 0, 0)]
    public void ATrapHurtsItsTargetsOnceASecond(TargetType kind, float ofHero, float ofFoe)
    {
        var foe = Foe(8);
        Trap(t => (t.targetType, t.enemiesDamageMultiplier) = (kind, 2));
        Wait(2.5f);
        Assert.Equal((ofHero, ofFoe), (Lost(hero), Lost(foe)));
    }

    [Fact]
    public void ATrapHurtsAtOnceAndThrowsVictimsOutward()
    {
        var foe = Foe(8);
        Trap(t => (t.forceApplied, t.forceDependsOnDir) = (new(200, 0), true));
        GameLoop.RunFrame(Clock.Step + 0.001);
        Assert.Equal(5, Lost(hero));
        Wait(0.5f);
        Assert.True(At.X < -1 && X(foe) > 9, $"{At.X} and {X(foe)}");
    }

    [Fact]
    public void ADeadlyTrapKillsEvenInvincibleFoesButOnlyOfItsSizes()
    {
        AI2DController little = Foe(8, (_, fight) => fight.enemySizeType = EnemySizeType.little), big = Foe(12, (_, fight) => fight.enemySizeType = EnemySizeType.big);
        big.HealthManager.SetInvincible(true);
        Trap(t => (t.killInstantly, t.targetType, t.targetOnlyEnemysize, t.allEnemyTargets) = (true, TargetType.Enemies, true, [EnemySizeType.big]));
        Wait(0.1f);
        Assert.Equal((false, true), (little.IsDead, big.IsDead));
    }

    [Fact]
    public void NobodyIsHurtBeforeTheHeroesAreThere()
    {
        var foe = Foe(8);
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = false;
        Trap(_ => { });
        Strike(new() { damageValue = 1 });
        Assert.Equal(0, Lost(foe));
    }
}
