/// The eighth level in the real game, and what the save still holds the next day.
public class PostTowerAndBack() : LevelVisit("PotBoss")
{
    /// One on the way, one behind the flap before it shuts, and the Potman's.
    [Fact]
    public void Who_goes_by_post_and_watches_the_potman_brings_home_three_keys()
    {
        PlayThrough(players: 1, seconds: 400);
        ReadAgain(keys: 3, fastest: 60, slowest: 300);
    }
}
