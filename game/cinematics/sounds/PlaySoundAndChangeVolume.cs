/// A looping sound: the faster a body moves or turns, the louder it is.
public class PlaySoundAndChangeVolume : Behaviour
{
    public enum SpeedType { Velocity = 0, AngularVelocity = 1 }

    [SoundGroup] public string soundGroup = "PC_BB_Gen_Soul_Roll_Lp";
    public Curve volumeDependingOnSpeed;
    public RigidBody toCheckSpeed;                      // this object's own when left empty
    public float fadeOutTime;                           // seconds
    public float inertia = -1;                          // above 0, the volume changes gradually: the higher the value, the faster
    public SpeedType speedToCheck;

    PlayingSound? psr;
    float currentVol = -1;                              // despite its name, the smoothed speed; below 0 until the speed is first measured

    float Volume => volumeDependingOnSpeed?.At(GetSpeed()) ?? 1;

    public override void OnStart()
    {
        if (toCheckSpeed == null) toCheckSpeed = Get<RigidBody>();
    }

    public float GetSpeed()
    {
        if (toCheckSpeed == null) return 0;
        float speed = speedToCheck == SpeedType.Velocity ? toCheckSpeed.Velocity.Length() : MathF.Abs(toCheckSpeed.AngularVelocity);
        if (inertia <= 0) return speed;
        float share = float.Min(Clock.Delta * inertia, 1);
        return currentVol = currentVol < 0 ? speed : Blend(currentVol, speed, share * share * (3 - 2 * share));
    }

    /// Plays or stops the loop. It may be called in every frame: a running loop isn't restarted.
    public static void SetPlaying(PlaySoundAndChangeVolume loop, bool heard)
    {
        if (loop == null) return;
        if (heard) loop.Play(false);
        else loop.Stop();
    }

    /// Starts the loop. A running loop carries on, or starts again if asked to.
    public void Play(bool relaunch)
    {
        if (toCheckSpeed == null || psr is not null && !relaunch) return;
        Stop();
        psr = Audio.Play(soundGroup, Object, Volume);
    }

    public override void OnFrame()
    {
        if (psr is { } loop) loop.Volume = Volume;
    }

    public void Stop()
    {
        if (psr is not null) Audio.Stop(soundGroup, Object, fadeOutTime);
        psr = null;
    }

    public override void OnDisabled() => Stop();
}
