/// Measures how well the game runs. Memory is in millions of bytes.
public class PerfTracker : Behaviour
{
    const float MegabytesPerByte = 1e-6f;

    public float _updateInterval = 0.5f;        // seconds

    Routine measuring;

    public static float FPS { get; private set; }
    public static float RAM => App.MemoryInUse * MegabytesPerByte;
    public static float ManagedRAM => GC.GetGCMemoryInfo().TotalCommittedBytes * MegabytesPerByte;
    public static float MemoryUsed => App.ManagedMemoryInUse * MegabytesPerByte;

    public override void OnEnabled() => measuring = Run(Measure());
    public override void OnDisabled() => measuring.Stop();

    IEnumerator<Wait> Measure()
    {
        while (true)
        {
            var (frame, time) = (Clock.Frame, Clock.WallTime);
            yield return Wait.Seconds(_updateInterval);
            FPS = (float)((Clock.Frame - frame) / (Clock.WallTime - time)) / GameLoop.FramesPerPicture;
        }
    }
}
