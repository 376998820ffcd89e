namespace Brondelix.Engine;

/// Variations of one sound: each time it is played one of them is drawn, never the same twice in a row.
public class SoundGroup
{
    public string name = "";
    public AudioClip[] clips = [];
    public string bus = "SFX";
    public float volume = 1;
    public float pitchSpread = 0.04f;        // how far the pitch may stray to either side
    public bool loops;
    public bool everywhere;                  // as loud wherever it happens
    public int most = 4;                     // more at once replace the oldest
}

/// What happens when an event is fired: groups start or stop on the object it is fired on, a playlist begins.
public class SoundEvent
{
    public string name = "";
    public string[] plays = [];
    public string[] stops = [];
    public float fade;                       // seconds that the stopped ones take to fall silent
    public string playlist = "";
}

/// Songs that follow one another.
public class Playlist
{
    public string name = "";
    public AudioClip[] songs = [];
    public float volume = 1;
    public float fade = 1;                   // seconds from one song to the next
    public bool loops = true;
}

/// A set of sounds with the names that game code knows them by. Once loaded, its events can be fired.
public class SoundBank : Asset
{
    public SoundGroup[] groups = [];
    public SoundEvent[] events = [];
    public Playlist[] playlists = [];

    public override void OnLoaded() => Audio.Add(this);
    internal override void Freed() => Audio.Remove(this);
}
