/// Runs a walking enemy that a hero steers.
public class EnemyGroundControlledStateMachine : ControlledStateMachine
{
    public EnemyGroundControlledBaseState baseStateC = new();
    public EnemyGroundControlledNormalMovement normalMovStateC = new();

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        BuildSteeredTree(baseStateC, normalMovStateC);
        baseStateC.AddChild(stun, StateNames.Stun);
    }
}
