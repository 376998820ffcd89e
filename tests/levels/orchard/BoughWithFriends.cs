/// The third level in the real game, for four: all weigh, and all get out.
public class BoughWithFriends() : LevelVisit("Bough")
{
    static Steps[] ToTheHole(Bot bot) => [.. BoughWay.Outward(bot), .. BoughWay.Onward(bot)];

    [Fact]
    public void Four_get_from_the_root_through_the_hole() => PlayThrough(players: 4, ToTheHole, 300);

    [Fact]
    public void One_gets_through_with_friends_who_leave_fall_and_stand_still() => PlayThroughWithBadLuck(ToTheHole, 300);

    [Fact]
    public void What_was_brought_home_is_there_on_the_next_day()
    {
        PlayThrough(players: 1, ToTheHole, 200);
        ReadAgain(keys: 2, fastest: 50, slowest: 110);
    }
}
