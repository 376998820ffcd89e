/// Runs a flying enemy that a hero steers.
public class EnemyFlyControlledStateMachine : ControlledStateMachine
{
    public EnemyFlyControlledBaseState baseStateC = new();
    public EnemyFlyControlled_SpecialJump specialJump = new();
    public EnemyFlyControlledNormalMovement normalMovStateC = new();

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        BuildSteeredTree(baseStateC, normalMovStateC);
        baseStateC.AddChild(specialJump, StateNames.FlySpecialJump);
        controller.AlwaysGrounded = true;
    }
}
