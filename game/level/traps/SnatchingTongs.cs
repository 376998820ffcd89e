/// The bite of a `SnatchingShadow`. It tells the shadow when it has hurt a hero.
public class SnatchingTongs : DamageTrigger
{
    [Needed] public SnatchingShadow shadow;

    public override void PerformAction(Collider col)
    {
        float before = LifeOf(col);
        base.PerformAction(col);
        if (LifeOf(col) < before) shadow.ReportCatch();
    }

    static float LifeOf(Collider col) => col.GetAbove<Custom2DController>().Is(out var hero) && hero.HealthManager != null ? hero.HealthManager.CurrentLife : 0;
}
