/// Compares players in the big fights of the first level: some only hammer the buttons, others wait for a foe's sign and answer it. Prints the life that each loses,
/// out of 100, the seconds, how many are beaten, how often each kind of foe has hit them, and how often a foe has sat down on a hero's hat.
public static class FightCosts
{
    const float TimeLimit = 90;                 // seconds

    record struct Outcome(float LifeLost, float Duration, int HeroesBeaten, List<string> HitBy);

    static readonly (string Name, float At, float Into, float Gate)[] fights = [("porch", 360, 374, 404), ("high porch", 806, 820, 850)];

    public static void Alone() => ComparePlayStyles(players: 1);
    public static void TwoPlayers() => ComparePlayStyles(players: 2);
    public static void FourPlayers() => ComparePlayStyles(players: 4);

    static void ComparePlayStyles(int players)
    {
        foreach (var fight in fights)
            foreach (var (how, reaction) in new (string, float?)[] { ("hammers", null), ("answers after 0.28 s", 0.28f), ("answers after 0.47 s", 0.47f) })
            {
                var outcomes = Enumerable.Range(0, players == 1 ? 24 : 6).Select(draw => Play(players, fight.At, fight.Into, fight.Gate, reaction, draw)).ToArray();
                Console.WriteLine($"  {fight.Name,-10} {how,-20} lost {outcomes.Average(each => each.LifeLost),5:0}   in {outcomes.Average(each => each.Duration),3:0} s   beaten {outcomes.Sum(each => each.HeroesBeaten)}   "
                    + string.Join(", ", outcomes.SelectMany(each => each.HitBy).CountBy(name => name).OrderByDescending(kind => kind.Value).Select(kind => $"{kind.Key} {(float)kind.Value / outcomes.Length:0.0}")));
            }
    }

    // A flyer's object is named after one of its states, so the name doesn't tell its kind.
    static string KindOf(SceneObject foe) => foe == null ? "nobody" : foe.Get<EnemyFlyingStateMachine>() != null ? "Wasp" : foe.Name.Replace("(Clone)", "").TrimEnd("0123456789".ToCharArray());

    static Outcome Play(int players, float at, float into, float gate, float? reaction, int draw)
    {
        Playthrough.StartFresh(draw + 1);
        StandaloneStart.startX = at;
        for (int i = 0; i < players; i++)
        {
            PlayerNetSpawner.hardwareController[i].SetActive(true);
            PlayerNetSpawner.hardwareController[i].playerprefabIndex = (draw + i) % 4;
        }
        Scenes.Load("Orchard");
        Pad[] pads = [.. Enumerable.Range(1, players == 2 ? 2 : players - 1).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        GameLoop.RunFor(0.5, Bot.Frame);
        Bot[] team = [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(i < pads.Length ? pads[i] : null)))];

        float lost = 0, began = 0;
        int beaten = 0;
        var hitBy = new List<string>();
        EventManager.AddListener(CustomMessage.PlayerHit, hit => hitBy.Add(KindOf(((FightComponent.HitInfo)hit).attacker)));
        var life = new float[players];
        var isSlow = new bool[players];
        Bot.Play(team, bot => [bot.Run(into), Fight(bot)], TimeLimit, () =>
        {
            if (began == 0 && Scenes.FindFirst<AI2DController>() != null) began = Clock.Now;
            foreach (var (i, bot) in team.Index())
            {
                float now = bot.Hero.Is(out var hero) ? hero.HealthManager.CurrentLife : 0;
                if (now < life[i]) lost += life[i] - now;
                if (now == 0 && life[i] > 0) beaten++;
                life[i] = now;
                bool wasSlow = isSlow[i];
                isSlow[i] = bot.Hero.Is(out var rider) && rider.speedBonusRatio < 1;
                if (isSlow[i] && !wasSlow) hitBy.Add("on a hat");
            }
        });
        return new(lost / players, Clock.Now - began, beaten, hitBy);

        IEnumerable<Thumbs.Buttons> Fight(Bot bot) => reaction is { } seconds ? OrchardWay.Win(gate, new Fighter(bot, seconds).Answer) : OrchardWay.Win(gate, bot.Fight);
    }
}
