// later: life, hits, death and the life bars.
public class HealthManager : Behaviour
{
    public CustomBehavior controller;           // whose life it is; a form that stands in for a hero shares it
    public float maxLife = 100;
    public float CurrentLifeRatio { get; private set; } = 1;

    public void SetLifeRatioTo(float ratio) => CurrentLifeRatio = Math.Clamp(ratio, 0, 1);
    public void ApplyHeal(float amount) => SetLifeRatioTo(CurrentLifeRatio + amount / maxLife);
    public void HideLifeBarInstant() { }
}
