using Tavik.Visual;

// What the camera shows, and which camera draws.
public partial class PlayerCamera
{
    const float HeroMiddleHeight = 2.5f;    // units above a hero's feet

    static readonly List<Vector2> positionsOnScreen = new();
    static readonly List<Camera> cameras = new();

    // The corners of the view in the plane of play, as of the last frame.
    public Vector2 ViewportBottomLeft { get; private set; }
    public Vector2 ViewportBottomRight { get; private set; }
    public Vector2 ViewportUpLeft { get; private set; }
    public Vector2 ViewportUpRight { get; private set; }
    public Vector2 ViewportSize { get; private set; }

    /// Measures again which part of the level is on screen. The camera does this in each frame of play.
    /// If you move the camera during a pause, call this after you have put it back.
    public void RefreshViewport()
    {
        if (cameraCompPlayground == null) return;
        var main = ArtSettingManager.MainCamera;
        float distance = -(main != null ? main.Transform : cameraCompPlayground.Transform).Position.Z;
        ViewportBottomLeft = Corner(0, 0, distance);
        ViewportBottomRight = Corner(1, 0, distance);
        ViewportUpLeft = Corner(0, 1, distance);
        ViewportUpRight = Corner(1, 1, distance);
        ViewportSize = Vector2.Abs(ViewportUpRight - ViewportBottomLeft);
    }

    /// The view in the plane of play as it is this very moment.
    public Rect CurrentView => Rect.Between(Corner(0, 0, -cameraCompPlayground.Transform.Position.Z), Corner(1, 1, -cameraCompPlayground.Transform.Position.Z));

    Vector2 Corner(float x, float y, float distance) => cameraCompPlayground.ViewToWorld(new(x, y, distance)).Flat();

    /// Returns whether a point at the heroes' depth is on screen or on its edge. Without a camera, always returns true.
    public static bool IsInCamera(Vector3 point) =>
        singleton is var camera && (camera == null || TavikGeometry.isInsideSquareV2(camera.ViewportUpRight, camera.ViewportUpLeft, camera.ViewportBottomRight, point.Flat()));

    /// Whether a point would be on screen if the view were larger or smaller by this factor.
    public static bool IsInCameraScaled(Vector3 point, float scale)
    {
        var camera = singleton;
        if (camera == null || camera.cameraCompPlayground == null) return true;
        Vector2 middle = camera.cameraCompPlayground.Transform.Position.Flat(), half = camera.ViewportSize * scale / 2;
        return TavikGeometry.isInsideSquareV2(middle + half, middle + half * new Vector2(-1, 1), middle + half * new Vector2(1, -1), point.Flat());
    }

    /// Returns where the heroes are on screen, 0 to 1. Each call fills the same list again.
    public static List<Vector2> GetPlayerPositionsOnScreen()
    {
        positionsOnScreen.Clear();
        var camera = singleton;
        if (camera == null || camera.cameraComp == null) return positionsOnScreen;
        foreach (var player in PlayerNetSpawner.SpawnedPlayers)
            if (player != null) positionsOnScreen.Add(camera.cameraComp.WorldToView(player.GetTransformPosition() + new Vector3(0, HeroMiddleHeight, 0)).Flat());
        return positionsOnScreen;
    }

    public void ActivateCamera() => ActivateCamera(cameraComp);

    public static void ActivateCamera(Camera camera)
    {
        if (camera == null) return;
        camera.Object.Active = true;
        camera.Enabled = true;
        ArtSettingManager.MainCamera = camera.Object;
    }

    public static void ActivateAllCameraComponent(bool active)
    {
        if (singleton is not { } rig || rig == null) return;
        cameras.Clear();
        rig.GetAllBelow(cameras, true);
        foreach (var camera in cameras) camera.Enabled = active;
    }

    public static void ActivateOnlyThisCamera(Camera camera)
    {
        cameras.Clear();
        Scenes.FindAll(cameras);
        foreach (var other in cameras) other.Enabled = false;
        camera.Enabled = true;
    }

    public static void ActivateOnlyNormalPlayerCamera()
    {
        if (singleton.Is(out var rig) && rig.cameraComp != null) ActivateOnlyThisCamera(rig.cameraComp);
    }
}
