/// Starts a cutscene once.
// later: the zone that heroes touch, the start with the level, and gathering them.
public class CinematicZoneTrigger : Activable
{
    [Needed] public Cutscene cinematicToLaunch;
    [Needed] public Camera cinematicCameraStart;
    public bool cutTransitionsIn, cutTransitionsOut;
    public float transitionInTime = 2, transitionOutTime = 4;       // seconds
    public bool triggerOnlyOnce = true, useMainCamera = true, makePlayersInvisible = true, canSkip = true;

    bool hasBeenTriggered;

    public override void Activate()
    {
        if (hasBeenTriggered && triggerOnlyOnce) return;
        hasBeenTriggered = true;
        CinematicManager.StartCinematic(cinematicToLaunch, cinematicCameraStart, cutTransitionsIn, cutTransitionsOut, transitionInTime, transitionOutTime, null, null, useMainCamera, makePlayersInvisible, null, canSkip);
    }
}
