/// The effect stops when its character is gone.
public class FXOptionGround : CharacterFXOption
{
    public override void Update()
    {
        if (FX.controller == null) FX.Deactivate();
    }
}
