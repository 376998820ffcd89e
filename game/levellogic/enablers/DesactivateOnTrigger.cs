/// Switches its own collider off for good once something on the given layers touches it.
public class DesactivateOnTrigger : Behaviour, IChecked
{
    [Needed] public LayerMask layerMask;
    public bool wasActivated;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Collider>();

    public override void OnTriggerEnter(Contact contact)
    {
        if (wasActivated || !layerMask.Has(contact.Other.Layer)) return;
        wasActivated = true;
        if (Get<Collider>().Is(out var own)) own.Enabled = false;
    }
}
