/// The second level in the real game, and what the save still holds the next day.
public class MeadowWithFriends() : LevelVisit("Meadow")
{
    [Fact]
    public void One_player_gets_through_though_friends_leave_fall_or_stand_still() => PlayThroughWithBadLuck(seconds: 300);

    [Fact]
    public void Finds_are_still_there_the_next_day()
    {
        PlayThrough(players: 1, seconds: 200);
        CheckSaveAfterRestart(keys: 2, fastest: 50, slowest: 160);
    }
}
