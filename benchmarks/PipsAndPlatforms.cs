using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

public static class PipsAndPlatforms
{
    const int Pips = 400, Platforms = 60, Breakables = 100;
    const float Length = 2000;                      // units: length of the level

    /// A camera travels along the level's things at a hero's pace. Nothing is drawn.
    public static void AFurnishedLevel()
    {
        (GlobalParam.GlobalGameParam, GlobalParam.GlobalEditorParam, GlobalParam.FxList) = (GameTuning.Game, new(), new());
        Managers.Make();
        Place("Ground", Length / 2, -1).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(2 * Length, 2));
        var eye = Place("Camera").Tagged("MainCamera").With<Camera>().Transform;

        int frame = 0;
        var empty = Measure.TimeRounds(Frame);
        Lay(Pips, height: 6, Pickups.Pip(0));
        Lay(Platforms, height: 16, Planks.Ferry(new(10, 0)), Planks.Swing(), Boughs.Tipping(), Boughs.Brittle());
        Lay(Breakables, height: 0, Hoards.PiggyPot(0), Barriers.Brushwood());
        Measure.Print($"{Pips} pips, {Platforms} platforms and {Breakables} breakables, a frame of one step", Measure.TimeRounds(Frame).Minus(empty));

        void Frame()
        {
            eye.Position = new(++frame * 0.5f % Length, 10, -47);
            GameLoop.RunFrame(Clock.Step);
        }
    }

    static void Lay(int count, float height, params SceneObject[] kinds)
    {
        foreach (var prepared in kinds.SelectMany(kind => kind.GetAllBelow<IStoreHooks>(true))) prepared.BeforeStoring();
        for (int i = 0; i < count; i++) EngineObject.Copy(kinds[i % kinds.Length], new Vector3(i * Length / count, height, 0), Quaternion.Identity);
    }
}
