/// Loops that are heard while a body turns to the left. Below 0 they are also heard while it rests or turns to the right.
public class PlaySoundDependingAngularVelocity : Behaviour
{
    public class SoundLoopInfo
    {
        public PlaySoundAndChangeVolume soundLoop;              // it knows the body
        public float stopWhenAngularVelocityUnder;              // degrees a second
    }

    public SoundLoopInfo[] soundLoops = [];

    public override void OnFrame()
    {
        foreach (var each in soundLoops) PlaySoundAndChangeVolume.Keep(each.soundLoop, Turns(each));
    }

    static bool Turns(SoundLoopInfo each) => each.soundLoop != null && each.soundLoop.toCheckSpeed.Is(out var body) && body.Spin > each.stopWhenAngularVelocityUnder;

    public override void OnDisabled()
    {
        foreach (var each in soundLoops) PlaySoundAndChangeVolume.Keep(each.soundLoop, false);
    }
}
