/// Skips a cutscene that is under way and allows it.
public class SkipCinematicActivable : Activable
{
    public Cutscene cinematicToSkip;                // its own object's unless set

    public override void OnStart()
    {
        if (cinematicToSkip == null) cinematicToSkip = Get<Cutscene>();
    }

    public override void Activate()
    {
        if (CinematicManager.isInCinematic && cinematicToSkip != null && cinematicToSkip.isSkippable && cinematicToSkip.RunningTime > 0) cinematicToSkip.Skip();
    }
}
