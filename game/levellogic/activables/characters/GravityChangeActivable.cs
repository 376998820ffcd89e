/// Gives characters the gravity `newValue`. Deactivating does the same as activating: the old gravity doesn't come back.
public class GravityChangeActivable : ReferenceActivable
{
    public bool forceUnstickFromGround = true;
    public float newValue;

    [NotStored] public Custom2DController controller;   // the last character that it changed

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(ChangeGravity);
        base.OnEnabled();
    }

    void ChangeGravity(bool activated, Custom2DController character)
    {
        controller = character;
        if (forceUnstickFromGround) character.GravityChange();
        character.CustomGravity = newValue;
    }
}
