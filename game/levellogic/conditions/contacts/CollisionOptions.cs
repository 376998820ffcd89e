using RaskoToTavikLib;

/// Decides what counts when something enters a zone.
public class CollisionOptions
{
    public LayerMask layers;                        // if empty, nothing counts
    public bool isTrigger = true;                   // only for `CollisionSwitchCondition`: trigger contacts count; if off, solid contacts count instead
    public bool controllersOnly;                    // only characters count; the next five fields and `transformToo` need this
    public CustomControllerType controllerType;
    public bool friendsToo;                         // computer-played heroes count too
    public bool allPlayersMustBePresent;
    public bool checkPlayerPrefab;
    public PlayerPrefabType playerPrefabType;
    public bool tagOnly;
    [TagName] public string[] acceptedTags = [];
    public bool transformToo = true;
    [NotStored] public Collider[] colliders = [];   // the owner's zone

    readonly List<Custom2DController> controllers = new();

    /// The bodies of heroes, and of the enemies that they steer.
    public static CollisionOptions Heroes => new()
    {
        layers = LayerMask.Of(Layers.Player),
        controllersOnly = true,
        controllerType = CustomControllerType.Player | CustomControllerType.Controlled,
    };

    public void InitColliders(Component owner) => colliders = owner.Object.GetAllBelow<Collider>();

    public bool CheckOptions(Collider other, bool bypassAllPlayerCheck)
    {
        if (!layers.Has(other.Layer) || tagOnly && Array.IndexOf(acceptedTags, other.Tag) < 0) return false;
        if (!controllersOnly) return true;
        if (!other.GetAbove<Custom2DController>().Is(out var character) || !controllerType.Includes(character)) return false;
        if (!friendsToo && PlayerNetSpawner.IsFriend(character)) return false;
        if (!bypassAllPlayerCheck && allPlayersMustBePresent && colliders.Length > 0 && !IsTeamComplete(character)) return false;
        if (checkPlayerPrefab && !character.IsPlayerPrefabType(playerPrefabType)) return false;
        return transformToo || !character.isTransformation;
    }

    public bool CheckOptions(Contact collision, bool bypassAllPlayerCheck) => CheckOptions(collision.Other, bypassAllPlayerCheck);

    bool IsTeamComplete(Custom2DController newcomer)
    {
        for (int i = controllers.Count - 1; i >= 0; i--)
            if (controllers[i] == null || !IsPlayerInSwitch(controllers[i])) controllers.RemoveAt(i);
        if (!controllers.Contains(newcomer)) controllers.Add(newcomer);
        return controllers.Count == (friendsToo ? PlayerNetSpawner.SpawnedPlayers : PlayerNetSpawner.PlayedHeroes).Count;
    }

    public bool IsPlayerInSwitch(Custom2DController character)
    {
        foreach (var zone in colliders)
            if (zone.CollideWith(character.PhysicColComp)) return true;
        return false;
    }

    public bool ContainsCenterOfPlayers(bool alsoGodMode)
    {
        var center = RaskoToTavikGeometry.GetCenterOfPlayers(false, alsoGodMode).Flat();
        foreach (var zone in colliders)
            if (zone != null && zone.Contains(center)) return true;
        return false;
    }

    /// Returns mistakes that would make the zone ignore everything. `field` is the name under which `owner` keeps these options.
    public IEnumerable<Mistake> SetupMistakes(Component owner, string field, bool watchesCenter = false)
    {
        if (owner.GetBelow<Collider>(true) == null) yield return new(field, "has no zone: give the object a collider");
        if (watchesCenter) yield break;
        if (controllersOnly && isTrigger && !Array.Exists(owner.Object.GetAllBelow<Collider>(true), static each => each.IsTrigger)) yield return new(field, "has a solid zone, which nobody comes into: make its collider a trigger");
        if (layers.Equals(default(LayerMask))) yield return new($"{field}.{nameof(layers)}", "is empty, so nothing counts");
        else if (owner.Object.GetAllBelow<Collider>(true) is { Length: > 0 } zones && !Array.Exists(zones, MeetsAny)) yield return new($"{field}.{nameof(layers)}", "names only layers that never touch the zone: use Player for heroes, Enemy for foes, or look up others in game/LayerRules.cs");
        if (tagOnly && acceptedTags.Length == 0) yield return new($"{field}.{nameof(acceptedTags)}", "is empty, so nothing counts");
        if (controllersOnly && controllerType == 0) yield return new($"{field}.{nameof(controllerType)}", "names no kind of character, so nobody counts");

        bool MeetsAny(Collider zone) => Enumerable.Range(0, 32).Any(layer => layers.Has(layer) && !Physics.AreLayersIgnored(zone.Layer, layer));
    }
}
