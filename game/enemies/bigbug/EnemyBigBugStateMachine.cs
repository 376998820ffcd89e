/// For a bug as big as a hill: it strikes whoever is close, and throws at all others.
public class EnemyBigBugStateMachine : StateMachine
{
    public bool controllable;                                   // when beaten, it waits for a hero to take it over

    public EnemyGroundDead dead = new();
    public EnemyBigBugFightBehavior fightBehavior = new();
    public EnemyGroundAttackState attack = new();
    public EnemyGroundNearlyDead deadN = new();
    public EnemySpawning spawning = new();
    public EnemyBigBugSpecialAttackState specialAttack = new();

    readonly EnemyBigBugFightGeneralState fightGeneral = new();
    readonly EnemyGroundBaseState baseState = new();
    readonly EnemyFrozen enemyFrozen = new();
    readonly EnemyGroundNormalMovement normalMovState = new();
    readonly EnemyGroundIdleState Idle = new();
    readonly EnemyGroundGoToTargetState goToTarget = new();
    readonly EnemyGroundTargetLostState targetLost = new();
    readonly EnemyDisableTemporarily disableTemporarily = new();
    readonly EnemyStun stun = new();
    readonly EnemyWaitForTrigger waitForTrigger = new();
    readonly EnemyGroundFastRunTransition fastRunTransition = new();
    readonly EnemyState_Puppet puppet = new();

    /// <summary>
    /// Hides the inherited member of the same name, so that callers of this class get the body as
    /// an `AI2DController`.
    /// </summary>
    public new AI2DController controller => controllerAI;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        rootState.AddChild(baseState, StateNames.Base);
        // If the bug is controllable, `dead` gets no name in the tree below, and this reference is
        // what links it to `deadN`.
        deadN.deadState = dead;
        // Only one of the two answers to the name `Dead`. The choice is made while the tree is
        // built, so `controllable` must be set before this runs.
        rootState.AddChild(controllable ? deadN : dead, StateNames.Dead);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        rootState.AddChild(puppet, StateNames.Puppet);
        disableTemporarily.AddChild(stun, StateNames.Stun);

        baseState.AddChild(spawning, StateNames.Spawning);
        baseState.AddChild(enemyFrozen, StateNames.Frozen);
        baseState.AddChild(normalMovState, StateNames.NormalMoveState);
        baseState.AddChild(waitForTrigger, StateNames.WaitForTrigger);
        baseState.AddChild(fastRunTransition, StateNames.FastRunTransition);

        normalMovState.AddChild(Idle, StateNames.NormalMovement);
        normalMovState.AddChild(targetLost, StateNames.TargetLost);
        normalMovState.AddChild(goToTarget, StateNames.GoToTarget);
        normalMovState.AddChild(fightGeneral, StateNames.FightGeneral);

        // One object under two names: whichever a transition uses, the same waiting times go on.
        // `Enter` doesn't touch `specialAttackWaitTime`, so the pause between throws outlasts a
        // change of state.
        fightGeneral.AddChild(fightBehavior, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        // While the bug is in this state or in `SpecialAttack`, `fightGeneral` doesn't switch to
        // `TargetLost`, so losing sight of the hero doesn't cut a blow or throw short.
        fightGeneral.AddChild(attack, StateNames.Attack);
        fightGeneral.AddChild(specialAttack, StateNames.SpecialAttack);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        // The state is looked up by name, so `DoItOnlyOnce` must have built the tree before.
        InitStateMachine(StateNames.Spawning);
    }
}
