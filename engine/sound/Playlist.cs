namespace Brondelix.Engine;

/// Songs that follow one another. A playlist is a resource: it is read while the level loads, or when it is first played, and freed with the level.
public class Playlist : Asset
{
    public AudioClip[] songs = [];
    public AudioClip[] layers = [];          // clips of the same length as the first song: they run with it, but are silent until an event turns them up
    public AudioClip? ambience;              // background noise of the place, which goes on while the music is turned down
    public float volume = 1, ambienceVolume = 1;
    public float fade = 1;                   // seconds to fade in, to fade out, and from one song to the next
    public bool loops = true;

    public static string ResourceOf(string name) => "Music/" + name;
}
