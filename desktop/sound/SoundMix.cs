namespace Brondelix.Desktop;

/// All voices in one sound, left and right in turn.
sealed class SoundMix
{
    public const int Rate = 48000;

    readonly SoundTrack[] tracks = [.. Enumerable.Range(0, 64).Select(_ => new SoundTrack())];
    readonly Limiter limiter = new();

    public void Follow(Voice[] voices)
    {
        for (int i = 0; i < tracks.Length; i++) tracks[i].Follow(voices[i]);
    }

    /// The next stretch of it; volumes glide over that.
    public void Give(Span<float> mixed)
    {
        mixed.Clear();
        foreach (var track in tracks) track.Mix(mixed, Rate);
        limiter.Hold(mixed);
    }
}
