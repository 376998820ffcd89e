/// Removes something when one of the named states of an animator has played, or was cut short.
public class DestroyAtEndOfAnimatorState : Behaviour
{
    const float End = 0.99f;

    public string animState = "";
    public List<string> additionnalAnimState = new();
    public float delay;                             // seconds after the end
    public int layerIndex;
    public Animator animatorToLookAt;               // its own unless set
    public SceneObject toDestroy;                   // itself unless set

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
        if (animThatStarted is null || state.IsName(animThatStarted) && state.NormalizedTime < End) return;
        destroyed = true;
        if (toDestroy == null) return;
        toDestroy.Transform.SetParent(null);
        TavikUtility.RunAfter(Release, delay);
    }

    void Release()
    {
        if (destroyed && toDestroy != null) PrefabPool.Release(toDestroy);          // unless it has begun a new life meanwhile
    }
}
