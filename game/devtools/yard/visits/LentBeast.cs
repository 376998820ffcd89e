/// A hero who steps on this spot gets a beast to steer for a while.
public class LentBeast : Behaviour, IBundleReferences
{
    public BundleReference beast = new();
    public float seconds = 10;

    public List<BundleReference> BundleReferences => [beast];

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero) && !hero.isInControlledBonus) hero.ReceiveBonusControlled(beast.Prefab, seconds);
    }
}
