/// Takes a `DestructibleGPE` through its states, from whole to gone. It runs only while the block is on screen.
public class DestructibleGPEStatemachine : StateMachine
{
    public DestructibleGPE destructibleGPE;         // if not set, the one on the same object

    /// <summary>
    /// The states hold no progress of their own: counters and AnimationTime live on the block.
    /// Initialize leads to Idle, Idle to Touched or Hit, and these back to Idle or on to Exploding,
    /// which ends in Dead. Dead starts no transition itself; ResetDestructible leads out of it.
    /// </summary>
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
        // Must be known before a state's Init runs, because Init copies this reference and would
        // otherwise keep null.
        if (destructibleGPE == null) destructibleGPE = Get<DestructibleGPE>();
        rootState.AddChild(initializeDestructibleGPEState, DestructibleGPEState.Initialize);
        rootState.AddChild(idleDestructibleGPEState, DestructibleGPEState.Idle);
        rootState.AddChild(touchedDestructibleGPEState, DestructibleGPEState.Touched);
        rootState.AddChild(hitDestructibleGPEState, DestructibleGPEState.Hit);
        rootState.AddChild(explodingDestructibleGPEState, DestructibleGPEState.Exploding);
        rootState.AddChild(deadDestructibleGPEState, DestructibleGPEState.Dead);
    }

    /// <summary>
    /// Starting at Initialize matters, since that state refills the hit and touch counters through
    /// BecomeWhole.
    /// </summary>
    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(DestructibleGPEState.Initialize);
    }
}
