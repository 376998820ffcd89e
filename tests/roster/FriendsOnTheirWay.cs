using Brondelix.Content;

/// A friend played by the computer reaches the player by himself, without a teleport, even where jumping isn't enough.
public class FriendsOnTheirWay : GameTest
{
    const float Fetched = 6;                        // units: a friend who moves farther in one frame was fetched. Nobody runs so fast, and no tube is so quick

    static Bot Begin(string level, Vector2? at = null)
    {
        Dice.Shared.Seed(1);
        Bot.Begin(level, at);
        PlayerNetSpawner.BringInHeroFor(1);
        GameLoop.RunFor(1, Bot.Frame);
        return new(0, new());
    }

    static Custom2DController Friend => PlayerNetSpawner.hardwareController[1].spawnedPlayer;

    static void ComesByHimself(Bot bot, Steps way, float seconds)
    {
        var last = Bot.PlaceOf(Friend);
        void Watch()
        {
            var place = Bot.PlaceOf(Friend);
            Assert.True(Vector2.Distance(place, last) < Fetched, $"He is fetched from {last} to {place}");
            last = place;
        }
        Bot.Play([bot], _ => [way], 30, Watch);
        float until = Clock.Now + seconds;
        while (Clock.Now < until && Vector2.Distance(Bot.PlaceOf(Friend), bot.Place) > 12)
        {
            bot.Thumbs.Hold(Thumbs.Buttons.None);
            GameLoop.RunFrame(Bot.Frame);
            Watch();
        }
        Assert.True(Vector2.Distance(last, bot.Place) <= 12, $"He is at {last}, the player at {bot.Place}");
    }

    [Fact]
    public void A_springy_cap_throws_the_friend_up()
    {
        const float jump = 45;                      // units a second: faster than the friend's own jumps
        var bot = Begin("Bough", new(260, -16));
        var map = IAGraph.Ways.Map;
        var way = map.Ways.ToArray().Where(each => each.spring != null).MaxBy(each => map.PlaceOf(each.to).Y - map.PlaceOf(each.from).Y);
        Bot.SetDown(map.PlaceOf(way.to) - LevelPart.World(0, 0), settles: 0.1f);
        Friend.SetPosition(map.PlaceOf(way.from).WithZ(0));
        GameLoop.RunFor(0.1, Bot.Frame);
        bool isThrown = false;
        ComesByHimself(bot, Bot.Until(() => isThrown |= Friend.RigidB2D.Velocity.Y > jump), 8);
    }

    // The draught isn't on the map by which friends find their way. The friend must repeat what the player did.
    [Fact]
    public void The_draught_that_carries_the_player_also_carries_the_friend()
    {
        var bot = Begin("Panes");
        ComesByHimself(bot, PanesWay.Upward(bot)[1], 9);
    }

    [Fact]
    public void The_friend_follows_the_player_by_post()
    {
        var bot = Begin("PotBoss");
        ComesByHimself(bot, PotmanWay.Outward(bot)[0], 9);
    }

    // If the friend ran into the mouth, the tube would carry him back again and again.
    [Fact]
    public void The_friend_jumps_over_the_mouth_of_a_tube()
    {
        var bot = Begin("GalleryOfThings", new(1580, 0.5f));
        Friend.SetPosition(LevelPart.World(1632, 0.5f).WithZ(0));
        ComesByHimself(bot, Bot.Hold(Thumbs.Buttons.None, 1), 8);
    }

    // The first player hangs under a boat on black water, and bobs low. The second is in a tube that leads through a wall.
    [Theory, InlineData("Lights", 424), InlineData("PotBoss", 64)]
    public void A_friend_who_is_called_while_something_carries_the_player_comes_safely(string level, float x)
    {
        var bot = Bot.Open(level, x, under: 90);
        Bot.Play([bot], _ => level == "Lights" ? [LightsWay.Onward(bot)[4].TakeWhile(_ => bot.Place.X < 524), Bot.Hold(Thumbs.Buttons.None, 60), Bot.Until(() => bot.Place.Y < 50)]
            : [PotmanWay.Outward(bot)[0].TakeWhile(_ => bot.Place.Y < 100)], 30);
        PlayerNetSpawner.BringInHeroFor(1);
        Assert.False(GameLoop.RunUntil(() => PlayerNetSpawner.DeadPlayers.Count > 0, 3, Bot.Frame), "The friend is beaten");
        Assert.InRange(Vector2.Distance(Bot.PlaceOf(Friend), bot.Place), 0, 12);
    }

    // The draught carries him when he is sent away. Then he is called to a place between two bins.
    [Fact]
    public void A_friend_who_comes_back_forgets_the_leap_that_he_was_in()
    {
        var bot = Begin("Panes");
        Bot.Play([bot], _ => [PanesWay.Upward(bot)[1]], 30);
        Assert.True(GameLoop.RunUntil(() => Friend.playerAI.IsLeaping && !Friend.IsGrounded, 9, Bot.Frame));
        PlayerNetSpawner.DismissFriend(PlayerNetSpawner.hardwareController[1]);
        Bot.SetDown(new(367, 128));
        PlayerNetSpawner.BringInHeroFor(1);
        GameLoop.RunFor(2, Bot.Frame);
        Assert.True(Friend is { IsDead: false } && Vector2.Distance(Bot.PlaceOf(Friend), bot.Place) < 12);
    }
}
