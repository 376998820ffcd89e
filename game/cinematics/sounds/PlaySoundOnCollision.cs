/// Plays sounds when an object starts to touch others, while it touches them, and when it leaves the last one. The object's speed decides which sounds.
public class PlaySoundOnCollision : Behaviour
{
    public class SoundInfo
    {
        [AudioEvent] public string soundName = "";
        public float speed;                                     // units a second above which this sound is chosen
    }

    public class SoundLoopInfo
    {
        public PlaySoundAndChangeVolume soundLoop;
        public float stopWhenVelocityUnder;                     // units a second
    }

    const float StartSpeedFactor = 1.1f;                        // a loop starts at this many times the speed at which it stops, so that it doesn't stutter

    public RigidBody toCheckSpeed;                              // the body whose speed is checked; if not set, the body of this object
    public SoundInfo[] collisionEnter = [], collisionExit = [];
    public SoundLoopInfo[] duringContact = [];
    public bool isCollision;                                    // reacts to solid contacts only; otherwise to triggers only
    public bool useLayerMask;
    public LayerMask mask;
    // Overridden in content/things/grabs/Props.cs.
    public float cooldown = 1.25f;                              // seconds

    readonly Dictionary<Collider, int> inTrigger = new();
    float lastTimeEvent;
    bool inContact;

    float OwnSpeed => toCheckSpeed != null ? toCheckSpeed.Velocity.Length() : 0;

    public override void OnStart()
    {
        if (toCheckSpeed == null) toCheckSpeed = Get<RigidBody>();
    }

    public override void OnCollisionEnter(Contact contact) => Enter(contact.Other, collides: true, contact.RelativeVelocity.Length());
    public override void OnCollisionExit(Contact contact) => Exit(contact.Other, collides: true, contact.RelativeVelocity.Length());
    public override void OnTriggerEnter(Contact contact) => Enter(contact.Other, collides: false, OwnSpeed);
    public override void OnTriggerExit(Contact contact) => Exit(contact.Other, collides: false, OwnSpeed);

    bool Accepts(Collider other, bool collides) => collides == isCollision && (!useLayerMask || mask.Has(other.Object.Layer));

    void Enter(Collider other, bool collides, float speed)
    {
        if (!Accepts(other, collides)) return;
        bool isFirst = inTrigger.Count == 0;
        inTrigger[other] = inTrigger.GetValueOrDefault(other) + 1;
        if (isFirst) PlayEnterSound(speed);
    }

    void Exit(Collider other, bool collides, float speed)
    {
        if (!Accepts(other, collides) || !inTrigger.TryGetValue(other, out int contacts)) return;
        if (contacts > 1) inTrigger[other] = contacts - 1;
        else inTrigger.Remove(other);
        if (inTrigger.Count == 0) PlayExitSound(speed);
    }

    public void PlayEnterSound(float speed)
    {
        inContact = true;
        if (lastTimeEvent == 0 || Clock.Now > lastTimeEvent + cooldown)
        {
            lastTimeEvent = Clock.Now;
            Audio.Fire(SoundFor(speed, collisionEnter), Object, "Start colliding ");
        }
        foreach (var each in duringContact)
            if (each.soundLoop != null && each.stopWhenVelocityUnder < speed) each.soundLoop.Play(true);
    }

    public void PlayExitSound(float speed)
    {
        inContact = false;
        Audio.Fire(SoundFor(speed, collisionExit), Object, "Stop colliding ");
        StopLoops();
    }

    /// Returns the sound for this speed: of all sounds whose own `speed` is reached, the one with the highest.
    static string SoundFor(float speed, SoundInfo[] sounds)
    {
        SoundInfo found = null;
        foreach (var each in sounds)
            if (each.speed <= speed && (found is null || each.speed > found.speed)) found = each;
        return found?.soundName;
    }

    public override void OnFrame()
    {
        if (!inContact) return;
        float speed = OwnSpeed;
        foreach (var each in duringContact)
        {
            bool isSlow = speed <= each.stopWhenVelocityUnder;
            if (isSlow || speed > StartSpeedFactor * each.stopWhenVelocityUnder) PlaySoundAndChangeVolume.SetPlaying(each.soundLoop, !isSlow);
        }
    }

    public override void OnDisabled()
    {
        inTrigger.Clear();
        inContact = false;
        StopLoops();
    }

    void StopLoops()
    {
        foreach (var each in duringContact) PlaySoundAndChangeVolume.SetPlaying(each.soundLoop, false);
    }
}
