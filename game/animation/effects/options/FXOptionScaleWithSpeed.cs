/// The effect is small behind a slow character.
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

    // Keeps the size for this kind of character, and the side to which the effect was flipped.
    void Resize(float share) => FX.Transform.LocalScale = Vector3.CopySign(normalScale * (FX.Size * share), FX.Transform.LocalScale);
}
