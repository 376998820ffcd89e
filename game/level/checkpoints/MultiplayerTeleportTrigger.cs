/// Brings all heroes to the first one who gets here. It works only once.
public class MultiplayerTeleportTrigger : Behaviour
{
    bool alreadyTeleported;

    // Only the hero's body counts, because his magnet and his blows reach far ahead of him.
    public override void OnTriggerEnter(Contact contact)
    {
        if (alreadyTeleported || contact.Other.Layer != Layers.Player || !contact.Other.GetAbove<PlayerControllerCustom>().Is(out var first)) return;
        alreadyTeleported = true;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero != first) hero.SetPosition(contact.Other.Transform.Position);
    }
}
