using static Bot;
using static Thumbs;

/// The Centipede without his boots.
public class BarefootTests : BossTest
{
    protected override string Arena => "Barefoot";

    static AI2DController He => Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith("Barefoot") && each.Object.ActiveInHierarchy);

    // He leaves the third over which a foot hangs, strikes it while it is stuck, and goes for the blister.
    static Steps Play(Bot bot, Func<bool> isOver, bool looks)
    {
        while (!isOver())
        {
            if (bot.Hero == null || !He.Is(out var he))
            {
                yield return Buttons.None;
                continue;
            }
            var foot = he.damageReceiverCollider.Transform.Position.Flat() - Brondelix.Content.LevelPart.World(0, 0);
            float way = foot.X - bot.Place.X;
            var toward = way > 0 ? Buttons.Right : Buttons.Left;
            bool isDown = foot.Y < 14, hovers = !isDown && foot.Y < 34;
            var held = hovers && looks ? MathF.Abs(way) < 24 ? [bot.Place.X is < 112 or > 188 || way * (bot.Place.X - MiddleOfArena) < 0 && false ? toward : MathF.Abs(bot.Place.X - MiddleOfArena) > 20 ? (bot.Place.X > MiddleOfArena ? Buttons.Left : Buttons.Right) : way > 0 ? Buttons.Left : Buttons.Right] : [Buttons.None]
                : isDown ? MathF.Abs(way) > 5 ? bot.Hero.WallFront ? Hold(Buttons.Jump | toward, 20) : [toward] : Strike(toward)
                : [Buttons.None];
            foreach (var each in held) yield return each;
        }
    }

    [Theory, InlineData(0, 1), InlineData(1, 1), InlineData(2, 1), InlineData(3, 1), InlineData(0, 4)]
    public void WhoLeavesTheThirdOverWhichAFootHangsWins(int hero, int players)
    {
        var team = Begin(hero: hero, players: players);
        Enter(team);
        var fight = Fight;
        float begun = Clock.Now;
        try { Bot.Play(team, bot => [Play(bot, () => fight.IsWon || !ReferenceEquals(fight, Fight), true)], 240); }
        catch (TimeoutException) { }
        File.AppendAllText("/tmp/hedge/notes.txt", $"{players} {Clock.Now - begun:0} s step {fight.CurrentStep} won {fight.IsWon} life {string.Join(" ", team.Select(bot => bot.Hero == null ? 0 : bot.Hero.HealthManager.CurrentLife))} of {PlayerNetSpawner.availablePlayers.Count(each => each.HasLife)}\n");
        Assert.True(fight.IsWon);
    }
}
