/// When somebody has to leave the view, it is who fell behind.
public class Leading : CameraTest
{
    [Theory]
    [InlineData(1), InlineData(3)]
    public void WhoRunsOnSeesWhereHeGoes(int waiting)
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
}
