using static Bot;

/// The Old Digger, by those who look at his paws, his nose and his cap.
public class DiggerFights : WatchedFights
{
    protected override string Arena => "Digger";
    protected override float Reach => Sleepwalker.Reach;

    protected override Steps Choose(Bot bot) => new Sleepwalker(bot, MiddleOfArena).Choose();

    /// Though a springy cap grows right below.
    [Fact]
    public void WhoIsShakenOffABeamStaysDown()
    {
        var team = Begin();
        Enter(team);
        Fight.Boss.Object.Active = false;
        SetDown(new(MiddleOfArena - 46, 29), settles: 0.5f);
        Assert.InRange(team[0].Place.Y, 27, 29);
        Scenes.FindAll<Rafter>().MinBy(rafter => Of(rafter).X).Shake();
        GameLoop.RunFor(1.7, Frame);
        Assert.InRange(team[0].Place.Y, -1, 3);
    }
}
