using Brondelix.Content;

public static class ScriptCosts
{
    const int Count = 300;

    class Watch : ScriptAction
    {
        public override void OnFrame() { }
    }

    /// A level full of scripts that no hero has come near yet, then as many scripts with an action that runs every frame.
    public static void Waiting()
    {
        var empty = Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0));
        var template = SceneBuilding.Template("Story").OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(5), true));
        Scripting.AddScript(template)
            .State("Waits", new CheckOnTrigger { options = ActionCollisionOptions.Heroes, collisionEnterEvent = "Somebody comes" }).On("Somebody comes", "Watches")
            .State("Watches", new Watch()).On("Nobody is left", "Waits");
        long before = GC.GetTotalMemory(true);
        ScriptMachine[] stories = [.. Enumerable.Range(0, Count).Select(i => EngineObject.Copy(template, new Vector3(10 * i, 0, 0), Quaternion.Identity).Get<ScriptMachine>())];
        long size = (GC.GetTotalMemory(true) - before) / Count;
        Measure.Print($"{Count} waiting scripts, a frame", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)).Minus(empty));
        foreach (var story in stories) story.Send("Somebody comes");
        Measure.Print($"{Count} watching scripts, a frame", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)).Minus(empty));
        Console.WriteLine($"  {size} bytes for each, with its object and its zone");
    }
}
