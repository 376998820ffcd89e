/// While a fight lasts: an arrow hangs over the last foe who is left, once he has long been far from everybody.
public class LastFoeActivable : Activable
{
    const float Patience = 8;                       // seconds
    const float Far = 20;                           // units from the nearest hero
    const float Over = 4, Bobs = 0.7f;              // units over his head, and up and down

    [Needed] public Transform arrow;
    public float reach = 48;                        // units to either side of this where the fight is

    Routine watch;

    public override void Activate()
    {
        Deactivate();
        watch = Run(Watch());
    }

    public override void Deactivate()
    {
        watch.Stop();
        arrow.Object.Active = false;
    }

    public override void OnDisabled() => watch.Stop();

    IEnumerator<Wait> Watch()
    {
        for (float waited = 0; ;)
        {
            yield return Wait.NextFrame;
            var last = Last();
            waited = last != null && IsFar(last) ? waited + Clock.Delta : 0;
            arrow.Object.Active = waited > Patience;
            if (waited > Patience) PointAt(last, Bobs * MathF.Sin(6 * waited));
        }
    }

    // From below at one who hangs from the ceiling.
    void PointAt(Custom2DController foe, float bob)
    {
        float head = 2 * foe.VisualCenterOffset.Y, up = head < 0 ? -1 : 1;
        arrow.Position = foe.GetPosition() with { Z = arrow.Position.Z } + Vector3.UnitY * (head + up * (Over + bob));
        arrow.LocalScale = new(1, up, 1);
    }

    // Null while there are several.
    Custom2DController Last()
    {
        Custom2DController last = null;
        if (!EnemiesManager.singleton.Is(out var manager)) return null;
        foreach (var foe in manager.GetAllEnemies(false))
        {
            if (foe == null || !foe.Get<Custom2DController>().Is(out var body) || body.IsDead || MathF.Abs(body.GetPosition().X - Transform.Position.X) > reach) continue;
            if (last != null) return null;
            last = body;
        }
        return last;
    }

    static bool IsFar(Custom2DController foe)
    {
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (MathF.Abs(foe.GetPosition().X - hero.GetPosition().X) < Far) return false;
        return true;
    }
}
