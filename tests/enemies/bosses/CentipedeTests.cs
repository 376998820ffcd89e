/// The Hedge Centipede, fought by those who look and by those who don't.
public class CentipedeTests : BossTest
{
    const float Longest = 330;                              // seconds

    protected override string Arena => "Hedge";

    /// With everybody's life at the end, and what it cost.
    static bool Wins(Bot[] team, Func<Gardener, Func<bool>, Steps> plays)
    {
        var fight = Fight;
        var (before, lost) = (new Dictionary<Bot, float>(), new Dictionary<string, float>());
        float begun = Clock.Now;
        try
        {
            Bot.Play(team, bot => [plays(new(bot), () => fight.IsWon || !ReferenceEquals(Fight, fight))], Longest, () =>
            {
                var boss = fight.Boss;
                string doing = boss == null ? "" : $"{boss.Name[..5]} {boss.stateMachine.GetLowestActiveState(boss.stateMachine.rootState).tags[0]}";
                foreach (var bot in team)
                {
                    float now = bot.Hero == null ? 0 : bot.Hero.HealthManager.CurrentLife;
                    if (now < before.GetValueOrDefault(bot)) lost[doing] = lost.GetValueOrDefault(doing) + before[bot] - now;
                    before[bot] = now;
                }
            });
        }
        catch (TimeoutException) { }
        File.AppendAllText("/tmp/hedge/notes.txt", $"{team.Length}: {Clock.Now - begun:0} s, step {fight.CurrentStep}, boss {(fight.Boss == null ? 0 : fight.Boss.HealthManager.CurrentLife):0}, won {fight.IsWon}, lost {lost.Values.Sum():0}: {string.Join(", ", lost.Select(each => $"{each.Key} {each.Value:0}"))}\n");
        return fight.IsWon;
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void WhoWatchesHimWinsWithEachHero(int hero)
    {
        var team = Begin(hero: hero);
        Enter(team);
        Assert.True(Wins(team, (gardener, isOver) => gardener.Answer(isOver)));
    }

    [Fact]
    public void Recorded()
    {
        var team = Begin(step: 3);
        Enter(team);
        Wins(team, (gardener, isOver) => gardener.Answer(isOver));
        File.WriteAllText("/tmp/hedge/presses.txt", team[0].Thumbs.Recorded);
        File.AppendAllText("/tmp/hedge/notes.txt", $"won at {Clock.Now}\n");
    }

    [Fact]
    public void FourWhoWatchHimWin()
    {
        var team = Begin(players: 4);
        Enter(team);
        Assert.True(Wins(team, (gardener, isOver) => gardener.Answer(isOver)));
    }

    [Theory, InlineData(0), InlineData(2)]
    public void WhoOnlyHammersLoses(int hero)
    {
        var team = Begin(hero: hero);
        Enter(team);
        Assert.False(Wins(team, (gardener, isOver) => gardener.Hammer(isOver)));
    }
}
