using static InfluenceCameraTrigger;
using Brondelix.Content;

/// Frames, blockers, zones, locks, shakes and zooms, each by itself.
public class Steering : CameraTest
{
    public Steering()
    {
        Floor(-500, 500);
        (camera.singlePlayerCloseUp, camera.singlePlayerSafeZoneWidth) = (0, 0);
        Frame(2);
    }

    static T Put<T>(float x, float y, Action<T> set) where T : Component, new()
    {
        var made = SceneBuilding.Place(typeof(T).Name, x, y).Off().Add(set);
        made.Object.Active = true;
        return made;
    }

    [Theory]
    [InlineData(200, 1, 100), InlineData(200, -1, -100), InlineData(70, -1, 35)]
    public void AFrameHoldsTheViewUntilItsSideOpens(float width, float way, float edge)
    {
        var frame = Put<CameraFrame>(0, 0, f => (f.width, f.height) = (width, 200));
        Push(hero, way);
        Wait(5);
        Assert.InRange(edge > 0 ? camera.CurrentView.Right : camera.CurrentView.Left, edge - 0.5f, edge + 0.5f);
        Assert.Equal(width > 96, camera.CanDezoom);
        frame.BlockLeftChange = frame.BlockRightChange = false;
        Wait(3);
        Assert.True(PlayerCamera.IsInCamera(hero.GetPosition()));
    }

    [Fact]
    public void OfSeveralFramesOnlyThoseThatBlockASideCount()
    {
        Put<CameraFrame>(70, 0, f => (f.width, f.height) = (200, 200));
        Put<CameraFrame>(-100, 0, f => (f.width, f.height, f.blockLeft) = (300, 200, false));
        Wait(6);
        Assert.InRange(camera.CurrentView.Left, -30.5f, -29.5f);
    }

    [Fact]
    public void ATooSmallFrameZoomsInWhereThatIsAllowed()
    {
        GlobalGameParam.singleton.allowCameraFrameZoom = true;
        Put<CameraFrame>(0, 0, f => (f.width, f.height) = (80, 200));
        Wait(8);
        Assert.InRange(camera.ViewportSize.X, 79, 82);
    }

    [Theory]
    [InlineData(0, 25, 0, false), InlineData(0, -8, 0, true), InlineData(35, 0, 90, true), InlineData(-35, 0, 90, false), InlineData(0, -20, 20, true)]
    public void ABlockerMovesTheViewAlongItsNormal(float x, float y, float rotation, bool reverse)
    {
        var before = Eye;
        var blocker = Put<CameraSegmentBlocker>(x, y, b => (b.width, b.rotation, b.reverseNormal) = (300, rotation, reverse));
        Wait(4);
        var moved = (Eye - before).Flat();
        Assert.InRange(moved.Length(), 3, 13);
        Assert.InRange(Vector2.Dot(Unit(moved), blocker.normal), 0.99f, 1.01f);
        blocker.BlockChange = false;
        Wait(4);
        Assert.InRange(Vector3.Distance(before, Eye), 0, 0.1f);
    }

    [Theory]
    [InlineData(InfluenceType.small, 6), InlineData(InfluenceType.medium, 10), InlineData(InfluenceType.infinite, 12)]
    public void ASightDrawsTheCameraUntilItIsSwitchedOff(InfluenceType type, float x)
    {
        var sight = CameraMarks.PointOfInterest(12, OnFloor + 10, 40, type);
        Wait(6);
        Assert.Equal(x, Eye.X, 0.1f);
        sight.Object.Active = false;
        Wait(6);
        Assert.Equal((0, 0), (MathF.Round(Eye.X), camera.InfluencesCount()));
    }

    [Fact]
    public void ALaterShiftCountsByHowDeepTheHeroIsInItsZone()
    {
        Managers.Make();
        hero.isPlayer = true;
        Make(0, new(0, 0, -10));
        Wait(4);
        Assert.Equal(-10, camera.GetCameraCompLocalPosition().Z, 0.1f);
        var later = Make(30, new(0, 0, 8));
        later.changeFieldOfView = true;
        Wait(4);
        Assert.Equal((4, 60), (MathF.Round(camera.GetCameraCompLocalPosition().Z), camera.DesiredFieldOfView));
        foreach (var zone in DistanceInterpolate_CameraTrigger.activeCameraInterpolates.ToArray()) zone.Enabled = false;
        Wait(4);
        Assert.Equal((Vector3.Zero, 40), (camera.GetCameraCompLocalPosition(), camera.DesiredFieldOfView));

        static DistanceInterpolate_CameraTrigger Make(float x, Vector3 offset) => CameraMarks.Shift(x, OnFloor, 80, offset);
    }

