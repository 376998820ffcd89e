/// A can that has lost one half. When the loose half comes near, it snaps into place, and the can works again.
public class RaskoGPE_TwoParts : Behaviour
{
    [Needed] public Transform snapPos, checkDist;       // where the loose half belongs; where the distance is measured from
    [Needed] public RigidBody toSnap;                   // the loose half
    [Needed] public RaskoSpecificTrigger toEnable;
    public Behaviour[] toDisable = [];
    // Overridden in content/things/statues/BeanCans.cs.
    public float minDist = 1.5f;                        // units from `checkDist` within which the loose half snaps into place
    public float timeToSnap;                            // seconds until it is in place
    [AudioEvent] public string soundOnSnap = "";

    bool done;

    public override void OnFrame()
    {
        if (done || toSnap == null || Vector2.DistanceSquared(checkDist.Position.Flat(), toSnap.Position) >= minDist * minDist) return;
        done = toEnable.Enabled = true;
        foreach (var each in toDisable)
            if (each != null) each.Enabled = false;
        (toSnap.Kind, toSnap.Frozen) = (BodyKind.Kinematic, Freeze.All);
        Run(Snap());
    }

    IEnumerator<Wait> Snap()
    {
        if (soundOnSnap != "") Audio.Fire(soundOnSnap, Object, "RaskoGPE_TwoParts Snap");
        (toSnap.Velocity, toSnap.AngularVelocity) = (Vector2.Zero, 0);
        var half = toSnap.Transform;
        var (from, turned) = (half.Position, half.Rotation);
        for (float time = 0; time < timeToSnap; time += Clock.Delta)
        {
            half.SetWorld(Blend(from, snapPos.Position, time / timeToSnap), Quaternion.Lerp(turned, snapPos.Rotation, time / timeToSnap));
            yield return Wait.NextFrame;
        }
        half.SetWorld(snapPos.Position, snapPos.Rotation);
        Enabled = false;
    }
}
