public class LogTests : GameTest
{
    readonly List<string> lines = new();

    public LogTests() => Log.Handler = (level, format, arguments, context) => lines.Add($"{level} {string.Format(format, arguments)}");

    [Fact]
    public void Channels_have_switches_and_errors_pass()
    {
        TavikDebug.LogUI("a");
        TavikDebug.LogPoolingError("b");
        TavikDebug.LogLoadingError("c");
        DebugParameters.LogUI = DebugParameters.LogLoading = true;
        TavikDebug.LogUI("d {0}");
        TavikDebug.LogUIWarning("e");
        TavikDebug.LogLoadingError("f");
        Assert.Equal(["Error (Pooling)b", "Info (UI)d {0}", "Warning (UI)e", "Error (Loading)f"], lines);
        TavikDebug.LogLoading("g");
        Assert.Matches(@"^Info \(Loading\)Ram : [\d.]+.*\)g$", lines[^1]);
    }

    [Fact]
    public void An_assertion_fires_when_its_condition_is_true()
    {
        TavikDebug.Assert(false, "fine");
        Assert.Empty(lines);
        Assert.ThrowsAny<Exception>(() => TavikDebug.Assert(true, "broken"));
        Assert.StartsWith("Info  ASSERT : broken \n TRACE : ", Assert.Single(lines));
        Assert.False(App.IsQuitting);
        TavikDebug.typeOfAssert = TavikDebug.TypeOfAssert.QuitGame;
        Assert.ThrowsAny<Exception>(() => TavikDebug.Assert(true));
        Assert.True(App.IsQuitting);
    }
}
