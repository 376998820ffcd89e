/// An enemy that sleeps on something that moves about, and hears heroes who come near it there.
public class SleepsAboard : Behaviour
{
    public Transform bed, hearingZone;

    AI2DController sleeper;
    bool hasSlept;

    public override void OnWake() => sleeper = Get<AI2DController>();

    public override void OnPhysicsStep()
    {
        bool sleeps = sleeper.IsIn(StateNames.WaitForTrigger);
        if (sleeps) MoveToBed();
        else if (hasSlept) Enabled = false;
        hasSlept |= sleeps;
    }

    void MoveToBed()
    {
        sleeper.SetPosition(bed.Position);
        hearingZone.Position = bed.Position;
    }
}
