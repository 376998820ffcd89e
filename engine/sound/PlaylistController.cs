namespace Brondelix.Engine;

/// Plays the songs of a playlist one after the other. Events that name a playlist reach the newest controller.
public class PlaylistController : Behaviour, IPreloads
{
    const float LevelFadeTime = 0.5f;        // seconds from full volume to silence, when an event wants the music softer

    static readonly List<PlaylistController> all = new();
    static float level = 1;

    public string playlist = "";             // the playlist that it begins with
    public string laterPlaylist = "";        // another one that an event starts later; its songs are unpacked while the scene loads, or they would begin about a second late

    [NotStored] Playlist? current;
    [NotStored] Operation<Playlist>? later;  // keeps the later playlist loaded
    [NotStored] int songIndex;
    [NotStored] bool isSongWaiting;          // the song waits until a short tune, such as a fanfare, has ended
    [NotStored] AudioSource? active, fadingOut, ambience;

    /// Finds a controller by the name of its object.
    public static PlaylistController? Find(string name) => all.Find(controller => controller.Name == name);

    /// The controller that events reach. If no scene brings one, it is made here, and then stays.
    internal static PlaylistController Main
    {
        get
        {
            if (all.Count > 0) return all[^1];
            var music = new SceneObject("Music");
            Scenes.KeepForever(music);
            return music.Add<PlaylistController>();
        }
    }

    /// Volume of all music, 0 to 1. Starting a playlist sets it back to 1.
    internal static float Level { get; set; } = 1;

    internal static void StopAll(float fade)
    {
        foreach (var controller in all) controller.Stop(fade);
    }

    internal static void SetLayerCount(int heard, float seconds)
    {
        foreach (var controller in all) controller.active!.SetLayerCount(heard, seconds);
    }

    /// Null while nothing plays.
    public AudioClip? CurrentSong => current != null && active != null ? active.clip : null;

    /// The source that carries the current song.
    public AudioSource? ActiveSource => current != null ? active : null;

    public IEnumerator<Wait> Preload()
    {
        yield return Wait.For(Resources.LoadOverFrames<Playlist>(Playlist.ResourceOf(playlist)));
        yield return Wait.For(later = Resources.LoadOverFrames<Playlist>(Playlist.ResourceOf(laterPlaylist)));
    }

    /// Switches to the playlist, unless it is already playing.
    public void Play(string name)
    {
        Level = 1;
        var wanted = Resources.Load<Playlist>(Playlist.ResourceOf(name));
        if (current != null && current == wanted) return;
        if (current != null) Stop(current.fade);
        if (wanted == null || wanted.songs.Length == 0)
        {
            Log.Warning("There is no playlist \"{0}\"", name);
            return;
        }
        (current, songIndex) = (wanted, 0);
        PlaySong();
        PlayAmbience();
        isSongWaiting = Voices.MustMusicWait();
        if (isSongWaiting) active!.Pause();
    }

    public void Stop(float fade = 1)
    {
        if (active != null) active.Stop(isSongWaiting ? 0 : fade);
        if (fadingOut != null) fadingOut.Stop(fade);
        if (ambience != null) ambience.Stop(fade);
        (current, isSongWaiting) = (null, false);
    }

    void PlaySong()
    {
        (active, fadingOut) = (fadingOut, active);
        active!.clip = current!.songs[songIndex];
        active.layers = songIndex == 0 ? current.layers : [];
        active.volume = current.volume * level;
        active.bus = "Music";
        active.loops = current.loops && current.songs.Length == 1;
        active.Stop();
        active.Play(current.fade);
    }

    // Plays the playlist's background noise. The previous one may still be fading out, and isn't cut off.
    void PlayAmbience()
    {
        if (current!.ambience == null) return;
        (ambience!.clip, ambience.volume, ambience.loops) = (current.ambience, current.ambienceVolume, true);
        ambience.PlayOverlapping(current.fade);
    }

    internal override void JoinPlay()
    {
        all.Add(this);
        var sources = new List<AudioSource>();
        GetAll(sources);
        while (sources.Count < 3) sources.Add(Object.Add<AudioSource>());
        (active, fadingOut, ambience) = (sources[0], sources[1], sources[2]);
        if (playlist != "") Play(playlist);
    }

    internal override void LeavePlay()
    {
        all.Remove(this);
        Stop(0);
    }

    /// Starts the next song while the current one fades out.
    void Update()
    {
        if (isSongWaiting && !Voices.MustMusicWait())
        {
            isSongWaiting = false;
            active!.Play();
        }
        if (current != null) active!.volume = current.volume * level;
        if (current == null || active!.clip == null || active.loops) return;
        float left = active.HasVoice ? active.clip.Length - (float)active.SamplePosition / active.clip.sampleRate : 0;
        if (left > current.fade) return;
        if (songIndex == current.songs.Length - 1 && !current.loops)
        {
            if (!active.HasVoice) Stop(current.fade);
            return;
        }
        songIndex = (songIndex + 1) % current.songs.Length;
        active.Stop(current.fade);
        PlaySong();
    }

    internal static void UpdateAll(float seconds)
    {
        level = Math.Clamp(Level, level - seconds / LevelFadeTime, level + seconds / LevelFadeTime);
        foreach (var controller in all) controller.Update();
    }
}
