// Shows and hides the top of the HUD: a string of paper lanterns with the panels of all heroes.
public partial class PlayerUI
{
    const float INFO_FADE_DURATION = 0.75f;                     // seconds

    public SceneObject playerInfo;                              // with a canvas group, and the clips "Drop" and "Pull" if it moves

    bool arePanelsKeptHidden;
    CanvasGroup infoGroup;
    Routine infoFadeOutCoroutine;

    /// Shows the panels even where there is no enemy.
    public bool forcePlayerInfoVisibility { get; set; }

    public float InfoAlpha
    {
        get => GroupOf(playerInfo, ref infoGroup).Is(out var group) ? group.alpha : 0;
        set
        {
            if (GroupOf(playerInfo, ref infoGroup).Is(out var group)) group.alpha = value;
        }
    }

    static CanvasGroup GroupOf(SceneObject block, ref CanvasGroup known) => known != null || block == null ? known : known = block.Get<CanvasGroup>();

    static bool AreHeroesInView => !alwaysHideUI && !IsAtTitle && !IsLoadingScreenUp && ScenesLoader.LoadingFinished && PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.Count > 0;

    /// Shows or hides the panels without a fade. They are never shown outside a level.
    /// If the panels are already as wanted, they are only updated if `instant` is on.
    public static void SetPlayerInfoVisibility(bool show, bool instant)
    {
        if (!instance.Is(out var hud) || hud.playerInfo == null || show && !AreHeroesInView) return;
        float alpha = show ? 1 : 0;
        bool fades = hud.infoFadeOutCoroutine.IsRunning, comes = show && (fades || hud.InfoAlpha < 1);
        if (!instant && !fades && hud.InfoAlpha == alpha) return;
        hud.infoFadeOutCoroutine.Stop();
        hud.InfoAlpha = alpha;
        if (comes) ReplayClip(hud.playerInfo, "Drop");
        if (show) CheckFullManaStatus();
        else DisableAllFullManaUI();
    }

    /// Hides the panels where players should enjoy the view, until somebody is hurt or another level begins.
    public void KeepPanelsHidden()
    {
        arePanelsKeptHidden = true;
        StartFadingInfo();
    }

    /// Brings the panels back when there are enemies.
    public void UpdatePlayerInfoVisibility()
    {
        if (arePanelsKeptHidden || playerInfo == null || InfoAlpha > 0 || !AreHeroesInView) return;
        if (forcePlayerInfoVisibility || EnemiesManager.singleton.Is(out var enemies) && enemies.GetAllEnemiesCount() > 0) PlayerUIUpdate(true, true);
    }

    public void StartFadingInfo()
    {
        if (infoFadeOutCoroutine.IsRunning || playerInfo == null || !playerInfo.ActiveInHierarchy) return;
        ReplayClip(playerInfo, "Pull");
        infoFadeOutCoroutine = Run(FadeOutInfo());
    }

    IEnumerator<Wait> FadeOutInfo()
    {
        yield return Wait.For(TavikAnimation.FadeAlpha(GroupOf(playerInfo, ref infoGroup), InfoAlpha, 0, INFO_FADE_DURATION));
        DisableAllFullManaUI();
    }

    static void ReplayClip(SceneObject part, string clip)
    {
        if (part.Get<ClipPlayer>().Is(out var player)) player.Replay(clip);
    }
}
