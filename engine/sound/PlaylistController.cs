namespace Brondelix.Engine;

/// Plays the songs of a playlist one after the other. Events that name a playlist reach the oldest one.
public class PlaylistController : Behaviour
{
    public string playlist = "";             // the one it begins with

    /// By the name of its object.
    public static PlaylistController? Find(string name) => throw new NotImplementedException();

    public AudioClip? CurrentSong => throw new NotImplementedException();

    /// The source that carries the current song.
    public AudioSource? ActiveSource => throw new NotImplementedException();

    public void Play(string playlist) => throw new NotImplementedException();
    public void Stop(float fade = 1) => throw new NotImplementedException();
}
