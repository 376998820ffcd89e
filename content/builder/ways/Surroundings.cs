namespace Brondelix.Content;

/// What heroes meet in a scene: walls and roofs, floors to stand on, and doors, which may open or break.
public sealed class Surroundings
{
    public const float HalfBodyWidth = 1.1f, Height = 7.2f, StepHeight = 1; // units: heroes walk over steps up to `StepHeight` high
    const float EdgeReach = 1.2f;                                      // units beyond the end of a floor at which a hero still touches it
    const float BucketWidth = 8, ProbeSpacing = 0.5f, MaxSlope = 1.2f; // units: width of a section of the lookup table; units between checks; units that a floor may rise for each unit of its length
    const int SolidLayers = 1 << Layers.Ground | 1 << Layers.OnlyPlayerGround;

    /// One edge of something solid.
    readonly record struct Edge(Vector2 From, Vector2 To, bool GivesHold, Collider Door);

    readonly Dictionary<int, List<Edge>> edges = new();
    readonly Dictionary<int, List<Floor>> floorBuckets = new();        // the floors in each section of the level; moving platforms only at their usual stop
    readonly List<(Collider Shape, Rect Bounds)> solids = new();
    readonly List<Rect> dangers = new();
    readonly List<(Rect box, int side)> ledges = new();
    readonly List<(Rect box, int side)> slides = new();                // the side to which heroes can move on a slide; 0: only down

    public List<Floor> Floors { get; } = new();

    /// Springboards that throw heroes upwards.
    public List<BouncingPlatform> Springs { get; } = new();

    /// Reads the open scene, whether it is being played or built.
    public static Surroundings Read()
    {
        var around = new Surroundings();
        var passing = new TemporaryObstacles();
        var movers = new Movers();
        var carrying = new List<Collider>();
        foreach (var cap in Scenes.FindAll<BouncingPlatform>(true))
        {
            around.dangers.Add(cap.bounceTrigger.Get<Collider>().Bounds);           // heroes can't stand on a springboard, so it counts as a place that hurts
            if (cap.Object.ActiveInHierarchy && cap.Transform.Up.Y > 0.9f) around.Springs.Add(cap);
        }
        foreach (var tube in Scenes.FindAll<PostTube>(true)) around.dangers.Add(tube.Mouth);     // no way may lead through a post tube, or it could go round and round for ever
        foreach (var slide in Scenes.FindAll<SlideTrigger>(true))
            around.slides.Add((slide.Get<Collider>().Bounds, slide.alwaysRightForce ? 1 : slide.alwaysLeftForce ? -1 : 0));
        foreach (var collider in Scenes.FindAll<Collider>(true))
        {
            if (collider.Object.Tag == GroundTags.CliffCorner) around.ledges.Add((collider.Bounds, collider.Transform.LocalScale.X < 0 ? 1 : -1));
            if (collider.Object.Layer == Layers.DamageToPlayer && collider.Get<DamageTrigger>() != null && collider.Body == null)
                around.dangers.Add(collider.Bounds);
            if (collider.Object.GetBelow<StopsBeasts>(true) != null) continue;          // a rope that stops beasts, but not heroes
            bool isLoose = collider.Body is { Kind: BodyKind.Dynamic } body && body.Frozen == Freeze.None && collider.Get<UnstablePlatform>() == null
                && !movers.Carries(collider);
            if (collider.IsTrigger || (SolidLayers >> collider.Object.Layer & 1) == 0 || isLoose) continue;
            bool isDoor = passing.MayVanish(collider);
            bool isPlatform = collider.Get<PlatformEffector>() is { oneWay: true };
            if (isDoor && !isPlatform) around.Add(collider, collider);
            else if (!isDoor && !collider.Object.ActiveInHierarchy) continue;
            else carrying.Add(collider);
            if (!isDoor && !isPlatform && !movers.Carries(collider))
            {
                around.solids.Add((collider, collider.Bounds));
                around.Add(collider, null);
            }
        }
        foreach (var collider in carrying)
            foreach (var (stop, away) in movers.StopsOf(collider).Index()) around.AddFloors(collider, away, stop, passing.MayVanish(collider), movers);
        around.Floors.RemoveAll(around.IsRimOfAnother);
        foreach (var floor in around.Floors.Where(floor => floor.Stop == movers.UsualStopOf(floor.Collider))) AddToBuckets(around.floorBuckets, floor, floor.From - EdgeReach, floor.To + EdgeReach);
        return around;
    }

