/// Leads a `DestructibleGPE` from whole to gone. It is on only while the block is seen.
public class DestructibleGPEStatemachine : StateMachine
{
    public DestructibleGPE destructibleGPE;         // the one beside it unless set

    readonly InitializeDestructibleGPEState initializeDestructibleGPEState = new();
    readonly IdleDestructibleGPEState idleDestructibleGPEState = new();
    readonly TouchedDestructibleGPEState touchedDestructibleGPEState = new();
    readonly HitDestructibleGPEState hitDestructibleGPEState = new();
    readonly ExplodingDestructibleGPEState explodingDestructibleGPEState = new();
    readonly DeadDestructibleGPEState deadDestructibleGPEState = new();

    public override void DoItOnlyOnce()
    {
        cheapStateMachine = true;
        base.DoItOnlyOnce();
        if (destructibleGPE == null) destructibleGPE = Get<DestructibleGPE>();
        rootState.AddChild(initializeDestructibleGPEState, DestructibleGPEState.Initialize);
        rootState.AddChild(idleDestructibleGPEState, DestructibleGPEState.Idle);
        rootState.AddChild(touchedDestructibleGPEState, DestructibleGPEState.Touched);
        rootState.AddChild(hitDestructibleGPEState, DestructibleGPEState.Hit);
        rootState.AddChild(explodingDestructibleGPEState, DestructibleGPEState.Exploding);
        rootState.AddChild(deadDestructibleGPEState, DestructibleGPEState.Dead);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(DestructibleGPEState.Initialize);
    }
}
