/// After a fight that had shut the way: an arrow tells where it goes on, until somebody goes there.
public class ContinueArrowActivable : Activable
{
    const float Stays = 8;                          // seconds
    const float Storey = 24;                        // units: a way up or down isn't told by an arrow
    const float Step = 12;                          // units ahead of who leads

    public float reach = 48;                        // units to either side of this that were shut

    Routine shown;

    public override void Activate()
    {
        Deactivate();
        shown = Run(Show());
    }

    public override void Deactivate()
    {
        if (!shown.IsRunning) return;
        shown.Stop();
        Hide();
    }

    public override void OnDisabled() => Deactivate();

    IEnumerator<Wait> Show()
    {
        yield return Wait.While(static () => CinematicManager.isInCinematic);
        float way = WayOn(Transform.Position, reach);
        if (way == 0 || !PlayerUI.GetPlayerUI().Is(out var hud)) yield break;
        hud.DisplayContinueArrow(way < 0 ? ContinueArrowUI.arrowDirection.Left : ContinueArrowUI.arrowDirection.Right, 0);
        for (float time = 0; time < Stays && !HasSomebodyGone(way) && IsTrue(way); time += Clock.Delta) yield return Wait.NextFrame;
        Hide();
    }

    // Who leads may have fallen onto a storey on which the level goes another way.
    static bool IsTrue(float way) => CameraPath.Leader is { } leader && (!leader.IsGrounded || WayOn(leader.GetPosition(), Step) == way);

    static void Hide()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.HideContinueArrow(false);
    }

    /// 1 to the right, -1 to the left, 0 for up or down.
    public static float WayOn(Vector3 here, float reach) => CameraPath.CurrentCameraPath.Is(out var path) ? WayOn(path.pathPoints, here.Flat(), reach) : 1;

    public static float WayOn(IReadOnlyList<Vector2> path, Vector2 here, float reach)
    {
        if (path.Count < 2) return 1;
        for (int i = NextPoint(path, here, out var from); i < path.Count; i++)
        {
            var way = path[i] - from;
            if (MathF.Abs(way.Y) > Storey) return 0;
            if (MathF.Abs(way.X) > reach) return Sign(way.X);
        }
        return Sign(path[^1].X - here.X);
    }

    // Points lie far apart: what counts is the stretch between two, and the place on it beside which one stands.
    static int NextPoint(IReadOnlyList<Vector2> path, Vector2 here, out Vector2 beside)
    {
        (int next, beside) = (1, here);
        float least = float.MaxValue;
        for (int i = 1; i < path.Count; i++)
        {
            var place = TavikGeometry.GetClosestPointOnLineSegment(path[i - 1], path[i], here);
            if (Vector2.DistanceSquared(here, place) is var away && away < least) (least, next, beside) = (away, i, place);
        }
        return next;
    }

    // A friend who is still on another storey than the leader hasn't gone anywhere.
    bool HasSomebodyGone(float way)
    {
        var leader = CameraPath.Leader;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && way * (hero.GetRigidPosition().X - Transform.Position.X) > reach
                && (leader == null || MathF.Abs(hero.GetRigidPosition().Y - leader.GetRigidPosition().Y) < Storey)) return true;
        return false;
    }
}
