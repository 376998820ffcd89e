/// Heroes who are seedlings for a while.
public class Children : YardTest
{
    [Theory]
    [InlineData(Rasko), InlineData(Yestin), InlineData(Borrak), InlineData(Pellwin)]
    public void ABerryMakesAChildWhoHumsAndGrowsUpAgain(int who)
    {
        Enter(who, "Seedlings");
        var (hero, whole) = (Live, Condition(Live));
        hero.HealthManager.SetLifeTo(60);
        hero.SetPosition(hero.GetPosition() + new Vector3(8, 0, 0));
        Until(() => Live != hero, 1);
        GameLoop.RunFor(1);
        var child = Live;
        Tap(KeyCode.J);
        Assert.False(Is(StateNames.Attack));
        Until(() => child.FightP.CurrentPowerUpRessource > 60, 8);
        Press(KeyCode.I);
        GameLoop.RunFor(3);
        Assert.True(Is(StateNames.PowerUp) && hero.HealthManager.CurrentLife > 62);
        Release(KeyCode.I);
        Tap(KeyCode.A, 1);
        Until(() => Live == hero, 20);
        GameLoop.RunFor(1);
        Assert.Equal(whole, Condition(hero));
    }

    /// Otherwise, the hero would go on with an old blow or dash once he has grown up again.
    [Theory, InlineData(KeyCode.J, StateNames.Attack), InlineData(KeyCode.LeftShift, StateNames.Dash)]
    public void ABerryEndsTheMoveInWhichTheHeroEatsIt(KeyCode key, string move)
    {
        Enter(Rasko, "Humming");
        var hero = Live;
        Tap(key);
        Assert.True(Is(move));
        hero.ReceiveBonus(BonusType.Size, 1, 1, null, false);
        Until(() => Live != hero, 1);
        Until(() => Live == hero, 3);
        Assert.True(Is(StateNames.NormalMovement));
    }

    [Fact]
    public void AJumpPressedBeforeTheBerryDoesNotComeWhenHeGrowsUp()
    {
        Enter(Rasko, "Humming");
        var hero = Live;
        foreach (var key in new[] { KeyCode.Space, KeyCode.Space, KeyCode.J, KeyCode.Space }) Tap(key, then: 0.05);
        Assert.True(Is(StateNames.Attack) && hero.AvailableJumps == 0);
        hero.ReceiveBonus(BonusType.Size, 1, 1, null, false);
        Until(() => Live != hero, 1);
        Until(() => Live == hero, 3);
        Assert.False(GameLoop.RunUntil(() => hero.IsJumping, 0.5));
    }

    [Fact]
    public void NobodyGrowsUpInAMouseHole()
    {
        Enter(Rasko, "Seedlings");
        var hero = Live;
        hero.ReceiveBonus(BonusType.Size, 1, 1, null, false);
        GameLoop.RunFor(0.5);
        Live.SetPosition(hero.GetPosition() + new Vector3(28, 0, 0));
        GameLoop.RunFor(2);
        Assert.False(Live == hero);
        Press(KeyCode.D);
        Until(() => Live == hero, 2);
    }
}
