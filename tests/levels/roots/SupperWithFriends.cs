/// Plays the upside-down level in the real game: once with four players, and once with one player, whose finds must still be in the save the next day.
public class SupperWithFriends() : LevelVisit("Supper")
{
    [Fact]
    public void Four_get_from_the_doormat_to_their_chairs_and_out() =>
        PlayThrough(players: 4, seconds: 420);         // enough time to lose the last fight twice and still get through

    [Fact]
    public void Finds_are_still_there_the_next_day()
    {
        PlayThrough(players: 1, seconds: 300);
        CheckSaveAfterRestart(keys: 1, fastest: 100, slowest: 240);
    }
}
