/// The board of a level: its best times on this machine, and when they were played. The newest one is marked.
public class TimeBoardWindow : SingletonNoEdit<TimeBoardWindow>
{
    public SceneObject window;              // active while it is up
    public LocalizedText levelName;
    public SceneObject empty;               // shown when nobody has reached the end yet
    public Line[] lines = [];

    public class Line
    {
        public SceneObject row, newest;
        public Text time, date, player;
    }

    public void Open(string board, TimeBoards boards)
    {
        var entries = boards.Read(board);
        int latest = entries.Count > 0 ? entries.IndexOf(entries.MaxBy(static entry => entry.Date)) : -1;
        var level = GlobalParam.LevelDescriptorList.Find(board)?.descriptor;
        levelName.Term = level != null ? level.inGameLevelName : board;
        empty.Active = entries.Count == 0;
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].row.Active = i < entries.Count;
            if (i >= entries.Count) continue;
            lines[i].time.text = LevelTime.Written(TimeSpan.FromSeconds(entries[i].Seconds));
            lines[i].date.text = $"{entries[i].Date:yyyy-MM-dd HH:mm}";
            lines[i].player.text = entries[i].Player;
            lines[i].newest.Active = i == latest;
        }
        window.Active = true;
    }

    public void Close()
    {
        Audio.Fire(GlobalGameParam.singleton.menu_cancelLightSoundEvent);
        window.Active = false;
    }
}
