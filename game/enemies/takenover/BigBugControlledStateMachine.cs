/// A big bug under a hero: the longer the hero winds up, the farther it throws.
public class BigBugControlledStateMachine : EnemyGroundControlledStateMachine
{
    public EnemyControlledBigBugSpecialAttackState specialControlledAttack = new();

    public override void StartStateMachine()
    {
        base.StartStateMachine();
        baseStateC.AddChild(specialControlledAttack, StateNames.SpecialAttack);
    }
}
