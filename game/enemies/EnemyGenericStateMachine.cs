/// The states that all enemies share. Each kind adds its own and says which one comes first.
public class EnemyGenericStateMachine : StateMachine
{
    /// <summary>
    /// DoItOnlyOnce reads this when it builds the tree, so set it before then; a later change
    /// doesn't swap the state under `Dead`.
    /// </summary>
    public bool controllable;                                   // when beaten, it waits for a hero to take it over

    public EnemyGroundThrown thrown = new();
    public EnemyGroundDead dead = new();
    public EnemyGroundNearlyDead deadN = new();
    public EnemyStun stun = new();
    public EnemySpawning spawning = new();
    public EnemyWaitForTrigger waitForTrigger = new();
    public EnemyGround_Dash dash = new();
    public EnemyGroundFollowAllyState followAlly = new();

    protected readonly State_Hide hide = new();
    protected readonly EnemyGroundBaseState baseState = new();
    protected readonly EnemyGroundGrabbed grabbed = new();
    protected readonly EnemyFrozen enemyFrozen = new();
    protected readonly EnemyGroundNormalMovement normalMovState = new();
    protected readonly EnemyGroundIdleState Idle = new();
    protected readonly EnemyGroundGoToTargetState goToTarget = new();
    protected readonly EnemyGroundTargetLostState targetLost = new();
    protected readonly EnemyDisableTemporarily disableTemporarily = new();
    protected readonly EnemyGroundFastRunTransition fastRunTransition = new();
    protected readonly EnemyState_Puppet puppet = new();

    /// <summary>
    /// Hides the base member to give the narrower type. Code that holds this object as a plain
    /// StateMachine still gets the base's `controller`.
    /// </summary>
    public new AI2DController controller => controllerAI;

    /// <summary>
    /// Builds the shared tree from the root down. A parent is added before its own children, and
    /// the names given here are the ones that transitions ask for.
    /// </summary>
    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        rootState.AddChild(baseState, StateNames.Base);
        rootState.AddChild(grabbed, StateNames.Grabbed);
        rootState.AddChild(hide, StateNames.Hide);
        rootState.AddChild(puppet, StateNames.Puppet);
        // For a controllable enemy `dead` isn't put into the tree here, so `deadN` can reach it
        // only through this field.
        deadN.deadState = dead;
        // Both variants go by the same name, so code that sends an enemy to `Dead` needn't know
        // which one it has.
        rootState.AddChild(controllable ? deadN : dead, StateNames.Dead);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        // Stun hangs below DisableTemporarily and not below Base, unlike Frozen and Thrown.
        disableTemporarily.AddChild(stun, StateNames.Stun);

        baseState.AddChild(spawning, StateNames.Spawning);
        baseState.AddChild(thrown, StateNames.Thrown);
        baseState.AddChild(enemyFrozen, StateNames.Frozen);
        baseState.AddChild(normalMovState, StateNames.NormalMoveState);
        baseState.AddChild(waitForTrigger, StateNames.WaitForTrigger);
        // A sibling of NormalMoveState, not a child, which is why GoesHome asks for the two
        // separately.
        baseState.AddChild(fastRunTransition, StateNames.FastRunTransition);
        baseState.AddChild(dash, StateNames.Dash);
        baseState.AddChild(followAlly, StateNames.FollowAlly);

        normalMovState.AddChild(Idle, StateNames.NormalMovement);
        normalMovState.AddChild(targetLost, StateNames.TargetLost);
        normalMovState.AddChild(goToTarget, StateNames.GoToTarget);
    }
}
