/*
 * Matches changes seen on characters with sounds heard around the same moment, and counts for each
 * kind of change how many stayed silent. Hear keeps the latest time of each sound group, while
 * Look compares characters with their state at the previous look and queues a sighting for each
 * change. Look ends by judging the queue, so it has to be called repeatedly for open sightings to
 * reach Told.
 */
using System.Text.RegularExpressions;

/// What happens in the picture, as it shows on heroes and foes themselves: whether anybody told the ears of it or not. Each must be heard around that moment.
sealed class Sights
{
    const float Around = 0.5f;                  // seconds between what is seen and what is heard

    /// <summary>
    /// A caret ties a pattern to the start of a group's name and a dollar sign to its end; the one
    /// for dashes fits anywhere in it.
    /// </summary>
    static readonly Regex blow = new("^(Hit|HeroHurt|BeastHurt|ShotHit|Shield|GroundHit|ShellBurst|ThingStruck)"), beaten = new("Beaten$"),
        find = new("^(Pip|Coin|Key|Playbill|Life|Oil)"), jump = new("^Jump"), dash = new("Dash"), slide = new("^Slide");

    readonly Dictionary<Custom2DController, (float Life, bool Jumps, bool Dashes, bool Slides)> before = new();
    readonly Dictionary<string, float> heard = new();               // when each group was heard last
    readonly List<(string What, Regex Heard, float At, string Place)> seen = new();
    int finds;

    public SortedDictionary<string, (int Silent, int All, List<string> Where)> Told { get; } = new();

    public void Hear(string group) => heard[group] = Now;

    static float Now => Clock.UnscaledNow;

    public void Look(IEnumerable<Custom2DController> near, string place)
    {
        foreach (var who in near)
        {
            var now = (Life: who.HealthManager != null ? who.HealthManager.CurrentLife : 0, Jumps: who.isPlayer && who.IsJumping, Dashes: who.isPlayer && In(who, StateNames.Dash), Slides: who.isPlayer && In(who, StateNames.Slide));
            // A character met for the first time is only remembered, so one who appears in
            // mid-jump doesn't count as jumping.
            if (before.TryGetValue(who, out var last))
            {
                string at = $"{place} at {who.GetPosition().X:0}, {who.GetPosition().Y:0} by {who.Object.Name}";
                if (now.Life < last.Life) See(who.isPlayer ? "heroes hurt" : "foes hit", blow, at + $" {last.Life - now.Life:0.0}");
                // A foe that drops from 3 to 0 gives two sightings, a hit and a defeat, and each
                // is matched with its own pattern.
                if (now.Life <= 0 && last.Life > 0 && !who.isPlayer) See("foes beaten", beaten, at);
                if (now.Jumps && !last.Jumps) See("jumps", jump, at);
                if (now.Dashes && !last.Dashes) See("dashes", dash, at);
                if (now.Slides && !last.Slides) See("slides", slide, at);
            }
            before[who] = now;
        }
        int found = GlobalGameplayManager.singleton != null && GlobalGameplayManager.singleton.adventureBehavior.Is(out var level) ? level.MapCollectedCoin + level.MapCollectedKey + level.MapCollectedScroll : 0;
        // Several finds between two looks make one sighting. A total that falls, as without a
        // level, only resets the count.
        if (found > finds) See("finds", find, place);
        finds = found;
        seen.RemoveAll(IsJudged);
    }

    static bool In(Custom2DController who, string state) => who.stateMachine != null && who.stateMachine.IsStateActive(state);

    void See(string what, Regex by, string place) => seen.Add((what, by, Now, place));

    bool IsJudged((string What, Regex Heard, float At, string Place) sight)
    {
        // For a sighting at 10.0, a fitting group last heard at 9.5 or later settles it at once.
        // Otherwise it stays queued until 10.5, because the sound may still come.
        bool isHeard = heard.Any(each => each.Value >= sight.At - Around && sight.Heard.IsMatch(each.Key));
        if (!isHeard && Now < sight.At + Around) return false;
        var (silent, all, where) = Told.GetValueOrDefault(sight.What, (0, 0, new()));
        if (!isHeard) where.Add(sight.Place + " [" + string.Join(" ", heard.Where(each => each.Value >= sight.At - Around).Select(each => each.Key)) + "]");
        Told[sight.What] = (silent + (isHeard ? 0 : 1), all + 1, where);
        return true;
    }
}
