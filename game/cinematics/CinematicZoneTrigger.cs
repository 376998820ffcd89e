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

    /// No hero has another form, in which he couldn't be sent anywhere.
    public static bool CanStartMovingPlayers()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.isTransformation) return false;
        return true;
    }

    public override void Activate()
    {
        if (hasBeenTriggered && triggerOnlyOnce) return;
        hasBeenTriggered = true;
        CinematicManager.StartCinematic(cinematicToLaunch, cinematicCameraStart, cutTransitionsIn, cutTransitionsOut, transitionInTime, transitionOutTime, null, null, useMainCamera, makePlayersInvisible, null, canSkip);
    }
}
