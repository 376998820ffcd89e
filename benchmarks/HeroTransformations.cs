using Brondelix.Content;
using static Brondelix.Engine.PadElement;

public static class HeroTransformations
{
    const int FoeCount = 8, RoundCount = 3;
    const float RoundTime = 12;                                 // seconds

    /// In a fight with eight foes, all heroes that can transform do so at once, three times: how long the frames take, and the garbage.
    public static void AllChangeAtOnceInAFight()
    {
        Scenes.Load("FightYard");
        Pad[] pads = [.. Enumerable.Range(1, 4).Select(number => new Pad($"Pad {number}"))];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(2);
        foreach (var pad in pads[1..])
            for (int press = 0; press < 2; press++) Tap(pad, South);
        GameLoop.RunFor(2);
        for (int i = 0; i < FoeCount; i++) PrefabPool.Instantiate(Dummy.Make().Ramming(damage: 0), LevelPart.World(-20 + 7 * i, 0).WithZ(0), Quaternion.Identity).Get<HealthManager>().maxLife = 1e5f;
        PlayRound(pads);                                        // a first round, which compiles new methods and doesn't count
        for (int time = 1; time <= RoundCount; time++)
        {
            int collections = GC.CollectionCount(0);
            long before = GC.GetAllocatedBytesForCurrentThread();
            var frames = PlayRound(pads);
            frames.Sort();
            Console.WriteLine($"change {time}: a frame {frames[frames.Count / 2]:0.00} ms, the longest {frames[^1]:0.00} ms; {(GC.GetAllocatedBytesForCurrentThread() - before) >> 10} KB, {GC.CollectionCount(0) - collections} collections; {changed} heroes were transformed at once, {PlayerNetSpawner.SpawnedPlayers.Count(hero => hero.isTransformation)} still are");
        }
    }

    static int changed;                                         // the largest number of heroes that were transformed at the same time

    static List<double> PlayRound(Pad[] pads)
    {
        var frames = new List<double>((int)(RoundTime * 60) + 1);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers) hero.FightP.CurrentPowerUpRessource = 100;
        foreach (var pad in pads) pad.Press(RightTrigger);
        for (int frame = 0; frame < RoundTime * 60; frame++)
        {
            if (frame == 20)
                foreach (var pad in pads) pad.Release(RightTrigger);
            foreach (var pad in pads) Run(pad, frame % 180);
            double start = Measure.ThreadMilliseconds();
            GameLoop.RunFrame(1 / 60.0);
            changed = Math.Max(changed, PlayerNetSpawner.SpawnedPlayers.Count(hero => hero.isTransformation));
            frames.Add(Measure.ThreadMilliseconds() - start);
        }
        return frames;
    }

    // Runs to and fro through the foes.
    static void Run(Pad pad, int frame)
    {
        if (frame == 0) pad.Press(DpadRight);
        if (frame == 80) pad.Release(DpadRight);
        if (frame == 90) pad.Press(DpadLeft);
        if (frame == 170) pad.Release(DpadLeft);
    }

    static void Tap(Pad pad, PadElement button)
    {
        pad.Press(button);
        GameLoop.RunFor(0.05);
        pad.Release(button);
        GameLoop.RunFor(0.1);
    }
}
