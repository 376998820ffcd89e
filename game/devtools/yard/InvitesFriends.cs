/// Switched on, it fills all free places with friends played by the computer; switched off, it sends them home.
public class InvitesFriends : Activable
{
    public override void Activate()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (!slot.activated && !slot.HasDevice) PlayerNetSpawner.BringInHeroFor(slot.index);
    }

    public override void Deactivate()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.isAI) PlayerNetSpawner.DesactivateHardware(slot.index, false, false);
    }
}
