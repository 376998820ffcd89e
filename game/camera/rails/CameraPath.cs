/// The way that the camera takes through a level. The hero farthest along it leads.
public class CameraPath : PlayerPath
{
    public enum CameraPathMode { Farthest = 0, ClosestToFarthestPoint = 1 }

    static CameraPath current;

    public static bool UseCameraPath { get; set; } = true;
    public static CameraPathMode CurrentCameraPathMode { get; set; }

    /// The path that was set last. A path that is active from the start sets itself. If none was set, this is the first path in the scene.
    public static CameraPath CurrentCameraPath
    {
        get
        {
            if (current == null) current = Scenes.FindFirst<CameraPath>();
            return current;
        }
        set => current = value;
    }

    /// The hero farthest along, not counting beaten ones.
    public static Custom2DController Leader
    {
        get
        {
            Custom2DController leader = null;
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
                if (hero != null && !hero.IsDead && (leader == null || IsBehind(leader, hero))) leader = hero;
            return leader;

            static bool IsBehind(Custom2DController leader, Custom2DController hero) =>
                CurrentCameraPath.Is(out var path) && path.IsFartherOnPath(hero.GetPosition().Flat(), leader.GetPosition().Flat());
        }
    }

    public static void SetNewCameraPath(CameraPath path) => (UseCameraPath, current) = (true, path);
    public static void SetNewCameraPathMode(CameraPathMode mode) => CurrentCameraPathMode = mode;

    public override void OnWake()
    {
        base.OnWake();
        if (startActive) current = this;
    }
}
