/// The ways that heroes without a player know through a level.
// later: finding the level's graph, and building it.
public class IAGraph : Behaviour
{
    public static bool atLeastOneAiGraphInCurrentMap;

    public Graph2D myGraph;

    public static IAGraph CurrentAIGraph { get; set; }

    /// Null in a level without any, also when its graph has gone.
    public static Graph2D Ways => (atLeastOneAiGraphInCurrentMap &= CurrentAIGraph != null) ? CurrentAIGraph.myGraph : null;
}
