// later: waiting for a hero.
public class EnemyGroundControlledWaitControl : State
{
    public bool CanBeControlled = true;
}
