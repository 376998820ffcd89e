using Brondelix.Content;

// Creatures that charge, roll, hide or aim: how long heroes see an attack coming, and what helps against it.
public partial class CreatureTests
{
    [Theory]
    [InlineData("Charger", StateNames.charge, 16, 0.9f, 12)]
    [InlineData("Roller", StateNames.RollingAttack, 16, 2.5f, 10)]
    public void ChargersAndRollersTakeARunUp(string pen, string state, float life, float ready, float damage)
    {
        var creature = Meet(pen);
        Until(() => creature.IsIn(state));
        Assert.Equal(life, creature.HealthManager.maxLife);
        Assert.Equal(ready, Until(() => creature.Fight.attackColliders.attackCol.Enabled), 0.08f);
        Assert.Equal(0, LifeLost);
        Until(() => LifeLost > 0, 2);
        Assert.Equal(damage, LifeLost);
    }

    [Theory]
    [InlineData("Charger", StateNames.chargeStun)]
    [InlineData("Roller", StateNames.RollingStun)]
    public void ChargersAndRollersCanBeHurtOnlyAfterMeetingAWall(string pen, string dizzy)
    {
        var creature = Meet(pen);
        Hero.HealthManager.invincible = true;
        float life = creature.HealthManager.maxLife;
        Until(() => MathF.Abs(creature.GetPosition().X - Hero.GetPosition().X) < 25);
        StrikeFromTheFront();
        Assert.Equal(life, creature.HealthManager.CurrentLife);
        Until(() => creature.IsIn(dizzy), 20);
        GameLoop.RunFor(0.8);
        StrikeFromTheFront();
        Assert.True(creature.HealthManager.CurrentLife < life);

        void StrikeFromTheFront()
        {
            float side = creature.GetSpriteDirection();
            Hero.SetPosition(creature.GetPosition() + new Vector3(4.5f * side, 0.1f, 0));
            if (Hero.GetSpriteDirection() == side) Hero.FlipCharacter(true);
            GameLoop.RunFor(0.05);
            Tap(KeyCode.J);
            GameLoop.RunFor(0.25);
        }
    }

    [Fact]
    public void ALurkerSwellsBeforeItSnapsAndMissesHeroesAtItsStem()
    {
        var lurker = Meet("Lurker");
        GameLoop.RunFor(0.5);
        Hero.SetPosition(lurker.GetPosition() + new Vector3(-7, 0.1f, 0));
        Until(() => lurker.IsIn(StateNames.FightGeneral));
        Assert.Equal(0.5f, Until(() => lurker.Fight.attackColliders.attackCol.Enabled), 0.08f);
        Until(() => LifeLost > 0, 0.5f);
        Assert.Equal(10, LifeLost);

        Hero.HealthManager.SetFullLife();
        Hero.SetPosition(lurker.GetPosition() + new Vector3(-20, 0.1f, 0));
        Until(() => !lurker.IsIn(StateNames.FightGeneral));
        Hero.SetPosition(lurker.GetPosition() + new Vector3(0.5f, 0.1f, 0));
        Until(() => lurker.IsIn(StateNames.FightGeneral));
        GameLoop.RunFor(1);
        Assert.Equal(0, LifeLost);
    }

    /// A lurker may begin to spit before its bite is over.
    [Fact]
    public void ALurkersBiteEndsWhenItsNextAttackBegins()
    {
        var lurker = Meet("Lurker");
        GameLoop.RunFor(0.5);
        Hero.SetPosition(lurker.GetPosition() + new Vector3(-12, 0.1f, 0));
        Until(() => lurker.Fight.attackColliders.attackCol.Enabled);
        lurker.stateMachine.TransitionTo(StateNames.Attack);
        GameLoop.RunFor(0.3);
        Assert.False(lurker.Fight.attackColliders.attackCol.Enabled);
    }

    [Fact]
    public void SlugsComeToHugAndOneBlowPutsOutEach()
    {
        guide.GoTo(Array.IndexOf(guide.names, "Ember slugs"));
        Until(() => LifeLost > 0, 12);
        Assert.Equal(3, LifeLost);
        Tap(KeyCode.J);
        Until(() => EnemiesManager.singleton.GetAllLavaEnemiesCount() == 0, 1);
    }

    [Fact]
    public void ARollerHurtsItsFriendsToo()
    {
        var roller = Meet("Roller");
        Hero.HealthManager.invincible = true;
        Until(() => roller.IsIn(StateNames.RollingAttack));
        var other = EnemiesManager.SpawnEnemy(Creatures.Reference("Charger").Prefab, Vector3.Lerp(roller.GetPosition(), Hero.GetPosition(), 0.5f), skipSpawningState: true).Get<AI2DController>();
        Until(() => other.HealthManager.CurrentLife == 6, 5);
    }
}
