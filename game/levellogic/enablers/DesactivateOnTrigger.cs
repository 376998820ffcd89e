/// The first thing of some layers that touches it switches its collider off for good.
public class DesactivateOnTrigger : Behaviour, IChecked
{
    [Needed] public LayerMask layerMask;
    public bool wasActivated;

    public IEnumerable<Mistake> Mistakes() => this.Needs<Collider>();

    public override void OnTriggerEnter(Contact contact)
    {
        if (wasActivated || !layerMask.Has(contact.Other.Layer)) return;
        wasActivated = true;
        if (Get<Collider>().Is(out var own)) own.Enabled = false;
    }
}
