/// How the camera moves to a place, and how other code keeps it there.
public class Moving : CameraTest
{
    public Moving() => Floor(-500, 500);

    [Theory]
    [InlineData(PlayerCamera.MovementType.Simple, 0.2f)]
    [InlineData(PlayerCamera.MovementType.Lerp, 0.1f)]
    [InlineData(PlayerCamera.MovementType.Damp, 30)]
    [InlineData(PlayerCamera.MovementType.CustomSpring, 40)]
    [InlineData(PlayerCamera.MovementType.MoveTowards, 0.5f)]
    public void EveryWayOfMovingArrivesWithoutOvershooting(PlayerCamera.MovementType type, float strength)
    {
        (camera.movementType, camera.springStrength, camera.GetCamTargetInUpdate) = (type, new(strength), false);
        Frame(2);
        camera.SetCamTarget(new(30, 20, 0));
        Frame();
        float last = Eye.X;
        for (int i = 0; i < 240; i++)
        {
            Frame();
            Assert.InRange(Eye.X, last, 30.001f);
            last = Eye.X;
        }
        Assert.Equal(30, Eye.X, 1);
        Assert.Equal(20, Eye.Y, 1);
    }

    [Fact]
    public void AnImportantSpeedChangeIsntOverridden()
    {
        PlayerCamera.ChangeAllMovementMultiplier(0, 1, 1, PlayerCamera.AllMov.x, true);
        PlayerCamera.ChangeAllMovementMultiplier(0.5f, 0.5f, 0, PlayerCamera.AllMov.y, false);
        Wait(0.5f);
        Assert.Equal(0.5f, camera.GetAllMovementMultiplier(PlayerCamera.AllMov.x), 1);
        Assert.Equal(1, camera.GetAllMovementMultiplier(PlayerCamera.AllMov.y));
        Wait(0.6f);
        PlayerCamera.ChangeAllMovementMultiplier(0.5f, 0.5f, 0, PlayerCamera.AllMov.y, false);
        Assert.Equal(new(1, 0.5f), camera.GetAllMovementMultiplier());
    }

    [Fact]
    public void ACameraLeftStuckFreesItself()
    {
        BeginPlay();
        camera.SetAllMovementMultiplier(0);
        Push(hero, 1);
        Wait(0.2f);
        Assert.InRange(Eye.X, 0, 1);
        Wait(3);
        Assert.Equal(Vector2.One, camera.GetAllMovementMultiplier());
        Assert.InRange(Eye.X, At.X - 15, At.X + 15);
    }

    [Fact]
    public void AHeldCameraStaysForItsTime()
    {
        var place = new Vector3(100, 30, camera.GetPosition().Z);
        camera.BlockCameraPositionTo(place with { X = 60 }, 0.5f);
        Wait(0.3f);
        camera.BlockCameraPositionTo(place, 1);     // the end of the first hold must not end this one
        Wait(0.9f);
        Assert.True(camera.IsCameraBlocked());
        Assert.InRange(Eye.X, 90, 100);
        Wait(3);
        Assert.False(camera.IsCameraBlocked());
        Assert.InRange(Eye.X - At.X, 0, 7);
    }

    [Fact]
    public void ACameraThatIsSentSomewhereArrives()
    {
        Frame();
        camera.EnabledMovementBehavior = false;
        camera.Run(PlayerCamera.MoveCameraToTargetPhysic(new(80, 40, 0), 0.1f, false, false, 5));
        Wait(3);
        Assert.True(Vector2.Distance(Eye.Flat(), new(80, 40)) < 1.1f);
    }

    [Fact]
    public void ANewLevelResetsTheCamera()
    {
        var eye = Eye;
        camera.SetAllMovementMultiplier(0.3f);
        camera.SetCineLocalPosition(new(5, 5, -20));
        camera.SetCameraCompLocalPosition(new(1, 2, 3));
        camera.OverrideCameraOffsets(new(9, 9), default, default);
        camera.AddInfluence(new());
        camera.BlockCameraPositionTo(new(500, 0, 0), true);
        camera.DesiredFieldOfView = 70;
        (camera.CanDezoom, camera.UseSafeZone, camera.FollowX) = (false, false, 0);
        EventManager.SendMessage(CustomMessage.EndOfLoading);
        camera.SetPosition(eye);
        Frame(30);
        Assert.Equal(eye.X, Eye.X, 1);
        Assert.Equal(eye.Z, Eye.Z - camera.multiPlayerEffectsHandler.LocalPosition.Z, 1);
        Assert.Equal(40, camera.DesiredFieldOfView);
        Assert.Equal(Vector2.One, camera.GetAllMovementMultiplier());
        Assert.True(camera is { CanDezoom: true, UseSafeZone: true, FollowX: 1 } && camera.InfluencesCount() == 0);
    }

    [Fact]
    public void ValuesThatAreNoNumbersAreIgnored()
    {
        Wait(4);
        var eye = Eye;
        camera.SetPosition(new(float.NaN, 0, 0));
        camera.SetCamTarget(new(0, float.PositiveInfinity, 0));
        camera.SetCameraCompPosition(new(0, 0, float.NaN));
        camera.FollowY = float.NaN;
        Frame(5);
        Assert.InRange(Vector3.Distance(eye, Eye), 0, 0.01f);
    }
}
