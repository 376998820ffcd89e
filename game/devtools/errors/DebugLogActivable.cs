/// Writes to the log whenever a switch turns it on or off.
public class DebugLogActivable : Activable
{
    public const string activateMSG = "DebugLogActivable Activate : ", deactivateMSG = "DebugLogActivable Deactivate : ";

    public string message = "";
    public LogLevel logType;

    public override void Activate() => Log(activateMSG);
    public override void Deactivate() => Log(deactivateMSG);

    void Log(string what)
    {
        if (logType == LogLevel.Error) TavikDebug.DebugLogError(what + message);
        else if (logType == LogLevel.Warning) TavikDebug.DebugLogWarning(what + message);
        else TavikDebug.DebugLog(what + message);
    }
}
