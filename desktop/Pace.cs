namespace Brondelix.Desktop;

/// Paces the pictures. Mostly the display does, and shows each for the same number of refreshes, or side-scrolling would judder.
/// Where it should wait and doesn't, as on a virtual screen or in a hidden window, pictures would come by the thousand.
sealed class Pace
{
    const int OwnRate = 60;                 // frames a second
    const int Watched = 30;                 // frames; a driver takes a few in a row without waiting
    const double TooFast = 1.25;            // times the rate at which the display should take them
    const double TooLong = 1.1;             // times the longest that a picture can wait for its display
    const double Above = 1.25, Below = 0.9; // times the frame cap: an even rate in between will do for it

    int frames, watchedInterval;
    double seconds, shortestWait;
    float displayRate;
    bool hasNoBeat;

    // Two beats that nearly agree would lose a frame now and then: where the display holds the cap, nothing else does.
    bool DisplayHoldsCap => Screen.VSync && !hasNoBeat && displayRate > 0 && EvenInterval > 0;

    // Refreshes for each picture, so that they come evenly and about as often as the cap says. 0 where no such rate is near.
    int EvenInterval
    {
        get
        {
            int rate = (int)MathF.Round(displayRate), cap = Screen.FrameCap;        // what is sold as 75 may be 75.03
            if (cap == 0 || rate <= cap) return 1;
            int interval = rate / cap;
            if (rate <= Above * cap * interval) return interval;
            return rate >= Below * cap * (interval + 1) ? interval + 1 : 0;
        }
    }

    /// Refreshes for which the display is to show each picture; 0 doesn't wait for any.
    public int SwapInterval => !Screen.VSync ? 0 : DisplayHoldsCap ? EvenInterval : 1;

    /// From the start of one frame to the next, when the display doesn't hold them back.
    public double LeastSeconds =>
        Screen.FrameCap > 0 && !DisplayHoldsCap ? 1.0 / Screen.FrameCap :
        Screen.VSync && hasNoBeat ? 1.0 / OwnRate : 0;

    /// The window is somewhere else or back in view, and may have a beat again. Only virtual screens have a rate of 0.
    public void WatchAnew(float rate) => (displayRate, hasNoBeat, watchedInterval) = (rate, false, -1);

    /// Notes how long a frame took, and how much of that its picture waited for the display.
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
