/// Loops that are heard while a body moves.
public class PlaySoundOnMovement : Behaviour
{
    public class SoundLoopInfo
    {
        public PlaySoundAndChangeVolume soundLoop;              // also says which body to watch
        public float stopWhenVelocityUnder;                     // units a second
    }

    public SoundLoopInfo[] soundLoops = [];

    public override void OnFrame()
    {
        foreach (var each in soundLoops) PlaySoundAndChangeVolume.SetPlaying(each.soundLoop, ShouldPlay(each));
    }

    static bool ShouldPlay(SoundLoopInfo each) => each.soundLoop != null && each.soundLoop.toCheckSpeed.Is(out var body) && body.Velocity.Length() > each.stopWhenVelocityUnder;

    public override void OnDisabled()
    {
        foreach (var each in soundLoops) PlaySoundAndChangeVolume.SetPlaying(each.soundLoop, false);
    }
}
