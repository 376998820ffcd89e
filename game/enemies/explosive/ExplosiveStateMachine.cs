/// For a walking bomb: it comes, swells and bursts. A blow stops its fuse, and then a hero can throw it.
public class ExplosiveStateMachine : EnemyGenericStateMachine
{
    public bool firstStateIsBoucing;                            // it bounces into the level
    public ExplosiveFightGoNearTarget goNearPlayer = new();
    public EnemyGroundKeepDistanceFromOthersState keepDist = new();
    public ExplosiveBouncingState bouncing = new();
    public ExplosiveStoppedState stopped = new();
    public EnemyExplosiveBaseState baseExplo = new();

    readonly ExplosiveFightGeneralState fightGeneral = new();

    public ExplosiveStateMachine() => dead = new ExplosiveDeadState();

    public override List<string> FxReferences => [baseExplo.wickFxName, stopped.stoppedFxName];

    public override void DoItOnlyOnce()
    {
        if (baseExplo.ParentState is not null) return;
        base.DoItOnlyOnce();
        rootState.AddChild(baseExplo, StateNames.Base);         // replaces the usual base state, and takes over its child states
        baseExplo.AddChild(bouncing, StateNames.Bouncing);
        baseExplo.AddChild(stopped, StateNames.Stopped);

        normalMovState.AddChild(fightGeneral, StateNames.FightGeneral);
        fightGeneral.AddChild(goNearPlayer, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        fightGeneral.AddChild(keepDist, StateNames.FightKeepDistanceFromOthers);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(firstStateIsBoucing ? StateNames.Bouncing : StateNames.Spawning);
    }
}
