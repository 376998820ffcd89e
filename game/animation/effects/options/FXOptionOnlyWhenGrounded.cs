/// The effect ends when its character leaves the ground, even for a moment.
public class FXOptionOnlyWhenGrounded : CharacterFXOption
{
    public float releaseDelay;                                    // seconds for what is out already to fade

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
