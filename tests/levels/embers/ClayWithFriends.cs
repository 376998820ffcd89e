/// Plays Hot Clay in the real game with four players: one cools the clay with a fan, and the others climb on it.
public class ClayWithFriends() : LevelVisit("Clay")
{
    [Fact]
    public void Four_get_from_the_doorstep_through_the_slide() =>
        PlayThrough(players: 4, seconds: 420);
}
