namespace Brondelix.Desktop;

/// How long a frame lasts at least. Mostly the display holds frames back; where it should and doesn't, as on a virtual screen
/// or in a hidden window, they would come by the thousand.
sealed class Pace
{
    const int OwnRate = 60;                 // frames a second
    const int Watched = 30;                 // frames; a driver takes a few in a row without waiting
    const double TooFast = 1.25;            // times the display's rate

    int frames;
    double seconds;
    float displayRate;
    bool hasNoBeat;

    // A display as slow as the cap holds it better: two beats that nearly agree would lose a frame now and then.
    bool DisplayHoldsCap => Screen.VSync && !hasNoBeat && displayRate > 0 && displayRate < Screen.FrameCap + 1;

    public double LeastSeconds =>
        Screen.FrameCap > 0 && !DisplayHoldsCap ? 1.0 / Screen.FrameCap :
        Screen.VSync && hasNoBeat ? 1.0 / OwnRate : 0;

    /// The window is somewhere else or back in view, and may have a beat again. Only virtual screens have a rate of 0.
    public void WatchAnew(float rate) => (displayRate, hasNoBeat, frames, seconds) = (rate, false, 0, 0);

    public void Count(double frameSeconds)
    {
        if (!Screen.VSync) return;
        seconds += frameSeconds;
        if (++frames < Watched) return;
        hasNoBeat |= frames / seconds > TooFast * (displayRate > 0 ? displayRate : OwnRate);
        (frames, seconds) = (0, 0);
    }
}
