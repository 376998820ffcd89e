using Brondelix.Desktop;

public class PaceTests : GameTest
{
    [Theory]
    [InlineData(0, 2500, true, 0, 60)]          // a virtual screen
    [InlineData(144, 2500, true, 0, 60)]        // a hidden window
    [InlineData(144, 2500, true, 30, 30)]
    [InlineData(144, 144, true, 60, 60)]        // a driver that waits for one refresh instead of two, so the game itself must keep the cap
    [InlineData(144, 144, true, 0, 0)]          // the display sets the pace
    [InlineData(60, 2500, false, 0, 0)]         // the settings ask for no cap
    public void Frames_are_held_back_only_if_the_display_does_not_do_it(float display, double frames, bool vsync, int cap, int held)
    {
        (Screen.VSync, Screen.FrameCap) = (vsync, cap);
        var pace = new FramePacer();
        pace.Restart(display);
        for (int i = 0; i < 200; i++) pace.Count(Math.Max(1 / frames, pace.ShortestFrame), 0);
        Assert.Equal((held == 0 ? 0 : 1.0 / held, vsync ? 1 : 0), (pace.ShortestFrame, pace.SwapInterval));

        pace.Restart(display);
        Assert.Equal(0, pace.ShortestFrame);
    }

    [Theory]
    [InlineData(60, 60, 1)]
    [InlineData(59.94, 60, 1)]
    [InlineData(72, 60, 1)]
    [InlineData(75.03, 60, 1)]
    [InlineData(120, 60, 2)]
    [InlineData(143.86, 60, 2)]
    [InlineData(165, 60, 3)]
    [InlineData(240, 60, 4)]
    [InlineData(90, 45, 2)]
    [InlineData(144, 45, 3)]
    [InlineData(75, 30, 2)]
    [InlineData(240, 30, 8)]
    public void Each_frame_stays_for_the_same_number_of_refreshes(double rate, int cap, int refreshes)
    {
        for (int queue = 0; queue < 3; queue++)
        {
            var (stays, steps) = Play(rate, cap, queue);
            Assert.Equal([refreshes], stays.Distinct());
            Assert.Equal(refreshes / rate, steps.Min(), 6);                             // the time from frame to frame is always the same, too
            Assert.Equal(refreshes / rate, steps.Max(), 6);
        }
    }

    [Theory]
    [InlineData(90, 90, 60)]
    [InlineData(60, 60, 45)]
    [InlineData(0, 60, 60)]                     // the display doesn't tell its rate
    [InlineData(144, 60, 60)]                   // the driver waits for another display, which is slower
    public void The_cap_applies_where_no_even_rate_is_near(double toldRate, double rate, int cap)
    {
        var (_, steps) = Play(rate, cap, queue: 1, toldRate);
        Assert.Equal(cap, 1 / steps.Average(), 0.5);
    }

    // Plays frames of 2 to 12 ms on a simulated display, whose driver takes up to `queue` frames ahead. Returns for how many
    // refreshes each frame stays on screen, and the seconds from frame to frame.
    static (IEnumerable<long> Stays, IEnumerable<double> Steps) Play(double rate, int cap, int queue, double? toldRate = null)
    {
        const int beforeOptions = 50, settled = 200, all = 1000;
        var random = new Random(1);
        var pace = new FramePacer();
        var (shown, steps) = (new List<long> { 0 }, new List<double>());
        double time = 0, lastFrame = 0, waited = 0;
        (Screen.VSync, Screen.FrameCap) = (true, 0);
        pace.Restart((float)(toldRate ?? rate));
        for (int i = 0; i < all; i++)
        {
            if (i == beforeOptions) Screen.FrameCap = cap;
            time = Math.Max(time, lastFrame + pace.ShortestFrame);
            steps.Add(time - lastFrame);
            pace.Count(time - lastFrame, waited);
            lastFrame = time;
            time += 0.002 + 0.01 * random.NextDouble();
            shown.Add(Math.Max((long)Math.Ceiling(time * rate), shown[^1] + pace.SwapInterval));
            waited = Math.Max(0, shown[Math.Max(0, shown.Count - 1 - queue)] / rate - time);
            time += waited;
        }
        return (shown.Zip(shown.Skip(1), (one, next) => next - one).Skip(settled), steps.Skip(settled));
    }
}
