/// Enemies within reach drink from it and fall asleep for good: they count as beaten, even those that are rooted to the spot.
public class SleepyPuddle : Behaviour
{
    const float DeadlyDamage = 999;

    public float reach = 4;                     // units to either side, up and down

    public override void OnPhysicsStep()
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var enemy in manager.GetAllEnemies(false))
        {
            if (!enemy.Get<AI2DController>().Is(out var drinker) || drinker.IsDead || !Reaches(drinker.GetPosition())) continue;
            drinker.HealthManager.ApplyDamage(DeadlyDamage, Object);
            if (!drinker.IsDead) drinker.Death(Object);
            return;                             // the loop must end, because the list has changed
        }
    }

    bool Reaches(Vector3 feet) => MathF.Abs(feet.X - Transform.Position.X) < reach && MathF.Abs(feet.Y - Transform.Position.Y) < reach;
}
