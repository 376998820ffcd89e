/// For an enemy that is controlled by a script on the same object.
public class EnemyFSMStateMachine : StateMachine
{
    public EnemyGroundDead dead = new();
    public EnemySpawning spawning = new();

    readonly EnemyGroundBaseState baseState = new();
    readonly EnemyDisableTemporarily disableTemporarily = new();
    readonly EnemyGroundNormalMovement normalMovement = new();

    public EnemyControlledByFSM controlledByFSM { get; } = new();

    public override void StartStateMachine()
    {
        base.StartStateMachine();
        if (baseState.ParentState is null) BuildStateTree();
        InitStateMachine(StateNames.Spawning);
    }

    void BuildStateTree()
    {
        rootState.AddChild(baseState, StateNames.Base);
        rootState.AddChild(new EnemyGroundGrabbed(), StateNames.Grabbed);
        rootState.AddChild(dead, StateNames.Dead);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        disableTemporarily.AddChild(new EnemyStun(), StateNames.Stun);

        baseState.AddChild(spawning, StateNames.Spawning);
        baseState.AddChild(new EnemyGroundThrown(), StateNames.Thrown);
        baseState.AddChild(new EnemyFrozen(), StateNames.Frozen);
        baseState.AddChild(normalMovement, StateNames.NormalMoveState);
        baseState.AddChild(new EnemyWaitForTrigger(), StateNames.WaitForTrigger);
        baseState.AddChild(new EnemyGroundFastRunTransition(), StateNames.FastRunTransition);

        normalMovement.AddChild(controlledByFSM, [StateNames.NormalMovement, StateNames.AfterAttack]);
        normalMovement.AddChild(new EnemyGroundAttackState(), StateNames.Attack);
    }
}
