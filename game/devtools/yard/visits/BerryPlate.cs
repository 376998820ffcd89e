/// Turns a hero who steps on it into a child for a while.
public class BerryPlate : Behaviour
{
    public float seconds = 20;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero) && PlayerNetSpawner.GetHardWareFromPlayer(hero) is { playerSubTypeIndex: not PlayerSubType.Child })
            hero.ReceiveBonus(BonusType.Size, 1, seconds, null, false);
    }
}
