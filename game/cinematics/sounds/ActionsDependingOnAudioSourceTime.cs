/// Restarts scripts at chosen moments of a song, so that a level keeps time with its music.
public class ActionsDependingOnAudioSourceTime : Behaviour
{
    const float NeverTriggered = -100;                  // seconds: a time before the start of any song

    /// Runs on every beat of the song. `startAtSecond` is the time of one beat; the others are counted from there.
    public class MusicCycle
    {
        public string Name;
        public float startAtSecond;
        public int maxIteration = -1;                   // beats after the start; -1: without end
        public float duration;                          // seconds from beat to beat
        public ScriptMachine[] toDo = [];
        [NotStored] public float LastTimeTriggered;
    }

    /// Runs once each time the song is played.
    public class OnShotEvent
    {
        public string Name;
        public float startAtSecond;
        public ScriptMachine[] toDo = [];
        [NotStored] public bool Triggered;
    }

    public string playlistControllerName;
    public AudioSource[] audioSources = [];             // sources that may play the song; if empty, those on its own object
    public string[] onlyTriggerIfSongName = [];
    public MusicCycle[] allCycles = [];
    public OnShotEvent[] allOneShotEvents = [];
    public float maxTimeDiffForTriggeringEvents = 0.1f; // seconds: a moment noticed later than this is skipped

    float lastCurrentTime;
    AudioSource currentAudioSource;
    PlaylistController playlistC;

    public override void OnEnabled()
    {
        if (!App.IsPlaying) return;
        if (audioSources is not { Length: > 0 }) audioSources = [.. Object.GetAll<AudioSource>()];
        ResetAllTrigger();
        lastCurrentTime = 0;
    }

    public override void OnStart()
    {
        playlistC = PlaylistController.Find(playlistControllerName);
        if (playlistC == null) Log.Warning("There is no playlist controller \"{0}\"", playlistControllerName);
    }

    public override void OnFrame()
    {
        if (PauseManager.IsPaused || TimeManager.CurrentTimeScale <= 0 || playlistC == null) return;
        var source = WatchedSource();
        if (source == null || source != currentAudioSource) AudioSourceReset();
        if (source == null) return;
        currentAudioSource = source;

        float position = (float)source.SamplePosition / source.clip.sampleRate;
        if (lastCurrentTime > position) ResetAllTrigger();
        foreach (var shot in allOneShotEvents) Follow(shot, position);
        foreach (var cycle in allCycles) Follow(cycle, position);
        lastCurrentTime = position;
    }

    AudioSource WatchedSource()
    {
        if (!playlistC.CurrentSong.Is(out var song) || Array.IndexOf(onlyTriggerIfSongName, song.Name) < 0) return null;
        foreach (var source in audioSources)
            if (source != null && source == playlistC.ActiveSource && source.clip != null) return source;
        return null;
    }

    void Follow(OnShotEvent shot, float position)
    {
        if (shot.Triggered || position < shot.startAtSecond || position - shot.startAtSecond >= maxTimeDiffForTriggeringEvents) return;
        shot.Triggered = true;
        TriggerActions(shot.toDo);
    }

    void Follow(MusicCycle cycle, float position)
    {
        float slack = maxTimeDiffForTriggeringEvents, since = position - cycle.startAtSecond;
        bool isLive = cycle.maxIteration == -1 || since <= slack + cycle.duration * cycle.maxIteration;
        float phase = since - MathF.Floor(since / cycle.duration) * cycle.duration;
        bool isDue = phase <= slack && MathF.Abs(cycle.LastTimeTriggered - position) > cycle.duration - slack;
        if (!isLive || !isDue) return;
        cycle.LastTimeTriggered = position - phase;
        TriggerActions(cycle.toDo);
    }

    public void TriggerActions(ScriptMachine[] machines)
    {
        foreach (var machine in machines)
        {
            if (machine == null) continue;
            machine.restartsOnEnable = true;
            machine.Restart();
        }
    }

    public void ResetAllTrigger()
    {
        foreach (var shot in allOneShotEvents) shot.Triggered = false;
        foreach (var cycle in allCycles) cycle.LastTimeTriggered = NeverTriggered;
    }

    public void AudioSourceReset()
    {
        if (lastCurrentTime == 0) return;
        ResetAllTrigger();
        lastCurrentTime = 0;
    }

    /// Call it while a level is built: it prepares all the scripts, and switches them off until their moment comes.
    public void PreProcessFSM()
    {
        foreach (var machine in allCycles.SelectMany(cycle => cycle.toDo).Concat(allOneShotEvents.SelectMany(shot => shot.toDo)))
        {
            if (machine == null) continue;
            try { machine.PrepareActions(); }
            catch (Exception) { }                       // the script will report its fault when it runs
            machine.Enabled = false;
        }
    }
}
