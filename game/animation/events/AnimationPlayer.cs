/// Lets level elements play the clips of an object that has no state machine.
public class AnimationPlayer : Behaviour
{
    public ClipPlayer animationComp;                              // this object's own when left empty

    public override void OnStart()
    {
        if (animationComp == null) animationComp = Get<ClipPlayer>();
    }

    public void PlayAnimation(string toPlay)
    {
        if (animationComp != null) animationComp.Play(toPlay);
    }

    public void PlayAnimationQueued(string toPlay)
    {
        if (animationComp != null) animationComp.PlayQueued(toPlay);
    }

    public void CrossFade(string toPlay, float time)
    {
        if (animationComp != null) animationComp.CrossFade(toPlay, time);
    }

    public void CrossFadeQueued(string toPlay, float time)
    {
        if (animationComp != null) animationComp.CrossFadeQueued(toPlay, time);
    }
}
