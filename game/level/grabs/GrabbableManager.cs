/// Knows everything that can be picked up, and finds what a hero can reach.
public class GrabbableManager : SingletonNoEdit<GrabbableManager>
{
    public static readonly List<Grabbable> allGrabable = new();

    static readonly List<Grabbable> grabbableComp = new();
    static readonly List<Custom2DController> nearby = new();

    public static void AddGrabbable(Grabbable thing)
    {
        if (thing != null) allGrabable.AddUniqueList(thing);
    }

    public static void RemoveGrabbable(Grabbable thing) => allGrabable.Remove(thing);

    public override void OnFrame() => allGrabable.RemoveAll(static thing => thing == null || !thing.Object.ActiveInHierarchy);

    static PlayerControllerCustom FirstHero => PlayerNetSpawner.ActiveHardwareController is [{ spawnedPlayer: PlayerControllerCustom hero }, ..] ? hero : null;

    /// Whether the first player can lift something. The touch controls ask this, because they belong to the first player.
    public static bool isGrabAvailable() => FirstHero.Is(out var hero) && isGrabAvailable(hero);

    /// Like `isGrabAvailable`, but without friends and bombs.
    public static bool CanLiftThing() => FirstHero.Is(out var hero) && CanLiftThing(hero);

    public static bool isGrabAvailable(PlayerControllerCustom hero) => CanLiftThing(hero) || SomebodyInReachOf(hero) != null;

    // Also true while the hero carries a thing, because the same button throws it.
    static bool CanLiftThing(PlayerControllerCustom hero)
    {
        foreach (var thing in allGrabable)
            if (thing != null && thing.lastGrabController == hero) return true;
        return ThingInReachOf(hero) != null;
    }

    /// Returns the nearest thing in front of the hero.
    public static Grabbable ThingInReachOf(PlayerControllerCustom hero)
    {
        var feet = hero.GetRigidPosition();
        grabbableComp.Clear();
        foreach (var thing in allGrabable)
            if (thing != null && thing.canBeGrabbed && Sign(thing.Transform.Position.X - feet.X) == hero.Facing) grabbableComp.Add(thing);
        if (grabbableComp.Count == 0) return null;

        var nearest = grabbableComp[TavikGeometry.GetIndexOfClosestPoint2D(feet, grabbableComp)];
        var away = Vector2.Abs(nearest.Transform.Position.Flat() - feet - hero.VisualCenterOffset);
        return away.X < hero.grabXMaxDistance && away.Y < hero.grabYMaxDistance ? nearest : null;
    }

    public static Custom2DController SomebodyInReachOf(PlayerControllerCustom hero)
    {
        nearby.Clear();
        if (GlobalGameParam.singleton.canGrabOtherPlayersInAdventure)
            foreach (var other in PlayerNetSpawner.SpawnedPlayers)
                if (other != null && other != hero && CanBeLifted(other)) nearby.Add(other);
        if (EnemiesManager.singleton.Is(out var enemies))
            foreach (var foe in enemies.GetAllEnemies(false))
                if (foe != null && foe.Get<AI2DController>().Is(out var body) && CanBeCarried(body)) nearby.Add(body);
        return RaskoToTavikLib.RaskoToTavikGeometry.GetClosestControllerPrioEnemy(nearby, hero);
    }

    // Only bombs are ever in the state `Stopped`: a blow has put out their fuse. Heroes can carry them until the fuse burns again.
    static bool CanBeCarried(AI2DController foe) => foe.IsIn(StateNames.Stopped) && !foe.IsDead && foe.enemyFight.canBeGrabbed;

    // Some forms have no state for being carried. Heroes who have just come back can't be lifted, or a friend could throw them to their death again and again.
    static bool CanBeLifted(Custom2DController other) => other is PlayerControllerCustom hero && !other.IsDead && !other.IsNull() && !HasJustComeBack(hero)
        && other.Fight2D != null && other.Fight2D.canBeGrabbed && other.stateMachine.GetState(StateNames.Grabbed) is PlayerState_Grabbed { IsSafeFromGrabs: false };

    // In the Underworld, `IsSheltered` is always true, because only the heroes' lights can be hit.
    static bool HasJustComeBack(PlayerControllerCustom hero) =>
        SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode) ? Clock.Now < hero.ProtectedUntil : hero.IsSheltered;
}
