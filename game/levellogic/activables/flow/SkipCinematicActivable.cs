/// Skips a running cutscene if it can be skipped.
public class SkipCinematicActivable : Activable
{
    public Cutscene cinematicToSkip;                // if not set, the one on this object

    public override void OnStart()
    {
        if (cinematicToSkip == null) cinematicToSkip = Get<Cutscene>();
    }

    public override void Activate()
    {
        if (CinematicManager.isInCinematic && cinematicToSkip != null && cinematicToSkip.isSkippable && cinematicToSkip.ElapsedTime > 0) cinematicToSkip.Skip();
    }
}
