/// Four heroes get past the Old Digger in the real game. All turn small together, and big again together.
public class QuietPleaseWithFriends() : LevelVisit("DigBoss")
{
    [Fact]
    public void Four_get_from_the_doorstep_through_the_cupboard() =>
        PlayThrough(players: 4, seconds: 320);
}
