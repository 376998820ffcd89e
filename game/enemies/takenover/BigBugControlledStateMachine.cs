/// A big bug that a hero rides: the longer the player holds the button, the farther it throws.
public class BigBugControlledStateMachine : EnemyGroundControlledStateMachine
{
    public EnemyControlledBigBugSpecialAttackState specialControlledAttack = new();

    public override void StartStateMachine()
    {
        base.StartStateMachine();
        baseStateC.AddChild(specialControlledAttack, StateNames.SpecialAttack);
    }
}
