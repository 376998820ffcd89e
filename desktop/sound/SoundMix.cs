namespace Brondelix.Desktop;

/// Mixes all voices into one stereo sound. Its samples are for the left and the right speaker in turn.
sealed class SoundMix
{
    public const int SampleRate = 48000;

    readonly MixerTrack[] tracks = [.. Enumerable.Range(0, 64).Select(_ => new MixerTrack())];
    readonly Limiter limiter = new();

    public void Follow(Voice[] voices)
    {
        for (int i = 0; i < tracks.Length; i++) tracks[i].Follow(voices[i]);
    }

    /// Mixes the next stretch of sound; volumes glide over it.
    public void Render(Span<float> mixed)
    {
        mixed.Clear();
        foreach (var track in tracks) track.Mix(mixed, SampleRate);
        limiter.Hold(mixed);
    }
}
