/// Writes down all that the log says, and sorts the errors of the run. Where it can't write, the game runs on.
public class ErrorLogHandler
{
    public const string ErrorMarkupFx = "!#F!", ErrorMarkupSound = "!#S!", ErrorMarkupAnim = "!#A!", ErrorMarkupBundle = "!#B!";

    const long Longest = 10_000_000;                            // bytes

    readonly Action<LogLevel, string, object[], object> m_DefaultLogHandler = Log.Handler;
    readonly Lock writing = new();                              // others than the game's thread log too
    StreamWriter m_StreamWriter;

    public ErrorData data { get; } = new();

    static string InData(string file) => Path.Combine(Folders.Data, file);

    public ErrorLogHandler()
    {
        try { m_StreamWriter = new(new FileStream(InData("debugLog.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true }; }
        catch (Exception error) when (WholeFile.IsDiskTrouble(error)) { Log.Warning("The log can't be kept: {0}", error.Message); }
        Log.Handler = LogFormat;
    }

    public void LogFormat(LogLevel level, string format, object[] args, object context)
    {
        m_DefaultLogHandler(level, format, args, context);
        string error = Fill(format, args);
        lock (writing)
        {
            if (level == LogLevel.Error) AddError(Scenes.Active.Name, error, KindOf(error));
            Write(error);
        }
    }

    // A broken format must not hide what it was about to say.
    static string Fill(string format, object[] args)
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
        if (m_StreamWriter is null || m_StreamWriter.BaseStream.Length > Longest) return;
        try { m_StreamWriter.WriteLine(line); }
        catch (Exception error) when (WholeFile.IsDiskTrouble(error)) { m_StreamWriter = null; }
    }

    /// At the end of the run.
    public void Stop()
    {
        if (Log.Handler == LogFormat) Log.Handler = m_DefaultLogHandler;
        lock (writing)
        {
            if (App.IsDevelopment) WholeFile.TryWrite(InData("ErrorList.json"), file => System.Text.Json.JsonSerializer.Serialize(file, Listed(), compact));
            m_StreamWriter?.Dispose();
            m_StreamWriter = null;
        }
    }

    static readonly System.Text.Json.JsonSerializerOptions compact = new() { IncludeFields = true };

    object Listed() => new { keys = data.Keys.ToArray(), values = data.Values.ToArray() };
}