    // Whether a floor is only the rim of another: the top of a thin wall before a ledge, or of a beam right under a bridge.
    // A hero there really stands on the ledge or the bridge.
    bool IsRimOfAnother(Floor rim)
    {
        const float thin = 3;
        float middle = (rim.From + rim.To) / 2;
        return Floors.Exists(each => each != rim && each.From < rim.From + EdgeReach && each.To > rim.To - EdgeReach
            && each.HeightAt(middle) - rim.HeightAt(middle) is > 0.05f and < StepHeight)
            || rim.To - rim.From < thin && Floors.Exists(each => each.To - each.From > thin && each.From < rim.To + EdgeReach && each.To > rim.From - EdgeReach
            && MathF.Abs(each.HeightAt(rim.From) - rim.HeightAt(rim.From)) < StepHeight);
    }

    void Add(Collider collider, Collider door)
    {
        var outline = Outline(collider);
        bool givesHold = collider.Object.Tag != GroundTags.NotWall;
        for (int i = 0; i < outline.Length; i++)
        {
            var edge = new Edge(outline[i], outline[(i + 1) % outline.Length], givesHold, door);
            AddToBuckets(edges, edge, MathF.Min(edge.From.X, edge.To.X), MathF.Max(edge.From.X, edge.To.X));
        }
    }

    static void AddToBuckets<T>(Dictionary<int, List<T>> buckets, T what, float from, float to)
    {
        for (int at = BucketAt(from); at <= BucketAt(to); at++)
        {
            if (!buckets.TryGetValue(at, out var here)) buckets[at] = here = new();
            here.Add(what);
        }
    }

    static int BucketAt(float x) => (int)MathF.Floor(x / BucketWidth);

