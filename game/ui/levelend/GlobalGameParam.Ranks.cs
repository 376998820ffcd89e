// How a finished level is graded.
public partial class GlobalGameParam
{
    public float goldRankRatio = 0.7f, silverRankRatio = 0.3f;
    public int rankWorstDeathCount = 15;
    public float rankWorstTimeDiff = 6, rankTimeFactor = 1, rankDeathFactor = 1, rankCoinsFactor = 1;
}
