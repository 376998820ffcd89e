using static Bot;

/// Where and how beaten heroes come back.
public class BackAfterDefeat : GameTest
{
    /// The nearest safe place may lie on another storey.
    [Theory]
    [InlineData("Bench-1", 212, 60), InlineData("Bench-1", 140, 27), InlineData("Bench-1", 408, 60), InlineData("Bench-1", 436, 60), InlineData("Bench-1", 48, 0)]
    [InlineData("PotBoss", 98, 42), InlineData("MFBoss", 380, 0), InlineData("MFBoss", 266, 40)]
    public void A_hero_who_is_alone_comes_back_on_the_storey_where_he_was_beaten(string level, float x, float y)
    {
        Begin(level, new(x, y));
        Bot bot = new(0, new());
        bot.Hero.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => bot.Hero == null, 3));
        Play([bot], _ => [Until(() => bot.Hero is { IsGrounded: true })], 12);
        Assert.InRange(bot.Place.Y, y - 10, y + 10);
    }

    /// The roofs are on the way back, over the road.
    [Fact]
    public void Heroes_on_the_kiln_road_never_come_back_on_the_roofs()
    {
        Begin("Kiln");
        for (float x = 50; x < 690; x++)
        {
            var camera = Brondelix.Content.LevelPart.World(x, Brondelix.Content.LevelCamera.HeightOverHeroes);
            Assert.InRange((PlayerNetSpawner.GetRespawnPosition(camera.WithZ(0)).Flat() - Brondelix.Content.LevelPart.World(0, 0)).Y, 0, 2);
        }
    }

    /// Each of these places is at a lantern or a landing. The last safe place before it may be a long way back.
    [Theory]
    [InlineData("Supper", 142, 80), InlineData("Clay", 464, 70), InlineData("Clay", 781, 220), InlineData("Lights", 574, 70), InlineData("Panes", 324, 140)]
    [InlineData("Orchard", 216, 40), InlineData("Meadow", 474, 10), InlineData("Bough", 634, 25)]
    public void A_hero_who_is_beaten_where_he_began_comes_back_nearby(string level, float x, float under)
    {
        var bot = Open(level, x, under);
        var began = bot.Place;
        bot.Hero.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => bot.Hero == null, 3));
        Play([bot], _ => [Until(() => bot.Hero is { IsGrounded: true })], 12);
        Assert.InRange(Vector2.Distance(bot.Place, began), 0, 30);
    }

    /// Nobody can stand in these pits.
    [Theory]
    [InlineData("Bench-1", "Throat", -1), InlineData("Bench-1", "Throat", 1), InlineData("Supper", "Black water", 1), InlineData("Lights", "Black water", 1), InlineData("Clay", "Clay bed", -1)]
    public void A_player_at_the_edge_of_a_pit_brings_back_friends_who_were_beaten_in_it(string level, string pit, int side)
    {
        Input.Plug(new Pad("One"));
        Bot first = Open(level), friend = new(1, new(new Pad("Two")));
        Input.Plug(friend.Thumbs.Pad);
        Playthrough.Join(friend);
        var deep = Scenes.FindAll<DamageTrigger>().First(trap => trap.Name == pit).Get<Collider>().Bounds;
        first.Hero.SetPosition(new(deep.Center.X + side * (deep.Width / 2 + 4), deep.Top + 16, 0));
        PlayerCamera.singleton.SetPosition(first.Place.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(1.5, Frame);
        friend.Hero.SetPosition(new(deep.Center.X, deep.Top, 0));
        int hero = friend.Hero.UniquePlayerPrefabID;
        friend.Hero.Death(null);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SoulOf(hero) != null, 3));
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SoulOf(hero) == null, 15), $"{first.Place} is where the first player waits, but the friend doesn't come back");
    }
}
