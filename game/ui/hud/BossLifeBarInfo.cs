/// The life of the boss.
// later: the bar.
public class BossLifeBarInfo
{
    public enum BossLifeBarColorType { Boss = 0, Ally = 1 }

    public float LastLifeRatio { get; set; }                    // what it shows
    public float LifeMalusRatio { get; set; }                   // taken off what the bar shows
    public bool NeedDisplayLightSkipButton { get; set; }

    public void ApplyLifeMalus(float newMalus) => LifeMalusRatio = newMalus;
}
