/// Switches something off when a collider that fits the options enters this trigger.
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
