/// The life of the boss, or of an ally who must be kept alive.
public class BossLifeBarInfo
{
    public enum BossLifeBarColorType { Boss = 0, Ally = 1 }

    public SceneObject handler;
    public Transform lifeTransform;
    public Image[] renderers = [];                              // parts that fade together
    public Image colorChange, hitGauge;                         // the life; the life that was just lost
    public BossPortrait portrait;
    public Image[] barsToCome = [];                             // one for each further whole bar of life
    public Image[] notches = [];                                // mark where the next phases within one bar begin
    public float lifeMalusEffectDuration = 1;                   // seconds

    [NotStored] public Routine lifeHitCoroutine;

    float[] notchShares = [];                                   // shares of the boss's life at which there are notches
    float removedLifeShare;

    public float LastLifeRatio { get; set; }                    // share of life that the bar shows

    /// Share by which the bar is shortened. Players who ask for help with a boss see less life on his bar.
    public float LifeMalusRatio
    {
        get => removedLifeShare;
        set
        {
            removedLifeShare = value;
            HangNotches();
        }
    }

    public bool NeedDisplayLightSkipButton { get; set; }

    public void ShowBarsToCome(int bars)
    {
        for (int i = 0; i < barsToCome.Length; i++) barsToCome[i].Object.Active = i < bars;
    }

    /// Puts notches at these shares of the boss's life.
    public void ShowNotches(params ReadOnlySpan<float> shares)
    {
        notchShares = shares.ToArray();
        HangNotches();
    }

    // Each notch has a share of the boss's life in `notchShares`. Puts the notch where the bar ends when that much life is left.
    void HangNotches()
    {
        for (int i = 0; i < notches.Length; i++)
        {
            notches[i].Object.Active = i < notchShares.Length;
            if (i >= notchShares.Length) continue;
            float end = colorChange.Get<GaugeFill>().FilledLength((1 - LifeMalusRatio) * notchShares[i]);
            notches[i].Box.AnchorMin = notches[i].Box.AnchorMax = new(end, 0.5f);
        }
    }

    public void ApplyLifeMalus(float newMalus) => LifeMalusRatio = newMalus;

    /// Changes `LifeMalusRatio` little by little.
    public IEnumerator<Wait> EffectiveApplyLifeMalus(float newMalus)
    {
        for (float time = 0; time < lifeMalusEffectDuration; time += Clock.Delta)
        {
            LifeMalusRatio = newMalus * time / lifeMalusEffectDuration;
            yield return Wait.NextFrame;
        }
        LifeMalusRatio = newMalus;
    }
}
