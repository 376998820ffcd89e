/// Gives the first hero full life and a full gauge.
public class FullPowerUpDebugButton : Behaviour
{
    const float All = 999;

    public void FullPowerUpDebug()
    {
        if (DebugActivatorHandler.FirstHero is not { } hero) return;
        hero.HealthManager.ApplyHeal(All);
        hero.FightP.AddPowerUpPoint(All);
    }
}
