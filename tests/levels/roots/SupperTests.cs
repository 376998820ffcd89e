using static Bot;

/// The level in which a bell turns up and down round, played from the doormat to the supper on the ceiling.
public class SupperTests : GameTest
{
    readonly Bot bot = new(0, new());

    static void Begin(Vector2? at = null)
    {
        GlobalParam.LoadAll();
        Scenes.Load("Supper");
        GameLoop.RunFor(1, Frame);
        if (at is not { } place) return;
        var there = Brondelix.Content.LevelPart.World(place.X, place.Y + 1);
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(there.At(0));
        PlayerCamera.singleton.SetPosition(there.At(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(1.5, Frame);
    }

    [Fact]
    public void A_bot_gets_from_the_doormat_to_the_upper_storey()
    {
        Begin();
        Bot.Play([bot], _ => SupperWay.Outward(bot), 150, () => Trace.Fight(bot, "/tmp/supper/out.txt"));
        Assert.InRange(bot.Place.Y, 47, 50);
    }

    [Fact]
    public void A_bot_gets_home()
    {
        Begin(new(480, 48));
        Bot.Play([bot], _ => SupperWay.Homeward(bot), 150, () => Trace.Fight(bot, "/tmp/supper/home.txt"));
    }
}
