// What helps against each creature, and what doesn't.
public partial class CreatureTests
{
    static void StrikeNow(AI2DController creature, float offset, KeyCode with = KeyCode.J)
    {
        StandBy(creature, offset);
        Input.Keyboard.Press(with);
        Tap(KeyCode.J);
        Input.Keyboard.Release(with);
    }

    [Theory]
    [InlineData(false, 6, 0)]                       // its helmet is in the way
    [InlineData(false, -6, 2)]
    [InlineData(true, 6, 4)]                        // it stands on one leg while it scrapes, so the blow hurts twice as much
    public void ABeetleShrugsOffBlowsFromTheFrontUnlessItScrapes(bool scrapes, float ahead, float wound)
    {
        var beetle = Meet("Beetle");
        Until(() => beetle.IsIn(scrapes ? StateNames.Attack : StateNames.FightGoNearPlayer));
        StrikeNow(beetle, ahead * beetle.GetSpriteDirection());
        GameLoop.RunFor(0.2);
        Assert.Equal(wound, beetle.HealthManager.maxLife - beetle.HealthManager.CurrentLife);
        if (scrapes) Until(() => beetle.CurrentStateInfo.IsName("JumpHit"), 0.5f);
        else if (wound == 0) Until(() => LifeLost == 8, 1);                     // it rams its attacker
    }

    [Theory, InlineData(10), InlineData(14), InlineData(18), InlineData(25)]
    public void ACrushHurtsOnceFromAnyHeight(float height)
    {
        var snail = Meet("Snail");
        StandBy(snail, 1);
        Hero.SetPosition(Hero.GetPosition() + new Vector3(0, height, 0));
        GameLoop.RunFor(0.05);
        Hero.PlayerController.FightP.ForceAttack(0, (int)PlayerAttackSetType.Crush);
        GameLoop.RunFor(1.5);
        Assert.Equal(5, snail.HealthManager.maxLife - snail.HealthManager.CurrentLife);
    }

    [Fact]
    public void FryOnAHatSlowItsOwnerUntilHeJumps()
    {
        var fry = Meet("Fry");
        Until(() => fry.IsIn(StateNames.OnHat) && Hero.speedBonusRatio < 1);
        Tap(KeyCode.Space);
        Until(() => !fry.IsIn(StateNames.OnHat), 0.3f);
        Until(() => Hero.speedBonusRatio == 1, 3);
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void OnlyPlayersAreToldHowToShakeAFryOff(int slot, bool isTold)
    {
        PlayerNetSpawner.BringInHeroFor(1);
        var fry = Meet("Fry");
        Until(() => PlayerNetSpawner.IsPlayerSpawned(slot));
        fry.stateMachine.TransitionTo(StateNames.OnHat, PlayerNetSpawner.SlotOf(slot).spawnedPlayer);
        Assert.Equal(isTold, GameLoop.RunUntil(() => PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.Hat), 2));
    }

    /// A hero who has turned into a giant pumpkin, for example, has no head for a fry to sit on.
    [Fact]
    public void FryCantSitOnAnybodyWithoutAHead()
    {
        var fry = Meet("Fry");
        Until(() => fry.IsIn(StateNames.OnHat));
        Hero.customAnimator = null;
        Until(() => !fry.IsIn(StateNames.OnHat), 0.1f);
    }

    [Theory, InlineData(KeyCode.J, true), InlineData(KeyCode.W, false)]
    public void OnlyABlowThatLiftsBreaksAThistlesWindUp(KeyCode with, bool goesOn)
    {
        var thistle = Meet("Thistle");
        Until(() => thistle.IsIn(StateNames.Attack));
        StrikeNow(thistle, 5 * thistle.GetSpriteDirection(), with);
        Until(() => thistle.HealthManager.CurrentLifeRatio < 1, 0.4f);
        GameLoop.RunFor(0.1);
        Assert.Equal(goesOn, thistle.IsIn(StateNames.Attack));
    }
}
