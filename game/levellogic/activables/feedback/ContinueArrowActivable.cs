/// Shows an arrow after a fight that blocked the way. It points to where the level continues, until somebody goes there.
public class ContinueArrowActivable : Activable
{
    const float DisplayTime = 8;                    // seconds that the arrow stays at most
    const float StoreyHeight = 24;                  // height difference in units that makes another storey; no arrow points to another storey
    const float LookAhead = 12;                     // units: the arrow disappears if the way turns elsewhere within this distance of the leading hero

    public float blockedHalfWidth = 48;             // half the length of the blocked stretch, in units; the arrow disappears once a hero has left this stretch

    Routine showing;

    public override void Activate()
    {
        Deactivate();
        showing = Run(Show());
    }

    public override void Deactivate()
    {
        if (!showing.IsRunning) return;
        showing.Stop();
        Hide();
    }

    public override void OnDisabled() => Deactivate();

    IEnumerator<Wait> Show()
    {
        yield return Wait.While(static () => CinematicManager.isInCinematic);
        float way = FindDirection(Transform.Position, blockedHalfWidth);
        if (way == 0 || !PlayerUI.GetPlayerUI().Is(out var hud)) yield break;
        hud.DisplayContinueArrow(way < 0 ? ContinueArrowUI.arrowDirection.Left : ContinueArrowUI.arrowDirection.Right, 0);
        for (float time = 0; time < DisplayTime && !HasSomebodyGone(way) && IsStillValid(way); time += Clock.Delta) yield return Wait.NextFrame;
        Hide();
    }

    // Whether the arrow still points the right way. The leading hero may have fallen to another storey, where the level continues in another direction.
    static bool IsStillValid(float way) => CameraPath.Leader is { } leader && (!leader.IsGrounded || FindDirection(leader.GetPosition(), LookAhead) == way);

    static void Hide()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.HideContinueArrow(false);
    }

    /// Returns 1 for right, -1 for left, and 0 for up or down.
    public static float FindDirection(Vector3 here, float reach) => CameraPath.CurrentCameraPath.Is(out var path) ? FindDirection(path.pathPoints, here.Flat(), reach) : 1;

    public static float FindDirection(IReadOnlyList<Vector2> path, Vector2 here, float reach)
    {
        if (path.Count < 2) return 1;
        for (int i = NextPoint(path, here, out var from); i < path.Count; i++)
        {
            var way = path[i] - from;
            if (MathF.Abs(way.Y) > StoreyHeight) return 0;
            if (MathF.Abs(way.X) > reach) return Sign(way.X);
        }
        return Sign(path[^1].X - here.X);
    }

    // Points lie far apart, so this finds the nearest place on the lines between them.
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

    // Heroes on another storey than the leading one don't count.
    bool HasSomebodyGone(float way)
    {
        var leader = CameraPath.Leader;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && way * (hero.GetRigidPosition().X - Transform.Position.X) > blockedHalfWidth
                && (leader == null || MathF.Abs(hero.GetRigidPosition().Y - leader.GetRigidPosition().Y) < StoreyHeight)) return true;
        return false;
    }
}
