/// Heroes in this zone leave after-images.
public class TrailZone : Behaviour
{
    public SkeletonGhostParameters looks = new();

    public override void OnTriggerEnter(Contact contact) => Trail(contact, true);
    public override void OnTriggerExit(Contact contact) => Trail(contact, false);

    void Trail(Contact contact, bool on)
    {
        if (contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)) hero.SetGhosting(on, looks);
    }
}
