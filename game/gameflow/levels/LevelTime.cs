/// The time of a level as players read it: minutes and seconds.
public static class LevelTime
{
    public const string UsualTarget = "10:10";

    static readonly TimeSpan maxTime = new(0, 59, 59);

    /// Returns the time to the millisecond, but never more than 59:59.
    public static TimeSpan FromSeconds(float seconds) => TimeSpan.FromMilliseconds(Math.Round(seconds * 1000.0)) is { TotalHours: < 1 } time ? time : maxTime;

    /// Returns zero if the text isn't a time.
    public static TimeSpan Parse(string minutesAndSeconds) => TimeSpan.TryParse("00:" + minutesAndSeconds, out var time) ? time : TimeSpan.Zero;

    public static string Format(TimeSpan time) => $"{time.Minutes:D2}:{time.Seconds:D2}";
}
