namespace Brondelix.Desktop;

/// All voices in one sound, left and right in turn.
sealed class SoundMix
{
    public const int Rate = 48000;
    const float Bend = 0.7f;                 // louder than this is pressed together instead of cut off

    readonly SoundTrack[] tracks = [.. Enumerable.Range(0, 64).Select(_ => new SoundTrack())];

    public void Follow(Voice[] voices)
    {
        for (int i = 0; i < tracks.Length; i++) tracks[i].Follow(voices[i]);
    }

    /// The next stretch of it; volumes glide over that.
    public void Give(Span<float> mixed)
    {
        mixed.Clear();
        foreach (var track in tracks) track.Mix(mixed, Rate);
        foreach (ref float sample in mixed)
            if (MathF.Abs(sample) > Bend) sample = MathF.CopySign(Bend + (1 - Bend) * MathF.Tanh((MathF.Abs(sample) - Bend) / (1 - Bend)), sample);
    }
}
