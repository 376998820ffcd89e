/// The slower the character, the fainter the effect.
public class FXOptionAlphaChangeFromSpeed : FXOptionDependOnSpeed
{
    public SpriteRenderer[] renderers = [];
    public float[] alphas = [];                                   // alpha of each renderer at full speed

    public override void Update()
    {
        base.Update();
        Show(speedScale);
    }

    public override void OnDeactivation() => Show(1);

    void Show(float share)
    {
        for (int i = 0; i < renderers.Length; i++) renderers[i].color = renderers[i].color.WithAlpha(alphas[i] * share);
    }
}
