// Blows in a row are counted under a hero's panel.
public partial class PlayerUI
{
    const float ComboFadeInTime = 0.5f, ComboFadeOutTime = 0.75f; // seconds

    /// At a `newVal` of 0, the combo is over. With `getMana`, it becomes power; without it, the combo was broken.
    public void UpdateComboMeterValue(int playerPrefabIndex, int newVal, bool getMana, bool hitAnim)
    {
        if (Panel(playerPrefabIndex) is not { } panel || panel.comboMeter == null) return;
        bool runs = newVal > 0;
        // Written only while the combo runs, so the last count stays on the meter while it fades
        // out.
        if (runs) panel.comboMeter.text = "X" + newVal;
        // From 0 to 1, the hidden meter appears and jumps whatever `hitAnim` says; from 1 to 2, it
        // only jumps, and only with `hitAnim`.
        if (runs && panel.comboMeterHidden) ShowComboMeter(panel);
        else if (!runs && !panel.comboMeterHidden) HideComboMeter(panel, getMana);
        else if (hitAnim) Jump(panel);
    }

    public void ShowComboMeter(PlayerUIData playerUI)
    {
        if (playerUI.comboMeter == null) return;
        if (!PauseManager.IsPaused) playerUI.comboMeter.Object.Active = true;
        FadeCombo(playerUI, shown: true);
        Jump(playerUI);
    }

    public void HideComboMeter(PlayerUIData playerUI, bool getMana)
    {
        if (playerUI.comboMeter == null) return;
        FadeCombo(playerUI, shown: false);
        if (playerUI.comboMeterAnimation != null) playerUI.comboMeterAnimation.Play(getMana ? "ComboMeterFadeOut" : "ComboMeterInterupt");
    }

    /// <summary>
    /// A `hide` of true hides the meters. `comboMeterHidden` is not set here, so a running combo
    /// still counts as shown.
    /// </summary>
    public void ShowAllComboMeterVFX(bool hide)
    {
        foreach (var panel in playerUIData) PlayerUIData.Show(panel.comboMeter, !hide);
    }

    void FadeCombo(PlayerUIData panel, bool shown)
    {
        // Set as the fade starts, not when it ends: a blow during the fade-out already finds the
        // meter hidden and brings it back.
        panel.comboMeterHidden = !shown;
        // Otherwise two fades could write the same alpha in turn.
        panel.fadeComboMeterCoroutine.Stop();
        panel.fadeComboMeterCoroutine = Run(shown ? TavikAnimation.FadeAlpha(panel.comboMeter, 0, 1, ComboFadeInTime) : TavikAnimation.FadeAlpha(panel.comboMeter, 1, 0, ComboFadeOutTime));
    }

    static void Jump(PlayerUIData panel)
    {
        if (!panel.comboMeterAnimation.Is(out var motion)) return;
        motion.Replay("ComboMeterHit");
        // Queued, so that it follows the hit clip instead of cutting it off.
        motion.PlayQueued("ComboMeterIdle");
    }
}
