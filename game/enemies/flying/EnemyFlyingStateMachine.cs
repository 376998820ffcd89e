/// For an enemy that floats: it hovers beside and above a hero, and attacks from there.
public class EnemyFlyingStateMachine : StateMachine
{
    public FlyingBehaviorType behaviorType;
    public EnemyFlyingAttackState specialAttack = new();
    public EnemyFlyingFightGoNearTarget goNearPlayer = new();
    public EnemyFlyingLoopAttackState loopAttack = new();
    public EnemyGroundAttackState normalAttack = new();
    public EnemyGroundDead dead = new();
    public EnemyStun stun = new();
    public EnemyGroundThrown thrown = new();
    public EnemyWaitForTrigger waitForTrigger = new() { noGravity = true };

    readonly EnemyFlyingBaseState baseStateF = new();
    readonly EnemyFlyingNormalMovement normalMovStateF = new();
    readonly EnemyFlyingFightGeneralState fightGeneralF = new();
    readonly EnemyDisableTemporarily disableTemporarily = new();

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (baseStateF.ParentState is not null) return;
        rootState.AddChild(baseStateF, StateNames.Base);
        rootState.AddChild(new EnemyGroundGrabbed(), StateNames.Grabbed);
        rootState.AddChild(new State_Hide(), StateNames.Hide);
        rootState.AddChild(new EnemyState_Puppet(), StateNames.Puppet);
        rootState.AddChild(dead, StateNames.Dead);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        disableTemporarily.AddChild(stun, StateNames.Stun);

        baseStateF.AddChild(normalMovStateF, StateNames.NormalMoveState);
        baseStateF.AddChild(new EnemyFlyingSpawning(), StateNames.Spawning);
        baseStateF.AddChild(thrown, StateNames.Thrown);
        baseStateF.AddChild(new EnemyFrozen(), StateNames.Frozen);
        baseStateF.AddChild(waitForTrigger, StateNames.WaitForTrigger);
        baseStateF.AddChild(new EnemyFlyingScriptedRun(), StateNames.FastRunTransition);

        normalMovStateF.AddChild(fightGeneralF, StateNames.FightGeneral);
        normalMovStateF.AddChild(new EnemyFlyingIdleState(), StateNames.NormalMovement);
        normalMovStateF.AddChild(new EnemyFlyingTargetLostState(), StateNames.TargetLost);
        normalMovStateF.AddChild(new EnemyFlyingGoToTargetState(), StateNames.GoToTarget);

        fightGeneralF.AddChild(goNearPlayer, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        fightGeneralF.AddChild(loopAttack, StateNames.LoopAttack);
        fightGeneralF.AddChild(specialAttack, StateNames.Attack);
        fightGeneralF.AddChild(normalAttack, StateNames.NormalAttack);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.Spawning);
    }

    public override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        specialAttack.UpdateLayerAndTilt();
    }
}

/// A bug hops from point to point around a hero and dives at him; a humanoid keeps its place beside him and swoops.
public enum FlyingBehaviorType { bug = 0, humanoid = 1 }
