using System.Text.Json;

public enum AnalyticsResult { Ok, NotInitialized, AnalyticsDisabled, TooManyItems, SizeLimitReached, TooManyRequests, InvalidData, UnsupportedPlatform }

/// The platform's analytics: a line for each event in a file of the player's folder. Nothing leaves the machine.
public class AnalyticsJournal(string file, BackgroundWork background)
{
    const int MostValues = 10;
    const long MaxFileSize = 1 << 20;           // bytes; a larger file is renamed, and a new one begins

    public bool enabled = true;

    string user;

    public AnalyticsResult SetUserId(string id)
    {
        if (!enabled) return AnalyticsResult.AnalyticsDisabled;
        user = id;
        return AnalyticsResult.Ok;
    }

    public AnalyticsResult Send(string name, Dictionary<string, object> values = null)
    {
        if (!enabled) return AnalyticsResult.AnalyticsDisabled;
        if (user is null) return AnalyticsResult.NotInitialized;
        if (values?.Count > MostValues) return AnalyticsResult.TooManyItems;
        if (string.IsNullOrEmpty(name) || values?.Values.All(IsValidValue) == false) return AnalyticsResult.InvalidData;
        var line = new { time = Clock.Date, user, name, values = new Dictionary<string, object>(values ?? []) };
        background.Do(() => Append(JsonSerializer.Serialize(line)), static error =>
        {
            if (error is not null) TavikDebug.LogPlatformWarning("An analytics event can't be saved: " + error.Message);
        });
        return AnalyticsResult.Ok;
    }

    static bool IsValidValue(object value) => value is int or bool or string || value is float number && float.IsFinite(number);

    void Append(string line)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        if (new FileInfo(file) is { Exists: true, Length: > MaxFileSize }) File.Move(file, file + ".old", true);
        File.AppendAllLines(file, [line]);
    }
}
