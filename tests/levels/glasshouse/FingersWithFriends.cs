/// The rafters in the real game: a player who looks up gets through, and so do friends who don't.
public class FingersWithFriends() : LevelVisit("Bench-2")
{
    [Fact]
    public void One_gets_through_with_friends_who_leave_fall_and_stand_still() => PlayThroughWithBadLuck(seconds: 400);

    [Fact]
    public void What_was_brought_home_is_there_on_the_next_day()
    {
        PlayThrough(players: 1, seconds: 300);
        ReadAgain(keys: 1, fastest: 60, slowest: 200);
    }
}
