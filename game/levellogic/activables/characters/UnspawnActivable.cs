/// Kills characters, or takes them out of the level without a trace.
public class UnspawnActivable : ReferenceActivable
{
    public enum UnspawnAction { Kill = 0, Destroy = 1 }

    public UnspawnAction unspawnAction;

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(ActivateController);
        base.OnEnabled();
    }

    void ActivateController(bool activated, Custom2DController character)
    {
        // Without this, deactivating would kill or destroy the targets as well.
        if (!activated) return;
        // Killing leaves the rest to the character's own Death, while the other action destroys
        // the whole object that the character belongs to.
        if (unspawnAction == UnspawnAction.Kill) character.Death(null);
        else Destroy(character.Object);
    }
}
