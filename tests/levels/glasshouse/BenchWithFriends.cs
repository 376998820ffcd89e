/// The potting bench in the real game: all ride, and all get out.
public class BenchWithFriends() : LevelVisit("Bench-1")
{
    [Fact]
    public void One_gets_through_with_friends_who_leave_fall_and_stand_still() => PlayThroughWithBadLuck(seconds: 300);

    [Fact]
    public void What_was_brought_home_is_there_on_the_next_day()
    {
        PlayThrough(players: 1, seconds: 200);
        ReadAgain(keys: 2, fastest: 60, slowest: 150);
    }
}
