namespace RaskoToTavikLib;

/// Finds and sorts characters by where they are. The first one wins a tie.
public static class RaskoToTavikGeometry
{
    const float NowhereCoordinate = float.MaxValue;

    static bool IsFightTarget(Custom2DController character) => character != null && !character.Invisible && character.GenerateFightZones;

    static Vector2 PlaceOf(Custom2DController character) => character.GetTransformPosition().Flat();
    static Vector2 RootPlaceOf(Custom2DController character) => character.GetRootBonePosition().Flat();

    public static Custom2DController GetClosestController(IReadOnlyList<Custom2DController> controllerList, Vector3 position)
    {
        Custom2DController closest = null;
        float least = float.PositiveInfinity;
        for (int i = 0; controllerList is not null && i < controllerList.Count; i++)
        {
            var candidate = controllerList[i];
            if (!IsFightTarget(candidate)) continue;
            float distance = Vector2.DistanceSquared(PlaceOf(candidate), position.Flat());
            if (distance < least) (closest, least) = (candidate, distance);
        }
        return closest;
    }

    public static Custom2DController GetClosestControllerPVP(List<Custom2DController> controllerList, Vector3 position, Custom2DController myController)
    {
        Custom2DController closest = null;
        foreach (var candidate in controllerList)
            if (candidate != myController && (closest == null
                || Vector2.DistanceSquared(PlaceOf(candidate), position.Flat()) < Vector2.DistanceSquared(PlaceOf(closest), position.Flat()))) closest = candidate;
        return closest;
    }

    public static List<Custom2DController> GetAllEnemyControllersPVP(List<Custom2DController> controllerList, Custom2DController myController) =>
        controllerList.FindAll(each => each != myController);

    /// Finds the character that a hero grabs: the nearest enemy within his reach, or else the nearest hero. Behind his back, his reach is shorter.
    public static Custom2DController GetClosestControllerPrioEnemy(List<Custom2DController> controllerList, PlayerControllerCustom me)
    {
        Custom2DController chosen = null;
        float least = 0;
        foreach (var candidate in controllerList)
        {
            if (!IsFightTarget(candidate)) continue;
            float distance = Vector2.DistanceSquared(PlaceOf(candidate), PlaceOf(me));
            bool isRival = candidate.GetIsPlayerOrControlled(), hasRival = chosen != null && chosen.GetIsPlayerOrControlled();
            bool isBetter = chosen == null || hasRival && !isRival || hasRival == isRival && distance < least;
            if (isBetter && IsWithinGrab(candidate, me)) (chosen, least) = (candidate, distance);
        }
        return chosen;
    }

    static bool IsWithinGrab(Custom2DController candidate, PlayerControllerCustom me)
    {
        var body = candidate.CharacterCollider is { Length: > 0 } own ? own[0] : candidate.PhysicColComp is { Length: > 0 } all ? all[0] : null;
        if (body == null) return false;
        var origin = PlaceOf(me) + me.VisualCenterOffset;
        var bounds = body.Bounds;
        var way = Vector2.Clamp(origin, bounds.Min, bounds.Max) - origin;
        float factor = Sign(way.X) == me.Facing ? 1 : GlobalParam.GlobalGameParam.backwardGrabDistRatio;
        return MathF.Abs(way.X) < factor * me.grabXMaxDistance && MathF.Abs(way.Y) < factor * me.grabYMaxDistance;
    }

    /// The centre of all heroes on screen. If there are none, the place of the hero nearest to the camera, or that of the camera itself.
    public static Vector3 GetCenterOfPlayers(bool alsoDeadPlayers, bool alsoGodMode)
    {
        var roster = PlayerNetSpawner.MyInstance;
        var camera = PlayerCamera.singleton;
        if (roster == null || !roster.firstPlayersAlreadySpawned || camera == null) return new(NowhereCoordinate, NowhereCoordinate, 0);

        var heroes = alsoDeadPlayers ? PlayerNetSpawner.SpawnedPlayersAndDeadPlayers : PlayerNetSpawner.SpawnedPlayers;
        var sum = Vector3.Zero;
        int count = 0;
        foreach (var hero in heroes)
        {
            if (hero == null || !PlayerCamera.IsInCamera(hero.GetTransformPosition())) continue;
            if (!alsoGodMode && hero.stateMachine != null && hero.stateMachine.IsStateActive(StateNames.GodMode)) continue;
            sum += hero.GetTransformPosition();
            count++;
        }
        if (count > 0) return sum / count;
        var eye = camera.GetCameraCompPosition() with { Z = 0 };
        return GetClosestController(heroes, eye).Is(out var nearest) ? nearest.GetTransformPosition() with { Z = 0 } : eye;
    }