    [Theory]
    [InlineData(false, 50), InlineData(true, 0.1f), InlineData(true, 50)]
    public void ALockMovesTheCameraThereAndBack(bool physical, float speed)
    {
        var before = Eye;
        var held = Put<LockCameraActivable>(0, 0, l => (l.target, l.physicMvmt, l.speed, l.goBackToFirstPlaceAfterFinished) = (CameraMarks.Viewpoint(80, OnFloor + 30), physical, speed, true));
        held.Activate();
        Wait(3);
        Assert.InRange(Vector2.Distance(Eye.Flat(), new(80, 30)), 0, 1);
        held.Deactivate();
        Wait(3);
        Assert.True(Vector3.Distance(before, Eye) < 0.1f && camera.EnabledMovementBehavior && CinematicManager.CameraSwitching.Enabled);
    }

    /// The game's camera stands farther back when heroes are far apart. A cutscene must still be seen from exactly where its own camera is.
    [Fact]
    public void ACutsceneIsSeenFromItsOwnCamera()
    {
        var place = Eye + new Vector3(40, 10, 0);
        var own = Put<Camera>(0, 0, c => (c.Enabled, c.Transform.Position) = (false, place));
        camera.SetMultiplayerLocalPosition(new(0, 0, -20));
        CinematicManager.CameraSwitching.SwitchFromGameToCineCut(own, 0, 0, null, null, useMainCamera: true, null);
        Wait(0.1f);
        Assert.InRange(Vector3.Distance(place, Eye), 0, 1);
    }

    /// A lock that is destroyed gives the camera back, whether it was deactivated before or not. If another lock has taken the camera, that lock keeps it.
    [Theory]
    [InlineData(false, false), InlineData(false, true), InlineData(true, false)]
    public void ALockThatGoesGivesTheCameraBack(bool isTaken, bool wasEnding)
    {
        LockCameraActivable Make(float x) => Put<LockCameraActivable>(0, 0, l => (l.target, l.timeToLock, l.changeFov, l.targetFOV) = (CameraMarks.Viewpoint(x, OnFloor + 30), 0.1f, true, 30));
        float fieldOfView = camera.DesiredFieldOfView;
        var held = Make(80);
        held.Activate();
        Wait(0.5f);
        if (isTaken) Make(120).Activate();
        if (wasEnding) held.Deactivate();
        Wait(0.5f);
        EngineObject.Destroy(held.Object);
        Wait(3);
        Assert.Equal((!isTaken, isTaken ? 30 : fieldOfView, isTaken), (camera.EnabledMovementBehavior, camera.DesiredFieldOfView, Eye.X > 100));
    }

    [Theory]
    [InlineData(ShakeCam.ShakeCamPreset.light, 1, null, 0.05f, 0.2f), InlineData(ShakeCam.ShakeCamPreset.normal, 1, null, 0.2f, 0.6f)]
    [InlineData(ShakeCam.ShakeCamPreset.ultraHeavy, 1, null, 1, 2.4f), InlineData(ShakeCam.ShakeCamPreset.ultraHeavy, 0, null, 0, 0)]
    [InlineData(ShakeCam.ShakeCamPreset.ultraHeavy, 1, 15f, 0.5f, 1.2f), InlineData(ShakeCam.ShakeCamPreset.ultraHeavy, 1, 31f, 0, 0)]
    public void AShakeIsSmallAndLeavesTheCameraInPlace(ShakeCam.ShakeCamPreset preset, float setting, float? source, float least, float most)
    {
        GameOption.CameraShake = setting;
        var shake = ShakeCam.ShakeCamInstance;
        shake.StartCamShake(preset, source is { } x ? new(x, 0, 0) : null);
        float widest = 0;
        for (int i = 0; i < 75; i++)
        {
            Frame();
            widest = MathF.Max(widest, shake.Transform.LocalPosition.Flat().Length());
        }
        Assert.InRange(widest, least, most);
        Assert.True(!shake.IsShaking && Same(shake.Transform.LocalPosition, Vector3.Zero));
    }

    [Theory]
    [InlineData(1, false), InlineData(999, true)]
    public void AFightZoomClosesInAndEasesBack(float seconds, bool stopped)
    {
        var before = Eye;
        int ends = 0;
        FightZoom.PerformZoom(SceneBuilding.Place("Boss", 20, 0).Transform, new(0, 5, 0), 8, 30, seconds, () => ends++);
        Wait(0.9f);
        Assert.InRange(Vector3.Distance(Eye, new(20, 5, before.Z + 30)), 0, 0.1f);
        if (stopped) FightZoom.StopZoom();
        Wait(1.5f);
        Assert.True(ends == 1 && Vector3.Distance(before, Eye) < 0.01f);
    }
}
