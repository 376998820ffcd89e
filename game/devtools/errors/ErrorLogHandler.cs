/// Writes the log to a file and sorts the errors of the run by kind. If it can't write, the game carries on.
public class ErrorLogHandler
{
    public const string ErrorMarkupFx = "!#F!", ErrorMarkupSound = "!#S!", ErrorMarkupAnim = "!#A!", ErrorMarkupBundle = "!#B!";

    const long MaxFileSize = 10_000_000;                        // bytes of the log file

    readonly Action<LogLevel, string, object[], object> m_DefaultLogHandler = Log.Handler;
    readonly Lock writing = new();                              // needed because other threads write to the log, too
    StreamWriter m_StreamWriter;

    public ErrorData data { get; } = new();

    static string DataPath(string file) => Path.Combine(Folders.Data, file);

    public ErrorLogHandler()
    {
        try { m_StreamWriter = new(new FileStream(DataPath("debugLog.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true }; }
        catch (Exception error) when (AtomicFile.IsDiskError(error)) { Log.Warning("The log file can't be written: {0}", error.Message); }
        Log.Handler = LogFormat;
    }

    public void LogFormat(LogLevel level, string format, object[] args, object context)
    {
        m_DefaultLogHandler(level, format, args, context);
        if (format == "{0}" && args is [Exception exception])
        {
            LogException(exception, context);
            return;
        }
        string error = FormatMessage(format, args);
        lock (writing)
        {
            if (level == LogLevel.Error) AddError(Scenes.Active.Name, error, KindOf(error));
            Write(error);
        }
    }

    // Exceptions always count as `Other` errors: the many names in a stack trace would put them under a wrong kind.
    void LogException(Exception exception, object context)
    {
        lock (writing)
        {
            AddError(Scenes.Active.Name, exception.Message, ErrorLog.Other);
            Write($"{exception.Message}\\n{context}");
            if (exception.StackTrace is { } trace) Write(trace);
        }
    }

    // If a message can't be formatted, returns it without its values, so that it still gets into the log.
    static string FormatMessage(string format, object[] args)
    {
        try { return string.Format(format, args); }
        catch (FormatException) { return format; }
    }

    static ErrorLog KindOf(string error)
    {
        if (error.StartsWith(ErrorMarkupAnim)) return ErrorLog.Anim;
        if (error.StartsWith(ErrorMarkupFx)) return ErrorLog.Fx;
        if (error.StartsWith(ErrorMarkupBundle)) return ErrorLog.Bundle;
        if (error.StartsWith(ErrorMarkupSound)) return ErrorLog.Sound;
        bool Tells(string word) => error.Contains(word, StringComparison.OrdinalIgnoreCase);
        return Tells("sound") || Tells("bus") ? ErrorLog.Sound : Tells("anim") ? ErrorLog.Anim : ErrorLog.Other;
    }

    public void AddError(string scene, string error, ErrorLog logType)
    {
        if (!data.TryGetValue(scene, out var known)) data[scene] = known = new();
        known.AddError(logType, error);
    }

    void Write(string line)
    {
        if (m_StreamWriter is null || m_StreamWriter.BaseStream.Length > MaxFileSize) return;
        try { m_StreamWriter.WriteLine(line); }
        catch (Exception error) when (AtomicFile.IsDiskError(error)) { m_StreamWriter = null; }
    }

    /// Closes the log at the end of the run.
    public void Stop()
    {
        if (Log.Handler == LogFormat) Log.Handler = m_DefaultLogHandler;
        lock (writing)
        {
            if (App.IsDevelopment) AtomicFile.TryWrite(DataPath("ErrorList.json"), file => System.Text.Json.JsonSerializer.Serialize(file, CollectErrors(), jsonOptions));
            m_StreamWriter?.Dispose();
            m_StreamWriter = null;
        }
    }

    static readonly System.Text.Json.JsonSerializerOptions jsonOptions = new() { IncludeFields = true };

    object CollectErrors() => new { keys = data.Keys.ToArray(), values = data.Values.ToArray() };
}
