/// The log file keeps every message, and errors are also listed by kind.
public class ErrorLogTests : GameTest
{
    static string In(string file) => Path.Combine(Folders.Data, file);

    [Fact]
    public void EachErrorIsFiledOnceByItsKind()
    {
        App.IsDevelopment = true;
        File.WriteAllText(In("debugLog.txt"), new string('x', 5000));
        var handler = new ErrorLogHandler();
        string scene = Scenes.Active.Name;
        foreach (string error in new[] { "!#A!No sound", "!#F!Puff", "!#B!Gone", "!#S!Boing", "The BUS is late", "No ANIM here", "Odd", "Odd" }) Log.Error(error);
        Log.Exception(new("Fell over"), "Animator");
        Log.Warning("Only a warning {0}", 7);
        var filed = handler.data[scene];
        Assert.Equal(["!#A!No sound", "No ANIM here"], filed.animErrors);
        Assert.Equal(["!#S!Boing", "The BUS is late"], filed.soundErrors);
        Assert.Equal("!#F!Puff !#B!Gone Odd Fell over", string.Join(' ', [.. filed.fxErrors, .. filed.bundleErrors, .. filed.otherErrors]));
        handler.Stop();
        string[] lines = File.ReadAllLines(In("debugLog.txt"));
        Assert.Equal((10, @"Fell over\nAnimator", "Only a warning 7"), (lines.Length, lines[^2], lines[^1]));
        Assert.StartsWith($$"""{"keys":["{{scene}}"],"values":[{"fxErrors":["!#F!Puff"]""", File.ReadAllText(In("ErrorList.json")));
        Errors.Clear();
    }

    [Fact]
    public void TheGameRunsOnEvenIfTheLogCantBeWritten()
    {
        Directory.CreateDirectory(In("debugLog.txt"));
        var handler = new ErrorLogHandler();
        Log.Info("Still here");
        handler.Stop();
    }
}
