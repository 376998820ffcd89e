/// Shows the health of its targets on the boss's bar until it is deactivated or the targets are gone.
public class BossLifeBarTargetActivable : HealthTargetActivable
{
    public bool cumulateEnemiesLife;                // shows the average health of all targets; if off, the health of the last target in the list
    public BossLifeBarInfo.BossLifeBarColorType colorType;

    readonly List<HealthManagerGeneric> multipleHealth = new();
    HealthManagerGeneric currentHealth;
    bool activated;

    public override void OnEnabled()
    {
        ActsOnHealth(ActivateBossLifeBar);
        base.OnEnabled();
    }

    public void ActivateBossLifeBar(bool activated, HealthManagerGeneric health)
    {
        if (!activated)
        {
            HideBossLifeBar();
            return;
        }
        this.activated = true;
        if (PlayerUI.GetPlayerUI().Is(out var hud))
        {
            hud.ActivateBossLifeBar(true, colorType);
            hud.ShowBossFace(health);
        }
        if (cumulateEnemiesLife) multipleHealth.Add(health);
        else currentHealth = health;
        ShowLife();
    }

    public override void OnFrame()
    {
        if (activated) ShowLife();
    }

    void ShowLife()
    {
        multipleHealth.RemoveNull();
        if (cumulateEnemiesLife ? multipleHealth.Count == 0 : currentHealth == null) HideBossLifeBar();
        else if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.UpdateBossLifeBar(cumulateEnemiesLife ? MeanLife() : currentHealth.CurrentLifeRatio);
    }

    float MeanLife()
    {
        float sum = 0;
        foreach (var health in multipleHealth) sum += health.CurrentLifeRatio;
        return sum / multipleHealth.Count;
    }

    public void HideBossLifeBar()
    {
        (activated, currentHealth) = (false, null);
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.ActivateBossLifeBar(false, BossLifeBarInfo.BossLifeBarColorType.Boss);
        multipleHealth.Clear();
    }
}
