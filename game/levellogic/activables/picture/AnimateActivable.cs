/// Plays a state of animators when it is activated.
public class AnimateActivable : ReferenceActivable
{
    [Needed] public string stateToPlay = "";
    public float blend;                             // length of the blend as a share of the length of the state that is playing; 0: no blend
    public int layer = -1;                          // -1: the first layer, like 0

    public override Type[] CompatibleTypes => ObjectOrComponent<Animator>();

    public override void OnEnabled()
    {
        ActsOnFirstBelow<Animator>(ActivateAnimator);
        base.OnEnabled();
    }

    public void ActivateAnimator(bool activated, Animator animator)
    {
        if (activated) animator.PlayState(stateToPlay, blend, layer);
    }
}
