/// Whatever it doesn't accept bumps into it once, and passes through it from then on.
public class OnlyCollideWith : Behaviour
{
    public Collider myCol;                          // its own unless set
    public LayerMask onlyAccepted;
    public bool onlyTag;
    [TagName] public string tagToCheck;

    public override void OnWake()
    {
        if (myCol == null) myCol = Get<Collider>();
    }

    public override void OnTriggerEnter(Contact contact) => Meet(contact.Other);
    public override void OnCollisionEnter(Contact contact) => Meet(contact.Other);

    void Meet(Collider other)
    {
        if (myCol != null && (!onlyAccepted.Has(other.Layer) || onlyTag && other.Tag != tagToCheck)) Physics.Ignore(other, myCol);
    }
}
