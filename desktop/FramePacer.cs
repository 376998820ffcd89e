namespace Brondelix.Desktop;

/// Paces the frames. Usually the display does that: it shows each frame for the same number of refreshes, so that side-scrolling doesn't judder.
/// On a virtual screen or in a hidden window, the display may not wait. Without this class, frames would then come by the thousand.
sealed class FramePacer
{
    const int FallbackRate = 60;            // frames a second if the display sets no pace
    const int WatchedFrames = 30;           // frames that are watched together; a driver may take a few in a row without waiting
    const double TooFastFactor = 1.25;      // times the expected frame rate; if frames come even faster, the driver isn't waiting for the display
    const double TooLongFactor = 1.1;       // times the expected time of a frame; if every wait is longer, the driver is waiting for a slower display than the window's
    const double HighestCapFactor = 1.25, LowestCapFactor = 0.9; // times the frame cap; a rate between these two that suits the display is used instead of the cap

    int frames, watchedInterval;
    double seconds, shortestWait;
    float displayRate;
    bool isVSyncIgnored;

    // Whether the display alone keeps the frame cap. If so, the game doesn't wait by its own clock too:
    // the two clocks would drift apart, and a frame would be lost now and then.
    bool DisplayHoldsCap => Screen.VSync && !isVSyncIgnored && displayRate > 0 && SwapIntervalForCap > 0;

    // For how many refreshes each frame must be shown to come close to the frame cap; 0 if no whole number does.
    // A frame rate just above the cap is preferred to one just below it.
    int SwapIntervalForCap
    {
        get
        {
            int rate = (int)MathF.Round(displayRate), cap = Screen.FrameCap;        // a display of 75 Hz may report 75.03
            if (cap == 0 || rate <= cap) return 1;
            int interval = rate / cap;
            if (rate <= HighestCapFactor * cap * interval) return interval;
            return rate >= LowestCapFactor * cap * (interval + 1) ? interval + 1 : 0;
        }
    }

    /// Refreshes for which the display should show each frame; 0 if frames don't wait for the display.
    public int SwapInterval => !Screen.VSync ? 0 : DisplayHoldsCap ? SwapIntervalForCap : 1;

    /// Shortest time in seconds from the start of one frame to the next; 0 where only the display holds frames back.
    public double ShortestFrame =>
        Screen.FrameCap > 0 && !DisplayHoldsCap ? 1.0 / Screen.FrameCap :
        Screen.VSync && isVSyncIgnored ? 1.0 / FallbackRate : 0;

    /// Checks again whether frames wait for the display. Call it when the window has moved or come back into view.
    /// `rate` is the display's refreshes a second, or 0 if unknown.
    public void Restart(float rate) => (displayRate, isVSyncIgnored, watchedInterval) = (rate, false, -1);

    /// Notes how long a frame took, and how much of that it waited for the display. Some drivers don't wait as they should.
    public void Count(double frameSeconds, double waitSeconds)
    {
        if (!Screen.VSync) return;
        if (watchedInterval != SwapInterval) (watchedInterval, frames) = (SwapInterval, 0);
        if (frames == 0) (seconds, shortestWait) = (0, double.PositiveInfinity);
        seconds += frameSeconds;
        shortestWait = Math.Min(shortestWait, waitSeconds);
        if (++frames < WatchedFrames) return;
        frames = 0;
        double rate = displayRate > 0 ? displayRate / SwapInterval : FallbackRate;
        bool waitsForAnotherDisplay = SwapInterval > 1 && shortestWait > TooLongFactor / rate; // with two displays, some drivers wait for the slower one: the game would run at half the frame cap
        isVSyncIgnored |= WatchedFrames / seconds > TooFastFactor * rate || waitsForAnotherDisplay;
    }
}
