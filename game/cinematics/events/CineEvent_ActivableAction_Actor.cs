/// Sets pieces of the level off, or takes them back.
public class CineEvent_ActivableAction_Actor : CutsceneEvent
{
    public Activable[] toActivate = [], toDeactivate = [];

    public override void Trigger()
    {
        Activable.SetAll(toActivate, true);
        Activable.SetAll(toDeactivate, false);
    }
}
