namespace Brondelix.Desktop;

/// The mixer's copy of one voice. The game's thread sets it, the sound card's thread plays it.
/// The clip and the layers over it share one position, so they can't drift apart.
sealed class MixerTrack
{
    readonly TrackClip main = new();
    readonly TrackClip[] layers = [.. Enumerable.Range(0, Voice.MostLayers).Select(_ => new TrackClip())];
    int playbackVersion = -1;
    bool loops, isPaused, hasEnded;
    float speed;
    double position;

    /// Takes over the voice's clip, volume and speed, and tells the voice how far the clip has played.
    public void Follow(Voice voice)
    {
        bool isHeard = voice.Clip != null && !voice.IsPaused;                    // otherwise the volume falls to 0 within a few milliseconds: a sound that stops at once would click
        main.TargetVolume = isHeard ? new(voice.Left, voice.Right) : Vector2.Zero;
        for (int i = 0; i < layers.Length; i++) layers[i].TargetVolume = main.TargetVolume * voice.LevelOf(i);
        if (voice.Clip == null)
        {
            (playbackVersion, isPaused) = (-1, false);
            return;
        }
        if (playbackVersion != voice.PlaybackVersion) Begin(voice);
        (loops, isPaused, speed) = (voice.Loops, voice.IsPaused, voice.Speed);
        voice.Position = position;
        voice.HasEnded = hasEnded;
    }

    void Begin(Voice voice)
    {
        (playbackVersion, position, hasEnded) = (voice.PlaybackVersion, voice.Position, false);
        Open(voice.Clip, voice.Layers);
    }

    void Open(AudioClip? clip, AudioClip[] over)
    {
        main.Open(clip);
        for (int i = 0; i < layers.Length; i++) layers[i].Open(i < over.Length ? over[i] : null);
    }

    // A song may still be unpacking: it begins once the clip and all its layers can be heard.
    bool IsReady => main.Clip!.IsReady && Array.TrueForAll(layers, static layer => layer.Clip == null || layer.Clip.IsReady);

    /// Adds this voice to `into`, in which samples for the left and the right ear alternate.
    public void Mix(Span<float> into, int rate)
    {
        var clip = main.Clip;
        if (clip == null || isPaused && main.IsSilent || !IsReady) return;
        double step = (double)speed * clip.sampleRate / rate;
        main.Mix(into, position, step, loops);
        foreach (var layer in layers) layer.Mix(into, position, step, loops);
        position += step * (into.Length / 2);
        if (loops && clip.sampleCount > 0) position %= clip.sampleCount;
        hasEnded = position >= clip.sampleCount;
        if (hasEnded || playbackVersion == -1) Open(null, []);
    }
}
