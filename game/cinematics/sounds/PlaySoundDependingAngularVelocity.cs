/// Loops that are heard while a body turns left faster than a limit. With a limit below 0, they are also heard while it rests or slowly turns right.
public class PlaySoundDependingAngularVelocity : Behaviour
{
    public class SoundLoopInfo
    {
        public PlaySoundAndChangeVolume soundLoop;              // also says which body to watch
        public float stopWhenAngularVelocityUnder;              // degrees a second
    }

    public SoundLoopInfo[] soundLoops = [];

    public override void OnFrame()
    {
        foreach (var each in soundLoops) PlaySoundAndChangeVolume.SetPlaying(each.soundLoop, IsTurning(each));
    }

    static bool IsTurning(SoundLoopInfo each) => each.soundLoop != null && each.soundLoop.toCheckSpeed.Is(out var body) && body.AngularVelocity > each.stopWhenAngularVelocityUnder;

    public override void OnDisabled()
    {
        foreach (var each in soundLoops) PlaySoundAndChangeVolume.SetPlaying(each.soundLoop, false);
    }
}
