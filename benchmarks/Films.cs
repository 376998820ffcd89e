using Brondelix.Desktop;

/// How much time a cutscene and a film add to the frames that show them.
public static class Films
{
    public static void Opening()
    {
        Scenes.Load("Opening");
        var scene = Scenes.FindFirst<Cutscene>();
        GameLoop.RunFrame(1 / 60.0);
        Measure.Print($"a cutscene with {scene.tracks.Count} tracks", Measure.TimeRounds(() =>
        {
            if (!scene.IsPlaying) scene.Play();
            scene.OnFrame();
        }));
    }

    /// How long the game's own thread takes to show a new picture of a film that another thread has unpacked.
    public static void OnePicture()
    {
        SDL.SDL3.SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "offscreen", 1);
        using var window = new Window(1920, 1080);
        var painter = new GlPainter(window.Gl);
        var film = Resources.LoadRequired<Film>(Film.Folder + "play");
        var screen = new Picture(film.width, film.height);
        Measure.Print($"a picture of {film.width} by {film.height}", Measure.TimeRounds(() => painter.Show(film, 0, screen)));
        EngineObject.DestroyNow(screen);
    }
}
