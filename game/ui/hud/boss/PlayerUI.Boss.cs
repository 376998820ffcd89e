// The boss's bar, at the foot of the screen.
public partial class PlayerUI
{
    const float BossBarFadeInTime = 1, BossBarFadeOutTime = 1.5f; // seconds

    static readonly string[] faceBones = ["face", "head"];

    public BossLifeBarInfo bossLifeBarInfo = new();

    [NotStored] public float initialBossLifeBarWidth;

    readonly List<(Vector3 middle, float radius)> bossPartsToKeepClear = [];
    Routine bossLifeBarAppear;
    Custom2DController shownBoss;
    WeakSpotSign[] bossSigns = [];

    public bool bossLifeBarActivated { get; set; }

    /// A new bar is ignored while the last one still fades out.
    public void ActivateBossLifeBar(bool activate, BossLifeBarInfo.BossLifeBarColorType overrideColor)
    {
        TavikDebug.LogUI(activate ? "ActivateBossLifeBar : True" : "ActivateBossLifeBar : False");
        var bar = bossLifeBarInfo;
        if (bar.handler == null) return;
        if (!activate) bossLifeBarActivated = false;            // even while the pause hides the bar
        if (bar.handler.Active == activate) return;
        bossLifeBarAppear.Stop();
        bossLifeBarAppear = Run(activate ? TavikAnimation.FadeAlpha(bar.renderers, 0, 1, BossBarFadeInTime) : TavikAnimation.FadeAlpha(bar.renderers, 1, 0, BossBarFadeOutTime, bar.handler));
        if (!activate) return;
        var tuning = GlobalGameParam.singleton;
        if (bar.colorChange != null) bar.colorChange.color = (overrideColor == BossLifeBarInfo.BossLifeBarColorType.Ally ? tuning.bossLifeBarAllyColor : tuning.bossLifeBarBaseColor).WithAlpha(0);
        if (bar.hitGauge != null) bar.hitGauge.fillAmount = 0;
        if (bar.portrait != null) bar.portrait.Show(null);
        bar.handler.Active = bossLifeBarActivated = true;
    }

    /// Shows the boss's face beside the bar, if he has one.
    public void ShowBossFace(Component boss)
    {
        shownBoss = boss.GetAbove<Custom2DController>();
        bossSigns = shownBoss != null ? shownBoss.Object.GetAllBelow<WeakSpotSign>(inactiveToo: true) : [];
        if (boss.GetAbove<BossFace>().Is(out var face) && bossLifeBarInfo.portrait.Is(out var portrait)) portrait.Show(face);
    }

    /// Places in the level that notices must not cover: the boss's face, and the spots where arrows point at him. The next call changes the same list.
    public List<(Vector3 middle, float radius)> BossPartsToKeepClear
    {
        get
        {
            bossPartsToKeepClear.Clear();
            if (!bossLifeBarActivated || shownBoss == null || shownBoss.IsDead || !shownBoss.Object.ActiveInHierarchy) return bossPartsToKeepClear;
            bossPartsToKeepClear.Add((FaceOf(shownBoss), shownBoss.VisualCenterOffset.Length() / 2));
            foreach (var sign in bossSigns)
                if (sign != null && sign.IsShown) bossPartsToKeepClear.Add((sign.Transform.Position, WeakSpotSign.Size));
            return bossPartsToKeepClear;
        }
    }

    static Vector3 FaceOf(Custom2DController him)
    {
        if (him.customAnimator.Is(out var figure))
            foreach (string bone in faceBones)
                if (figure.TryGetBoneData(bone, out _)) return him.GetBonePosition(bone, 1);
        return him.GetCenterPosition();
    }

    public void UpdateBossLifeBar(float newRatio)
    {
        var bar = bossLifeBarInfo;
        float shown = (1 - bar.LifeMalusRatio) * newRatio;
        if (bar.handler == null || bar.lifeTransform == null || !bar.handler.Active || shown == bar.LastLifeRatio) return;
        ShowLostLife(bar.hitGauge, bar.LastLifeRatio, shown, ref bar.lifeHitCoroutine);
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
