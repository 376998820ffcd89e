/// While a fight lasts: an arrow points to the last foe who is left, if he has long been far from everybody.
public class LastFoeActivable : Activable
{
    const float Patience = 8;                       // seconds
    const float Far = 20;                           // units from the nearest hero

    public float reach = 48;                        // units to either side of this where the fight is

    Routine watch;
    bool isShown;

    public override void Activate()
    {
        Deactivate();
        watch = Run(Watch());
    }

    public override void Deactivate()
    {
        watch.Stop();
        Point(0);
    }

    public override void OnDisabled() => Deactivate();

    IEnumerator<Wait> Watch()
    {
        for (float waited = 0; ;)
        {
            yield return Wait.NextFrame;
            float way = WayToTheLast();
            waited = way == 0 ? 0 : waited + Clock.Delta;
            Point(waited > Patience ? way : 0);
        }
    }

    void Point(float way)
    {
        if (isShown == (way != 0) || !PlayerUI.GetPlayerUI().Is(out var hud)) return;
        isShown = way != 0;
        if (isShown) hud.DisplayContinueArrow(way < 0 ? ContinueArrowUI.arrowDirection.Left : ContinueArrowUI.arrowDirection.Right, 0);
        else hud.HideContinueArrow(false);
    }

    // 0 while there are several, or somebody is near him.
    float WayToTheLast()
    {
        Custom2DController last = null;
        if (!EnemiesManager.singleton.Is(out var manager)) return 0;
        foreach (var foe in manager.GetAllEnemies(false))
        {
            if (foe == null || !foe.Get<Custom2DController>().Is(out var body) || body.IsDead || MathF.Abs(body.GetPosition().X - Transform.Position.X) > reach) continue;
            if (last != null) return 0;
            last = body;
        }
        if (last == null) return 0;
        float nearest = float.MaxValue;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (last.GetPosition().X - hero.GetPosition().X is var way && MathF.Abs(way) < MathF.Abs(nearest)) nearest = way;
        return MathF.Abs(nearest) is > Far and < float.MaxValue ? Sign(nearest) : 0;
    }
}
