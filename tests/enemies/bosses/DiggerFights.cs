/// The Old Digger, by those who look at his paws, his nose and his cap.
public class DiggerFights : WatchedFights
{
    protected override string Arena => "Digger";
    protected override float Reach => Sleepwalker.Reach;

    protected override Steps Choose(Bot bot) => new Sleepwalker(bot, MiddleOfArena).Choose();
}
