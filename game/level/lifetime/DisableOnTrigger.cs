/// Switches something off when one who counts comes into it.
public class DisableOnTrigger : Behaviour
{
    [Needed] public SceneObject toDisable;
    public CollisionOptions options = new();

    public override void OnStart() => options.InitColliders(this);

    public override void OnTriggerEnter(Contact contact)
    {
        if (toDisable != null && options.CheckOptions(contact.Other, false)) toDisable.Active = false;
    }
}
