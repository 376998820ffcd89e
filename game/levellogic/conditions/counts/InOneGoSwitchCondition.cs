/// Turns on for good once enough of its parts have been triggered within a certain time.
public class InOneGoSwitchCondition : SwitchCondition
{
    public SwitchCondition[] parts = [];
    public int neededPartCount = 2;
    public float timeLimit = 10;                    // seconds

    public SceneObject[] lights = [];               // one lights up for each part that currently counts

    float[] lastTimes;                              // game time at which each part was last triggered

    public override void OnEnabled()
    {
        Array.Fill(lastTimes = new float[parts.Length], float.NegativeInfinity);
        foreach (var part in parts) part.ConditionChangedEvent += OnPartChanged;
    }

    public override void OnDisabled()
    {
        foreach (var part in parts) part.ConditionChangedEvent -= OnPartChanged;
    }

    void OnPartChanged(SwitchCondition part, bool holds, bool isPulse)
    {
        if (!holds) return;
        lastTimes[Array.IndexOf(parts, part)] = Clock.Now;
        if (RecentPartCount >= neededPartCount) OnConditionChanged(true, false);
    }

    int RecentPartCount
    {
        get
        {
            int count = 0;
            foreach (float time in lastTimes)
                if (Clock.Now - time <= timeLimit) count++;
            return count;
        }
    }

    public override void OnFrame()
    {
        if (lights.Length == 0) return;
        int count = LastStatus ? lights.Length : RecentPartCount;
        for (int i = 0; i < lights.Length; i++)
            if (lights[i].Active != i < count) lights[i].Active = i < count;
    }
}
