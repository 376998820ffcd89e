/// Hot Clay in the real game, for four players: one fans, and the others climb.
public class ClayWithFriends() : LevelVisit("Clay")
{
    [Fact]
    public void Four_get_from_the_doorstep_through_the_slide() =>
        PlayThrough(players: 4, seconds: 420);
}
