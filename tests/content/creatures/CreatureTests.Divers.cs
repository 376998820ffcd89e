// Creatures that drop on heroes.
public partial class CreatureTests
{
    static bool IsDiving(AI2DController diver) => diver.IsIn(StateNames.GroundAir_FlyAttack);

    [Theory]
    [InlineData("Diver", 7, 8, false), InlineData("Winged beetle", 11, 10, true)]
    public void ADiveIsSeenComingAndHitsHeroesWhoStandStill(string pen, float life, float damage, bool sticksAllTheSame)
    {
        var diver = Meet(pen);
        Hero.canBeHit = false;
        Until(() => IsDiving(diver), 20);
        Hero.canBeHit = true;
        Assert.Equal(life, diver.HealthManager.maxLife);
        Assert.Equal(0.7f, Until(() => diver.Fight.attackColliders.attackCol.Enabled), 0.05f);
        Until(() => LifeLost > 0, 1);
        Assert.Equal(damage, LifeLost);
        GameLoop.RunFor(0.5);
        Assert.Equal(sticksAllTheSame, diver.CurrentStateInfo.IsName("Stuck"));
    }

    [Theory]
    [InlineData("Diver", 1), InlineData("Winged beetle", 1.6f)]
    public void ADiveThatMissesLeavesTheDiverStuck(string pen, float seconds)
    {
        var diver = Meet(pen);
        StepAside(diver);
        Assert.Equal(seconds, Until(() => !IsDiving(diver)), 0.1f);
        Assert.Equal(0, LifeLost);
    }

    static void StepAside(AI2DController diver)
    {
        Hero.canBeHit = false;
        Until(() => IsDiving(diver), 20);
        Hero.canBeHit = true;
        GameLoop.RunFor(0.45);
        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunFor(0.5);
        Input.Keyboard.Release(KeyCode.D);
        Until(() => diver.CurrentStateInfo.IsName("Stuck"), 1);
    }

    [Fact]
    public void OneComboBeatsAWingedBeetleThatIsStuck()
    {
        var beetle = Meet("Winged beetle");
        StepAside(beetle);
        float way = beetle.Transform.Position.X - Hero.GetPosition().X;
        var toward = way > 0 ? KeyCode.D : KeyCode.A;
        Input.Keyboard.Press(toward);
        GameLoop.RunUntil(() => MathF.Abs(beetle.Transform.Position.X - Hero.GetPosition().X) < 4, 0.5);
        Input.Keyboard.Release(toward);
        for (int blow = 0; blow < 3; blow++)
        {
            Tap(KeyCode.J);
            GameLoop.RunFor(0.25);
        }
        Assert.Equal(0, beetle.HealthManager.CurrentLife);
    }

    [Fact]
    public void TheSergeantSalutesSwoopsAndFencesForThreeSeconds()
    {
        var sergeant = Meet("Wasp sergeant");
        Until(() => sergeant.IsIn(StateNames.Attack));
        Assert.InRange(Until(() => sergeant.Fight.attackColliders.attackCol.Enabled), 0.8f, 1.1f);
        Until(() => LifeLost > 0, 1);
        Assert.Equal(8, LifeLost);
        Until(() => sergeant.IsIn(StateNames.LoopAttack), 2);
        float facing = sergeant.GetSpriteDirection();
        Assert.InRange(Until(() => !sergeant.IsIn(StateNames.LoopAttack) || sergeant.GetSpriteDirection() != facing), 2.9f, 4.5f);
    }
}
