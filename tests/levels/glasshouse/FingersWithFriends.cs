/// The rafters in the real game: one player gets through in spite of his friends, and his finds are still there the next day.
public class FingersWithFriends() : LevelVisit("Bench-2")
{
    [Fact]
    public void One_player_gets_through_though_friends_leave_fall_or_stand_still() => PlayThroughWithBadLuck(seconds: 400);

    [Fact]
    public void Finds_are_still_there_the_next_day()
    {
        PlayThrough(players: 1, seconds: 300);
        CheckSaveAfterRestart(keys: 1, fastest: 60, slowest: 200);
    }
}
