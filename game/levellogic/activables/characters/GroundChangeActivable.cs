/// Moves characters to the second ground, or back to the first. Characters pass through the ground that they aren't on.
/// It does the same when activated and when deactivated.
public class GroundChangeActivable : ReferenceActivable
{
    public bool setToSecondary = true;

    [NotStored] public Custom2DController controller;   // the last character that it moved

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(ActivateSecondary);
        base.OnEnabled();
    }

    void ActivateSecondary(bool activated, Custom2DController character)
    {
        controller = character;
        if (setToSecondary) character.SetToSecondaryGround();
        else character.SetToNormalGround();
    }
}
