/// Shows the players how they did in a level.
// later: the screen. Until then the game goes on at once.
public class EndOfLevelStats : Behaviour
{
    public static void EndOfLevel(Action toPerformAfter) => toPerformAfter();
}
