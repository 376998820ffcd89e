/// Quickly finds the way to take from one point towards any other.
public sealed class WayMap
{
    const byte Nowhere = 255;                       // so a point has at most 255 ways

    struct Spot
    {
        public Vector2 place;
        public Transform carrier;                   // the platform that carries the point, or null
        public Vector2 placeOnDeck;                 // the point's place on that platform
        public int firstWay;

        public readonly Vector2 Place => carrier == null ? place : carrier.Position.Flat() + placeOnDeck;
    }

    readonly Spot[] spots;
    Way[] ways;                                     // sorted by where they begin
    readonly Collider[] gates;                      // everything that can stand in a way and block it
    int[] waysTo, firstWayTo;                       // ways sorted by the point where they end; index of the first one for each point
    readonly byte[][] next;                         // by target: the way to take from each point
    readonly bool[] hasComputedWaysTo;              // by target: whether `next` was worked out since the last gate opened or closed
    readonly float[] time;
    readonly PriorityQueue<int, float> queue = new();

    public int Count => spots.Length;
    public ReadOnlySpan<Way> Ways => ways;

    public WayMap(Graph2D graph)
    {
        ways = [.. graph.AllWays().OrderBy(way => way.from)];
        gates = [.. ways.SelectMany(static way => way.shutWhileOn).Distinct()];
        (spots, next) = (new Spot[graph.points.Count], [.. graph.points.Select(_ => new byte[graph.points.Count])]);
        (hasComputedWaysTo, time) = (new bool[spots.Length], new float[spots.Length]);
        for (int i = 0; i < spots.Length; i++)
        {
            spots[i] = new() { place = graph.Transform.PointToWorld(graph.points[i].localPosition.WithZ(0)).Flat() };
            if (graph.points[i].data is IAGraph.IAGraphPointData { toFollow: var deck, placeOnDeck: var aside } && deck != null) (spots[i].carrier, spots[i].placeOnDeck) = (deck, aside);
        }
        IndexWays();
        Refresh();
    }

    void IndexWays()
    {
        for (int i = 0, way = 0; i < spots.Length; i++)
        {
            spots[i].firstWay = way;
            while (way < ways.Length && ways[way].from == i) way++;
        }
        waysTo = [.. Enumerable.Range(0, ways.Length).OrderBy(way => ways[way].to)];
        firstWayTo = new int[spots.Length + 1];
        foreach (var way in ways) firstWayTo[way.to + 1]++;
        for (int i = 0; i < spots.Length; i++) firstWayTo[i + 1] += firstWayTo[i];
        queue.EnsureCapacity(ways.Length + 1);
    }

    /// Adds a way that a player has just found.
    public void AddWay(Way way)
    {
        ways = [.. ways.Append(way).OrderBy(static each => each.from)];
        IndexWays();
        Array.Clear(hasComputedWaysTo);
    }

    public Vector2 PlaceOf(int point) => spots[point].Place;

    /// Returns the way to take from one point towards another. Null if there is none, or if both are the same point.
    public Way NextWay(int from, int to)
    {
        if (!hasComputedWaysTo[to]) ComputeWaysTo(to);
        return next[to][from] is var way && way == Nowhere ? null : ways[spots[from].firstWay + way];
    }

    /// A hero has failed on this way: count it as slower, so that others may be preferred.
    public void ReportFailure(Way way)
    {
        const float costs = 3;                      // seconds
        way.seconds += costs;
        way.failures++;
        Array.Clear(hasComputedWaysTo);
    }

    /// Checks gates, boughs and platforms. A few times a second is enough.
    public void Refresh()
    {
        bool changed = false;
        foreach (var way in ways)
        {
            bool isShut = !way.IsOpen;
            changed |= isShut != way.isShut;
            way.isShut = isShut;
        }
        if (changed) Array.Clear(hasComputedWaysTo); // worked out again when needed
    }

