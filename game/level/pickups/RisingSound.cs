/// The sound of taking a pip. It is one note higher for each pip taken soon after the last, no matter by whom.
public class RisingSound : Behaviour
{
    [AudioEvent] public string[] sounds = [];                // from the lowest note to the highest; once the highest has sounded, the last two alternate
    public float repeatWindow = 0.7f;                        // seconds: a pip taken within this time after the last one sounds a note higher

    static int noteIndex;
    static float lastTime = float.NegativeInfinity;

    bool isDue;                                 // the sound must still be played. It waits, because `OnEnabled` can't tell yet whether this copy only fills the pool and must be silent

    public override void OnEnabled() => isDue = true;

    public override void OnLateFrame()
    {
        if (!isDue || PrefabPool.IsPrewarming(this)) return;
        noteIndex = Clock.Now - lastTime > repeatWindow ? 0 : noteIndex + 1 < sounds.Length ? noteIndex + 1 : Math.Max(noteIndex - 1, 0);
        (isDue, lastTime) = (false, Clock.Now);
        Audio.Fire(sounds[noteIndex]);
    }
}
