/// A player's marker over the hero to be picked. It removes itself once it has faded.
public class HeroChoiceMarker : Behaviour
{
    public Animator animator;

    public override void OnFrame()
    {
        if (animator.State() is { NormalizedTime: >= 1 } state && state.IsName("FadeOut")) Destroy(Object);
    }
}
