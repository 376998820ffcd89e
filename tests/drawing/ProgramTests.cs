using System.Diagnostics;
using SkiaSharp;

/// Starts the real program, without a screen.
public class ProgramTests
{
    static (int code, string said) Run(string driver, params string[] arguments)
    {
        var program = Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "brondelix.exe" : "brondelix");
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardError = true };
        start.Environment["SDL_VIDEO_DRIVER"] = driver;
        using var running = Process.Start(start);
        var said = running.StandardError.ReadToEnd();
        running.WaitForExit();
        return (running.ExitCode, said);
    }

    [WindowFact]
    public void The_program_opens_a_scene_and_shows_it()
    {
        var file = Path.GetTempFileName();
        var (code, said) = Run("offscreen", "--scene", "OrchardShow", "--screenshot", file, "--size", "160x90", "--steady", "--after", "0.1");
        Assert.DoesNotContain("Error:", said);
        Assert.Equal(0, code);
        using var picture = SKBitmap.Decode(file);
        File.Delete(file);
        Assert.Equal((160, 90), (picture.Width, picture.Height));
        Assert.True(picture.Pixels.Distinct().Count() > 2000, "the picture is empty");
    }

    [WindowFact]
    public void The_program_films_play()
    {
        var file = Path.GetTempFileName();
        var (code, said) = Run("offscreen", "--scene", "Opening", "--film", file, "--from", "0.5", "--after", "1", "--size", "160x90");
        Assert.DoesNotContain("Error:", said);
        Assert.Equal(0, code);
        var film = FilmFile.Read(file);
        File.Delete(file);
        Assert.Equal((10, 24000), (film.Count, film.song.sampleCount));
        using var picture = SKBitmap.Decode(film.pictureBytes[film.RangeOf(9)]);
        Assert.Equal((film.width, film.height), (picture.Width, picture.Height));
        Assert.True(picture.Pixels.Distinct().Count() > 2000, "the picture is empty");
    }

    [Theory]
    [InlineData("dummy", "Brondelix needs a graphics driver with OpenGL 3.3 or newer")]
    [InlineData("none", "Brondelix found no screen")]
    public void Missing_things_are_reported_in_one_line(string driver, string expected)
    {
        var (code, said) = Run(driver, "--scene", "Nowhere", "--steady");
        Assert.Equal(1, code);
        Assert.Contains(expected, said);
        Assert.DoesNotContain("   at ", said);
    }

    [WindowFact]
    public void A_missing_scene_is_reported_in_one_line() => Missing_things_are_reported_in_one_line("offscreen", "There is no scene \"Nowhere\"");
}
