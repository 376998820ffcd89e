namespace Tavik.Helpers;

/// Writes everything that the game has to tell its developers to the log.
public static partial class TavikDebug
{
    public static void DebugLog(object message, EngineObject target = null) => Write(true, LogLevel.Info, "", message, target);
    public static void DebugLogWarning(object message, EngineObject target = null) => Write(true, LogLevel.Warning, "", message, target);
    public static void DebugLogError(object message, EngineObject target = null) => Write(true, LogLevel.Error, "", message, target);

    public static void DebugLogFormat(string message, params object[] args) => Log.Info(message, args);
    public static void DebugLogWarningFormat(string message, params object[] args) => Log.Warning(message, args);
    public static void DebugLogErrorFormat(string message, params object[] args) => Log.Error(message, args);

    public static void DebugLogException(Exception exception, EngineObject o = null) => Log.Exception(exception, o);

    /// Does nothing: assertions write their own line.
    public static void DebugLogAssertion(object message) { }

    public static void EnableLogger() => Log.IsOn = true;

    public static void QuitGame()
    {
        App.Quit();
        DebugLog("Quitting game because of code call 'QuitGame()'");
    }

    /// Does nothing: only an editor can be paused.
    public static void PauseEditor() { }
}
