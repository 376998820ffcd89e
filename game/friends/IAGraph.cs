/// The ways that heroes without a player know through a level, and foes too. It watches what moves, opens and falls.
public class IAGraph : Behaviour
{
    public class IAGraphPointData : Graph2DPointData
    {
        public Transform toFollow;                  // what carries the point along
        public Vector2 onDeck;                      // where it is on that
        public bool needGround;                     // who is on his way there thinks no further until he has landed
    }

    public const string GraphTag = "IAGraph";

    public static bool atLeastOneAiGraphInCurrentMap;
    static IAGraph currentAIGraph;

    public float updatePointsPosEvery = 0.5f;       // seconds
    public Graph2D myGraph;

    readonly Footsteps[] footsteps = new Footsteps[4];      // of each player
    float updatePointsIn;

    public static IAGraph CurrentAIGraph
    {
        get
        {
            if (currentAIGraph == null && Scenes.FindTagged(GraphTag).Is(out var found)) currentAIGraph = found.Get<IAGraph>();
            if (currentAIGraph == null) TavikDebug.DebugLogError("Cannot find IAGraph in scene.");
            return currentAIGraph;
        }
        set => currentAIGraph = value;
    }

    /// Null in a level without any, also when its graph has gone.
    public static Graph2D Ways => (atLeastOneAiGraphInCurrentMap &= currentAIGraph != null) ? currentAIGraph.myGraph : null;

    public override void OnEnabled()
    {
        (currentAIGraph, atLeastOneAiGraphInCurrentMap) = (this, true);        // that of the level before may still be there
        if (myGraph == null) myGraph = Get<Graph2D>();
        updatePointsIn = updatePointsPosEvery;
    }

    public override void OnFrame()
    {
        if ((updatePointsIn -= Clock.Delta) > 0) return;
        updatePointsIn = updatePointsPosEvery;
        myGraph.Map.Refresh();
    }

    public override void OnPhysicsStep()
    {
        if (PlayerNetSpawner.AiPlayersControllers.Count == 0) return;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && (uint)hero.playerIdInputs < footsteps.Length) (footsteps[hero.playerIdInputs] ??= new()).Watch(hero, myGraph.Map);
    }

    /// See `Footsteps.Ahead`.
    public static Way WayAheadOf(Custom2DController player) =>
        currentAIGraph != null && player != null && (uint)player.playerIdInputs < 4 ? currentAIGraph.footsteps[player.playerIdInputs]?.Ahead : null;
}
