/// Activates or deactivates things in the level.
public class CineEvent_ActivableAction_Actor : CutsceneEvent
{
    public Activable[] toActivate = [], toDeactivate = [];

    public override void Trigger()
    {
        Activable.SetAll(toActivate, true);
        Activable.SetAll(toDeactivate, false);
    }
}
