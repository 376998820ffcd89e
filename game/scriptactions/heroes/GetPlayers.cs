namespace ScriptActions;

/// Lists the heroes.
public class GetPlayers : OneShotAction
{
    public ScriptVariable<List<SceneObject>> storePlayers = new();
    public ScriptVariable<int> storePlayerCount = new();
    public bool deadPlayersToo, emptyControlledToo;             // also lists dead heroes; also lists enemies that wait for a player to steer them
    public CustomControllerType playerType = (CustomControllerType)~0;
    public PlayerPrefabType playerPrefabType = (PlayerPrefabType)~0;
    public bool everyFrame;
    public bool inRange;                                        // only heroes within range of the origin, or else of the script's object
    public ScriptVariable<SceneObject> origin = new();
    public ScriptVariable<float> range = new();                 // units
    public bool onlyInTeam, onlyNotInTeam;
    public ScriptVariable<int> teamIndex = new();
    public bool includeTransformed = true, includePowerUp = true;

    readonly List<SceneObject> found = new();
    float nextSearchIn;                                         // seconds until the next look

    protected override bool ActsEachFrame => everyFrame;

    public override void OnFrame()
    {
        if (nextSearchIn > 0) nextSearchIn -= Clock.Delta;
        else Act();
    }

    protected override void Act()
    {
        nextSearchIn = Dice.Shared.Float(0.25f, 0.5f);
        found.Clear();
        foreach (var hero in deadPlayersToo ? PlayerNetSpawner.SpawnedPlayersAndDeadPlayers : PlayerNetSpawner.SpawnedPlayers)
            if (Matches(hero)) found.Add(hero.Object);
        if (emptyControlledToo)
            foreach (var enemy in PlayerNetSpawner.EmptyControlledControllers) found.Add(enemy.Object);
        storePlayers.Store(found);
        storePlayerCount.Store(found.Count);
    }

    bool Matches(Custom2DController hero) => ActionCollisionOptions.CheckController(hero, playerType, playerPrefabType)
        && (includeTransformed || !hero.isTransformation)
        && (includePowerUp || !hero.stateMachine.IsStateActive(StateNames.PowerUp))
        && (!inRange || Vector2.Distance(ObjectOrOwn(origin).Transform.Position.Flat(), hero.GetPosition().Flat()) <= range.value)
        && (teamIndex.IsNone || (!onlyInTeam || hero.GetTeam() == teamIndex.value) && (!onlyNotInTeam || hero.GetTeam() != teamIndex.value));
}
