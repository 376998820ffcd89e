/// Removes something when one of the named states of an animator has played, or was cut short.
public class DestroyAtEndOfAnimatorState : Behaviour
{
    const float ClipEnd = 0.99f;

    public string animState = "";
    public List<string> additionnalAnimState = new();
    public float delay;                             // seconds between the end of the state and the removal
    public int layerIndex;
    public Animator animatorToLookAt;               // if not set, the one on this object
    public SceneObject toDestroy;                   // if not set, this object

    string animThatStarted;
    bool destroyed;

    public override void OnEnabled()
    {
        if (animatorToLookAt == null) animatorToLookAt = Get<Animator>();
        if (toDestroy == null) toDestroy = Object;
        (destroyed, animThatStarted) = (false, null);
    }

    public override void OnFrame()
    {
        if (destroyed || animatorToLookAt == null) return;
        var state = animatorToLookAt.State(layerIndex);
        if (animThatStarted is null && state.Name != "" && (state.IsName(animState) || additionnalAnimState.Contains(state.Name))) animThatStarted = state.Name;
        if (animThatStarted is null || state.IsName(animThatStarted) && state.NormalizedTime < ClipEnd) return;
        destroyed = true;
        if (toDestroy == null) return;
        toDestroy.Transform.SetParent(null);
        TavikUtility.RunAfter(Release, delay);
    }

    void Release()
    {
        if (destroyed && toDestroy != null) PrefabPool.Release(toDestroy);          // skipped if the object is in use again by now
    }
}
