/// Makes a hero who steps on it grow or shrink for a while.
public class GrowthPlate : Behaviour
{
    public float size = 1.5f;                           // times his own size
    public float seconds = 6;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)) hero.SizeBonus(size, seconds, null, false);
    }
}
