using static Bot;
using static Thumbs;

/// Fights against a boss: by players who react to what they see, a little late as people do, and by one who just runs up and strikes.
public abstract class WatchedFights : BossTest
{
    int beaten;                                 // heroes that the first player has lost

    protected abstract float Reach { get; }     // units from the boss at which a blow lands

    protected virtual int MostLosses => 0;      // heroes that a watchful player may lose
    protected virtual int LeastBeatings => 4;   // least number of heroes lost by a player who just runs up and strikes

    /// Returns the buttons that a watchful player presses next, frame by frame.
    protected abstract Steps Choose(Bot bot);

    protected static float To(Bot bot, Component who) => PlaceOf(who).X - bot.Place.X;
    protected static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

    Steps Answer(Bot bot)
    {
        while (!Fight.IsWon)
            foreach (var held in bot.Hero == null || Fight.Boss == null ? [Buttons.None] : Choose(bot)) yield return held;
    }

    Steps Hammer(Bot bot, float until)
    {
        while (!Fight.IsWon && Clock.Now < until)
            foreach (var held in bot.Hero == null || Fight.Boss == null ? [Buttons.None] : To(bot, Fight.Boss) is var way && MathF.Abs(way) > Reach ? [Toward(way)] : Strike(Toward(way))) yield return held;
    }

    void Meet(Bot[] team, Func<Bot, Steps> way, float seconds)
    {
        Enter(team);
        bool lived = true;
        Bot.Play(team, bot => [way(bot)], seconds, () =>
        {
            if (lived && team[0].Hero == null) beaten++;
            lived = team[0].Hero != null;
        });
    }

    [Theory, InlineData(1, 0), InlineData(1, 1), InlineData(1, 2), InlineData(1, 3), InlineData(4, 0)]
    public void WatchingTheBossWins(int players, int hero)
    {
        Meet(Begin(players: players, hero: hero), Answer, players == 1 ? 240 : 130);
        Assert.InRange(beaten, 0, MostLosses);
    }

    [Fact]
    public void HammeringLosesAgainAndAgain()
    {
        var team = Begin();
        float until = Clock.Now + 140;
        Meet(team, bot => Hammer(bot, until), 150);
        float left = Fight.Boss.Is(out var boss) ? boss.HealthManager.CurrentLifeRatio : 1;      // the boss is away while the fight starts again: this counts as full life
        Assert.True(!Fight.IsWon && beaten >= LeastBeatings && left > 0.3f, $"Beaten {beaten} times, {(Fight.IsWon ? "and won" : $"and he has {left:0.00} of his life left")}");
    }

    /// Blows that come too soon shorten the time in which he can be hurt. Four players who never learn that must still win once they have lost often enough.
    [Fact]
    public void FourWhoOnlyHammerWinInTheEnd()
    {
        const int lossesEach = 8;
        var team = Begin(players: 4);
        Enter(team);
        for (int lost = 0; lost < lossesEach * team.Length; lost++) EventManager.SendMessage(CustomMessage.PlayerDead);
        Win(team, 240, WalkInAndHammer);

        // After a game over, they have to walk in again.
        Steps WalkInAndHammer(Bot bot)
        {
            while (true)
                foreach (var held in Fight.CurrentStep < 0 ? [Buttons.Right] : Hammer(bot, Clock.Now + 1)) yield return held;
        }
    }
}
