namespace Brondelix.Engine;

/// A clip that is playing now. The engine decides how loud and how fast it plays. The `SoundOutput` advances its `Position`.
public sealed class Voice
{
    public const int MostLayers = 2;

    const float FullVolumeDistance = 30; // units from the listener; full volume up to here
    const float SilentDistance = 120;    // units from the listener; silent from here on
    const float PanDistance = 50;        // units to one side; from here on, heard almost only on that side
    const float LoopFadeTime = 0.15f;    // seconds in which a loop fades out when its object is destroyed or switched off

    internal SoundGroup? Group;
    internal AudioSource? Source;
    internal SceneObject? Emitter;
    internal int Generation;
    internal float Volume, Pitch;
    internal bool IsPausedBySource, IgnoresPause;
    string bus = "";
    bool isPositional;
    float groupVolume, level, fadeSpeed;
    readonly float[] layerLevels = new float[MostLayers];
    int heardLayerCount;
    float layerFadeTime;                 // seconds in which a layer comes or goes

    public AudioClip? Clip { get; private set; }
    public bool Loops { get; private set; }
    public bool IsPaused { get; private set; }

    /// Clips of the same length that run with it, sample by sample.
    public AudioClip[] Layers { get; internal set; } = [];

    /// How much of a layer is heard, 0 to 1.
    public float LevelOf(int layer) => layerLevels[layer];

    /// How loud on each side.
    public float Left { get; private set; }
    public float Right { get; private set; }

    /// 1 plays the clip as it was recorded.
    public float Speed { get; private set; }

    /// Changes whenever the voice starts a clip or jumps within it.
    public int PlaybackVersion { get; private set; }

    /// In samples of the clip.
    public double Position { get; set; }
    public bool HasEnded { get; set; }

    internal bool IsFree => Clip == null;
    internal bool IsFading => fadeSpeed > 0;

    internal void Start(AudioClip clip, string bus, bool loops, SceneObject? place, bool everywhere, float groupVolume)
    {
        (Clip, this.bus, Loops, Emitter, this.groupVolume) = (clip, bus, loops, place, groupVolume);
        isPositional = !everywhere && !ReferenceEquals(place, null);
        (Volume, Pitch, level, fadeSpeed) = (1, 1, 1, 0);
        (Group, Source, IsPausedBySource, IgnoresPause) = (null, null, false, false);
        heardLayerCount = 0;
        Array.Clear(layerLevels);
        Generation++;
        Jump(0);
        if (isPositional && AudioListener.Current is { } listener) UpdateStereo(listener, groupVolume * AudioMixer.GainOf(bus)); // or a sound whose object is already gone would have a wrong volume
        Update(0);
    }

    internal void Jump(double position)
    {
        (Position, HasEnded) = (position, false);
        PlaybackVersion++;
    }

    internal void Stop(float fade = 0)
    {
        if (IsFree) return;
        if (fade <= 0) Free();
        else fadeSpeed = Math.Max(fadeSpeed, 1 / fade);
    }

    void Free()
    {
        (Clip, Layers) = (null, []);
        Generation++;
        (Group, Source, Emitter) = (null, null, null);
    }

    internal void FadeIn(float seconds)
    {
        if (seconds > 0) (level, fadeSpeed) = (0, -1 / seconds);
    }

    /// Fades in this many layers over `seconds`, and fades out the others.
    internal void SetLayerCount(int heard, float seconds) => (heardLayerCount, layerFadeTime) = (heard, seconds);

    void FadeLayers(float seconds)
    {
        float most = layerFadeTime > 0 ? seconds / layerFadeTime : 1;
        for (int i = 0; i < MostLayers; i++) layerLevels[i] = Math.Clamp(layerLevels[i] + (i < heardLayerCount ? most : -most), 0, 1);
    }

    /// Updates the sound's volume and speed. They depend on the mixing desk, on running fades and on the place of the object that makes the sound.
    internal void Update(float seconds)
    {
        bool rests = Loops && isPositional && Clock.Scale == 0;             // a thing that rolls or slides stands still while the game is paused
        IsPaused = IsPausedBySource || (IgnoresPause ? App.IsSuspended : rests || Audio.IsSilenced);
        if (HasEnded)
        {
            Free();
            return;
        }
        if (!IsPaused && fadeSpeed != 0)
        {
            level = Math.Clamp(level - fadeSpeed * seconds, 0, 1);
            if (level == 0 && fadeSpeed > 0)
            {
                Free();
                return;
            }
            if (level == 1) fadeSpeed = 0;
        }
        if (!IsPaused && Layers.Length > 0) FadeLayers(seconds);
        if (!ReferenceEquals(Emitter, null) && !(Emitter != null && Emitter.ActiveInHierarchy)) LoseEmitter();
        Speed = Pitch * AudioMixer.PitchOf(bus);
        float loud = Volume * groupVolume * level * AudioMixer.GainOf(bus);
        if (!isPositional || AudioListener.Current is not { } listener) (Left, Right) = (loud, loud);
        else if (Emitter != null) UpdateStereo(listener, loud);
    }

    /// Called when the object is destroyed or switched off: a short sound plays to its end where the object was, a loop fades out.
    void LoseEmitter()
    {
        if (Loops) Stop(IsPaused ? 0 : LoopFadeTime);          // a paused loop would fade out only once the game goes on
        else Emitter = null;
    }

    void UpdateStereo(AudioListener listener, float loud)
    {
        var from = Emitter!.Transform.Position - listener.Transform.Position;
        float distance = new Vector2(from.X, from.Y).Length();
        float near = Math.Clamp((SilentDistance - distance) / (SilentDistance - FullVolumeDistance), 0, 1);
        loud *= near * near;
        float side = Math.Clamp(from.X / PanDistance, -0.8f, 0.8f);
        Left = loud * Math.Min(1, 1 - side);
        Right = loud * Math.Min(1, 1 + side);
    }

    /// Moves the clip on by this many seconds, whether anybody hears it or not.
    public void Advance(double seconds)
    {
        if (Clip == null || IsPaused || HasEnded) return;
        Position += seconds * Speed * Clip.sampleRate;
        if (Position < Clip.sampleCount) return;
        if (Loops && Clip.sampleCount > 0) Position %= Clip.sampleCount;
        else HasEnded = true;
    }
}
