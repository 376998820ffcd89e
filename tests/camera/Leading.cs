/// If a hero has to leave the screen, it is the one who fell behind.
public class Leading : CameraTest
{
    [Theory]
    [InlineData(1), InlineData(3)]
    public void TheLeaderSeesWhereHeGoes(int waiting)
    {
        Floor(-500, 500);
        for (int i = 1; i <= waiting; i++) Join(-4 * i);
        BeginPlay();
        camera.TeleportOffCamPlayers = false;
        Wait(0.5f);
        Push(hero, 1);
        float farthest = 0;
        for (int i = 0; i < 8 * 60; i++)
        {
            Frame();
            farthest = MathF.Max(farthest, camera.cameraComp.WorldToView(hero.GetPosition()).X);
        }
        Assert.InRange(farthest, 0.5f, 0.9f);
    }

    /// The leader falls down a step or a cliff, while his friends stay behind.
    [Theory]
    [InlineData(12, 1), InlineData(20, 1), InlineData(35, 1), InlineData(20, 3), InlineData(35, 3)]
    public void TheLeaderSeesWhereHeLands(float depth, int friends)
    {
        Floor(-500, 20);
        Floor(20, 500, -depth);
        for (int i = 1; i <= friends; i++) Join(-4 * i);
        BeginPlay();
        Wait(0.5f);
        Push(hero, 1);
        int seen = 0;
        for (int i = 0; i < 5 * 60 && !(hero.IsGrounded && At.Y < 1 - depth); i++)
        {
            Frame();
            seen = camera.CurrentView.Bottom < -depth ? seen + 1 : 0;
        }
        Assert.True(seen >= 30, $"for {seen} frames");
    }

    /// A friend stays on the ledge from which the hero falls.
    [Fact]
    public void AFallenHeroStaysOnScreenWhereEverybodyMust()
    {
        Floor(-500, 500);
        Floor(-60, -10, 80);
        hero.SetPosition(new(-12, 80, 0));
        Join(-20, 80);
        BeginPlay();
        camera.KeepsAllInView = true;
        Wait(3);
        hero.SetPosition(new(-5, 80, 0));
        float lowest = 99;
        for (int i = 0; i < 3 * 60; i++)
        {
            Frame();
            lowest = MathF.Min(lowest, At.Y - camera.CurrentView.Bottom);
        }
        Assert.True(lowest > 0, $"{lowest}");
    }
}
