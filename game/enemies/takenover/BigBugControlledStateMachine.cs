/// For a big one that throws as far as its hero lets it wind up.
public class BigBugControlledStateMachine : EnemyGroundControlledStateMachine
{
    public EnemyControlledBigBugSpecialAttackState specialControlledAttack = new();

    public override void StartStateMachine()
    {
        base.StartStateMachine();
        baseStateC.AddChild(specialControlledAttack, StateNames.SpecialAttack);
    }
}
