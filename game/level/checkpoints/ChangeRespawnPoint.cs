/// Stands at a point of the respawn path: that is where heroes come back once one of them has passed.
public class ChangeRespawnPoint : Behaviour
{
    public RespawnPath respawnPath;
    public int index;

    // The layers of blows meet no bodies, and a hurt box is off during a dash.
    public override void OnStart() => Layer = Layers.LevelDesign;

    public override void OnTriggerEnter(Contact contact)
    {
        if (respawnPath != null && respawnPath.Has(index) && IsHero(contact.Other)) respawnPath.ChangeTriggerModeIndex(index);
    }

    static bool IsHero(Collider other) => other.Tag is "PlayerPhysicCollider" or "Player" || other.Layer == Layers.Player && other.Body != null && other.Body.Tag == "Player";
}
