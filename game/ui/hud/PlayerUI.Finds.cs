// The purse and the oil, in the upper right corner.
// later: their own fades and timers, hiding in a pause, and the texts of lives lost and time.
public partial class PlayerUI
{
    public SceneObject collectibleInfo;
    public Text coinCollectibleText;
    public CheckpointInfo checkpointInfo = new();

    static HungTag Purse => instance != null ? TagOf(instance.collectibleInfo) : null;
    static HungTag Oil => instance != null ? TagOf(instance.checkpointInfo.handler) : null;

    static HungTag TagOf(SceneObject block) => block != null ? block.Get<HungTag>() : null;

    public void SetCollectibleInfoVisibility(bool show, bool instant)
    {
        if (show) UpdateCollectibleInfoText();
        SetVisibility(Purse, show, instant);
    }

    public void SetCheckpointInfoVisibility(bool show, bool instant) => SetVisibility(Oil, show, instant);

    /// Where there is a HUD.
    public static void ShowOil() => SetVisibility(Oil, true, false);

    static void SetVisibility(HungTag tag, bool show, bool instant)
    {
        if (tag == null) return;
        if (!show) tag.Hide();
        else if (!alwaysHideUI) tag.Show(instant);
    }

    public void UpdateCollectibleInfoText()
    {
        if (coinCollectibleText != null) coinCollectibleText.text = GetCoinCollectibleText(true);
    }

    /// Of this play, or of all.
    public static string GetCoinCollectibleText(bool sessionCount)
    {
        var adventure = GlobalGameplayManager.singleton.adventureBehavior;
        int collected = sessionCount ? PlayerNetSpawner.hardwareController.Sum(static slot => slot.perMapStatistics.CollectedCoinsCount) : adventure.MapCollectedCoin;
        return adventure.CurrentLevelDescriptor.Is(out var level) ? $"{collected}/{level.collectibleCoinCount}" : $"{collected}/??";
    }

    public void UpdateCheckpointGauge(float newRatio) => Pour(checkpointInfo.checkpointBonusGauge, newRatio);

    public void SetCheckpointNotUsable()
    {
        if (checkpointInfo.anim != null) checkpointInfo.anim.Play(checkpointInfo.toPlayOnNotUsable);
    }

    // ---- what flies to them; null where there is none

    public static Transform GetPurseUIPos() => Purse.Is(out var tag) ? tag.icon : null;
    public static Transform GetPurseWorldPos() => Purse.Is(out var tag) ? tag.inLevel : null;
    public static Transform GetCheckPointGaugeUIPos() => Oil.Is(out var tag) ? tag.icon : null;
    public static Transform GetCheckPointGaugeWorldPos() => Oil.Is(out var tag) ? tag.inLevel : null;

    /// What flies to the HUD does so in the plane of play.
    public static void PutBehind(Transform onCanvas, Transform inLevel)
    {
        if (Camera.Main.Is(out var camera)) inLevel.Position = camera.ViewToWorld((onCanvas.Position.Flat() / Screen.Size).At(-camera.Transform.Position.Z));
    }
}
