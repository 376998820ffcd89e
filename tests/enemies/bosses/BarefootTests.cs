/// The Centipede without his boots.
public class BarefootTests : BossTest
{
    protected override string Arena => "Barefoot";

    [Theory, InlineData(0, 1), InlineData(1, 1), InlineData(2, 1), InlineData(3, 1), InlineData(0, 4)]
    public void WhoLeavesTheThirdOverWhichAFootHangsWins(int hero, int players)
    {
        var team = Begin(hero: hero, players: players);
        Enter(team);
        var fight = Fight;
        try { Bot.Play(team, bot => [Tickler.Answer(bot, MiddleOfArena, 0, () => fight.IsWon || !ReferenceEquals(fight, Fight))], 240); }
        catch (TimeoutException) { }
        Assert.True(fight.IsWon);
    }
}
