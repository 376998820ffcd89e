namespace Brondelix.Desktop;

/// What the mixer knows of one voice. The game's thread sets it, the sound card's thread plays it.
sealed class SoundTrack
{
    AudioClip? clip;
    Song? song;
    short[] samples = [];
    int take = -1;
    bool loops, isPaused, hasEnded;
    float left, right, wantedLeft, wantedRight, speed;
    double position;

    /// Takes over what the game wants, and tells it how far the clip has come.
    public void Follow(Voice voice)
    {
        if (voice.Clip == null)
        {
            (wantedLeft, wantedRight, take, isPaused) = (0, 0, -1, false);       // dies away within the next few milliseconds
            return;
        }
        if (take != voice.Take) Begin(voice);
        (loops, isPaused, speed) = (voice.Loops, voice.IsPaused, voice.Speed);
        (wantedLeft, wantedRight) = isPaused ? (0, 0) : (voice.Left, voice.Right);       // cut off at once, it would click
        voice.Position = position;
        voice.HasEnded = hasEnded;
    }

    void Begin(Voice voice)
    {
        (clip, take, position, hasEnded) = (voice.Clip, voice.Take, voice.Position, false);
        (left, right) = voice.IsPaused ? (0, 0) : (voice.Left, voice.Right);
        song = clip!.packets.Length > 0 ? Song.Open(clip) : null;
        samples = song?.Samples ?? clip.samples;
    }

    /// Adds its sound to what the others gave, left and right in turn.
    public void Mix(Span<float> into, int rate)
    {
        if (clip == null || isPaused && left == 0 && right == 0) return;
        int count = into.Length / 2, channels = clip.channels, length = clip.sampleCount;
        int ready = song?.Ready ?? length;
        float leftStep = (wantedLeft - left) / count, rightStep = (wantedRight - right) / count;
        double step = (double)speed * clip.sampleRate / rate;
        for (int i = 0; i < count && position < ready; i++)      // a song that isn't unpacked so far waits
        {
            int at = (int)position, next = at + 1 < length ? at + 1 : loops ? 0 : at;
            float part = (float)(position - at);
            float first = Between(samples[at * channels], samples[next * channels], part);
            float second = channels == 1 ? first : Between(samples[at * channels + 1], samples[next * channels + 1], part);
            into[i * 2] += first * (left += leftStep);
            into[i * 2 + 1] += second * (right += rightStep);
            position += step;
            if (loops && position >= length) position -= length;
        }
        (left, right) = (wantedLeft, wantedRight);
        hasEnded = position >= length;
        if (hasEnded || take == -1) clip = null;
    }

    static float Between(short a, short b, float part) => (a + (b - a) * part) * (1 / 32768f);
}
