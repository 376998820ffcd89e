public class EditionsTests : GameTest
{
    [Fact]
    public void A_build_leaves_the_files_of_a_running_game_alone()
    {
        var folder = Path.Combine(Folders.Data, "content");
        Build("first");
        var played = ContentEditions.Hold(folder);
        Build("second");
        Build("third");
        Assert.Equal(("first", "third", 2), (Read(played), Read(ContentEditions.Newest(folder)), Directory.GetDirectories(Folders.Data).Length));

        void Build(string content)
        {
            var (edition, turn) = ContentEditions.ClaimFree(folder);
            using (turn) File.WriteAllText(Path.Combine(edition, Bundle.BuildStampFile), content);
            ContentEditions.DropOld(folder);
        }

        static string Read(string edition) => File.ReadAllText(Path.Combine(edition, Bundle.BuildStampFile));
    }
}
