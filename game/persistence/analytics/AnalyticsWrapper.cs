/// One named value of an event: a number, a flag or a text.
public class AnalyticsData(string name, object value)
{
    public string name = name;
    public object value = value;
}

/// Sends events to the platform's analytics.
public static class AnalyticsWrapper
{
    public const int MaxCustomEventParam = 10;

    static readonly Dictionary<string, Dictionary<string, object>> buffers = new();     // the last values of each event. If a later call leaves one out, its old value is sent again
    static string currentScene = "";
    static bool maxEventReached, invalidPlatform;

    public static string LevelName => currentScene;

    /// Null until the platform is ready.
    public static AnalyticsJournal Service => PlatformManager.InitDone() ? PlatformManager.Current.Analytics : null;

    public static void Init()
    {
        Scenes.ActiveChanged -= OnSceneChanged;
        Scenes.ActiveChanged += OnSceneChanged;
    }

    static void OnSceneChanged(Scene old, Scene now) => currentScene = now.Name;

    public static bool AnalyticsEnabled() => Service is { enabled: true } && !invalidPlatform && GlobalSettingsInfo.singleton.analyticsEnabled;

    public static string FormatEventWithPrefix(string eventName) => (string.IsNullOrEmpty(currentScene) ? "Unknown" : currentScene) + "." + eventName;

    public static void SendEvent(string eventName, params AnalyticsData[] data) => Send(eventName, eventName, data, MaxCustomEventParam, []);

    public static void SendHeatmapEvent(string eventName, Vector3 position, bool includeTime, AnalyticsData[] data) => SendWithPlace(eventName, Coordinates("", position), includeTime, data);

    public static void SendHeatmapEvent(string eventName, Vector3 position, float rotation, bool includeTime, AnalyticsData[] data) =>
        SendWithPlace(eventName, [.. Coordinates("", position), new("rx", rotation)], includeTime, data);

    public static void SendHeatmapEvent(string eventName, Transform transform, bool includeTime, AnalyticsData[] data) =>
        SendWithPlace(eventName, [.. Coordinates("", transform.Position), .. Coordinates("r", new(0, 0, transform.Angle))], includeTime, data);

    public static void SendHeatmapEvent(string eventName, Vector3 start, Vector3 end, bool includeTime, AnalyticsData[] data) =>
        SendWithPlace(eventName, [.. Coordinates("", start), .. Coordinates("d", end)], includeTime, data);

    static AnalyticsData[] Coordinates(string prefix, Vector3 v) => [new(prefix + "x", v.X), new(prefix + "y", v.Y), new(prefix + "z", v.Z)];

    // Place and time count towards the ten values that an event may have.
    static void SendWithPlace(string eventName, AnalyticsData[] place, bool includeTime, AnalyticsData[] data)
    {
        if (includeTime) place = [.. place, new("t", ScenesLoader.singleton.Is(out var loader) ? (float)Clock.WallTime - loader.m_StartLoadingTime : Clock.UnscaledNow)];
        Send(eventName, FormatEventWithPrefix(eventName), data, MaxCustomEventParam - place.Length, place);
    }

    static void Send(string eventName, string sentName, AnalyticsData[] data, int most, AnalyticsData[] place)
    {
        if (!AnalyticsEnabled()) return;
        var values = new Dictionary<string, object>();
        if (data is { Length: > 0 })
        {
            if (data.Length > most) TavikDebug.DebugLogWarning("Too many events sent, taking only the first " + most);
            if (!buffers.TryGetValue(eventName, out var buffer)) buffers[eventName] = buffer = new();
            foreach (var each in data.Take(most)) buffer[each.name] = each.value;
            values = new(buffer);
        }
        foreach (var each in place) values[each.name] = each.value;
        CheckEventResult(Service.Send(sentName, values), sentName);
    }

    public static void CheckEventResult(AnalyticsResult result, string name)
    {
        string line = result switch
        {
            AnalyticsResult.NotInitialized => "SDK not initialized.",
            AnalyticsResult.AnalyticsDisabled => "analytics disabled.",
            AnalyticsResult.TooManyItems => "Too many events types.",
            AnalyticsResult.SizeLimitReached => $"Event data for '{name}' too big.",
            AnalyticsResult.TooManyRequests when !maxEventReached => "Too many events sent.",
            AnalyticsResult.InvalidData => $"Wrong data for event '{name}'.",
            AnalyticsResult.UnsupportedPlatform when !invalidPlatform => $"Platform '{App.Platform}'is not supported",
            _ => null,
        };
        maxEventReached |= result == AnalyticsResult.TooManyRequests;
        invalidPlatform |= result == AnalyticsResult.UnsupportedPlatform;
        if (line is not null) TavikDebug.DebugLogError(line);
    }
}
