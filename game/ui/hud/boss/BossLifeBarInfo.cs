/// The life of the boss, or of an ally who must be kept alive.
public class BossLifeBarInfo
{
    public enum BossLifeBarColorType { Boss = 0, Ally = 1 }

    public SceneObject handler;
    public Transform lifeTransform;
    public Image[] renderers = [];                              // they fade together
    public Image colorChange, hitGauge;                         // the life, and what was just lost
    public BossPortrait portrait;
    public Image[] toCome = [];                                 // one for each whole bar that is still to come
    public Image[] notches = [];                                // where the further steps of one bar begin
    public float lifeMalusEffectDuration = 1;                   // seconds

    [Runtime] public Routine lifeHitCoroutine;

    float[] notched = [];                                       // shares of his life
    float lifeMalusRatio;

    public float LastLifeRatio { get; set; }                    // what it shows

    /// Taken off what the bar shows.
    public float LifeMalusRatio
    {
        get => lifeMalusRatio;
        set
        {
            lifeMalusRatio = value;
            HangNotches();
        }
    }

    public bool NeedDisplayLightSkipButton { get; set; }

    public void ShowToCome(int bars)
    {
        for (int i = 0; i < toCome.Length; i++) toCome[i].Object.Active = i < bars;
    }

    /// At these shares of his life.
    public void ShowNotches(params ReadOnlySpan<float> shares)
    {
        notched = shares.ToArray();
        HangNotches();
    }

    // Where his life ends when so much is left.
    void HangNotches()
    {
        for (int i = 0; i < notches.Length; i++)
        {
            notches[i].Object.Active = i < notched.Length;
            if (i >= notched.Length) continue;
            float end = colorChange.Get<Juice>().EndOf((1 - LifeMalusRatio) * notched[i]);
            notches[i].Box.AnchorMin = notches[i].Box.AnchorMax = new(end, 0.5f);
        }
    }

    public void ApplyLifeMalus(float newMalus) => LifeMalusRatio = newMalus;

    /// The same, little by little.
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
