// The gauge of oil is shown for a while when heroes collect oil or a lantern asks for it.
public partial class PlayerUI
{
    const float CP_INFO_FADEIN_DURATION = 0.5f, CP_INFO_FADEOUT_DURATION = 1, CP_INFO_HIDING_DELAY = 8;         // seconds

    public CheckpointInfo checkpointInfo = new();
    public Transform checkPointGaugeUI, checkPointGaugeWorld;   // where collected oil flies to: on the canvas; the point right behind that in the level

    CanvasGroup checkpointInfoGroup;
    [NotStored] public float checkpointinfoHidingTimer = CP_INFO_HIDING_DELAY;
    Routine checkpointInfoFadeInCoroutine, checkpointInfoFadeOutCoroutine;

    CanvasGroup CheckpointGroup => GroupOf(checkpointInfo.handler, ref checkpointInfoGroup);

    public float checkpointInfoAlpha { get => CheckpointGroup.alpha; set => CheckpointGroup.alpha = value; }

    /// Shows the gauge if there is a HUD and a use for oil.
    public static void ShowOil()
    {
        if (instance != null) instance.ShowOil(null);
    }

    public void SetCheckpointInfoVisibility(bool show, bool instant)
    {
        if (CheckpointGroup == null || show && alwaysHideUI) return;
        checkpointinfoHidingTimer = show ? CP_INFO_HIDING_DELAY : 0;
        if (!instant && (!show || checkpointInfoFadeInCoroutine.IsRunning)) return;
        checkpointInfoFadeInCoroutine.Stop();
        checkpointInfoFadeOutCoroutine.Stop();
        if (show && checkpointInfoAlpha == 0) ReplayClip(checkpointInfo.handler, "Slide");
        if (instant) checkpointInfoAlpha = show ? 1 : 0;
        else if (checkpointInfoAlpha < 1) checkpointInfoFadeInCoroutine = Run(TavikAnimation.FadeAlpha(CheckpointGroup, checkpointInfoAlpha, 1, CP_INFO_FADEIN_DURATION));
    }

    public void UpdateCheckpointInfoVisibility()
    {
        if ((checkpointinfoHidingTimer -= Clock.Delta) <= 0) StartFadingCheckpointInfo();
    }

    public void StartFadingCheckpointInfo()
    {
        if (checkpointInfoFadeOutCoroutine.IsRunning || CheckpointGroup == null || !checkpointInfo.handler.ActiveInHierarchy || checkpointInfoAlpha == 0) return;
        checkpointInfoFadeInCoroutine.Stop();
        checkpointInfoFadeOutCoroutine = Run(TavikAnimation.FadeAlpha(CheckpointGroup, checkpointInfoAlpha, 0, CP_INFO_FADEOUT_DURATION));
    }

    public void UpdateCheckpointGauge(float newRatio)
    {
        if (checkpointInfo.checkpointBonusGauge.Is(out var gauge) && gauge.Object.Active) gauge.fillAmount = newRatio;
    }

    public void SetCheckpointNotUsable()
    {
        if (checkpointInfo.anim != null) checkpointInfo.anim.Play(checkpointInfo.toPlayOnNotUsable);
    }

    /// Null if there is no gauge.
    public static Transform GetCheckPointGaugeUIPos() => instance != null ? instance.checkPointGaugeUI : null;
    public static Transform GetCheckPointGaugeWorldPos() => instance != null ? instance.checkPointGaugeWorld : null;
}
