/// The Hedge Centipede, fought by those who look and by those who don't.
public class CentipedeTests : BossTest
{
    protected override string Arena => "Hedge";

    static EnemyGroundStateMachine_Boss_Centipede_Tail Tail => Scenes.FindFirst<EnemyGroundStateMachine_Boss_Centipede_Tail>();

    /// Who runs out of time hasn't won either.
    static bool Wins(Bot[] team, float seconds, Func<Gardener, Func<bool>, Steps> plays)
    {
        Enter(team);
        var fight = Fight;
        try { Bot.Play(team, bot => [plays(new(bot), () => fight.IsWon || !ReferenceEquals(Fight, fight))], seconds); }
        catch (TimeoutException) { }
        return fight.IsWon;
    }

    [Theory, InlineData(0, 1), InlineData(1, 1), InlineData(2, 1), InlineData(3, 1), InlineData(0, 4)]
    public void WhoWatchesHimWinsWithEachHeroAndWithFour(int hero, int players) =>
        Assert.True(Wins(Begin(hero: hero, players: players), 260, static (gardener, isOver) => gardener.Answer(isOver)));

    [Fact]
    public void WhoOnlyHammersDoesNot() => Assert.False(Wins(Begin(), 260, static (gardener, isOver) => gardener.Hammer(isOver)));

    [Fact]
    public void WhateverEndsItsGripTheTailLetsGo()
    {
        var team = Begin(step: 1);
        Enter(team);
        var hero = team[0].Hero;
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        for (float time = 0; time < 8 && !hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded); time += Clock.Step) GameLoop.Frame(Clock.Step);
        Assert.True(hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded));
        Tail.TransitionTo(StateNames.AfterAttack);
        GameLoop.RunFor(0.5);
        Assert.False(hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded));
    }

    [Fact]
    public void WhenNobodyPullsAtHisBootsHeGetsUpAgain()
    {
        var team = Begin(step: 3);
        Enter(team);
        team[0].Hero.HealthManager.invincible = true;
        var life = Tail.controller.HealthManager;
        life.SetLifeTo(0);
        GameLoop.RunFor(14);
        Assert.True(!Fight.IsWon && !Tail.controller.IsDead);
        Assert.InRange(life.CurrentLifeRatio, 0.1f, 0.2f);          // his own hens may have hit him since
    }
}
