// Finds the hero that the camera follows when the heroes part: the one farthest along the camera's path.
// In a `RiddleZone` too wide for the screen, a hero who waits doesn't lead while another one is on the move.
public partial class PlayerCamera
{
    const float MaxMoveWhileWaiting = 12, TimeUntilWaiting = 4; // units that a waiting hero may move, for example to hop or strike; seconds without a longer move after which a hero counts as waiting
    const float LongestStep = 5;                                // units; a hero who moves farther than this in one frame was teleported

    /// `Spot` is where a player stays, and `LastPlace` where he was a frame ago.
    /// `LeaveTime` is when he last left a spot by himself: falling or being carried doesn't count.
    record struct PlayerStay(Vector2 Spot, Vector2 LastPlace, float LeaveTime, bool IsCarried);

    readonly Dictionary<int, PlayerStay> staysByPlayer = new();
    readonly List<Custom2DController> activeHeroes = new();
    bool saidThatPathIsMissing;

    /// The hero that the camera follows.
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
        FindActiveHeroes(riddle);
        if (OnlyControlledFoe().Is(out var controlled)) farthestTargetController = controlled;
        else if (riddle == null || PlayerOffCamAreKilled) return;                   // where heroes die off screen, the camera always follows the hero farthest along
        else if (activeHeroes.Count > 0) Follow(path, activeHeroes);
        else if (led != null && targetControllers.Contains(led) && riddle.Contains(led.GetTransformPosition().Flat())) farthestTargetController = led;
    }

    void Follow(CameraPath path, List<Custom2DController> heroes)
    {
        if (CameraPath.CurrentCameraPathMode == CameraPath.CameraPathMode.Farthest) farthestTargetController = path.WhoIsFarthest(heroes);
        else if (CameraPath.CurrentCameraPathMode == CameraPath.CameraPathMode.ClosestToFarthestPoint) farthestTargetController = path.WhoIsFarthestAndClosest(heroes);
    }

    void FindActiveHeroes(RiddleZone riddle)
    {
        activeHeroes.Clear();
        foreach (var hero in targetControllers)
        {
            var place = hero.GetTransformPosition().Flat();
            if (!staysByPlayer.TryGetValue(hero.playerIdInputs, out var stay)) stay = new(place, place, float.NegativeInfinity, IsCarried: false);
            stay.IsCarried = Vector2.Distance(stay.LastPlace, place) > LongestStep || IsCarried(hero) || stay.IsCarried && !hero.IsGrounded;
            stay.LastPlace = place;
            var way = place - stay.Spot;
            if (way.Length() > MaxMoveWhileWaiting)
            {
                stay.Spot = place;
                bool fell = -Footing.Up.Y * way.Y > MathF.Abs(way.X);
                if (!fell && !stay.IsCarried) stay.LeaveTime = Clock.Now;
            }
            staysByPlayer[hero.playerIdInputs] = stay;
            if (Clock.Now - stay.LeaveTime < TimeUntilWaiting && riddle != null && riddle.Contains(place)) activeHeroes.Add(hero);
        }
    }

    static bool IsCarried(Custom2DController hero) => IsIn(hero, StateNames.Grabbed) || IsIn(hero, StateNames.Thrown) || IsIn(hero, StateNames.DisableTemporarily) || IsIn(hero, StateNames.Trapped);

    /// Returns the only foe that a hero controls, if the level wants the camera to follow it.
    Custom2DController OnlyControlledFoe()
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
