namespace Tavik.Helpers;

// Beware: an assertion fires when its condition is true. It then throws, which ends the caller's work.
public static partial class TavikDebug
{
    public enum TypeOfAssert { DoNothing = 0, PauseEditor = 1, QuitGame = 2 }

    /// What an assertion does if the caller names no reaction.
    public static TypeOfAssert typeOfAssert = TypeOfAssert.PauseEditor;

    public static void Assert(bool condition) => AssertFull(condition, "", typeOfAssert);
    public static void Assert(bool condition, string message) => AssertFull(condition, message, typeOfAssert);
    public static void Assert(bool condition, int typeOfAssertInt) => AssertFull(condition, "", (TypeOfAssert)typeOfAssertInt);
    public static void Assert(bool condition, TypeOfAssert typeOfAssertLoc) => AssertFull(condition, "", typeOfAssertLoc);
    public static void Assert(bool condition, string message, int typeOfAssertInt) => AssertFull(condition, message, (TypeOfAssert)typeOfAssertInt);
    public static void Assert(bool condition, string message, TypeOfAssert typeOfAssertLoc) => AssertFull(condition, message, typeOfAssertLoc);

    public static void AssertFull(bool condition, string message, TypeOfAssert typeOfAssertLoc)
    {
        if (!condition) return;
        var trace = CallersTrace();
        DebugLog(string.IsNullOrEmpty(message) ? $" ASSERT thrown ! \n TRACE : {trace}" : $" ASSERT : {message} \n TRACE : {trace}");
        switch (typeOfAssertLoc)
        {
            case TypeOfAssert.QuitGame:
                App.Quit();
                DebugLog("Quitting game because of last Assert. If you don't want asserts to quit game anymore change "
                    + "TavikDebug.typeOfAssert, or use another paramater for TavikDebug.Assert(...) .");
                break;
            case TypeOfAssert.PauseEditor: PauseEditor(); break;
        }
        throw new Exception();
    }

    // The stack trace without the lines of this class.
    static string CallersTrace()
    {
        var trace = Environment.StackTrace;
        while (trace.Contains(nameof(TavikDebug)) && trace.IndexOf('\n') is >= 0 and var end) trace = trace[(end + 1)..];
        return trace;
    }
}
