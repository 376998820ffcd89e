/// The board of a level: its best times on this machine, and when they were played. If a level has several parts, they share one board, with the sum of their times.
/// The newest time is marked. If it isn't good enough for the board, it still gets the last line.
public class TimeBoardWindow : SingletonNoEdit<TimeBoardWindow>
{
    public SceneObject window;              // active while the board is open
    public LocalizedText levelName;
    public SceneObject noTimesNotice;       // shown when nobody has reached the end yet
    public Line[] lines = [];

    public class Line
    {
        public SceneObject row, newestMark;
        public Text place, time, date, player;
    }

    public void Open(string board, TimeBoards boards)
    {
        var entries = boards.Read(board);
        int latest = entries.Count > 0 ? entries.IndexOf(entries.MaxBy(static entry => entry.Date)) : -1;
        var level = GlobalParam.LevelDescriptorList.Find(board)?.descriptor;
        levelName.Get<Text>().text = level != null ? PlayerUI.GetFormatedLevelName(level, subLevelFormat: false) : board;
        noTimesNotice.Active = entries.Count == 0;
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].row.Active = i < entries.Count;
            if (i >= entries.Count) continue;
            int place = i == lines.Length - 1 ? Math.Max(i, latest) : i;
            lines[i].place.text = $"{place + 1}.";
            lines[i].time.text = LevelTime.Format(TimeSpan.FromSeconds(entries[place].Seconds));
            lines[i].date.text = $"{entries[place].Date:yyyy-MM-dd HH:mm}";
            lines[i].player.text = entries[place].Player;
            lines[i].newestMark.Active = place == latest;
        }
        window.Active = true;
    }

    public void Close()
    {
        Audio.Fire(GlobalGameParam.singleton.menu_cancelLightSoundEvent);
        window.Active = false;
    }
}
