namespace Brondelix.Engine;

/// Plays clips on an object that needs no states: a lid, a sign, a swinging lamp.
public class ClipPlayer : Behaviour
{
    public Clip? clip;                             // the one played when none is named
    public List<Clip> clips = new();
    public bool playsAtOnce = true;                // starts with `clip` when first switched on
    public bool unscaled;

    public bool IsPlaying => throw new NotImplementedException();
    public bool IsPlayingClip(string name) => throw new NotImplementedException();

    /// False when there is no such clip.
    public bool Play(string? name = null) => throw new NotImplementedException();
    public void PlayQueued(string name) => throw new NotImplementedException();
    public void CrossFade(string name, float seconds = 0.3f) => throw new NotImplementedException();
    public void CrossFadeQueued(string name, float seconds = 0.3f) => throw new NotImplementedException();
    public void Stop(string? name = null) => throw new NotImplementedException();
    public Clip? Find(string name) => throw new NotImplementedException();
}
