/// The times of a level, as this machine's players made them.
public class BoardTests : GameTest
{
    static TimeBoards Boards => PlatformManager.Current.TimeBoards;

    public BoardTests()
    {
        Scenes.Load("SceneLoader");
        GameLoop.RunFor(1);
    }

    [Fact]
    public void The_best_time_stands_first_and_the_newest_is_marked()
    {
        var manager = LeaderboardManager.singleton;
        foreach (float time in new[] { 95.2f, 83.9f, 120 })
        {
            manager.SendTimeToLeaderboard(time, "Orchard");
            GameLoop.RunFor(2);
        }
        Assert.Equal([83, 95, 120], Boards.Read("Orchard").Select(entry => entry.Seconds));

        manager.OpenLeaderboardUI("Orchard");
        var window = TimeBoardWindow.singleton;
        Assert.Equal(("01:23", 3, true), (window.lines[0].time.text, window.lines.Count(line => line.row.Active), window.lines[2].newestMark.Active));
        Assert.True(Modal.DismissTop());
        Assert.False(window.window.Active);

        for (int time = 130; time < 139; time++) manager.SendTimeToLeaderboard(time, "Orchard");
        GameLoop.RunFor(1);
        manager.OpenLeaderboardUI("Orchard");
        Assert.Equal(("12.", "02:18", true), (window.lines[^1].place.text, window.lines[^1].time.text, window.lines[^1].newestMark.Active));   // the latest time is shown even if it only ranks twelfth
        Modal.DismissTop();

        manager.OpenLeaderboardUI("../Nowhere");
        Assert.True(window.noTimesNotice.Active);
    }

    [Fact]
    public void Levels_in_parts_have_one_board_named_after_the_whole_level()
    {
        foreach (string part in new[] { "Bench-1", "Bench-2" }) LeaderboardManager.singleton.OpenLeaderboardUI(GlobalParam.LevelDescriptorList.Find(part).descriptor.leaderboardID);
        Assert.Equal("The Potting Bench", TimeBoardWindow.singleton.levelName.Get<Text>().text);
    }

    [Fact]
    public void A_damaged_board_loses_only_its_damaged_lines()
    {
        Directory.CreateDirectory(Path.Combine(PlatformLoader.Folder, "boards"));
        File.WriteAllText(Path.Combine(PlatformLoader.Folder, "boards", "Orchard.txt"), "100\t2026-01-02T03:04:05\tPlayer\nnonsense\n\t\t\n90\t2026-01-02T03:04:06\tA\tB\n");
        Assert.Equal([100, 90], Boards.Read("Orchard").Select(entry => entry.Seconds));
    }
}
