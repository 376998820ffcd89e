/// The effect ends when its character leaves the ground, even for a moment.
public class FXOptionOnlyWhenGrounded : CharacterFXOption
{
    public float releaseDelay;                                    // seconds in which particles that are already out can fade

    Routine ending;

    bool IsInAir => FX.controller != null && !FX.controller.GetIsGrounded();

    public override void OnActivation(CustomBehavior character)
    {
        base.OnActivation(character);
        if (IsInAir) Stop(Wait.NextFrame);
    }

    public override void Update()
    {
        if (IsInAir) Stop(Wait.Seconds(releaseDelay));
    }

    void Stop(Wait untilGone)
    {
        FX.StopParticles();
        if (!ending.IsRunning) ending = FX.Run(EndEffectAfter(untilGone));
    }
}
