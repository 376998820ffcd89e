namespace Brondelix.Desktop;

/// Paces the pictures. Mostly the display does, and shows each for the same number of refreshes, or side-scrolling would judder.
/// Where it should wait and doesn't, as on a virtual screen or in a hidden window, pictures would come by the thousand.
sealed class Pace
{
    const int OwnRate = 60;                 // frames a second
    const int Watched = 30;                 // frames; a driver takes a few in a row without waiting
    const double TooFast = 1.25;            // times the rate at which the display should take them
    const double TooLong = 1.1;             // times the longest that a picture can wait for its display
    const double Highest = 1.25, Lowest = 0.9;      // times the frame cap; an even rate between them takes its place

    int frames, watchedInterval;
    double seconds, shortestWait;
    float displayRate;
    bool hasNoBeat;

    // A second clock beside the display's would lose a frame now and then.
    bool DisplayHoldsCap => Screen.VSync && !hasNoBeat && displayRate > 0 && EvenInterval > 0;

    // Refreshes for each picture at the even rate nearest the frame cap, a higher one first; 0 where none is near.
    int EvenInterval
    {
        get
        {
            int rate = (int)MathF.Round(displayRate), cap = Screen.FrameCap;        // a display of 75 Hz may tell 75.03
            if (cap == 0 || rate <= cap) return 1;
            int interval = rate / cap;
            if (rate <= Highest * cap * interval) return interval;
            return rate >= Lowest * cap * (interval + 1) ? interval + 1 : 0;
        }
    }

    /// Refreshes for which the display should show each picture; 0 doesn't wait for any.
    public int SwapInterval => !Screen.VSync ? 0 : DisplayHoldsCap ? EvenInterval : 1;

    /// Shortest time in seconds from the start of one frame to the next; 0 where only the display holds frames back.
    public double LeastSeconds =>
        Screen.FrameCap > 0 && !DisplayHoldsCap ? 1.0 / Screen.FrameCap :
        Screen.VSync && hasNoBeat ? 1.0 / OwnRate : 0;

    /// The window is somewhere else or back in view, and may have a beat again. Only virtual screens have a rate of 0.
    public void WatchAnew(float rate) => (displayRate, hasNoBeat, watchedInterval) = (rate, false, -1);

    /// Notes how long a frame took, and how long its picture waited for the display. Some drivers don't wait as they should.
    public void Count(double frameSeconds, double waitSeconds)
    {
        if (!Screen.VSync) return;
        if (watchedInterval != SwapInterval) (watchedInterval, frames) = (SwapInterval, 0);
        if (frames == 0) (seconds, shortestWait) = (0, double.PositiveInfinity);
        seconds += frameSeconds;
        shortestWait = Math.Min(shortestWait, waitSeconds);
        if (++frames < Watched) return;
        frames = 0;
        double rate = displayRate > 0 ? displayRate / SwapInterval : OwnRate;
        bool waitsForAnotherDisplay = SwapInterval > 1 && shortestWait > TooLong / rate;       // for a slower one, which would halve the frame cap
        hasNoBeat |= Watched / seconds > TooFast * rate || waitsForAnotherDisplay;
    }
}
