// later: the ratios that follow from the difficulty.
public static class DifficultyMode
{
    public enum Difficulty { Easy = 0, Normal = 1, Hard = 2 }
}
