/// How much life players lose to each kind of foe in its pen. Some players only hammer the buttons, others have met the foe before.
/// Prints the life lost, out of 100, for each foe beaten.
public static class Duels
{
    const float TimeLimit = 60;                 // seconds for a duel
    const int FoesToBeat = 3;                   // foes to beat in a duel
    const float AftermathTime = 1;              // seconds that a duel goes on after the last foe is beaten: some foes burst only then

    static readonly string[] creaturePenNames = ["Charger", "Roller", "Lurker", "Burning glass", "Ember slugs", "Poppy", "Bomber", "Winged beetle", "Diver", "Wasp sergeant"];

    static readonly char[] digits = [.. "0123456789"];
    static readonly List<string> hitBy = new();

    public static void OneAgainstOne()
    {
        foreach (string pen in creaturePenNames)
            foreach (bool hammers in new[] { true, false })
            {
                hitBy.Clear();
                var outcomes = Enumerable.Range(0, 4).Select(draw => Play(pen, hammers, draw)).ToArray();
                Console.WriteLine($"  {pen,-14} {(hammers ? "hammers" : "answers"),-8} lost {outcomes.Average(each => each.Lost),5:0.0}   in {outcomes.Average(each => each.Seconds),4:0.0} s   {outcomes.Average(each => each.Beaten):0.0} beaten   untouched {outcomes.Count(each => each.Lost == 0)} of {outcomes.Length}   "
                    + string.Join(", ", hitBy.CountBy(name => name).Select(kind => $"{kind.Key} {kind.Value}")));
            }
    }

    static (float Lost, float Seconds, int Beaten) Play(string pen, bool hammers, int draw)
    {
        Playthrough.StartFresh(draw + 1);
        PlayerNetSpawner.hardwareController[0].SetActive(true);
        Scenes.Load("EnemyPens");
        GameLoop.RunFor(0.5, Bot.Frame);
        foreach (var each in Scenes.FindAll<CreaturePen>()) each.maxCreatures = 0; // so that the number of foes doesn't grow
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, pen));
        var bot = new Bot(0, new());
        int beaten = 0;
        EventManager.AddListener(CustomMessage.PlayerHit, hit => hitBy.Add(((FightComponent.HitInfo)hit).attacker is var by && by != null ? by.Name.TrimEnd(digits) : "nobody"));
        float lost = 0, life = 0, began = Clock.Now, last = float.PositiveInfinity;
        EventManager.AddListener(CustomMessage.EnemyUnspawned, foe =>
        {
            if (foe is SceneObject gone && gone.Get<CustomBehavior>().IsDead && ++beaten == FoesToBeat) last = Clock.Now;
        });
        bool IsOver() => Clock.Now - last > AftermathTime || Clock.Now - began > TimeLimit;
        Bot.Play([bot], _ => [hammers ? new Duelist(bot).Hammer(IsOver) : new Duelist(bot).Answer(IsOver)], 2 * TimeLimit, () =>
        {
            float now = bot.Hero.Is(out var hero) ? hero.HealthManager.CurrentLife : 0;
            if (now < life) lost += life - now;
            life = now;
        });
        return (lost / int.Max(1, beaten), Clock.Now - began, beaten);
    }
}
