/// After a fight that had shut the way: an arrow tells where it goes on, until somebody goes there.
public class ContinueArrowActivable : Activable
{
    const float Stays = 8;                          // seconds
    const float Storey = 24;                        // units: a way up or down isn't told by an arrow

    public float reach = 48;                        // units to either side of this that were shut

    Routine shown;

    public override void Activate()
    {
        shown.Stop();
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
        float way = WayOn();
        if (way == 0 || !PlayerUI.GetPlayerUI().Is(out var hud)) yield break;
        hud.DisplayContinueArrow(way < 0 ? ContinueArrowUI.arrowDirection.Left : ContinueArrowUI.arrowDirection.Right, 0);
        for (float time = 0; time < Stays && !HasSomebodyGone(way); time += Clock.Delta) yield return Wait.NextFrame;
        Hide();
    }

    static void Hide()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.HideContinueArrow(false);
    }

    // 1 to the right, -1 to the left, 0 for neither.
    float WayOn()
    {
        var here = Transform.Position.Flat();
        if (!CameraPath.CurrentCameraPath.Is(out var path) || path.pathPoints.Length == 0) return 1;
        for (int i = TavikPath.GetIndexOfClosest(path.pathPoints, here); i < path.pathPoints.Length; i++)
        {
            var way = path.pathPoints[i] - here;
            if (MathF.Abs(way.Y) > Storey) return 0;
            if (MathF.Abs(way.X) > reach) return Sign(way.X);
        }
        return Sign(path.pathPoints[^1].X - here.X);
    }

    bool HasSomebodyGone(float way)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && way * (hero.GetRigidPosition().X - Transform.Position.X) > reach) return true;
        return false;
    }
}
