namespace Brondelix.Engine;

/// Variations of one sound: each time it is played, one of them is picked at random, never the same twice in a row.
public class SoundGroup
{
    public string name = "";
    public AudioClip[] clips = [];
    public string bus = "SFX";
    public float volume = 1;
    public float pitchSpread = 0.04f;        // share of the pitch by which a sound may be higher or lower
    public bool loops;
    public bool isHeardEverywhere;           // equally loud wherever it happens
    public float musicDelay;                 // a new song starts only after this sound has played for this many seconds
    public int limit = 4;                    // sounds of this group at the same time; one more replaces a soft sound, or one that is nearly over

    // Separate dice, so that sounds don't change the random numbers that the game gets.
    static readonly Dice dice = new(1);

    [NotStored] int last = -1;

    internal AudioClip? PickClip()
    {
        if (clips.Length == 0) return null;
        int drawn = clips.Length == 1 ? 0 : last < 0 ? dice.Int(0, clips.Length) : (last + dice.Int(1, clips.Length)) % clips.Length;
        return clips[last = drawn];
    }

    internal float PickPitch() => 1 + dice.Float(-pitchSpread, pitchSpread);
}

/// An event that game code fires on an object. It can start and stop groups of sounds on that object, and change the music.
public class SoundEvent
{
    public string name = "";
    public string[] groupsToPlay = [];
    public string[] groupsToStop = [];
    public float fade;                       // seconds in which stopped groups fall silent and layers come or go
    public string playlist = "";
    public bool stopsMusic;
    public float musicLevel = -1;            // volume at which the music goes on, 0 to 1; below 0 it stays as it is
    public int layers = -1;                  // how many of the music's layers are heard from now on; below 0 as many as before
}

/// A set of sounds with the names that game code knows them by. Once loaded, its events can be fired.
public class SoundLibrary : Asset
{
    public SoundGroup[] groups = [];
    public SoundEvent[] events = [];

    public override void OnLoaded() => Audio.Add(this);
    internal override void OnFreed() => Audio.Remove(this);
}
