/// Finds a free place for a hero who comes into the level: as near as possible to where he is meant to appear,
/// on ground within walking distance, and clear of the other heroes where there is room.
public static class Footing
{
    const float HeroSpacing = 4;                    // units from one hero to the next
    const float Stride = 0.5f;                      // units between two places that are tried
    const int MaxStrides = 24;                      // strides tried to each side
    const int EdgeMargin = 3;                       // strides kept between the hero and an edge or a wall
    const float SlideTimeAfterStop = 0.12f;         // seconds for which a hero slides on when a moving floor stops
    const float TrapReach = 1.6f;                   // units to each side of a hero's middle where traps can hurt him
    const float StepHeight = 1;                     // units that the ground may rise or fall in a stride
    public const float Height = 7.4f;               // units: height of the tallest hero
    const float GroundSearchRange = 6;              // units above and below the wished place within which ground is looked for
    public const float SearchDepth = 24;            // units to search for ground downwards
    const float SearchWidth = 80;                   // units to search for ground to each side
    const float Clearance = 0.25f;                  // units above the ground at which heroes appear: if they touched a shelf there, they would fall through it

    static readonly Vector2 SideSearchOffset = new(1.5f, 0); // units to look aside for ground: a friend may stand on the very edge
    static readonly LayerMask grounds = LayerMask.Of(Layers.Ground, Layers.OnlyPlayerGround);
    static readonly LayerMask harmfulLayers = LayerMask.Of(Layers.DamageToPlayer, Layers.LevelDesign); // layers of things that sting, and of deadly pits
    static readonly Collider[] found = new Collider[16];
    static readonly Hit[] hits = new Hit[8];
    static readonly Vector2[] walkedPlaces = new Vector2[MaxStrides + EdgeMargin];

