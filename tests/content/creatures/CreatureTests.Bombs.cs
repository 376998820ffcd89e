// Creatures that burst.
public partial class CreatureTests
{
    static bool Swells(AI2DController poppy) => poppy.CurrentStateInfo.IsName("WaitingToExplose");

    [Fact]
    public void ThePoppySwellsForTwoSecondsAndBursts()
    {
        var poppy = Meet("Poppy");
        Until(() => Swells(poppy));
        Assert.Equal(2, Until(() => poppy.IsDead), 0.05f);
        Assert.Equal(0, LifeLost);
        Until(() => LifeLost > 0, 0.3f);
        Assert.Equal(15, LifeLost);
    }

    [Fact]
    public void RunningFromASwellingPoppyIsSafe()
    {
        var poppy = Meet("Poppy");
        Until(() => Swells(poppy));
        GameLoop.RunFor(0.5);
        Input.Keyboard.Press(KeyCode.A);
        Until(() => poppy.IsDead, 2);
        GameLoop.RunFor(0.5);
        Assert.Equal(0, LifeLost);
    }

    [Fact]
    public void ABlowPutsAPoppyOutAndThenItCanBeThrown()
    {
        var poppy = Meet("Poppy");
        Until(() => Swells(poppy));
        StrikeNow(poppy, -4);
        Until(() => poppy.IsIn(StateNames.Stopped), 0.4f);
        var beetle = EnemiesManager.SpawnEnemy(Brondelix.Content.Creatures.Reference("Beetle").Prefab, poppy.GetPosition() + new System.Numerics.Vector3(24, 0, 0)).Get<AI2DController>();
        GameLoop.RunFor(0.5);
        Tap(KeyCode.L);
        Until(() => poppy.IsIn(StateNames.Grabbed), 1);
        GameLoop.RunFor(0.7);
        Tap(KeyCode.L);
        Until(() => poppy.IsIn(StateNames.Bouncing), 1);
        Until(() =>
        {
            beetle.SetPosition(Hero.GetPosition() + new System.Numerics.Vector3(27, 0, 0));
            return beetle.IsDead;
        }, 2);
        Assert.Equal(0, LifeLost);
    }

    [Fact]
    public void ABeatenPoppyLeavesHalfASecondToGetAway()
    {
        var poppy = Meet("Poppy");
        Until(() => Swells(poppy));
        while (!poppy.IsDead)
        {
            StrikeNow(poppy, -4);
            GameLoop.RunFor(0.3);
        }
        Assert.InRange(Until(() => LifeLost > 0), 0.2f, 0.7f);
        Assert.Equal(15, LifeLost);
    }

    [Fact]
    public void AStruckBurrFliesBackAtItsBomber()
    {
        guide.GoTo(Array.IndexOf(guide.names, "Bomber"));
        Until(() => Scenes.FindFirst<ReturnableShot>() != null, 20);
        var (burr, bomber) = (Scenes.FindFirst<ReturnableShot>(), Scenes.FindFirst<CustomLightController>());
        Hero.SetPosition(Hero.GetPosition() with { X = burr.Transform.Position.X - 2 });
        if (Hero.GetSpriteDirection() < 0) Hero.FlipCharacter(true);
        Until(() => burr.Transform.Position.Y - Hero.GetPosition().Y < 10.5f);
        Input.Keyboard.Press(KeyCode.W);
        GameLoop.RunFor(0.04);
        Tap(KeyCode.J);
        Until(() => bomber.IsDead, 2);
        Assert.Equal(0, LifeLost);
    }
}
