using Brondelix.Content;
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// How much longer a frame takes when copies of the level continue far off screen.
public static class LongLevels
{
    const int Length = 1100;                        // units from one Orchard to the next
    const int Batches = 8, FramesOfABatch = 250;

    public static void TheOrchardThreeTimesOver()
    {
        Scenes.Load("Orchard");
        GameLoop.RunFor(3);
        double once = MeasureFrameTime();
        for (int i = 1; i <= 2; i++) AppendOrchard(i * Length);
        GameLoop.RunFor(3);
        Print(once, MeasureFrameTime());
    }

    /// 300 pieces of washing, leaves and other things that move in the wind, and then 900.
    public static void DecorationsThreeTimesOver()
    {
        GlobalParam.GlobalEditorParam = new();
        Place("Camera", 0, 0, -60).Tagged("MainCamera").With<Camera>();
        SceneObject[] kinds =
        [
            Cloths.Hung("sheet", new(6, 0), 5), Cloths.Hung("flag", new(2, 0), 2.6f), Template("Leaf").Drawn("effects/leaf-1").With<Sway>(),
            Template("Light").Drawn("orchard/things/lantern").With<BrownianMotion>(), Template("Slice").Drawn("orchard/things/star-slice").With<AnimateRotate>(r => r.z = Curve.Line(0, 0, 1, 360)),
        ];
        foreach (var part in kinds.SelectMany(kind => kind.GetAll<UpdateOnVisible>())) part.BeforeStoring();
        const int count = 300;
        Decorate(0, count);
        GameLoop.RunFor(3);
        double once = MeasureFrameTime();
        Decorate(count, 3 * count);
        GameLoop.RunFor(3);
        Print(once, MeasureFrameTime());

        void Decorate(int from, int to)
        {
            for (int i = from; i < to; i++) EngineObject.Copy(kinds[i % kinds.Length], new Vector3((float)i * Length / count, i % 7, 1), Quaternion.Identity);
        }
    }

    static void Print(double once, double thrice) =>
        Console.WriteLine($"  a frame of one step: {once:0} us; in a level three times as long {thrice:0} us, {thrice / once:0.00} times as much");

    // Appends another Orchard, without the things that a level has only once.
    static void AppendOrchard(float x)
    {
        var loading = Scenes.LoadOverFrames("Orchard", onTop: true);
        loading.MayFinish = false;
        GameLoop.RunUntil(() => loading.Progress >= 0.9f);
        foreach (var root in loading.Result.Roots.ToArray())
            if (root.Name is "Managers" or "Camera path" || root.GetBelow<Camera>(true) != null || root.GetBelow<Parallax>(true) != null) EngineObject.DestroyNow(root);
            else root.Transform.Position += new Vector3(x, 0, 0);
        loading.MayFinish = true;
        GameLoop.RunUntil(() => loading.IsDone);
        if (loading.Error is not null) throw loading.Error;
    }

    // Returns microseconds of the thread's own time. The quietest batch is nearest to the truth, whatever else the machine is doing.
    static double MeasureFrameTime()
    {
        double least = double.MaxValue;
        for (int i = 0; i < Batches; i++)
        {
            double start = Measure.ThreadMilliseconds();
            GameLoop.RunFrames(FramesOfABatch);
            least = Math.Min(least, (Measure.ThreadMilliseconds() - start) * 1000 / FramesOfABatch);
            Thread.Sleep(150);                      // gives the compiler time to optimise: it only begins after a quiet tenth of a second
        }
        return least;
    }
}
