namespace Brondelix.Engine;

public enum LogLevel { Info, Warning, Error }

/// Messages for developers. The handler can be replaced.
public static class Log
{
    /// Gets the level, the format, its arguments, and the object that the message is about, if any.
    /// For plain text, the format is "{0}" and the text is its argument.
    public static Action<LogLevel, string, object?[], object?> Handler { get; set; } = ToConsole;

    /// While this is off, messages are dropped.
    public static bool IsOn { get; set; } = true;

    public static void Info(string format, params object?[] arguments) => Write(LogLevel.Info, null, format, arguments);
    public static void Warning(string format, params object?[] arguments) => Write(LogLevel.Warning, null, format, arguments);
    public static void Error(string format, params object?[] arguments) => Write(LogLevel.Error, null, format, arguments);
    public static void Exception(Exception error, object? context) => Write(LogLevel.Error, context, "{0}", error);

    /// Without arguments the format is plain text, braces and all.
    public static void Write(LogLevel level, object? context, string format, params object?[] arguments)
    {
        if (!IsOn) return;
        if (arguments.Length == 0) (format, arguments) = ("{0}", new object?[] { format });
        Handler(level, format, arguments, context);
    }

    static void ToConsole(LogLevel level, string format, object?[] arguments, object? context)
    {
        var text = Fill(format, arguments);
        if (context is not null) text = $"{context}: {text}";
        if (level == LogLevel.Info) Console.WriteLine(text);
        else Console.Error.WriteLine($"{level}: {text}");
    }

    // A broken format must not hide the message.
    static string Fill(string format, object?[] arguments)
    {
        try { return string.Format(format, arguments); }
        catch (FormatException) { return $"{format} {string.Join(' ', arguments)}"; }
    }
}
