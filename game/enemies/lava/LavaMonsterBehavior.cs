/// A small ember that clings to things, or flies at heroes.
// later: its movements, its looks and its life.
public abstract class LavaMonsterBehavior : CustomBehavior
{
    public Transform target;                        // what it clings to
    public bool targetPlayer;                       // it flies at the closest hero instead

    public void SetPlayerAlly(bool ally) { }
}
