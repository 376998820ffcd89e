/// How long frames take when a hundred loose boxes appear, after the logos and a while of quiet play.
public static class LooseBoxes
{
    const int Count = 100;
    const double FrameTime = 1 / 60.0, LogoTime = 4; // seconds

    public static void AfterSolverWarmup() => Play(isTaught: true);
    public static void WithoutSolverWarmup() => Play(isTaught: false);

    static void Play(bool isTaught)
    {
        Scenes.Load("Boot");
        if (!isTaught) EngineObject.DestroyNow(Scenes.FindFirst<SolverWarmup>().Object);
        for (double time = 0; time < LogoTime; time += FrameTime)
        {
            GameLoop.RunFrame(FrameTime);
            Thread.Sleep(TimeSpan.FromSeconds(FrameTime));
        }
        Scenes.Load("Orchard");
        Measure.Print("a quiet frame", Measure.TimeRounds(() => GameLoop.RunFrame(Clock.ExactStep)));

        nkast.Aether.Physics2D.Settings.AllowSleep = false;
        Box(new(0, 999), new(200, 2));
        for (int i = 0; i < Count; i++) Box(new(i % 25 * 3 - 40, 1001 + i / 25 * 2.1f), new(2)).Add<RigidBody>().GravityScale = 6;
        Measure.Print($"a frame with {Count} boxes", Measure.TimeRounds(() => GameLoop.RunFrame(Clock.ExactStep)));
    }

    static SceneObject Box(Vector2 at, Vector2 size)
    {
        var box = new SceneObject("Box") { Layer = Layers.Ground };
        box.Transform.Position = at.WithZ(0);
        box.Add<BoxCollider>().size = size;
        return box;
    }
}
