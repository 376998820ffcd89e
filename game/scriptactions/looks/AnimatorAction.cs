namespace ScriptActions;

/// An action on the animator of a thing, with an event for the end of an animation.
public abstract class AnimatorAction : ScriptAction, IChecked
{
    public ScriptVariable<SceneObject> gameObject = new();      // the animator is on this object or below it
    public ScriptEvent animationEndedEvent;                     // sent even if the script has left the state by then

    /// Name of the animator's state that is played; empty if the action only watches.
    protected virtual string PlayedState => "";

    public IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var mistake in this.Needs<Animator>(nameof(gameObject), gameObject, orBelow: true)) yield return mistake;
        if (PlayedState != "" && ObjectOf(gameObject).Is(out var thing) && thing.GetBelow<Animator>(true).Is(out var animator) && animator.graph is { } graph && !graph.layers.Exists(layer => layer.states.Exists(state => state.name == PlayedState)))
            yield return new(nameof(gameObject), $"means \"{thing.Name}\", whose animator has no state \"{PlayedState}\"");
    }

    /// Returns null if there is no running animator, and logs why.
    protected Animator FindAnimator()
    {
        if (!ObjectOf(gameObject).Is(out var thing)) LogProblem("null gameobject ");
        else if (!thing.GetBelow<Animator>(true).Is(out var animator)) LogProblem($"{thing.Name} , that does not have any Animator");
        else if (!animator.IsOnAndActive) LogProblem($"{thing.Name} , that has a disabled Animator");
        else return animator;
        return null;
    }

    protected void LogProblem(string about) => TavikDebug.DebugLogError($"PlayAnimatorState Error : {Object} tried to play anim on {about}", Object);

    protected static bool IsShown(Animator animator) => animator != null && animator.Object.ActiveInHierarchy;
}
