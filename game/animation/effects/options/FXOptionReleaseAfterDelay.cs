/// The effect goes back to its pool when it is over, but not before a delay has passed.
public class FXOptionReleaseAfterDelay : FXOptionReleaseBase
{
    public float deactivationDelay;                               // seconds from the effect's start

    float startTime;

    public override void OnActivation(CustomBehavior character)
    {
        startTime = Clock.Now;
        base.OnActivation(character);
    }

    public override void AllFinished()
    {
        float left = deactivationDelay - (Clock.Now - startTime);
        if (left > 0) FX.Run(EndEffectAfter(Wait.Seconds(left)));
        else EndEffect();
    }
}
