using static Bot;
using static Thumbs;

/// Long Fingers, who reaches in through the walls of his loft.
public class LongFingersTests : BossTest
{
    protected override string Arena => "Fingers";

    [Theory, InlineData(1, 0), InlineData(1, 1), InlineData(1, 2), InlineData(1, 3), InlineData(4, 0)]
    public void WatchingHisTongsWins(int players, int hero)
    {
        var team = Begin(players: players, hero: hero);
        Enter(team);
        Win(team, 240, bot => new LoftVisitor(bot, Fight).Answer());
    }

    [Fact]
    public void HammeringAtHisTongsLoses()
    {
        var team = Begin();
        Enter(team);
        var tip = Fight.Boss.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>().lastBone;
        while (team[0].Hero != null)
            foreach (var held in Strike(team[0].Toward(Math.Clamp(PlaceOf(tip).X, 110, 190))))
            {
                team[0].Thumbs.Hold(held);
                GameLoop.RunFrame(Frame);
            }
        Assert.InRange(Fight.Boss.HealthManager.CurrentLifeRatio, 0.33f, 1);
    }

    [Fact]
    public void HeroesWhoDontShakeAreReleasedWithHalfTheirLife()
    {
        var team = Begin();
        Enter(team);
        var (hero, tongs) = (team[0].Hero, Fight.Boss.Get<EnemyGroundStateMachine_Boss_Centipede_Tail>());
        GameLoop.RunFor(4, Frame);
        float life = hero.HealthManager.CurrentLife;
        bool IsHeld() => hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded);
        tongs.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        Bot.Play(team, _ => [Until(IsHeld), Until(() => !IsHeld())], 16);
        Assert.InRange(life - hero.HealthManager.CurrentLife, 40, 55);
    }

    [Theory, InlineData(EnemyAttackSetType.Normal), InlineData(EnemyAttackSetType.OtherSide)]
    public void HisTongsHurtWhenTheyAreSeenToArrive(EnemyAttackSetType side)
    {
        var team = Begin();
        Enter(team);
        GameLoop.RunFor(4, Frame);
        AssertTipIsThereWhenItHurts(team[0].Hero, side);
    }

    [Theory, InlineData(0, 0.6f), InlineData(2, 0)]
    public void AMarkShowsWhereHisTongsComeDown(int step, float lifeLeft) => AssertAMarkShowsWhereItFalls(step, lifeLeft);

    [Fact]
    public void HeCriesOutWhenHisTongsAreStruck() => AssertCriesOut("Foe_thief_Ouch", static (bot, isOver) => new LoftVisitor(bot, Fight).Answer(isOver));

    [Fact]
    public void TheComputersHeroesStrikeHisStuckTongs() => Assert.InRange(TakenByFriends(14), 0.01f, 1);

    [Fact]
    public void TheNextHeroCanStillPullHimDown()
    {
        var team = Begin();
        Enter(team);
        Fight.Boss.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => ((AI2DController)Fight.Boss).Animator.State().IsName("NearlyDead_Idle"), 12, Frame));
        Assert.True(Fight.Boss.graphics.Get<MeshRenderer>().IsInView);
        team[0].Hero.HealthManager.SetLifeTo(0);
        Win(team, 40, bot => new LoftVisitor(bot, Fight).Answer());
    }

    [Fact]
    public void HeIsTiredAfterTheLastPotAtHisFeet()
    {
        Enter(Begin());
        Fight.Boss.HealthManager.SetLifeRatioTo(0.02f);
        Scenes.FindFirst<HangingPots>().pots[1].HitDirection(System.Numerics.Vector2.UnitY);
        GameLoop.RunFor(3, Frame);
        Assert.True(Scenes.FindFirst<Perch>().sitter.State().IsName("Tired"));
    }

    [Fact]
    public void HisLootComesDownWhenHeGivesUp()
    {
        var team = Begin();
        Enter(team);
        Fight.Boss.HealthManager.SetLifeRatioTo(0.02f);
        Win(team, 90, bot => new LoftVisitor(bot, Fight).Answer());
        var duck = Scenes.FindAll<Transform>().First(each => each.Name == "Lost duck");
        float hung = duck.Position.Y;
        GameLoop.RunFor(8, Frame);
        Assert.InRange(hung - duck.Position.Y, 30, 60);
        Assert.False(CinematicManager.isInCinematic);
    }

    [Fact]
    public void WithoutAThrowAPotFallsOnHisToesByItself()
    {
        Enter(Begin());
        var (perch, life) = (Scenes.FindFirst<Perch>(), Fight.Boss.HealthManager.CurrentLife);
        GameLoop.RunFor(14, Frame);
        Assert.Equal(life, Fight.Boss.HealthManager.CurrentLife);
        float high = perch.Transform.Position.Y;
        GameLoop.RunFor(3, Frame);
        Assert.Equal((high - 16, life - 8), (perch.Transform.Position.Y, Fight.Boss.HealthManager.CurrentLife));
    }

    [Fact]
    public void APotAtHisFeetHurtsHimAndLowersHisBeamForAWhile()
    {
        Enter(Begin());
        var (perch, pots) = (Scenes.FindFirst<Perch>(), Scenes.FindFirst<HangingPots>());
        var (high, life) = (perch.Transform.Position.Y, Fight.Boss.HealthManager.CurrentLife);
        pots.pots[1].HitDirection(System.Numerics.Vector2.UnitY);
        GameLoop.RunFor(3, Frame);
        Assert.Equal((high - 16, life - 8), (perch.Transform.Position.Y, Fight.Boss.HealthManager.CurrentLife));
        GameLoop.RunFor(12, Frame);
        Assert.Equal(high, perch.Transform.Position.Y);
        Assert.True(Vector2.Distance(PlaceOf(pots.pots[1].rigid), PlaceOf(pots.pots[1])) < 1);
    }
}
