/// The eighth level in the real game, and what the save still holds the next day.
public class PostTowerAndBack() : LevelVisit("PotBoss")
{
    /// One key lies on the way, one is for reaching the flap before it shuts, and one is the Potman's.
    [Fact]
    public void A_bot_goes_by_post_beats_the_potman_and_keeps_three_keys()
    {
        PlayThrough(players: 1, seconds: 400);
        CheckSaveAfterRestart(keys: 3, fastest: 60, slowest: 300);
    }
}
