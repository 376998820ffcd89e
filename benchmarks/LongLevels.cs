/// What a frame costs when the same level goes on behind the horizon.
public static class LongLevels
{
    const int Length = 1100;                        // units from one Orchard to the next
    const int Batches = 8, FramesOfABatch = 250;

    public static void TheOrchardThreeTimesOver()
    {
        Scenes.Load("Orchard");
        GameLoop.RunFor(3);
        double once = LeastFrame();
        for (int i = 1; i <= 2; i++) Append(i * Length);
        GameLoop.RunFor(3);
        double thrice = LeastFrame();
        Console.WriteLine($"  a frame of one step: {once:0} us, three times as long {thrice:0} us, {thrice / once:0.00} times as much");
    }

    // All but what a level has only once.
    static void Append(float x)
    {
        var loading = Scenes.LoadOverFrames("Orchard", onTop: true);
        loading.MayFinish = false;
        GameLoop.RunUntil(() => loading.Progress >= 0.9f);
        foreach (var root in loading.Result.Roots.ToArray())
            if (root.Name is "Managers" or "Camera path" || root.GetBelow<Camera>(true) != null || root.GetBelow<Distant>(true) != null) EngineObject.DestroyNow(root);
            else root.Transform.Position += new Vector3(x, 0, 0);
        loading.MayFinish = true;
        GameLoop.RunUntil(() => loading.IsDone);
        if (loading.Error is not null) throw loading.Error;
    }

    // Microseconds of the thread's own time: whatever else the machine is at, the quietest batch comes closest.
    static double LeastFrame()
    {
        double least = double.MaxValue;
        for (int i = 0; i < Batches; i++)
        {
            double start = Measure.OwnMilliseconds();
            GameLoop.Frames(FramesOfABatch);
            least = Math.Min(least, (Measure.OwnMilliseconds() - start) * 1000 / FramesOfABatch);
            Thread.Sleep(150);                      // the compiler counts calls only after a quiet tenth of a second
        }
        return least;
    }
}
