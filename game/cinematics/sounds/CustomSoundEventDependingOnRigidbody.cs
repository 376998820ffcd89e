/// What leans into its movement creaks: the farther it tilts, the louder an event answers. Once for each way that it goes.
public class CustomSoundEventDependingOnRigidbody : Behaviour
{
    public class SoundEventAngle
    {
        [AudioEvent] public string toPlay = "";
        public float angle;                                     // degrees from which it counts
    }

    [Needed] public RigidBody checkVelocity;
    [Needed] public Transform checkRotationOnThis;
    [Needed] public SceneObject soundEventReceiver;             // with what answers, on it or below
    public SoundEventAngle[] allEvents = [];

    float lastPlayedSoundSign;
    bool playedOnThisSign;

    public override void OnStart() => allEvents.OrderByDescendingCustom(static each => each.angle);

    public override void OnFrame()
    {
        if (checkRotationOnThis == null || checkVelocity == null) return;
        float way = Sign(checkVelocity.Velocity.X);
        if (playedOnThisSign) playedOnThisSign = way == lastPlayedSoundSign;
        else if (TiltAgainst(way) is > 0 and var tilt) Answer(tilt, way);
    }

    /// Degrees to the right while it goes right, to the left while it goes left; else 0.
    float TiltAgainst(float way)
    {
        float angle = Angles.Between(0, Angles.Of(checkRotationOnThis.LocalRotation).Z);
        return MathF.Max(-angle * way, 0);
    }

    void Answer(float tilt, float way)
    {
        foreach (var each in allEvents)
        {
            if (each.angle >= tilt) continue;
            if (soundEventReceiver != null) Audio.FireBelow(each.toPlay, soundEventReceiver, "Fired by CustomSoundEventDependingOnRigidbody");
            (playedOnThisSign, lastPlayedSoundSign) = (true, way);
            return;
        }
    }
}
