/// Plays sounds when the camera enters or leaves an area. It checks at random intervals, so that many areas don't all check at once.
public class PlaySoundCameraTrigger : Behaviour
{
    public enum EventTarget { thisTransform = 0, GlobalSound = 1 }

    const string SoundOrigin = "PlayerSoundCameraTrigger component";

    // Has its own dice, so that sounds don't change the random numbers of the game itself.
    static readonly Dice dice = new(1);

    public EventTarget eventTarget;
    [AudioEvent] public string[] toPlayOnEnter = [], toPlayOnExit = [];
    public Collider colliderToCheck;                            // its own when left empty
    public bool onlyOnce;
    public float checkEvery = 1;                                // longest time between two checks, in seconds; the shortest is half of it

    bool cameraWasInCol, alreadyPlayed, alreadyPlayedExit;
    float lastCheck;                                            // despite its name, the seconds until the next check

    public override void OnWake()
    {
        if (colliderToCheck == null) colliderToCheck = Get<Collider>();
        if (colliderToCheck != null) colliderToCheck.Object.Layer = Layers.IgnoreRaycast;
    }

    public override void OnEnabled() => cameraWasInCol = alreadyPlayed = alreadyPlayedExit = false;

    public override void OnFrame()
    {
        if (PauseManager.IsTimePaused) return;
        if (lastCheck > 0) lastCheck -= Clock.Delta;
        if (lastCheck > 0) return;
        lastCheck = dice.Float(checkEvery / 2, checkEvery);
        PlayOnEnterOrExit();
    }

    void PlayOnEnterOrExit()
    {
        if (colliderToCheck == null || PlayerCamera.singleton == null || onlyOnce && alreadyPlayed && alreadyPlayedExit) return;
        bool isInside = colliderToCheck.Contains(PlayerCamera.singleton.GetCameraCompPosition().Flat());
        if (isInside && !cameraWasInCol) FireEvents(toPlayOnEnter, ref alreadyPlayed);
        if (!isInside && cameraWasInCol) FireEvents(toPlayOnExit, ref alreadyPlayedExit);
        cameraWasInCol = isInside;
    }

    void FireEvents(string[] events, ref bool wasTold)
    {
        if (onlyOnce && wasTold) return;
        wasTold = true;
        SendEvents(events);
    }

    public void SendEvents(string[] events)
    {
        foreach (string sound in events) Audio.Fire(sound, eventTarget == EventTarget.thisTransform ? Object : null, SoundOrigin);
    }
}
