using Brondelix.Content;
using static Bot;
using static OrchardWay;
using static Thumbs;

// What the camera shows.
public partial class OrchardTests
{
    const float HeroHeight = 7;

    static void AllAreSeen(Bot[] team)
    {
        var view = PlayerCamera.singleton.CurrentView;
        foreach (var bot in team)
        {
            if (bot.Hero == null) continue;         // the hero has left through the door
            var feet = bot.Hero.GetTransformPosition().Flat();
            Assert.True(view.Contains(feet) && view.Contains(feet + new Vector2(0, HeroHeight)), $"At {Clock.Now} s player {bot.Player + 1} at {feet} is outside {view}");
        }
    }

    [Fact]
    public void AFallFarBehindTheTreeDoesNotPullTheCameraIntoTheEarth()
    {
        var team = Begin(at: 900, players: 4);
        GameLoop.RunFor(3, Bot.Frame);
        team[3].Hero.SetPosition(LevelPart.World(720, 13).WithZ(0));
        GameLoop.RunFor(1.5, Bot.Frame);
        Assert.InRange(team[0].Hero.GetPosition().Y - PlayerCamera.singleton.CurrentView.Bottom, 0, 0.36f * PlayerCamera.singleton.CurrentView.Height);
        Assert.True(PlayerCamera.singleton.KeepsAllInView);
    }

    /// Each player waits on a bough, or on the ground at 36, while the tree wakes. Then all go down.
    [Theory]
    [InlineData(36), InlineData(46), InlineData(66), InlineData(36, 76), InlineData(66, 36, 36), InlineData(36, 76, 86, 86), InlineData(36, 36, 46, 86)]
    public void EverybodyStaysOnScreenWhenTheTreeWakes(params int[] heights)
    {
        var team = Begin(at: 872, players: heights.Length);
        SendFoesAway();
        void Watch(float seconds, Func<Bot, Steps[]> way) => Play(team, way, seconds, () => AllAreSeen(team));

        Watch(40, bot => [Climb(bot, heights[bot.Player])]);
        foreach (var flame in FlamesOfTheTree) flame.Activate();
        Watch(9, bot => [Hold(Buttons.None, 300)]);
        Watch(30, bot => [bot.Player == team.Length - 1 ? Sequence(Climb(bot, 86), bot.Run(884), bot.Leap(884, 96), bot.Skip(884)) : []]);
        Watch(30, bot => [bot.Run(852), Land(bot, 852), Hold(Buttons.None, 120)]);
    }

    [Theory]
    [InlineData(56, 67, -6), InlineData(122, 146, -5), InlineData(226, 262, -1), InlineData(715, 708, -9), InlineData(724, 731, -7)]
    public void APitShowsLittleEarthUnderItsFloor(float from, float x, float floor)
    {
        var bot = Alone(from);
        bot.Hero.SetPosition(LevelPart.World(x, floor + 1).WithZ(0));
        GameLoop.RunFor(4);
        var view = PlayerCamera.singleton.CurrentView;
        Assert.InRange((LevelPart.World(x, floor).Y - view.Bottom) / view.Height, 0.08f, 0.2f);
    }

    [Fact]
    public void TheCameraFitsTheArenaForPlayersWhoArriveFarApart()
    {
        var team = Begin(at: 715, players: 4);
        Play(team, bot => [LampSwings(bot), bot.Run(820), Hold(Buttons.None, 360)], seconds: 90);
        var view = PlayerCamera.singleton.CurrentView;
        Assert.InRange(LevelPart.World(820, 34).Y - view.Bottom, 5, 22);
        Assert.InRange(view.Left, 768, 786);
        Assert.InRange(view.Right, 854, 872);
    }

    /// One place is on open ground, the other near the end of a bough.
    [Theory, InlineData(-8, 1), InlineData(15, 18)]
    public void FourHeroesInOnePlaceStepApartWithoutFalling(float x, float y)
    {
        const float apart = 3;                      // units between heroes, and between their signs
        var team = Begin(at: x, players: 4);
        foreach (var bot in team) bot.Hero.SetPosition(LevelPart.World(x, y).WithZ(0));
        GameLoop.RunFor(0.6, Frame);
        float height = team[0].Place.Y;
        Assert.True(Closest(bot => bot.Hero.ArrowIcon.Transform.Position.X) > 1);
        GameLoop.RunFor(3, Frame);
        Assert.True(Closest(bot => bot.Place.X) > apart, string.Join(' ', team.Select(bot => bot.Place)));
        Assert.All(team, bot => Assert.Equal(height, bot.Place.Y, 2f));
        var places = team.Select(bot => bot.Place).ToArray();
        GameLoop.RunFor(1, Frame);
        Assert.Equal(places, team.Select(bot => bot.Place));

        float Closest(Func<Bot, float> place) => team.Select(place).Order().ToArray() is var row ? row.Zip(row[1..], (left, right) => right - left).Min() : 0;
    }

    [Fact]
    public void ALitLanternLightsThoseAroundIt()
    {
        var bot = Begin()[0];
        static int Dark() => Scenes.FindAll<TreeLantern>().Count(each => each.skin.color.R < 0.6f);
        GameLoop.RunFor(3, Frame);
        int before = Dark();
        Play(bot, 15, bot.Light(45), Hold(Buttons.None, 150));
        Assert.InRange(Dark(), before - 12, before - 3);
    }
}
