/// The third level in the real game, for four players: everybody's weight counts, and all get out.
public class BoughWithFriends() : LevelVisit("Bough")
{
    [Fact]
    public void Four_get_from_the_root_through_the_hole() => PlayThrough(players: 4, seconds: 300);

    [Fact]
    public void One_player_gets_through_though_friends_leave_fall_or_stand_still() => PlayThroughWithBadLuck(seconds: 300);

    [Fact]
    public void Finds_are_still_there_the_next_day()
    {
        PlayThrough(players: 1, seconds: 200);
        CheckSaveAfterRestart(keys: 2, fastest: 50, slowest: 110);
    }
}
