namespace Brondelix.Engine;

/// Plays clips on an object that needs no states: a lid, a sign, a swinging lamp. Moved parts stay where the clip leaves them.
public class ClipPlayer : Behaviour
{
    public Clip? clip;                                 // played when no name is given
    public List<Clip> clips = new();
    public bool autoplay = true;                       // plays `clip` whenever this player is switched on
    public bool unscaled;

    record struct PlayingClip(Clip? Clip, float TimesPlayed = 0, bool HasBegun = false)
    {
        /// Returns how many times the clip has played through after these seconds. The first frame adds no time, so that it shows the clip's very beginning.
        public readonly float TimesPlayedAfter(float seconds) => HasBegun ? TimesPlayed + seconds / Clip!.Duration : TimesPlayed;
    }

    record struct QueuedClip(Clip Clip, float Fade);

    readonly List<QueuedClip> queue = new();
    PlayingClip current, last;                         // the clip that plays now, and the one before it, which fades out
    float fadeElapsed, fadeTime;
    ClipMixer? mixer;

    public bool IsPlaying => current.Clip != null;

    public bool IsPlayingClip(string name) => current.Clip != null && current.Clip.Name == name || last.Clip != null && last.Clip.Name == name;

    /// Looks among the player's own clips first, then among those of the skeleton that the object shows.
    public Clip? Find(string name)
    {
        if (clip != null && clip.Name == name) return clip;
        foreach (var each in clips)
            if (each.Name == name) return each;
        return SkeletonPose.On(Object) is { } pose ? pose.Skeleton.FindClip(name) : null;
    }

    internal override void JoinPlay()
    {
        AnimationSystem.Players.Add(this);
        if (autoplay) Play();
    }

    internal override void LeavePlay()
    {
        AnimationSystem.Players.Remove(this);
        if (!Object.InPlay) Stop();
    }

    /// Returns false if there is no such clip. A clip that is already playing carries on.
    public bool Play(string? name = null) => Start(name is null ? clip : Find(name), 0);

    /// Plays the clip from its beginning, even if it is already playing.
    public bool Replay(string? name = null)
    {
        Stop();
        return Play(name);
    }

    /// Shows the start of a clip that has only just begun. Call it if that happened late in a frame, or the frame would still show the parts in their old places.
    public void ShowStart()
    {
        if (current is { Clip: not null, HasBegun: false }) AdvanceFrame();
    }

    /// Blends from the playing clip into this one.
    public bool CrossFade(string name, float seconds = 0.3f) => Start(Find(name), seconds);

    /// Plays the clip after the current one and all those queued before. A looping clip never ends, so nothing follows it.
    public void PlayQueued(string name) => CrossFadeQueued(name, 0);

    /// Queues the clip like `PlayQueued`, but blends into it before the current one ends.
    public void CrossFadeQueued(string name, float seconds = 0.3f)
    {
        if (Find(name) is { } found) queue.Add(new(found, seconds));
    }

    public void Stop()
    {
        queue.Clear();
        current = last = default;
    }

    bool Start(Clip? wanted, float fade)
    {
        if (wanted == null) return false;
        queue.Clear();
        if (current.Clip != wanted) Begin(wanted, fade);
        return true;
    }

    void Begin(Clip wanted, float fade)
    {
        last = fade > 0 ? current : default;
        current = new(wanted);
        (fadeElapsed, fadeTime) = (0, fade);
    }

    internal void AdvanceFrame()
    {
        if (queue.Count > 0 && (current.Clip is not { } running || !running.loops && (1 - current.TimesPlayed) * running.Duration <= queue[0].Fade))
        {
            Begin(queue[0].Clip, queue[0].Fade);
            queue.RemoveAt(0);
        }
        if (current.Clip == null) return;

        float seconds = unscaled ? Clock.UnscaledDelta : Clock.Delta;
        if (last.Clip != null && (fadeElapsed += seconds) >= fadeTime) last = default;
        float share = last.Clip == null ? 1 : fadeElapsed / fadeTime;
        PlayingClip main = current, other = last;
        current = Advance(main, seconds, share);
        last = Advance(other, seconds, 1 - share);
        mixer!.EndLayer(1);
        mixer.Finish();
        if (current is { Clip.loops: false, TimesPlayed: >= 1 }) current = default;

        // Events come last, because the methods they call may start another clip.
        if (main.Clip != null) ClipEvents.Raise(this, main.Clip, main.TimesPlayed, main.TimesPlayedAfter(seconds), !main.HasBegun);
        if (other.Clip != null) ClipEvents.Raise(this, other.Clip, other.TimesPlayed, other.TimesPlayedAfter(seconds), false);
    }

    PlayingClip Advance(PlayingClip playing, float seconds, float share)
    {
        if (playing.Clip == null) return default;
        float played = playing.TimesPlayedAfter(seconds);
        playing = playing with { TimesPlayed = playing.Clip.loops ? Clip.ForgetPasses(played) : played, HasBegun = true };
        (mixer ??= new(Object, givesBack: false)).Add(playing.Clip, playing.TimesPlayed, share);
        return playing;
    }
}
