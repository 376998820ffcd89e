using static Bot;

/// Friends who are beaten in a pit, where nobody can stand.
public class BackFromPits : GameTest
{
    [Theory]
    [InlineData("Bench-1", "Throat", -1), InlineData("Bench-1", "Throat", 1), InlineData("Supper", "Black water", 1), InlineData("Lights", "Black water", 1), InlineData("Clay", "Clay bed", -1)]
    public void A_player_at_the_edge_brings_them_back(string level, string pit, int side)
    {
        Input.Plug(new Pad("One"));
        Bot first = Open(level), friend = new(1, new(new Pad("Two")));
        Input.Plug(friend.Thumbs.Pad);
        Playthrough.Join(friend);
        var deep = Scenes.FindAll<DamageTrigger>().First(trap => trap.Name == pit).Get<Collider>().Bounds;
        first.Hero.SetPosition(new(deep.Center.X + side * (deep.Width / 2 + 4), deep.Top + 12, 0));
        PlayerCamera.singleton.SetPosition(first.Place.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(1.5, Frame);
        friend.Hero.SetPosition(new(deep.Center.X, deep.Top, 0));
        int hero = friend.Hero.UniquePlayerPrefabID;
        friend.Hero.Death(null);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SoulOf(hero) != null, 3));
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SoulOf(hero) == null, 15), $"{first.Place} is where the first player waits, but the friend doesn't come back");
    }
}
