using Brondelix.Content;
using static Brondelix.Content.Making;

public static class BeamsInView
{
    const int Number = 6;

    /// They sweep over ground and boughs, and are all seen. Nothing is drawn.
    public static void SixThatSweep()
    {
        (GlobalParam.GlobalGameParam, GlobalParam.GlobalEditorParam, GlobalParam.FxList) = (GameTuning.Game, new(), new());
        Managers.Make();
        Place("Ground", 0, -1).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(2000, 2));
        for (int i = 0; i < 20; i++) Place("Bough", 5 * i - 50, 8 + i % 3 * 4).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(4, 1)).With<PlatformEffector>();
        Place("Camera", 0, 20, -47).Tagged("MainCamera").With<Camera>();

        static void Frame() => GameLoop.Frame(Clock.Step);
        var empty = Measure.Rounds(Frame);
        for (int i = 0; i < Number; i++) EngineObject.Copy(Beams.CeilingLens(), new Vector3(14 * i - 35, 38, 0), Quaternion.Identity);
        Measure.Print($"{Number} burning beams, a frame of one step", Measure.Rounds(Frame).Above(empty));
    }
}
