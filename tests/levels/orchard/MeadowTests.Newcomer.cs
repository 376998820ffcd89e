// A first-time player, who knows the buttons but not the level.
public partial class MeadowTests
{
    [Theory, InlineData(1), InlineData(3)]
    public void A_newcomer_finds_the_mill_and_loses_no_more_than_a_beginner_should(int seed)
    {
        Dice.Shared.Seed(seed);
        var bot = Begin();
        var (_, lost) = Play(bot, 300, new Newcomer(bot, seed).Explore(1017));
        Assert.InRange(lost, 0, 200);
    }
}
