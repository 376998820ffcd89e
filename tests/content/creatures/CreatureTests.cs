using Brondelix.Content;

/// The creatures as a player meets them in their pens.
public partial class CreatureTests : PlayTest
{
    readonly YardGuide guide;

    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];
    static float LifeLost => Hero.HealthManager.maxLife - Hero.HealthManager.CurrentLife;

    public CreatureTests()
    {
        GlobalParam.GlobalGameParam = null;                     // the scene loads the real tuning, and the effects
        Scenes.Load("EnemyPens");
        guide = Scenes.FindFirst<YardGuide>();
        Until(() => PlayerNetSpawner.SpawnedPlayers.Count > 0);
        GameLoop.RunFor(0.2);                                   // until the camera has found the heroes, and follows them
    }

    /// Goes to a pen and returns the first creature that comes out.
    AI2DController Meet(string pen)
    {
        guide.GoTo(Array.IndexOf(guide.names, pen));
        Until(() => Scenes.FindFirst<AI2DController>() != null);
        return Scenes.FindFirst<AI2DController>();
    }

    [Theory]
    [InlineData("Fry", 2, 0.4f, 3)]
    [InlineData("Beetle", 9, 0.85f, 8)]
    [InlineData("Guard", 9, 0.5f, 8)]
    [InlineData("Thistle", 7, 0.6f, 5)]
    public void AnAttackIsSeenComingAndHitsHeroesWhoStandStill(string pen, float life, float ready, float damage)
    {
        var creature = Meet(pen);
        Until(() => creature.CurrentStateInfo.IsTag("Attack"));
        Assert.Equal(life, creature.HealthManager.maxLife);
        Assert.Equal(ready, Until(() => creature.Fight.attackColliders.attackCol.Enabled || Scenes.FindFirst<Projectile>() != null), 0.04f);
        Assert.Equal(0, LifeLost);
        Until(() => LifeLost > 0, 1);
        Assert.Equal(damage, LifeLost);
    }

    [Theory]
    [InlineData("Beetle", true), InlineData("Fry", true), InlineData("Wasp", true), InlineData("Snail", true), InlineData("Guard", true), InlineData("Thistle", true)]
    [InlineData("Poppy", true), InlineData("Winged beetle", true), InlineData("Diver", true), InlineData("Wasp sergeant", true)]
    [InlineData("Caller", false)]
    public void WhilePeaceRulesAllButTheCallerAreCalm(string pen, bool isCalm)
    {
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.EnemiesPasivity, RuleValues.Of(EnemiesPassivityRule.PasivityCondition.Always, true));
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        var creature = Meet(pen);
        bool fights = GameLoop.RunUntil(() => creature.IsIn(StateNames.Attack) || creature.IsIn(StateNames.Spawn), 12);
        Assert.Equal((isCalm, 0), (!fights, LifeLost));
    }

    [Theory, InlineData("Fry", 6), InlineData("Beetle", 11)]
    public void ACreatureGetsReadyOutOfAHerosReach(string pen, float units)
    {
        var creature = Meet(pen);
        Until(() => creature.GetXDistanceToTarget(Hero.GetRigidPosition()) < units);
        Until(() => creature.CurrentStateInfo.IsTag("Attack"), 0.2f);
    }

    [Fact]
    public void ABlowStopsAScrapingBeetleAndFourBeatIt()
    {
        var beetle = Meet("Beetle");
        Until(() => beetle.CurrentStateInfo.IsTag("Attack"));
        GameLoop.RunFor(0.2);
        for (int blow = 0; blow < 4; blow++)
        {
            Assert.False(beetle.IsDead);
            Hero.SetPosition(beetle.GetPosition() - new Vector3(5, 0, 0));
            Input.Keyboard.Press(KeyCode.J);
            GameLoop.RunFor(0.06);
            Input.Keyboard.Release(KeyCode.J);
            GameLoop.RunFor(0.4);
        }
        Assert.True(beetle.IsDead);
        Assert.Equal(0, LifeLost);
    }

    [Fact]
    public void TheThistleOnlyUsesItsElbowsOnCloseHeroes()
    {
        var thistle = Meet("Thistle");
        Until(() =>
        {
            if (thistle.CurrentStateInfo.IsTag("Attack")) return true;
            Hero.SetPosition(thistle.GetPosition() + new Vector3(3.5f * thistle.GetSpriteDirection(), 0, 0));
            return false;
        });
        Until(() => LifeLost > 0, 1);
        Assert.Equal(3, LifeLost);
        Assert.Null(Scenes.FindFirst<Projectile>());
    }

    [Fact]
    public void TheGuardsCapWearsOutUnderBlowsAndIsNewInTheNextLife()
    {
        var guard = Meet("Guard");
        var wear = guard.Get<ShieldWear>();
        Until(() => guard.CurrentStateInfo.IsTag("Attack"));
        Hero.SetPosition(guard.GetPosition() - new Vector3(5, 0, 0));
        Tap(KeyCode.J);
        Until(() => guard.CurrentStateInfo.IsName("HitDefend"), 0.3f);
        Assert.Equal(1, guard.HealthManager.CurrentLifeRatio);

        Break();
        Assert.Equal((true, wear.dented), (wear.shield.Enabled, wear.shield.sprite));
        Break();
        Assert.False(wear.shield.Enabled);

        guard.Death();
        Until(() => guard.Object.Active && !guard.IsDead);
        GameLoop.RunFrames(2);
        Assert.Equal((true, wear.whole), (wear.shield.Enabled, wear.shield.sprite));

        void Break()
        {
            guard.stateMachine.TransitionTo(StateNames.Defend);
            guard.stateMachine.SendMessageToStateMachine(EnemyStateMachineMessage.BreakDefend, null);
            GameLoop.RunFor(2.2);
        }
    }

    [Fact]
    public void ASleeperWakesWhenAHeroComesNearAndThenFights()
    {
        var sleeper = Meet("Sleepers");
        GameLoop.RunFor(2);
        Assert.True(sleeper.CurrentStateInfo.IsName("WaitToAlive"));
        Hero.SetPosition(sleeper.GetPosition() - new Vector3(12, 0, 0));
        Until(() => sleeper.CurrentStateInfo.IsName("Alive"), 0.2f);
        Until(() => LifeLost > 0);
    }
}
