/// Switches behaviours off while the camera is far away. It looks only now and then.
public class DisableWhenFarFromCamera : Behaviour
{
    const float FirstCheckDelay = 2;            // seconds until the first check

    public float maxixmumDistance = 300;        // units
    public Transform toCheck;                   // this object when left empty
    public Behaviour[] toDisable = [];
    public float checkEvery = 2;                // seconds between checks, at most; each object waits a random time, at least half as long

    bool lastWasEnable = true;
    Routine checks;

    public override void OnEnabled()
    {
        if (toCheck == null) toCheck = Transform;
        float wait = Dice.Shared.Float(checkEvery / 2, checkEvery);
        TavikUtility.RunAfter(() =>
        {
            if (this != null && IsOnAndActive && !checks.IsRunning) checks = Run(Check(wait));
        }, FirstCheckDelay);
    }

    public override void OnDisabled() => StopRoutines();

    IEnumerator<Wait> Check(float wait)
    {
        while (toDisable.Length > 0)
        {
            if (PlayerCamera.singleton.Is(out var camera) && toCheck != null)
            {
                bool isNear = Vector3.DistanceSquared(camera.GetCameraCompPosition(), toCheck.Position) <= maxixmumDistance * maxixmumDistance;
                if (isNear != lastWasEnable) Switch(isNear);
            }
            yield return Wait.Seconds(wait);
        }
    }

    void Switch(bool on)
    {
        lastWasEnable = on;
        foreach (var each in toDisable)
            if (each != null) each.Enabled = on;
    }
}
