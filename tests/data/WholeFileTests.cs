public class WholeFileTests : GameTest
{
    /// Players can choose the folder in which the game saves. Their own files may be in it, and the game must not delete those.
    [Fact]
    public void OnlyHalfWrittenFilesOfTheGameAreDeletedAndNoneBehindLinks()
    {
        var elsewhere = Directory.CreateDirectory(Path.Combine(Folders.Data, "elsewhere")).FullName;
        var own = Directory.CreateDirectory(Path.Combine(Folders.Data, "own")).FullName;
        string[] files = ["settings.json.4711.new", "novel.new", "novel.2.draft.new", "own/board.12.new", "elsewhere/board.12.new"];
        foreach (string file in files) File.WriteAllText(Path.Combine(Folders.Data, file), "");
        Directory.CreateSymbolicLink(Path.Combine(own, "link"), elsewhere);
        AtomicFile.DeleteLeftovers(Folders.Data);
        AtomicFile.DeleteLeftovers(own, andBelow: true);
        Assert.Equal(["novel.new", "novel.2.draft.new", "elsewhere/board.12.new"], files.Where(file => File.Exists(Path.Combine(Folders.Data, file))));
    }
}