    public static Vector2 Up => SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) ? -Vector2.UnitY : Vector2.UnitY;

    public static Vector2 Beside(Custom2DController friend) => Near(friend.GetRigidPosition());

    /// Returns the best place on the ground near `place`. If there is no ground nearby, returns `place` itself, because a friend may be flying or hanging there.
    /// But if the ground far below would hurt a hero, returns the nearest firm ground.
    public static Vector2 Near(Vector2 place)
    {
        if (!FindGround(place, out var ground) && !FindGround(place + SideSearchOffset, out ground) && !FindGround(place - SideSearchOffset, out ground)) return NearestSafePlace(place);
        var (best, bestWorth) = (ground.Point, ScoreOf(ground.Point, 0));
        float speed = ground.Body != null ? ground.Body.Velocity.X : 0;
        for (int side = -1; side <= 1; side += 2)
            for (int i = 0, places = CountStrides(ground.Point, side) - EdgeMargin - (int)(float.Max(side * speed, 0) * SlideTimeAfterStop / Stride); i < places; i++)
                if (ScoreOf(walkedPlaces[i], i + 1) is var worth && worth > bestWorth) (best, bestWorth) = (walkedPlaces[i], worth);
        return NearestSafePlace(best) + Up * Clearance;
    }

    /// Returns `place` if a hero can walk there from the first place.
    /// If a wall, a trap or the end of the ground lies between them, returns the place with the most room near the first one.
    public static Vector2 ReachableFrom(Vector2 first, Vector2 place)
    {
        if (Same(first, place) || GroundUnder(first, SearchWidth) is not { } ground) return MoveOutOfGround(place);
        var (at, side) = (ground, (int)Sign(place.X - first.X));
        for (float left = MathF.Abs(place.X - first.X) + EdgeMargin * Stride; left > 0; left -= Stride)
            if (!TryStep(ref at, side)) return Near(ground);
        return MoveOutOfGround(place);
    }

    /// Returns `place`, or the nearest firm ground if the ground below `place` hurts. For example, `place` may be beside a friend who rides over thorns.
    public static Vector2 NearestSafePlace(Vector2 place)
    {
        if (!Physics.RayCast(place + Up * StepHeight, -Up, SearchDepth, grounds, out var ground, triggers: false) || !Hurts(ground.Point)) return place;
        var near = NearestGround(ground.Point);
        return Same(near, ground.Point) ? NearestGround(place) : near;      // none at the height of that ground: it is the bottom of a pit
    }

    /// Whether the ground below hurts only heroes on foot. Blows and beams that pass there don't count: they hurt riders too.
    public static bool IsOverThorns(Vector2 place)
    {
        if (!Physics.RayCast(place + Up * StepHeight, -Up, SearchDepth, grounds, out var ground, triggers: false)) return false;
        int count = Physics.OverlapCircle(ground.Point + Up * StepHeight, TrapReach, harmfulLayers, found);
        foreach (var each in found.AsSpan(0, count))
            if (each.Get<DamageTrigger>() is { targetType: DamageTrigger.TargetType.OnlyPlayers }) return true;
        return false;
    }

    /// Returns where somebody in the air comes down, or null if the ground is more than `most` units below.
    public static Vector2? GroundUnder(Vector2 place, float most) => Physics.RayCast(place + Up * StepHeight, -Up, most + StepHeight, grounds, out var ground, triggers: false) ? ground.Point : null;

    /// Whether ground begins at most `most` units below. Ground that the place itself is in doesn't count.
    public static bool HasGroundBelow(Vector2 place, float most)
    {
        foreach (var hit in hits.AsSpan(0, Physics.RayCast(place, -Up, most, grounds, hits, triggers: false)))
            if (hit.Distance > 0) return true;
        return false;
    }

    /// Whether a hero can stand right below, at most `depth` units down, without being hurt.
    public static bool HasSafeGroundBelow(Vector2 place, out Vector2 ground, float depth = SearchDepth)
    {
        bool isThere = Physics.RayCast(MoveOutOfGround(place) + Up * StepHeight, -Up, depth, grounds, out var hit, triggers: false) && hit.Distance > 0;
        ground = hit.Point;
        return isThere && !Hurts(ground, place) && !Physics.RayCast(ground + Up * StepHeight, Up, Height - StepHeight, grounds, out _, triggers: false);
    }

    /// The nearest ground to stand on, to either side; the place itself if there is none.
    public static Vector2 NearestGround(Vector2 place)
    {
        for (float aside = 0; aside <= SearchWidth; aside += HeroSpacing / 2)
            for (int side = -1; side <= 1; side += 2)
                if (HasSafeGroundBelow(place + new Vector2(side * aside, 0) + Up * GroundSearchRange, out var ground)) return ground;
        return place;
    }

    /// Returns the nearest ground on the way from `place` to that friend. Searches at the friend's height, as `place` may be in a pit.
    /// If there is none, returns the nearest ground to either side.
    public static Vector2 NearestGroundTowards(Vector2 friend, Vector2 place)
    {
        float way = friend.X - place.X;
        for (float aside = 0; aside <= MathF.Abs(way); aside += HeroSpacing / 2)
            if (HasSafeGroundBelow(friend with { X = place.X + MathF.CopySign(aside, way) } + Up * GroundSearchRange, out var ground)) return ground;
        return NearestGround(place);
    }

    static bool FindGround(Vector2 place, out Hit ground) =>
        Physics.RayCast(place + Up * StepHeight, -Up, StepHeight + GroundSearchRange, grounds, out ground, triggers: false) && ground.Distance > 0;

    /// If the place lies inside a slope, moves it up to the surface.
    public static Vector2 MoveOutOfGround(Vector2 place) =>
        Physics.RayCast(place + Up * GroundSearchRange, -Up, GroundSearchRange, grounds, out var ground, triggers: false) && ground.Distance > 0 && IsInGround(place) ? ground.Point : place;

    /// Returns how many units a hero can rise above `place` before he hits a roof, at most `most`.
    public static float HeadRoom(Vector2 place, float most) =>
        Physics.RayCast(place + Up * StepHeight, Up, most + Height - StepHeight, grounds, out var roof, triggers: false) ? float.Max(roof.Distance + StepHeight - Height, 0) : most;

    /// Whether ground or a wall separates two places. Ground that heroes can jump through doesn't count, nor does ground that this hero never touches, such as a rope that only stops beasts.
    public static bool IsGroundBetween(Vector2 from, Vector2 to, Custom2DController hero)
    {
        var body = hero.GetPhysCol();
        foreach (var hit in hits.AsSpan(0, Physics.LineCast(from, to, grounds, hits, triggers: false)))
            if (!hit.Collider.UsesEffector && (body == null || !Physics.IsIgnored(body, hit.Collider))) return true;
        return false;
    }

    static bool IsInGround(Vector2 place) => Physics.OverlapPoint(place, grounds, found, triggers: false) > 0;

    static bool Hurts(Vector2 ground) => HoldsTrap(Physics.OverlapCircle(ground + Up * StepHeight, TrapReach, harmfulLayers, found));

    // Also checks for traps on the way down, and at the height of a standing hero.
    static bool Hurts(Vector2 ground, Vector2 above)
    {
        float high = MathF.Max((above - ground).Length(), Height);
        return Hurts(ground) || HoldsTrap(Physics.OverlapBox(ground + Up * high / 2, new(TrapReach, high), 0, harmfulLayers, found));
    }

    static bool HoldsTrap(int colliders)
    {
        foreach (var each in found.AsSpan(0, colliders))
            if (each.Get<DamageTrigger>() is { } trap && trap.targetType != DamageTrigger.TargetType.Enemies) return true;
        return false;
    }

    // Returns how many strides there are before an edge, a wall, a low roof or a trap.
    static int CountStrides(Vector2 from, int side)
    {
        for (int i = 0; i < walkedPlaces.Length; i++)
        {
            if (!TryStep(ref from, side) || Physics.RayCast(from + Up * StepHeight, Up, Height - StepHeight, grounds, out _, triggers: false)) return i;
            walkedPlaces[i] = from;
        }
        return walkedPlaces.Length;
    }

    // Takes one stride. Returns false and stays before an edge, a wall or a trap.
    static bool TryStep(ref Vector2 from, int side)
    {
        var above = from + new Vector2(side * Stride, 0) + Up * StepHeight;
        if (Physics.LineCast(from + Up * StepHeight, above, grounds, out _, triggers: false)
            || !Physics.RayCast(above, -Up, 2 * StepHeight, grounds, out var ground, triggers: false) || Hurts(ground.Point)) return false;
        from = ground.Point;
        return true;
    }

    // Room between heroes counts first, then nearness to the wished place.
    static float ScoreOf(Vector2 place, int strides)
    {
        float room = HeroSpacing;
        foreach (var other in PlayerNetSpawner.SpawnedPlayers)
            if (other != null && other.GetRigidPosition() - place is var way && MathF.Abs(way.Y) < Height) room = float.Min(room, MathF.Abs(way.X));
        return room - 0.001f * strides;
    }
}
