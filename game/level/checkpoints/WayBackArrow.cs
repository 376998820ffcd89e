/// Shows an arrow to heroes who lose their way: when they begin at a lantern from which the level leads left, when they are far behind
/// the last lantern they lit, and when they lean against a wall although the level continues the other way.
public class WayBackArrow : Behaviour
{
    const float FarBehindDistance = 60;                             // units behind the last lantern from which heroes count as lost; few go so far back on purpose
    const float CheckInterval = 0.5f, LeanTime = 3, RestTime = 20;  // seconds between two checks; seconds of leaning on a wall until the arrow appears; seconds between two arrows
    const float PutAwayDistance = 12;                               // units to walk in the right direction until the arrow disappears
    const float MaxFallFromRiddle = 24;                             // units: heroes who have fallen up to this far below a `RiddleZone` still count as busy with its riddle
    const float FightRange = 40;                                    // units: while a fighting foe is this near, heroes who lean on a wall see no arrow

    public ContinueArrowActivable arrow;

    public override void OnStart() => Run(ShowWhenNeeded());

    IEnumerator<Wait> ShowWhenNeeded()
    {
        yield return Wait.While(static () => CameraPath.Leader == null);
        if (RespawnPath.CurrentRespawnPath.Is(out var safe) && safe.DirectionOnward(CameraPath.Leader.GetPosition().Flat()) < 0) Show();
        for (float leaning = 0; ; leaning = 0)
        {
            while (IsProgressBlocked() || leaning < LeanTime && !IsFarBehind())
            {
                yield return Wait.Seconds(CheckInterval);
                leaning = !IsProgressBlocked() && LeansOnAWall() ? leaning + CheckInterval : 0;
            }
            Show();
            yield return Wait.Seconds(RestTime);
        }
    }

    void Show()
    {
        arrow.Transform.Position = CameraPath.Leader.GetPosition();
        arrow.blockedHalfWidth = PutAwayDistance;
        arrow.Activate();
    }

    // No arrow while heroes are locked in a fight or hang on a moving hook, nor at riddles, where the way to open a door may lie far back.
    static bool IsProgressBlocked() => Scenes.FindFirst<KeepHeroesInside>() != null || Scenes.FindFirst<SetSoulPosOn>() is { IsOnAndActive: true }
        || CameraPath.Leader is { } leader && IsAtARiddle(leader.GetPosition().Flat());

    // Heroes who have fallen down from the riddle's place count too.
    static bool IsAtARiddle(Vector2 place) => RiddleZone.At(place) != null || RiddleZone.At(place + Footing.Up * MaxFallFromRiddle) != null;

    static bool IsFarBehind()
    {
        if (CameraPath.Leader is not { IsGrounded: true } leader || !CameraPath.CurrentCameraPath.Is(out var path)) return false;
        if (ContinueArrowActivable.FindDirection(leader.GetPosition(), PutAwayDistance) == 0) return false;
        return CheckPoint.GetLastCheckPoint().Is(out var lantern)
            && TavikPath.SignedDistance(path.pathPoints, leader.GetPosition().Flat(), lantern.Transform.Position.Flat()) > FarBehindDistance;
    }

    static bool LeansOnAWall() => CameraPath.Leader is { IsGrounded: true, WallFront: true } leader && !IsInFight(leader)
        && ContinueArrowActivable.FindDirection(leader.GetPosition(), PutAwayDistance) * leader.GetSpriteDirection() * Footing.Up.Y < 0;

    // During a fight nobody wants to go on, and the way may be shut.
    static bool IsInFight(Custom2DController leader)
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return false;
        foreach (var foe in manager.GetAllEnemies(false))
            if (foe != null && Vector3.Distance(foe.Transform.Position, leader.GetPosition()) < FightRange && foe.Get<EnemyFight>() is { IsEngaged: true }) return true;
        return false;
    }
}
