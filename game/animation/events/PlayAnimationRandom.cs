/// Starts with one of several animations, so that a row of the same things doesn't move as one.
public class PlayAnimationRandom : Behaviour
{
    public Animator animator;                                     // this object's own when left empty
    public string[] allPossibleAnims = [];
    public int onlineCpt;

    public override void OnEnabled()
    {
        if (animator == null) animator = Get<Animator>();
        if (animator != null && allPossibleAnims.Length > 0) animator.Play(allPossibleAnims[Dice.Shared.Int(0, allPossibleAnims.Length)]);
    }
}
