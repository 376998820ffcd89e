/// Heroes in this zone leave after-images.
public class TrailZone : Behaviour
{
    public SkeletonGhostParameters looks = new();

    public override void OnTriggerEnter(Contact contact) => SetTrail(contact, true);
    public override void OnTriggerExit(Contact contact) => SetTrail(contact, false);

    void SetTrail(Contact contact, bool on)
    {
        if (contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)) hero.SetGhosting(on, looks);
    }
}
