/// The rafters in the real game: a player who looks up gets through, and so do friends who don't.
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