    // Searches backwards from the target, nearest points first.
    void ComputeWaysTo(int target)
    {
        var found = next[target];
        Array.Fill(found, Nowhere);
        Array.Fill(time, float.PositiveInfinity);
        time[target] = 0;
        queue.Clear();
        queue.Enqueue(target, 0);
        while (queue.TryDequeue(out int at, out float sofar))
        {
            if (sofar > time[at]) continue;
            for (int i = firstWayTo[at]; i < firstWayTo[at + 1]; i++)
            {
                var way = ways[waysTo[i]];
                float longer = sofar + way.seconds;
                if (way.isShut || longer >= time[way.from]) continue;
                time[way.from] = longer;
                found[way.from] = (byte)(waysTo[i] - spots[way.from].firstWay);
                queue.Enqueue(way.from, longer);
            }
        }
        hasComputedWaysTo[target] = true;
    }

    /// Returns the points where the way between two places begins and ends.
    /// If no way connects the nearest ones, other points on the same floors are tried.
    public (int Here, int There) FindEnds(Vector2 from, Vector2 to)
    {
        int here = ClosestInReach(from), there = ClosestInReach(to);
        if (here == there || NextWay(here, there) is not null) return (here, there);
        if (FindNearbyPoint(to, here, leadsThere: false) is >= 0 and var nearGoal) return (here, nearGoal);
        return FindNearbyPoint(from, there, leadsThere: true) is >= 0 and var nearMe ? (nearMe, there) : (here, there);
    }

    // Returns the nearest point that isn't behind a closed gate.
    int ClosestInReach(Vector2 place)
    {
        int closest = ClosestTo(place);
        if (!IsWalledOff(place, closest)) return closest;
        int other = -1;
        for (int i = 0; i < spots.Length; i++)
            if (IsOnFloorOf(place, i, other) && !IsWalledOff(place, i)) other = i;
        return other >= 0 ? other : closest;
    }

    bool IsWalledOff(Vector2 place, int point)
    {
        const float head = 3;                       // units above the feet
        float x = spots[point].Place.X;
        foreach (var gate in gates)
        {
            if (gate == null || !gate.IsOnAndActive) continue;
            var (min, max) = (gate.Bounds.Min, gate.Bounds.Max);
            if (min.Y < place.Y + head && max.Y > place.Y && MathF.Max(min.X, MathF.Min(place.X, x)) < MathF.Min(max.X, MathF.Max(place.X, x))) return true;
        }
        return false;
    }

    /// Returns the way to take first. Null if there is none, or if both places belong to the same point.
    public Way NextWay(Vector2 from, Vector2 to)
    {
        var (here, there) = FindEnds(from, to);
        return NextWay(here, there);
    }

    public bool HasWay(Vector2 from, Vector2 to) => FindEnds(from, to) is var (here, there) && (here == there || NextWay(here, there) is not null);

    // Finds the nearest point on the same floor. A way must lead from that point to `other`, or from `other` to that point if `leadsThere` is false.
    // Returns -1 if there is none.
    int FindNearbyPoint(Vector2 place, int other, bool leadsThere)
    {
        int closest = -1;
        for (int i = 0; i < spots.Length; i++)
            if (IsOnFloorOf(place, i, closest) && (i == other || (leadsThere ? NextWay(i, other) : NextWay(other, i)) is not null)) closest = i;
        return closest;
    }

    // Whether the point is on the floor of this place and nearer than the best one so far.
    bool IsOnFloorOf(Vector2 place, int point, int best)
    {
        const float reach = 20, step = 4;
        var away = Vector2.Abs(spots[point].Place - place);
        return away.X <= reach && away.Y <= step && (best < 0 || away.X < MathF.Abs(spots[best].Place.X - place.X));
    }

    /// Returns the point nearest to `place`. Height counts more than distance to the side, so a point on the same floor is usually chosen.
    public int ClosestTo(Vector2 place)
    {
        const float steep = 4;
        int closest = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; i < spots.Length; i++)
        {
            var away = spots[i].Place - place;
            float far = away.X * away.X + steep * steep * away.Y * away.Y;
            if (far < least) (closest, least) = (i, far);
        }
        return closest;
    }
}