    // The corners in the world, anticlockwise.
    static Vector2[] Outline(Collider collider)
    {
        Vector2[] corners = collider switch
        {
            PolygonCollider polygon => polygon.points,
            BoxCollider box => [-box.size / 2, new(box.size.X / 2, -box.size.Y / 2), box.size / 2, new(-box.size.X / 2, box.size.Y / 2)],
            _ => null,
        };
        if (corners is null)
        {
            var (min, max) = (collider.Bounds.Min, collider.Bounds.Max);
            return [min, new(max.X, min.Y), max, new(min.X, max.Y)];
        }
        var matrix = collider.Transform.Matrix;
        if (collider.Transform.LocalScale.X == 0) matrix = Matrix4x4.CreateTranslation(collider.Transform.Position);     // a collider that is still folded up has no width yet
        for (int i = 0; i < corners.Length; i++) corners[i] = Vector3.Transform((corners[i] + collider.offset).WithZ(0), matrix).Flat();
        float area = 0;
        for (int i = 0; i < corners.Length; i++) area += Cross(corners[i], corners[(i + 1) % corners.Length]);
        if (area < 0) Array.Reverse(corners);
        return corners;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    // Adds the tops of a collider as floors, cut where nobody can stand.
    void AddFloors(Collider collider, Vector2 away, int stop, bool mayGo, Movers movers)
    {
        var outline = Outline(collider);
        int first = Array.FindIndex(outline, corner => corner.X == outline.Max(each => each.X));
        var top = new List<Vector2>();
        for (int i = 0; i <= outline.Length; i++)
        {
            Vector2 from = outline[(first + i) % outline.Length] + away, to = outline[(first + i + 1) % outline.Length] + away;
            bool isTop = i < outline.Length && to.X < from.X && MathF.Abs(to.Y - from.Y) < MaxSlope * (from.X - to.X);
            if (isTop)
            {
                if (top.Count == 0) top.Add(from);
                top.Add(to);
            }
            else if (top.Count > 0)
            {
                top.Reverse();
                AddStandableParts([.. top], collider, away, stop, mayGo, movers);
                top.Clear();
            }
        }
    }

    void AddStandableParts(Vector2[] top, Collider collider, Vector2 away, int stop, bool mayGo, Movers movers)
    {
        float from = float.NaN, last = 0;
        for (float x = top[0].X; ; x = MathF.Min(x + ProbeSpacing, top[^1].X))
        {
            float y = Floor.HeightOf(top, x);
            bool isFree = IsFree(new(x, y));
            if (isFree && float.IsNaN(from)) from = x;
            bool ends = !isFree || x == top[^1].X;
            if (isFree) last = x;
            if (ends && !float.IsNaN(from))
            {
                if (last - from >= ProbeSpacing)
                    Floors.Add(new(top, from, last, from == top[0].X, last == top[^1].X, collider,
                        collider.Get<PlatformEffector>() is { oneWay: true }, mayGo, movers.Carries(collider) ? collider.Body.Transform : null, away,
                        stop, movers.UsualStopOf(collider) > 0));
                from = float.NaN;
            }
            if (x == top[^1].X) return;
        }
    }

    bool IsFree(Vector2 feet)
    {
        if (HitsSolid(feet, out _, null) || Hurts(feet)) return false;
        var breast = feet + new Vector2(0, Height / 2);
        foreach (var (shape, bounds) in solids)
            if (bounds.Contains(breast) && shape.figure.Contains(breast)) return false;             // bounds still fit: nothing has moved since they were read
        return true;
    }

    /// Whether a hero with his feet there would be inside something solid. Doors let him through, and are added to the list.
    public bool HitsSolid(Vector2 feet, out bool givesHold, List<Collider> doors)
    {
        givesHold = true;
        bool meets = false;
        Vector2 min = new(feet.X - HalfBodyWidth, feet.Y + StepHeight), max = new(feet.X + HalfBodyWidth, feet.Y + Height);
        for (int at = BucketAt(min.X); at <= BucketAt(max.X); at++)
        {
            if (!edges.TryGetValue(at, out var here)) continue;
            foreach (var edge in here)
            {
                if (!Crosses(edge.From, edge.To, min, max)) continue;
                if (edge.Door == null)
                {
                    meets = true;
                    givesHold &= edge.GivesHold;
                }
                else if (doors is not null && !doors.Contains(edge.Door)) doors.Add(edge.Door);
            }
        }
        return meets;
    }

    static bool Crosses(Vector2 from, Vector2 to, Vector2 min, Vector2 max)
    {
        if (MathF.Max(from.X, to.X) <= min.X || MathF.Min(from.X, to.X) >= max.X || MathF.Max(from.Y, to.Y) <= min.Y
            || MathF.Min(from.Y, to.Y) >= max.Y)
            return false;
        var way = to - from;
        float a = Cross(way, min - from), b = Cross(way, max - from), c = Cross(way, new Vector2(min.X, max.Y) - from),
            d = Cross(way, new Vector2(max.X, min.Y) - from);
        return !(a > 0 && b > 0 && c > 0 && d > 0) && !(a < 0 && b < 0 && c < 0 && d < 0);
    }

    /// Whether a slide would carry a hero back.
    public bool SlidesBack(Vector2 from, Vector2 to)
    {
        foreach (var (box, side) in slides)
            if ((box.Contains(from) || box.Contains(to)) && (side == 0 ? to.Y > from.Y + StepHeight : Sign(to.X - from.X) != side)) return true;
        return false;
    }

    public bool Hurts(Vector2 feet)
    {
        foreach (var each in dangers)
            if (each.Overlaps(new(feet.X - HalfBodyWidth, feet.Y, 2 * HalfBodyWidth, Height))) return true;
        return false;
    }

    /// Whether a hero touches a ledge on the side to which he looks.
    public bool IsNearLedge(Vector2 feet, float looks)
    {
        foreach (var (box, side) in ledges)
            if (side == looks && box.Overlaps(new(feet.X - HalfBodyWidth, feet.Y, 2 * HalfBodyWidth, Height))) return true;
        return false;
    }

    /// The floor on which a hero lands while his feet move between these two places.
    public Floor FindLandingFloor(Vector2 before, Vector2 after, Floor dropped, Floor goal)
    {
        Floor highest = IsLanding(before, after, goal) ? goal : null;
        if (!floorBuckets.TryGetValue(BucketAt(after.X), out var near)) return highest;
        foreach (var floor in near)
        {
            if (floor == dropped || after.X < floor.From - EdgeReach || after.X > floor.To + EdgeReach) continue;
            if (IsLanding(before, after, floor) && (highest is null || floor.HeightAt(after.X) > highest.HeightAt(after.X) + 0.1f)) highest = floor;
        }
        return highest;
    }

    static bool IsLanding(Vector2 before, Vector2 after, Floor floor) => after.X > floor.From - EdgeReach && after.X < floor.To + EdgeReach
        && after.Y <= floor.HeightAt(after.X) && before.Y >= floor.HeightAt(before.X) - (floor.IsOneWay ? 0.1f : StepHeight);
}
