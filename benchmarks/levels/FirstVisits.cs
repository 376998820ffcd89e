/*
 * Beginners played by the computer go through a level while a callback watches each hero's life.
 * `Compare` makes the visits of one level in turn and lets them all add to one table of losses by
 * place, then prints averages and the sorest places. `Visit` loads the level, builds a team, and
 * returns its own totals even when time runs out. The draw number sets the seeds and the heroes,
 * so visits to a level differ from one another.
 */
using Brondelix.Content;

/// Compares the life that a beginner loses on a first visit to each level with the loss that the designer wants.
/// Each number is the average of several visits, each with another hero.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels.
public static class FirstVisits
{
    const int Visits = 4, PlaceWidth = 40, ListedCount = 5;        // `PlaceWidth`: units that count as one place
    const float TimeLimit = 700;                                   // seconds

    /// <summary>
    /// Scene names, as `Scenes.Load` takes them, with the life that one hero should lose. A figure
    /// can exceed a full life, because losses go on adding up after a hero is beaten.
    /// </summary>
    static readonly Dictionary<string, int> wanted = new()
    {
        ["Orchard"] = 50,
        ["Meadow"] = 200,
        ["Bough"] = 200,
        ["HedgeBoss"] = 260,
        ["Bench-1"] = 240,
        ["Bench-2"] = 240,
        ["Panes"] = 240,
        ["PotBoss"] = 240,
        ["Lights"] = 280,
        ["Supper"] = 280,
        ["DigBoss"] = 280,
        ["Clay"] = 340,
        ["Kiln"] = 340,
        ["MFBoss"] = 450,
    };

    public static void Alone() => Compare(players: 1);
    public static void TwoPlayers() => Compare(players: 2);
    public static void FourPlayers() => Compare(players: 4);

    static void Compare(int players)
    {
        Console.WriteLine("  level       wanted  lost by each           beaten  min:s");
        string[] asked = Playthrough.ReadSetting();
        foreach (var (level, life) in wanted.Where(each => asked is null || asked.Contains(each.Key)))
        {
            // Shared by all visits to this level, so its sums are divided by both `Visits` and
            // `players` when printed. `ToArray` below matters: it makes the visits run before the
            // table is read.
            var sore = new Dictionary<int, float>();
            var visits = Enumerable.Range(0, Visits).Select(draw => Visit(level, players, draw, sore)).ToArray();
            Console.WriteLine($"  {level,-10} {life,7} {visits.Average(each => each.LifeLost),5:0}  ({string.Join(" ", visits.Select(each => $"{each.LifeLost:0}")),-16}) {visits.Average(each => each.HeroesBeaten),4:0.0} {TimeSpan.FromSeconds(visits.Average(each => each.Seconds)):m\\:ss}   "
                + string.Join(", ", sore.OrderByDescending(each => each.Value).Take(ListedCount).Select(each => $"{each.Value / Visits / players:0} at {each.Key}")));
            foreach (var visit in visits.Where(each => each.StuckMessage is not null)) Console.WriteLine($"      {visit.StuckMessage}");
        }
    }

    record Outcome(float LifeLost, int HeroesBeaten, float Seconds, string StuckMessage);

    static Outcome Visit(string level, int players, int draw, Dictionary<int, float> sore)
    {
        Playthrough.StartFresh(draw + 1);
        for (int i = 0; i < players; i++)
        {
            PlayerNetSpawner.hardwareController[i].SetActive(true);
            PlayerNetSpawner.hardwareController[i].playerprefabIndex = (draw + i) % 4;
        }
        Scenes.Load(level);
        // One player gets no pad, two get one each, and four get three, which leaves the last bot
        // with null instead of a pad.
        Pad[] pads = [.. Enumerable.Range(1, players == 2 ? 2 : players - 1).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(1, Bot.Frame);
        Bot[] team = [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(i < pads.Length ? pads[i] : null)))];

        float lost = 0, began = Clock.Now;
        int beaten = 0;
        string stuck = null;
        // Starts at 0, so the first look at a hero only records the life and counts no loss.
        var life = new float[players];
        var places = new float[players];
        var heroes = new Custom2DController[players];
        try
        {
            Bot.Play(team, bot => new Beginner(bot, seed: 10 * draw + bot.Player).AddHesitation(Routes.Through(level, bot, leader: team[0])), TimeLimit, () =>
            {
                // Once somebody has arrived at the exit, a hero who is missing has left the level
                // and hasn't been beaten.
                bool isOut = Scenes.FindFirst<TransitionPoint>() is { ArrivalCount: > 0 };
                foreach (var (i, bot) in team.Index())
                {
                    float now = bot.Hero.Is(out var hero) ? hero.HealthManager.CurrentLife : 0;
                    // A missing hero loses all the life last seen, at the last place remembered. A
                    // hero who is there counts only if the body is the same as before.
                    if (now < life[i] && (hero == null ? !isOut : hero == heroes[i])) Hurt(life[i] - now, hero == null ? places[i] : bot.Place.X);
                    if (now == 0 && life[i] > 0 && !isOut) beaten++;
                    if (hero != null) (heroes[i], places[i]) = (hero, bot.Place.X);        // remembers the body, because a hero who mounts a beast with less life hasn't lost any
                    life[i] = now;
                }
            });
        }
        catch (TimeoutException error)
        {
            stuck = $"{error.Message}; all are at {string.Join(" ", team.Select(bot => bot.Place))}";
        }
        return new(lost / players, beaten, Clock.Now - began, stuck);

        void Hurt(float loss, float x)
        {
            // Rounds to the nearest multiple of 40: a loss at 70 gives 1.75, so 2, and is booked
            // at 80; one at 50 is booked at 40.
            int place = (int)MathF.Round(x / PlaceWidth) * PlaceWidth;
            lost += loss;
            sore[place] = sore.GetValueOrDefault(place) + loss;
        }
    }
}
