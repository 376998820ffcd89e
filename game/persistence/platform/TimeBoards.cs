using System.Globalization;
using System.Text;

/// The platform's leaderboards, one for each level: the times played on this machine, best first.
public class TimeBoards(string folder, BackgroundWork background)
{
    const int MostEntries = 50;

    public readonly record struct Entry(long Seconds, DateTime Date, string Player) : IComparable<Entry>
    {
        public int CompareTo(Entry other) => Seconds != other.Seconds ? Seconds.CompareTo(other.Seconds) : Date.CompareTo(other.Date);
    }

    /// `answer` gets true if the time was stored.
    public void Post(string board, long seconds, string player, Action<bool> answer)
    {
        var entry = new Entry(seconds, Clock.Date, player);
        background.Do(() =>
        {
            var entries = Read(board);
            entries.Add(entry);
            entries.Sort();
            string text = string.Concat(entries.Take(MostEntries).Select(static each => $"{each.Seconds}\t{each.Date:O}\t{each.Player}\n"));
            AtomicFile.Write(FileOf(board), file => file.Write(Encoding.UTF8.GetBytes(text)));
        }, error => answer(error is null));
    }

    /// Empty for a level in which nobody has reached the end.
    public List<Entry> Read(string board)
    {
        var entries = new List<Entry>();
        if (!File.Exists(FileOf(board))) return entries;
        foreach (string line in File.ReadAllLines(FileOf(board)))
        {
            string[] cells = line.Split('\t', 3);
            if (cells.Length == 3 && long.TryParse(cells[0], out long seconds) && DateTime.TryParse(cells[1], CultureInfo.InvariantCulture, out var date)) entries.Add(new(seconds, date, cells[2]));
        }
        return entries;
    }

    string FileOf(string board) => Path.Combine(folder, Uri.EscapeDataString(board) + ".txt");
}
