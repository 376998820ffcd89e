/// Anything that isn't accepted bumps into this object once and passes through it from then on.
public class OnlyCollideWith : Behaviour
{
    public Collider myCol;                          // if not set, the one on this object
    public LayerMask onlyAccepted;
    public bool onlyTag;
    [TagName] public string tagToCheck;

    public override void OnWake()
    {
        if (myCol == null) myCol = Get<Collider>();
    }

    public override void OnTriggerEnter(Contact contact) => FilterCollision(contact.Other);
    public override void OnCollisionEnter(Contact contact) => FilterCollision(contact.Other);

    void FilterCollision(Collider other)
    {
        if (myCol != null && (!onlyAccepted.Has(other.Layer) || onlyTag && other.Tag != tagToCheck)) Physics.Ignore(other, myCol);
    }
}
