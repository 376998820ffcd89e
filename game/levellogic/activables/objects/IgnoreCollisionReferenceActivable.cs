/// While it is activated, its targets pass through some colliders.
public class IgnoreCollisionReferenceActivable : ReferenceActivable
{
    [Needed] public Collider[] myColliders = [];

    public override Type[] CompatibleTypes => ObjectOrComponent<Collider>();

    public override void OnEnabled()
    {
        ActsOnAllBelow<Collider>(Ignore);
        base.OnEnabled();
    }

    void Ignore(bool activated, Collider target)
    {
        foreach (var mine in myColliders)
            if (mine != null) Physics.Ignore(target, mine, activated);
    }
}
