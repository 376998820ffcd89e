// Whom the picture follows when friends part: who is farthest along the camera's path. In a riddle that is wider than the picture he doesn't lead while he waits and another goes about.
public partial class PlayerCamera
{
    const float WaitsWithin = 12, WaitsAfter = 4;       // units round his place, on which he may hop and strike; seconds
    const float LongestStep = 5;                        // units a frame: who gets farther was set down there

    /// Where a player stays, and when he last left such a place on his own feet.
    record struct Stay(Vector2 Spot, Vector2 Last, float LeftAt, bool IsCarried);

    readonly Dictionary<int, Stay> stays = new();
    readonly List<Custom2DController> goingAbout = new();
    bool saidThatPathIsMissing;

    /// The leader.
    public Custom2DController farthestTargetController { get; private set; }

    void FindLeader()
    {
        var path = CameraPath.CurrentCameraPath;
        if (path == null)
        {
            if (!saidThatPathIsMissing) TavikDebug.DebugLogError("No CameraPath in current map ! Please set one up.");
            saidThatPathIsMissing = true;
            return;
        }
        var led = farthestTargetController;
        Follow(path, targetControllers);
        var riddle = farthestTargetController == null ? null : RiddleZone.At(farthestTargetController.GetTransformPosition().Flat());
        FindWhoGoesAbout(riddle);
        if (OnlyControlled().Is(out var controlled)) farthestTargetController = controlled;
        else if (riddle == null || PlayerOffCamAreKilled) return;                   // there nobody may wait
        else if (goingAbout.Count > 0) Follow(path, goingAbout);
        else if (led != null && targetControllers.Contains(led) && riddle.Contains(led.GetTransformPosition().Flat())) farthestTargetController = led;
    }

    void Follow(CameraPath path, List<Custom2DController> heroes)
    {
        if (CameraPath.CurrentCameraPathMode == CameraPath.CameraPathMode.Farthest) farthestTargetController = path.WhoIsFarthest(heroes);
        else if (CameraPath.CurrentCameraPathMode == CameraPath.CameraPathMode.ClosestToFarthestPoint) farthestTargetController = path.WhoIsFarthestAndClosest(heroes);
    }

    void FindWhoGoesAbout(RiddleZone riddle)
    {
        goingAbout.Clear();
        foreach (var hero in targetControllers)
        {
            var place = hero.GetTransformPosition().Flat();
            if (!stays.TryGetValue(hero.playerIdInputs, out var stay)) stay = new(place, place, float.NegativeInfinity, IsCarried: false);
            stay.IsCarried = Vector2.Distance(stay.Last, place) > LongestStep || IsCarried(hero) || stay.IsCarried && !hero.IsGrounded;
            stay.Last = place;
            var way = place - stay.Spot;
            if (way.Length() > WaitsWithin)
            {
                stay.Spot = place;
                bool fell = -Footing.Up.Y * way.Y > MathF.Abs(way.X);
                if (!fell && !stay.IsCarried) stay.LeftAt = Clock.Now;
            }
            stays[hero.playerIdInputs] = stay;
            if (Clock.Now - stay.LeftAt < WaitsAfter && riddle != null && riddle.Contains(place)) goingAbout.Add(hero);
        }
    }

    static bool IsCarried(Custom2DController hero) => IsIn(hero, StateNames.Grabbed) || IsIn(hero, StateNames.Thrown) || IsIn(hero, StateNames.DisableTemporarily) || IsIn(hero, StateNames.Trapped);

    /// The one enemy that a hero steers, where a level follows that one.
    Custom2DController OnlyControlled()
    {
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.CameraFocusControlledSpecialRule)) return null;
        Custom2DController found = null;
        foreach (var target in targetControllers)
        {
            if (!target.GetIsControlled()) continue;
            if (found != null) return null;
            found = target;
        }
        return found;
    }
}
