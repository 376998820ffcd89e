/// The ways that heroes without a player know through a level.
// later: the ways.
public class IAGraph : Behaviour
{
    public static bool atLeastOneAiGraphInCurrentMap;
}
