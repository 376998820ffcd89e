/// The hero spends his power.
// later: how.
public class PlayerState_PowerUp : PlayerState
{
    public enum PowerUp_Type { Classic = 0, HealZone = 1, TouchEveryOne = 2, SpawnAvatars = 3 }

    public PowerUp_Type powerUp_Type;
    public HealZonePowerUp healZone;            // goes with the hero
    public SceneObject toSpawn;                 // the avatar that fights for him
}
