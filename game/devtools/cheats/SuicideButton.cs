/// Beats the first hero.
public class SuicideButton : Behaviour
{
    const float DeadlyDamage = 10000000;

    public void KillPlayer()
    {
        if (DebugActivatorHandler.FirstHero is { } hero) hero.HealthManager.ApplyDamage(DeadlyDamage, null);
    }
}
