/// Makes an object creak when it leans into its movement. How far the object tilts decides which sound is played.
/// It creaks once each time it changes direction.
public class CustomSoundEventDependingOnRigidbody : Behaviour
{
    public class SoundEventAngle
    {
        [AudioEvent] public string toPlay = "";
        public float angle;                                     // degrees of tilt above which this event is played
    }

    [Needed] public RigidBody checkVelocity;
    [Needed] public Transform checkRotationOnThis;
    [Needed] public SceneObject soundEventReceiver;             // the sound receivers on this object and its children play the events
    public SoundEventAngle[] allEvents = [];

    float lastPlayedSoundSign;
    bool playedOnThisSign;

    public override void OnStart() => allEvents.OrderByDescendingCustom(static each => each.angle);

    public override void OnFrame()
    {
        if (checkRotationOnThis == null || checkVelocity == null) return;
        float way = Sign(checkVelocity.Velocity.X);
        if (playedOnThisSign) playedOnThisSign = way == lastPlayedSoundSign;
        else if (ForwardTilt(way) is > 0 and var tilt) PlayTiltSound(tilt, way);
    }

    /// Degrees of tilt to the right while moving right, or to the left while moving left; otherwise 0.
    float ForwardTilt(float way)
    {
        float angle = Angles.ShortestTurn(0, Angles.Of(checkRotationOnThis.LocalRotation).Z);
        return MathF.Max(-angle * way, 0);
    }

    void PlayTiltSound(float tilt, float way)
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
