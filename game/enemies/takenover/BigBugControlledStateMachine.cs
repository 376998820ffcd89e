/// A big bug that a hero rides. The longer the player holds the button for the special attack, the farther the bug throws its shots.
public class BigBugControlledStateMachine : EnemyGroundControlledStateMachine
{
    public EnemyControlledBigBugSpecialAttackState specialControlledAttack = new();

    public override void StartStateMachine()
    {
        base.StartStateMachine();
        baseStateC.AddChild(specialControlledAttack, StateNames.SpecialAttack);
    }
}
