/// Past the Old Digger in the real game, for four: all are small together, and big again together.
public class QuietPleaseWithFriends() : LevelVisit("DigBoss")
{
    [Fact]
    public void Four_get_from_the_doorstep_through_the_cupboard() =>
        PlayThrough(players: 4, seconds: 320);
}
