/// The slower the character, the smaller the effect.
public class FXOptionScaleWithSpeed : FXOptionDependOnSpeed
{
    Vector3 normalScale;

    public override void OnActivation(CustomBehavior character)
    {
        base.OnActivation(character);
        normalScale = Vector3.Abs(FX.Transform.LocalScale);
    }

    public override void Update()
    {
        base.Update();
        Resize(speedScale);
    }

    public override void OnDeactivation() => Resize(1);

    // `share` multiplies the size that the effect usually has on this character. If the effect was flipped, it stays flipped.
    void Resize(float share) => FX.Transform.LocalScale = Vector3.CopySign(normalScale * (FX.Size * share), FX.Transform.LocalScale);
}
