/// The base of the options that follow how fast the character is.
public class FXOptionDependOnSpeed : CharacterFXOption
{
    public float speedThreshold;                                  // units a second; at this speed or faster, the effect has its full strength

    protected float speedScale;                                   // 0 to 1

    public override void Update()
    {
        if (Controller != null) speedScale = speedThreshold > 0 ? float.Min(1, Controller.RigidB2D.Velocity.Length() / speedThreshold) : 1;
    }
}
