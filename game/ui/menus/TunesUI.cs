/// Plays the game's music on a page of the pause menu. Meanwhile, the level's own music pauses. Later it carries on where it stopped.
public class TunesUI : Behaviour
{
    const float Fade = 0.5f;                    // seconds

    public PlaylistController player;

    readonly List<AudioSource> waiting = new();
    Routine loading;

    public void Play(string playlist)
    {
        PauseLevelMusic();
        player.Stop(Fade);
        player.playlist = playlist;
        loading.Stop();
        loading = Run(PlayWhenLoaded());
    }

    IEnumerator<Wait> PlayWhenLoaded()
    {
        yield return Wait.For(player.Preload());
        player.Play(player.playlist);
    }

    void PauseLevelMusic()
    {
        if (waiting.Count > 0) return;
        var sources = new List<AudioSource>();
        foreach (var other in Scenes.FindAll<PlaylistController>())
        {
            if (other == player) continue;
            other.GetAll(sources);
            waiting.AddRange(sources.Where(static source => source.IsPlaying));
        }
        foreach (var source in waiting) source.Pause();
    }

    public override void OnDestroyed()
    {
        foreach (var source in waiting)
            if (source != null) source.Play();
    }
}
