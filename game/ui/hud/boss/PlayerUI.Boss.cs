// The boss's bar, at the foot of the screen.
public partial class PlayerUI
{
    const float BossBarComes = 1, BossBarGoes = 1.5f;           // seconds

    public BossLifeBarInfo bossLifeBarInfo = new();

    [Runtime] public float initialBossLifeBarWidth;

    Routine bossLifeBarAppear;

    public bool bossLifeBarActivated { get; set; }

    /// One that is asked for while the last still fades out is lost.
    public void ActivateBossLifeBar(bool activate, BossLifeBarInfo.BossLifeBarColorType overrideColor)
    {
        TavikDebug.LogUI(activate ? "ActivateBossLifeBar : True" : "ActivateBossLifeBar : False");
        var bar = bossLifeBarInfo;
        if (bar.handler == null) return;
        if (!activate) bossLifeBarActivated = false;            // also while the pause has put it away
        if (bar.handler.Active == activate) return;
        bossLifeBarAppear.Stop();
        bossLifeBarAppear = Run(activate ? TavikAnimation.FadeAlpha(bar.renderers, 0, 1, BossBarComes) : TavikAnimation.FadeAlpha(bar.renderers, 1, 0, BossBarGoes, bar.handler));
        if (!activate) return;
        var tuning = GlobalGameParam.singleton;
        if (bar.colorChange != null) bar.colorChange.color = (overrideColor == BossLifeBarInfo.BossLifeBarColorType.Ally ? tuning.bossLifeBarAllyColor : tuning.bossLifeBarBaseColor).WithAlpha(0);
        if (bar.hitGauge != null) bar.hitGauge.fillAmount = 0;
        if (bar.portrait != null) bar.portrait.Show(null);
        bar.handler.Active = bossLifeBarActivated = true;
    }

    /// Beside the bar, if it has one to show.
    public void ShowBossFace(Component boss)
    {
        if (boss.GetAbove<BossFace>().Is(out var face) && bossLifeBarInfo.portrait.Is(out var portrait)) portrait.Show(face);
    }

    public void UpdateBossLifeBar(float newRatio)
    {
        var bar = bossLifeBarInfo;
        float shown = (1 - bar.LifeMalusRatio) * newRatio;
        if (bar.handler == null || bar.lifeTransform == null || !bar.handler.Active || shown == bar.LastLifeRatio) return;
        Trail(bar.hitGauge, bar.LastLifeRatio, shown, ref bar.lifeHitCoroutine);
        bar.colorChange.fillAmount = Math.Clamp(shown, 0, 1);
        if (shown < bar.LastLifeRatio && bar.portrait != null) bar.portrait.Flinch();
        bar.LastLifeRatio = shown;
    }

    public void ForceNoBossLifeBar()
    {
        bossLifeBarAppear.Stop();
        foreach (var image in bossLifeBarInfo.renderers)
            if (image != null) image.color.A = 0;
        bossLifeBarInfo.handler.SetActive(false);
        bossLifeBarActivated = false;
    }
}
