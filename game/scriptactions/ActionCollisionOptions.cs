namespace ScriptActions;

/// Which things count when they touch a script's object, and which characters an action checks.
public class ActionCollisionOptions
{
    public enum PlayerAIType { All = 0, OnlyPlayers = 1, OnlyAiPlayers = 2 }

    public LayerMask layers;                                    // empty: nothing counts
    public bool controllersOnly;                                // only characters count; all options below need it, except the tag
    public PlayerAIType player_AI_Type;
    public CustomControllerType controllerType = (CustomControllerType)~0;
    public bool allPlayersMustBePresent;
    public PlayerPrefabType playerPrefabType = (PlayerPrefabType)~0;
    public bool tagOnly;
    [TagName] public string acceptedTag = "";
    public bool transformToo = true;
    [NotStored] public Collider[] colliders = [];               // the zone of the script's own object

    /// The bodies of players' heroes, and of the enemies that they steer. Friends played by the computer don't count.
    public static ActionCollisionOptions Heroes => new()
    {
        layers = LayerMask.Of(Layers.Player),
        controllersOnly = true,
        player_AI_Type = PlayerAIType.OnlyPlayers,
        controllerType = CustomControllerType.Player | CustomControllerType.Controlled,
    };

    public void InitColliders(SceneObject owner) => colliders = owner.GetAllBelow<Collider>();

    public bool CheckOptions(SceneObject visitor)
    {
        if (!layers.Has(visitor.Layer) || tagOnly && visitor.Tag != acceptedTag) return false;
        if (!controllersOnly) return true;
        var character = visitor.GetAbove<Custom2DController>();
        if (!CheckController(character) || player_AI_Type != PlayerAIType.All && character.GetIsPlayerIA() != (player_AI_Type == PlayerAIType.OnlyAiPlayers)) return false;
        return allPlayersMustBePresent && colliders.Length > 0 ? CheckAllPlayerPresent(character) : transformToo || !character.isTransformation;
    }

    public bool CheckController(Custom2DController character) => CheckController(character, controllerType, playerPrefabType);

    public static bool CheckController(Custom2DController character, CustomControllerType kinds, PlayerPrefabType heroes) =>
        character != null && kinds.Includes(character) && character.IsPlayerPrefabType(heroes);

    public bool CheckAllPlayerPresent(Custom2DController newcomer)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != newcomer && !PlayerNetSpawner.IsFriend(hero) && !IsInside(hero)) return false;
        return PlayerNetSpawner.SpawnedPlayers.Count > 0;
    }

    bool IsInside(Custom2DController hero)
    {
        foreach (var zone in colliders)
            if (zone.Contains(hero.Transform.Position.Flat()) || zone.CollideWith(hero.PhysicColComp)) return true;
        return false;
    }
}
