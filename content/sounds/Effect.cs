namespace Brondelix.Content.Sounding;

/// How a sound is made, how many variations of it there are, and which events play or stop it.
public sealed record Effect(string Name, int Variations, Func<int, Take> Make)
{
    public string[] StartEvents = [], StopEvents = [];
    public float Volume = 1, Fade = 0.15f, PitchSpread = 0.04f;
    public bool Loops, IsEverywhere;
    public int Channels = 1;
    public float MusicVolume = -1;               // volume of the music once this sound has begun; below 0, it stays as it is
    public float MusicDelay;                     // seconds for which the next tune waits for this sound

    /// The sound plays when one of these events is fired.
    public Effect On(params string[] events) => this with { StartEvents = events };

    /// Keeps sounding from the first event until the second.
    public Effect Between(string start, string stop, float fade = 0.15f) => this with { StartEvents = [start], StopEvents = [stop], Loops = true, Fade = fade };

    /// Keeps sounding until code or an event ends it.
    public Effect Loop(params string[] events) => this with { StartEvents = events, Loops = true };

    /// The sound belongs to the screen, not to a place in the level. Its pitch never varies.
    public Effect Everywhere(float volume = 0.7f) => this with { IsEverywhere = true, PitchSpread = 0, Volume = volume };

    public Effect WithVolume(float volume) => this with { Volume = volume };
}
