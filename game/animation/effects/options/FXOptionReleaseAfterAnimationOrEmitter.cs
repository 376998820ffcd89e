/// The effect goes back to its pool when it is over.
public class FXOptionReleaseAfterAnimationOrEmitter : FXOptionReleaseBase
{
    public override void AllFinished() => EndEffect();
}
