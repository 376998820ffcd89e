/// Stands at a point of the respawn path. Once a hero has passed it, heroes come back here.
public class ChangeRespawnPoint : Behaviour
{
    public RespawnPath respawnPath;
    public int index;

    // This layer collides with heroes' bodies. Their hurt boxes wouldn't do, as they are off during a dash.
    public override void OnStart() => Layer = Layers.LevelDesign;

    public override void OnTriggerEnter(Contact contact)
    {
        if (respawnPath != null && respawnPath.Has(index) && IsHero(contact.Other)) respawnPath.ChangeTriggerModeIndex(index);
    }

    static bool IsHero(Collider other) => other.Tag is "PlayerPhysicCollider" or "Player" || other.Layer == Layers.Player && other.Body != null && other.Body.Tag == "Player";
}
