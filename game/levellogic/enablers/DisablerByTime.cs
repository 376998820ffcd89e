/// A thing that doesn't last: after a while it blinks, and then it goes back to its pool.
public class DisablerByTime : Behaviour, IFxReferences
{
    public SceneObject[] toDisable = [];                    // the objects that blink
    public float firstDisableTime = 4.5f;                   // seconds until the blinking begins
    public float disableDuration = 0.25f;                   // seconds for which each blink hides them
    [Needed] public Curve disableEveryDisableDuringTime;    // seconds between two blinks; the curve runs from the first blink (0) to the release (1)
    [Needed] public SceneObject toRelease;
    public float releaseAfter = 7;                  // seconds
    [FxName] public string fxOnRelease = "";

    float currentTime, lastTime, disabledSince;
    bool disabled;

    public List<string> FxReferences => [fxOnRelease];

    public override void OnEnabled()
    {
        currentTime = 0;
        Hide(false);
    }

    public override void OnFrame()
    {
        currentTime += Clock.Delta;
        if (currentTime > releaseAfter)
        {
            FxSpawner.SpawnFx(fxOnRelease, Transform.Position, null);
            PrefabPool.Release(toRelease);
        }
        else if (disabled)
        {
            disabledSince += Clock.Delta;
            if (disabledSince > disableDuration) Hide(false);
        }
        else if (currentTime > firstDisableTime)
        {
            lastTime += Clock.Delta;
            if (lastTime > disableEveryDisableDuringTime.At((currentTime - firstDisableTime) / (releaseAfter - firstDisableTime))) Hide(true);
        }
    }

    void Hide(bool hidden)
    {
        (disabled, lastTime, disabledSince) = (hidden, 0, 0);
        EnableAll(!hidden);
    }

    public void EnableAll(bool enable)
    {
        foreach (var each in toDisable)
            if (each != null) each.Active = enable;
    }
}
