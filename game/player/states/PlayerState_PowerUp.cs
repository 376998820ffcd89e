/// The hero spends his power.
// later: how.
public class PlayerState_PowerUp : PlayerState
{
    public SceneObject toSpawn;                 // the form that he takes
}
