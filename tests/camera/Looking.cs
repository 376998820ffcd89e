/// How players make the camera look up or down, how levels draw it to a place, and how much of the level it shows.
public class Looking : CameraTest
{
    public Looking() => Floor(-500, 500);

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void HoldingTheStickUpOrDownMovesTheView(float way)
    {
        Wait(0.5f);
        float rest = Eye.Y;
        Hold(0.7f);
        Push(hero, 0);
        Frame();
        Hold(0.7f);
        Assert.Equal(rest, Eye.Y, 2);               // letting go began the wait again
        Hold(2);
        Assert.True((Eye.Y - rest) * way > 5);

        void Hold(float seconds)
        {
            Push(hero, 0, way);
            Wait(seconds);
        }
    }

    [Fact]
    public void TheCameraStillLooksUpAfterItWasOff()
    {
        Wait(0.5f);
        camera.Enabled = false;
        Frame(3);
        camera.Enabled = true;
        Frame(3);
        float rest = Eye.Y;
        Push(hero, 0, 1);
        Wait(3);
        Assert.True(Eye.Y > rest + 5);
    }

    [Fact]
    public void TheCameraCanBeAimedBeforeItsFirstFrame()
    {
        hero.IsGrounded = true;
        Push(hero, 0, 1);
        camera.ForceUpdateCameraTarget();
        Assert.Equal(At.X, camera.GetCamTarget().X, 1);
    }

    [Theory]
    [InlineData(PlayerCamera.AllMov.x, 5, 4)]
    [InlineData(PlayerCamera.AllMov.y, 0, 12)]
    [InlineData(PlayerCamera.AllMov.both, 5, 12)]
    public void InfluencesDrawTheCamera(PlayerCamera.AllMov type, float x, float y)
    {
        camera.centerOffset = new(0, 4);
        camera.ForceRecenterOffset();
        var place = new SceneObject("Place");
        place.Transform.Position = new(10, 20, 0);
        var pull = new PlayerCamera.InfluenceTarget { influenceTarget = place.Transform, type = type };
        camera.AddInfluence(pull);
        camera.FadeInfluence(pull, 1, 0.5f, false, null);
        Wait(0.6f);
        Assert.True(Same(camera.GetCamTarget(), new(x, y, 0)), $"{camera.GetCamTarget()}");
        Assert.True(Same(camera.GetCamTargetBeforeInfluence(), new(0, 4, 0)));
        camera.FadeInfluence(pull, 0, 0.5f, true, null);
        Wait(0.6f);
        Assert.Equal(0, camera.InfluencesCount());
    }

    [Fact]
    public void TheCameraDoesntJumpWhenAPlayerChangesBodies()
    {
        Join(40);
        Wait(3);
        var before = PlayerCamera.FindCurrentPlayersCenterPoint(true, false);
        var other = Make(new(40, 0, 0), c => c.isPlayer = false);
        PlayerNetSpawner.TakeOutOfPlay(heroes[1]);
        PlayerNetSpawner.PutInPlay(other);
        camera.UpdatePlayerTarget(heroes[1], other);
        Frame();
        Assert.Equal(before.X, PlayerCamera.FindCurrentPlayersCenterPoint(true, false).X, 0);
    }

    [Theory]
    [InlineData(16, 9, 40)]
    [InlineData(4, 3, 51.77f)]
    [InlineData(21, 9, 31.0f)]
    public void AllScreenShapesShowTheSameWidth(int width, int height, float degrees)
    {
        (Screen.Width, Screen.Height) = (width * 60, height * 60);
        int changes = 0;
        camera.OnCameraAspectChanged = () => changes++;
        Frame(3);
        Assert.Equal(degrees, camera.cameraComp.fieldOfView, 1);
        Assert.Equal(96, camera.ViewportSize.X, 0);
        Assert.Equal(1, changes);
    }
}
