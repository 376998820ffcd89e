using Brondelix.Content;

public static class Bodies
{
    const int Count = 50, GroundCount = 2000;

    /// Characters with all their probes run to and fro and jump on a long level.
    public static void FiftyOnAFullLevel()
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        GlobalParam.FxList = new();
        AnimToHashCode.Init();
        var managers = new SceneObject("Managers");
        managers.Add<DelayableManager>();
        managers.Add<TavikTimerManager>();
        managers.Add<EventManager>();
        managers.Add<GlobalAbilitySet>();
        managers.Add<SpecialRules>();
        for (int i = 0; i < GroundCount; i++)
        {
            var ground = new SceneObject("Ground") { Layer = Layers.Ground };
            ground.Transform.Position = new(i % 500 * 20 - 5000, i / 500 * -30, 0);
            ground.Add<BoxCollider>().size = new(20, 2);
        }
        var template = Walker.Body(-1);
        var crowd = new InputHandler[Count];
        for (int i = 0; i < Count; i++) crowd[i] = EngineObject.Copy(template, new Vector3(i * 40 - 1000, 3, 0), Quaternion.Identity).Get<InputHandler>();

        int frame = 0;
        Measure.Print($"{Count} bodies, {GroundCount} grounds, a frame of one step", Measure.TimeRounds(() =>
        {
            frame++;
            for (int i = 0; i < Count; i++)
            {
                crowd[i].SetInputValue(InputType.horizontal, (frame + i * 7) / 100 % 2 == 0 ? 1f : -1f);
                crowd[i].SetInputValue(InputType.jump, (frame + i * 13) % 120 == 0);
            }
            GameLoop.RunFrame(Clock.Step);
        }, 1500));
    }
}
