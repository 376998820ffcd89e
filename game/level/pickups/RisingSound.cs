/// The sound of taking a pip. It is one note higher for each pip taken soon after the last, no matter by whom.
public class RisingSound : Behaviour
{
    [AudioEvent] public string[] sounds = [];                // from the lowest note to the highest; in a long row, the last two alternate
    public float within = 0.7f;                 // seconds between two pips of a row

    static int row;
    static float lastTime = float.NegativeInfinity;

    bool isDue;                                 // plays later in the frame, when it is known whether the pool only prepares the pip

    public override void OnEnabled() => isDue = true;

    public override void OnLateFrame()
    {
        if (!isDue || PrefabPool.IsRehearsing(this)) return;
        row = Clock.Now - lastTime > within ? 0 : row + 1 < sounds.Length ? row + 1 : Math.Max(row - 1, 0);
        (isDue, lastTime) = (false, Clock.Now);
        Audio.Fire(sounds[row]);
    }
}
