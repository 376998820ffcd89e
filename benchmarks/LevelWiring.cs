using Brondelix.Content;

public static class LevelWiring
{
    /// A level full of wiring in which nothing happens.
    public static void AtRest()
    {
        var empty = Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0));
        IdleWiring.Make(switches: 300, conditions: 500, movers: 200);
        Measure.Print("300 switches, 500 conditions, 200 movers, a frame", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)).Minus(empty));
    }
}
