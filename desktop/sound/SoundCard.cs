using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Brondelix.Desktop;

/// Mixes all voices and feeds them to the sound card, which asks for more on a thread of its own.
sealed unsafe class SoundCard : SoundOutput, IDisposable
{
    const int ChunkLength = 512;             // samples mixed at once; a change of volume is spread over this many samples
    const int ChunkBytes = ChunkLength * 2 * sizeof(float);
    const int BytesBeforeFreeze = 12 * ChunkBytes;                           // 128 ms of sound

    readonly SoundMix mix = new();
    readonly float[] mixed = new float[ChunkLength * 2];
    readonly Lock gate = new();
    volatile int pendingSongCount;           // songs that are still being unpacked
    GCHandle self;
    SDL_AudioStream* stream;

    /// Without a working sound card the game plays on in silence.
    public static SoundOutput Open()
    {
        var card = new SoundCard();
        if (card.Start()) return card;
        Log.Info("There is no sound: {0}", SDL_GetError());
        card.Dispose();
        return new SoundOutput();
    }

    bool Start()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512"u8);           // 11 ms
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return false;
        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = SoundMix.SampleRate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &OnSamplesNeeded, GCHandle.ToIntPtr(self));
        return stream != null && SDL_ResumeAudioStreamDevice(stream);
    }

    public override bool AreClipsPrepared => pendingSongCount == 0;

    public override void Prepare(AudioClip clip)
    {
        Interlocked.Increment(ref pendingSongCount);
        Task.Run(() =>
        {
            try { SongCodec.Unpack(clip); }
            finally { Interlocked.Decrement(ref pendingSongCount); }
        });
    }

    public override void Play(Voice[] voices, double seconds)
    {
        lock (gate) mix.Follow(voices);
    }

    /// Mixes some sound ahead. The card plays it by itself, because `OnSamplesNeeded` would have to wait until the freeze is over.
    public override void PlayDuring(Action freeze, Voice[] voices)
    {
        Play(voices, 0);                                                     // or a sound that has just begun would come after all that is mixed ahead
        SDL_LockAudioStream(stream);
        SDL_SetAudioStreamGetCallback(stream, null, 0);
        for (int ready = SDL_GetAudioStreamQueued(stream); ready < BytesBeforeFreeze; ready += ChunkBytes) FeedChunk(stream);
        SDL_UnlockAudioStream(stream);
        try { freeze(); }
        finally { SDL_SetAudioStreamGetCallback(stream, &OnSamplesNeeded, GCHandle.ToIntPtr(self)); }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnSamplesNeeded(nint card, SDL_AudioStream* stream, int more, int total)
    {
        var its = (SoundCard)GCHandle.FromIntPtr(card).Target!;
        for (int left = more; left > 0; left -= ChunkBytes) its.FeedChunk(stream);
    }

    void FeedChunk(SDL_AudioStream* to)
    {
        lock (gate) mix.Render(mixed);
        fixed (float* samples = mixed) SDL_PutAudioStreamData(to, (nint)samples, mixed.Length * sizeof(float));
    }

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);                  // waits until a running callback has ended
        stream = null;
        if (self.IsAllocated) self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
