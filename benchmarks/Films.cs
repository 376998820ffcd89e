/// What a cutscene adds to a frame.
public static class Films
{
    public static void Opening()
    {
        Scenes.Load("Opening");
        var scene = Scenes.FindFirst<Cutscene>();
        GameLoop.Frame(1 / 60.0);
        Measure.Print($"a cutscene with {scene.tracks.Count} tracks", Measure.Rounds(() =>
        {
            if (!scene.IsPlaying) scene.Play();
            scene.OnFrame();
        }));
    }
}
