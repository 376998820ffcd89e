/// Four players play through the real level of wet panes together.
public class PanesWithFriends() : LevelVisit("Panes")
{
    [Fact]
    public void Four_get_from_the_fan_through_the_roof_door_and_keep_their_finds()
    {
        PlayThrough(players: 4, seconds: 300);
        CheckSaveAfterRestart(keys: 1, fastest: 60);
    }
}
