namespace Brondelix.Engine;

/// Code that runs while an animator enters, plays and leaves a state. Every animator has its own copy.
/// During a cross-fade the callbacks of both states run, each with its own time.
public abstract class StateCallback : Asset
{
    public virtual void OnStateEnter(Animator animator, StateInfo state, int layer) { }
    public virtual void OnStateUpdate(Animator animator, StateInfo state, int layer) { }
    public virtual void OnStateExit(Animator animator, StateInfo state, int layer) { }
}
