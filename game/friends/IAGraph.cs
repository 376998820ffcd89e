/// The ways through a level that computer-controlled heroes and enemies know.
/// It checks regularly which platforms have moved, which gates are open and which boughs have fallen.
public class IAGraph : Behaviour
{
    public class IAGraphPointData : Graph2DPointData
    {
        public Transform toFollow;                  // the platform that carries the point
        public Vector2 placeOnDeck;                 // the point's place on that platform
        public bool needGround;                     // despite its name: heroes can't walk to this point, but only leap to it
    }

    public const string GraphTag = "IAGraph";

    public static bool atLeastOneAiGraphInCurrentMap;
    static IAGraph currentAIGraph;

    public float updatePointsPosEvery = 0.5f;       // seconds
    public Graph2D myGraph;

    readonly WayRecorder[] wayRecorders = new WayRecorder[4]; // one for each player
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

    /// The level's points and ways, or null if the level has none.
    public static Graph2D Ways => (atLeastOneAiGraphInCurrentMap &= currentAIGraph != null) ? currentAIGraph.myGraph : null;

    public override void OnEnabled()
    {
        (currentAIGraph, atLeastOneAiGraphInCurrentMap) = (this, true);        // the graph of the previous level may still exist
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
            if (hero != null && (uint)hero.playerIdInputs < wayRecorders.Length) (wayRecorders[hero.playerIdInputs] ??= new()).RecordStep(hero, myGraph.Map);
    }

    /// The way on which something is carrying this player right now, or null.
    public static Way WayAheadOf(Custom2DController player) =>
        currentAIGraph != null && player != null && (uint)player.playerIdInputs < 4 ? currentAIGraph.wayRecorders[player.playerIdInputs]?.WayAhead : null;
}
