/// The best rank that a level was finished with.
public class SceneRank
{
    public string scene = "";
    public int WorldId;
    public int rank;                            // an `AdventureEndOfLevel.Rank`: lower is better
}
