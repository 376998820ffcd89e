/// Stands for all heroes, or for some of them, in a list of targets.
public class PlayersReference : Reference
{
    public bool deadPlayersToo;
    public bool emptyControlledToo;                 // enemies that wait for a hero to steer them
    public CustomControllerType playerType;         // none means all
    public PlayerPrefabType playerPrefabType;       // none means all
    public bool onlyInTrigger;
    public Collider trigger;

    readonly List<EngineObject> members = new();

    /// With a zone the members can change in every physics step, otherwise only when heroes come or go.
    public bool HasZone => onlyInTrigger && trigger != null;

    public override IReadOnlyList<EngineObject> References
    {
        get
        {
            members.Clear();
            foreach (var hero in deadPlayersToo ? PlayerNetSpawner.SpawnedPlayersAndDeadPlayers : PlayerNetSpawner.SpawnedPlayers)
                if (hero != null && IsOfKind(hero) && IsInZone(hero)) members.Add(hero.Object);
            if (!emptyControlledToo) return members;
            foreach (var body in PlayerNetSpawner.EmptyControlledControllers)
                if (body != null && IsInZone(body) && !members.Contains(body.Object)) members.Add(body.Object);
            return members;
        }
    }

    bool IsOfKind(Custom2DController hero) =>
        (playerType <= 0 || playerType.Includes(hero)) && (playerPrefabType <= 0 || hero.IsPlayerPrefabType(playerPrefabType));

    bool IsInZone(Custom2DController character) => !HasZone || trigger.CollideWith(character.PhysicColComp);
}
