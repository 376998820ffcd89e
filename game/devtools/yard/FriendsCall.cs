/// All free places are taken by friends whom the computer plays; taken back, they go home.
public class FriendsCall : Activable
{
    public override void Activate()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (!slot.activated && !slot.HasDevice) PlayerNetSpawner.Invite(slot.index);
    }

    public override void Deactivate()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.isAI) PlayerNetSpawner.DesactivateHardware(slot.index, false, false);
    }
}
