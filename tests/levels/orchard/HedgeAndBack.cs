/// The fourth level in the real game, and what the save still holds the next day.
public class HedgeAndBack() : LevelVisit("HedgeBoss")
{
    [Fact]
    public void The_centipedes_key_is_still_there_the_next_day()
    {
        PlayThrough(players: 1, seconds: 500);
        CheckSaveAfterRestart(keys: 1, fastest: 60);
    }
}
