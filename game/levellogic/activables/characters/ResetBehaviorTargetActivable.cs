/// Interrupts characters and lets them be controlled again, both when activated and when deactivated.
public class ResetBehaviorTargetActivable : ReferenceActivable
{
    public bool goOutOfTransform = true;

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(ResetBehavior);
        base.OnEnabled();
    }

    void ResetBehavior(bool activated, Custom2DController character) => character.ResetBehavior(goOutOfTransform, changeState: true, resetPhysicCols: false);
}
