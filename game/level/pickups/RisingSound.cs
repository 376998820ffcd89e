/// The sound of a pip that is taken: a note higher for each one that follows soon on the last, whoever takes it.
public class RisingSound : Behaviour
{
    [AudioEvent] public string[] sounds = [];                // from the lowest up; the last two then take turns
    public float within = 0.7f;                 // seconds

    static int row;
    static float lastTime = float.NegativeInfinity;

    bool isDue;                                 // only later in the frame is it known why a pool has handed it out

    public override void OnEnabled() => isDue = true;

    public override void OnLateFrame()
    {
        if (!isDue || PrefabPool.IsRehearsing(this)) return;
        row = Clock.Now - lastTime > within ? 0 : row + 1 < sounds.Length ? row + 1 : Math.Max(row - 1, 0);
        (isDue, lastTime) = (false, Clock.Now);
        Audio.Fire(sounds[row]);
    }
}
