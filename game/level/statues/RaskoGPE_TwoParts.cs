/// A can that has lost a half. Brought near, it snaps into its place, and the can serves.
public class RaskoGPE_TwoParts : Behaviour
{
    [Needed] public Transform snapPos, checkDist;       // where it belongs; from where one measures
    [Needed] public RigidBody toSnap;                   // the loose half
    [Needed] public RaskoSpecificTrigger toEnable;
    public Behaviour[] toDisable = [];
    // The figures in force stand in content/things/statues/BeanCans.cs.
    public float minDist = 1.5f;                        // units
    public float timeToSnap;                            // seconds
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
        (toSnap.Velocity, toSnap.Spin) = (Vector2.Zero, 0);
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
