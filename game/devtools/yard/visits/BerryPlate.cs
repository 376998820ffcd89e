/// Makes a child of who steps on it, for a while.
public class BerryPlate : Behaviour
{
    public float seconds = 20;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero) && PlayerNetSpawner.GetHardWareFromPlayer(hero) is { playerSubTypeIndex: not PlayerSubType.Child })
            hero.ReceiveBonus(BonusType.Size, 1, seconds, null, false);
    }
}
