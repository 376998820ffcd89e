// later: the screen at the end of a level.
public class AdventureEndOfLevel : Behaviour
{
    public enum Rank { S = 0, A = 1, B = 2, C = 3 }
}
