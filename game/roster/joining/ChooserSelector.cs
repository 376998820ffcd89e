/// A player's marker over the hero that he looks at. Once it has faded, it goes.
public class ChooserSelector : Behaviour
{
    public Animator animator;

    public override void OnFrame()
    {
        if (animator.State() is { NormalizedTime: >= 1 } state && state.IsName("FadeOut")) Destroy(Object);
    }
}
