using Brondelix.Desktop;

public class PaceTests : GameTest
{
    [Theory]
    [InlineData(0, 2500, true, 0, 60)]          // a virtual screen
    [InlineData(144, 2500, true, 0, 60)]        // a hidden window
    [InlineData(144, 2500, true, 30, 30)]
    [InlineData(144, 144, true, 0, 0)]          // the display gives the beat
    [InlineData(60, 2500, false, 0, 0)]         // the settings want no cap
    public void Frames_are_held_only_where_the_display_fails_to(float display, double frames, bool vsync, int cap, int held)
    {
        (Screen.VSync, Screen.FrameCap) = (vsync, cap);
        var pace = new Pace();
        pace.WatchAnew(display);
        for (int i = 0; i < 200; i++) pace.Count(Math.Max(1 / frames, pace.LeastSeconds));
        Assert.Equal(held == 0 ? 0 : 1.0 / held, pace.LeastSeconds);

        pace.WatchAnew(display);
        Assert.Equal(cap == 0 ? 0 : 1.0 / cap, pace.LeastSeconds);
    }
}
