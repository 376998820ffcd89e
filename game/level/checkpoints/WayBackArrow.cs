/// Tells heroes who go astray where the level goes on: as soon as they begin at a lantern from which it leads to the left, whenever
/// they are far behind the last one they lit, and who leans on a wall from which it leads away.
public class WayBackArrow : Behaviour
{
    const float Far = 60;                       // units: whoever looks for what he has missed goes no farther, as a rule
    const float Looks = 0.5f, Leans = 3, Rests = 20;        // seconds: between two looks, before a wall, and after the arrow was shown
    const float Step = 12;                      // units towards it that put it away
    const float Fall = 24;                      // units from what opens a door down to where one lands
    const float Near = 40;                      // units: who fights farther off is out of sight

    public ContinueArrowActivable arrow;

    public override void OnStart() => Run(Watch());

    IEnumerator<Wait> Watch()
    {
        yield return Wait.While(static () => CameraPath.Leader == null);
        if (RespawnPath.CurrentRespawnPath.Is(out var safe) && safe.WayOn(CameraPath.Leader.GetPosition().Flat()) < 0) Show();
        for (float leaning = 0; ; leaning = 0)
        {
            while (IsHeld() || leaning < Leans && !IsFarBehind())
            {
                yield return Wait.Seconds(Looks);
                leaning = !IsHeld() && LeansOnAWall() ? leaning + Looks : 0;
            }
            Show();
            yield return Wait.Seconds(Rests);
        }
    }

    void Show()
    {
        arrow.Transform.Position = CameraPath.Leader.GetPosition();
        arrow.reach = Step;
        arrow.Activate();
    }

    // A fight is to be won before anybody goes on, a hook knows the way, and what opens a shut door may lie far behind it.
    static bool IsHeld() => Scenes.FindFirst<KeepHeroesInside>() != null || Scenes.FindFirst<SetSoulPosOn>() is { IsOnAndActive: true }
        || CameraPath.Leader is { } leader && IsAtARiddle(leader.GetPosition().Flat());

    // Also who has fallen off it.
    static bool IsAtARiddle(Vector2 place) => RiddleZone.At(place) != null || RiddleZone.At(place + Footing.Up * Fall) != null;

    static bool IsFarBehind()
    {
        if (CameraPath.Leader is not { IsGrounded: true } leader || !CameraPath.CurrentCameraPath.Is(out var path)) return false;
        if (ContinueArrowActivable.WayOn(leader.GetPosition(), Step) == 0) return false;
        return CheckPoint.GetLastCheckPoint().Is(out var lantern)
            && TavikPath.Way(path.pathPoints, leader.GetPosition().Flat(), lantern.Transform.Position.Flat()) > Far;
    }

    static bool LeansOnAWall() => CameraPath.Leader is { IsGrounded: true, WallFront: true } leader && !IsFought(leader)
        && ContinueArrowActivable.WayOn(leader.GetPosition(), Step) * leader.GetSpriteDirection() * Footing.Up.Y < 0;

    // Then nobody wants to go on, and the way may be shut.
    static bool IsFought(Custom2DController leader)
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return false;
        foreach (var foe in manager.GetAllEnemies(false))
            if (foe != null && Vector3.Distance(foe.Transform.Position, leader.GetPosition()) < Near && foe.Get<EnemyFight>() is { IsEngaged: true }) return true;
        return false;
    }
}
