public static class EngineLoop
{
    class Counter : Behaviour
    {
        public int frames;
        public override void OnFrame() => frames++;
    }

    class HooklessComponent : Behaviour;

    public static void FrameHooks()
    {
        var plain = new Counter[10_000];
        for (int i = 0; i < plain.Length; i++) plain[i] = new Counter();
        var byHand = Measure.TimeRounds(() =>
        {
            foreach (var counter in plain) counter.OnFrame();
        });
        var empty = Measure.TimeRounds(() => GameLoop.RunFrame(0.001));
        for (int i = 0; i < 10_000; i++) new SceneObject().Add<HooklessComponent>();
        var silent = Measure.TimeRounds(() => GameLoop.RunFrame(0.001));
        for (int i = 0; i < 10_000; i++) new SceneObject().Add<Counter>();
        var hooks = Measure.TimeRounds(() => GameLoop.RunFrame(0.001));
        Measure.Print("10,000 virtual calls by hand", byHand);
        Measure.Print("an empty frame", empty);
        Measure.Print("a frame with 10,000 components without a hook", silent);
        Measure.Print("a frame with 10,000 frame hooks besides", hooks);
        Console.WriteLine($"  hooks / by hand: {(hooks.Median - silent.Median) / byHand.Median:0.00}");
    }

    public static void WaitingRoutines()
    {
        var host = new SceneObject().Add<HooklessComponent>();
        for (int i = 0; i < 1000; i++) host.Run(i % 2 == 0 ? Sleep() : Blink());
        Measure.Print("a frame with 1,000 waiting routines", Measure.TimeRounds(() => GameLoop.RunFrame(0.001)));
    }

    static IEnumerator<Wait> Sleep()
    {
        while (true) yield return Wait.Seconds(0.05f);
    }

    static IEnumerator<Wait> Blink()
    {
        while (true) yield return Wait.NextFrame;
    }
}
