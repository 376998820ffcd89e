namespace Brondelix.Engine;

/// All sounds that can play at once. When there are too many, the oldest short sound makes room.
internal static class Voices
{
    const int VoiceCount = 64;

    public static readonly Voice[] All = Make();
    static int next;

    static Voice[] Make()
    {
        var voices = new Voice[VoiceCount];
        for (int i = 0; i < VoiceCount; i++) voices[i] = new Voice();
        return voices;
    }

    /// Returns a free voice, or else takes that of the oldest sound. Loops and sounds of an `AudioSource` are taken last.
    public static Voice Allocate()
    {
        int taken = -1;
        for (int i = 0; i < VoiceCount && taken < 0; i++)
            if (All[(next + i) % VoiceCount].IsFree) taken = (next + i) % VoiceCount;
        for (int i = 0; i < VoiceCount && taken < 0; i++)
            if (!All[(next + i) % VoiceCount].Loops && All[(next + i) % VoiceCount].Source == null) taken = (next + i) % VoiceCount;
        if (taken < 0) taken = next;
        All[taken].Stop();
        next = (taken + 1) % VoiceCount;
        return All[taken];
    }

    /// Whether a sound is playing that a new song should wait for.
    public static bool MustMusicWait()
    {
        foreach (var voice in All)
            if (voice.Group is { } group && voice.Position < group.musicDelay * voice.Clip!.sampleRate) return true;
        return false;
    }

    public static void Update(float seconds)
    {
        foreach (var voice in All)
            if (!voice.IsFree) voice.Update(seconds);
    }
}