    public static bool OverlapCenterOfPlayers(Collider me, bool alsoDeadPlayers) => me.Contains(GetCenterOfPlayers(alsoDeadPlayers, true).Flat());

    public static void SortControllersClosest(List<Custom2DController> arrayToSort, Vector3 position) =>
        Sort(arrayToSort, position.Flat(), static (each, at) => Vector2.DistanceSquared(RootPlaceOf(each), at));

    public static void SortControllersClosestOnlyX(List<Custom2DController> arrayToSort, float positionX) =>
        Sort(arrayToSort, new(positionX, 0), static (each, at) => MathF.Abs(RootPlaceOf(each).X - at.X));

    public static void SortControllersClosestOnlyY(List<Custom2DController> arrayToSort, float positionY) =>
        Sort(arrayToSort, new(0, positionY), static (each, at) => MathF.Abs(RootPlaceOf(each).Y - at.Y));

    // An insertion sort, because the lists are short and mostly in order already.
    static void Sort(List<Custom2DController> list, Vector2 at, Func<Custom2DController, Vector2, float> key)
    {
        for (int i = 1; list is not null && i < list.Count; i++)
        {
            var each = list[i];
            int to = i;
            for (float own = key(each, at); to > 0 && key(list[to - 1], at) > own; to--) list[to] = list[to - 1];
            list[to] = each;
        }
    }

    /// Returns the characters on one side of the position, nearest first, in a new list.
    public static List<Custom2DController> SortControllersClosestAndInGoodDirection(List<Custom2DController> arrayToSort, Vector3 position, float dir)
    {
        var found = new List<Custom2DController>();
        foreach (var each in arrayToSort ?? [])
            if (Sign(RootPlaceOf(each).X - position.X) == dir) found.Add(each);
        Sort(found, position.Flat(), static (each, at) => Vector2.DistanceSquared(each.GetPosition().Flat(), at));
        return found;
    }

    /// Returns the index of the nearest character on one side; 0 even if nobody is there.
    public static int GetControllerIndexClosestAndInGoodDirection(IReadOnlyList<Custom2DController> arrayToSort, Vector3 position, float dir)
    {
        int best = 0;
        float least = float.PositiveInfinity;
        for (int i = 0; i < arrayToSort.Count; i++)
        {
            var each = arrayToSort[i];
            if (each == null || Sign(PlaceOf(each).X - position.X) != dir) continue;
            float distance = Vector2.DistanceSquared(PlaceOf(each), position.Flat());
            if (distance < least) (best, least) = (i, distance);
        }
        return best;
    }

    /// An empty list leaves both indexes as they are.
    public static void GetMinAndMaxXindex(List<Custom2DController> arrayToSort, ref int minXIndex, ref int maxXIndex) =>
        GetMinAndMax(arrayToSort, 0, ref minXIndex, ref maxXIndex);

    public static void GetMinAndMaxYindex(List<Custom2DController> arrayToSort, ref int minYIndex, ref int maxYIndex) =>
        GetMinAndMax(arrayToSort, 1, ref minYIndex, ref maxYIndex);

    static void GetMinAndMax(List<Custom2DController> list, int axis, ref int min, ref int max)
    {
        if (list.Count > 0) min = max = 0;
        for (int i = 1; i < list.Count; i++)
        {
            float at = PlaceOf(list[i])[axis];
            if (at < PlaceOf(list[min])[axis]) min = i;
            if (at > PlaceOf(list[max])[axis]) max = i;
        }
    }

    /// The enemy of this size that is nearest sideways; -1 if there is none.
    public static int GetClosestIndexExcludeOtherSizes(List<VisibleObjectAndEnemyFight> VisibleObjects, Vector3 position, EnemySizeType size)
    {
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; VisibleObjects is not null && i < VisibleObjects.Count; i++)
        {
            var (enemy, fight) = (VisibleObjects[i].enemy, VisibleObjects[i].enemyFight);
            if (enemy == null || fight == null || fight.enemySizeType != size) continue;
            float distance = MathF.Abs(enemy.Transform.Position.X - position.X);
            if (distance < least) (best, least) = (i, distance);
        }
        return best;
    }
}
