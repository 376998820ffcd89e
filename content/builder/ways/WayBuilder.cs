namespace Brondelix.Content;

/// Places the points by which heroes played by the computer find their way, and joins two of them if every hero can get from one to the other.
public sealed class WayBuilder
{
    const float SpotSpacing = 15, EdgeInset = 2.6f;         // units between points; units from a floor's edge to the nearest point: if smaller, a hero who hangs from the edge wouldn't steer to it
    const float MaxDistance = 70, MaxDistanceDown = 130, MaxRise = 24, MaxWallRise = 60, MaxDrop = 70;
    const float MinGoalWidth = 4;                           // units: nobody needs to stand on top of anything narrower
    const float LandingMargin = 0.3f;                       // units beyond a floor's end at which a landing still counts
    const float DetourFactor = 1.25f;                       // a direct way is left out if a detour over other points takes at most this many times as long
    const float Run = 25, FlightCost = 0.4f, Wait = 4;      // units a second; extra seconds for a flight; extra seconds to wait for a moving platform

    /// A place where heroes can stand. On a moving platform, it has a floor for each stop.
    public sealed record Spot(Vector2 Place, Floor[] Floors);

    public sealed record Way(int From, int To, Floor Start, Floor End, int Jumps, bool IsWalk, float Seconds, Collider[] Doors, BouncingPlatform Spring = null)
    {
        /// Whether nothing can ever block the way. Only a detour that nothing can block makes such a way unnecessary.
        public bool IsAlwaysOpen { get; } = Doors.Length == 0 && Start.Platform == null && End.Platform == null && !Start.MayVanish && !End.MayVanish;
    }

    readonly JumpSimulator[] flights;
    readonly List<Way>[] ways;

    public Surroundings Surroundings { get; } = Surroundings.Read();
    public List<Spot> Spots { get; } = new();
    public IEnumerable<Way> Ways => ways.SelectMany(each => each);

    public WayBuilder(params string[] heroes)
    {
        flights = [.. heroes.Select(name => new JumpSimulator(Surroundings, Hero.Body(name).Get<PlayerControllerCustom>()))];
        var walks = new List<Way>();
        foreach (var floor in Surroundings.Floors.Where(each => each.Platform == null)) AddSpots(floor, walks);
        foreach (var stops in Surroundings.Floors.Where(each => each.Platform != null && (!each.MovesOnce || each.Stop > 0)).GroupBy(each => each.Collider))
            Spots.Add(new(Middle(stops.First()) - stops.First().PlatformOffset, [.. stops]));
        ways = [.. Spots.Select(_ => new List<Way>())];
        foreach (var walk in walks) ways[walk.From].Add(walk);
    }

    static Vector2 Middle(Floor floor) => At(floor, (floor.From + floor.To) / 2);

    static Vector2 At(Floor floor, float x) => new(x, floor.HeightAt(x));

    void AddSpots(Floor floor, List<Way> walks)
    {
        float from = floor.From + EdgeInset, to = floor.To - EdgeInset;
        if (to - from < 4) from = to = (floor.From + floor.To) / 2;
        int count = (int)MathF.Ceiling((to - from) / SpotSpacing);
        for (int i = 0; i <= count; i++)
        {
            int here = Spots.Count;
            Spots.Add(new(At(floor, count == 0 ? from : from + (to - from) * i / count), [floor]));
            if (i == 0) continue;
            float seconds = (to - from) / count / Run;
            var doors = new List<Collider>();
            for (float x = Spots[here - 1].Place.X; x < Spots[here].Place.X; x++) Surroundings.HitsSolid(At(floor, x), out _, doors);
            foreach (var (start, end) in new[] { (here - 1, here), (here, here - 1) })
                if (!Surroundings.SlidesBack(Spots[start].Place, Spots[end].Place)) walks.Add(new(start, end, floor, floor, 0, true, seconds, [.. doors]));
        }
    }

    /// Joins all points, short ways first. A way is left out if others are nearly as fast.
    public void ConnectSpots()
    {
        var near = new TravelTimes(ways);
        foreach (var (from, to, start, end) in Candidates().OrderBy(each => MinSeconds(each.start, each.end, each.from, each.to)))
        {
            bool IsNeeded(float seconds, bool firmOnes) => near.Seconds(from, to, DetourFactor * seconds, firmOnes) > DetourFactor * seconds;

            bool stays = start.Platform == null && end.Platform == null;
            if (IsNeeded(MinSeconds(start, end, from, to) + FlightCost, stays) && FindWay(from, to, start, end) is { } way && IsNeeded(way.Seconds, way.IsAlwaysOpen))
                ways[from].Add(way);
        }
        foreach (var way in Surroundings.Springs.SelectMany(SpringWays).OrderBy(each => each.Seconds).ToArray())
            if (near.Seconds(way.From, way.To, DetourFactor * way.Seconds, way.IsAlwaysOpen) > DetourFactor * way.Seconds) ways[way.From].Add(way);
    }

    /// The ways by which a springboard throws heroes who run onto it from the floor around it.
    IEnumerable<Way> SpringWays(BouncingPlatform spring)
    {
        const float runUp = 22, highest = 75, aside = 50;       // units: how far from the springboard heroes start at most; how far up and to the side it throws them at most
        var skin = spring.bounceTrigger.Get<Collider>().Bounds;
        var top = new Vector2(spring.Transform.Position.X, skin.Max.Y + 0.1f);
        int[] starts = [.. new[] { -1, 1 }.Select(side => Spots.Index()
            .Where(spot => spot.Item.Floors[0] is { Platform: null } floor
                && MathF.Abs(spot.Item.Place.Y - spring.Transform.Position.Y) < Surroundings.StepHeight
                && (spot.Item.Place.X - top.X) * side is > 0 and < runUp)
            .OrderBy(spot => MathF.Abs(spot.Item.Place.X - top.X)).Select(spot => spot.Index).DefaultIfEmpty(-1).First()).Where(each => each >= 0)];
        if (starts.Length == 0) yield break;
        for (int to = 0; to < Spots.Count; to++)
        {
            var end = Spots[to].Floors[0];
            var way = Spots[to].Place - top;
            if (end.Platform != null || way.Y < Surroundings.Height || way.Y > highest || MathF.Abs(way.X) > aside) continue;
            float slowest = 0;
            var doors = new List<Collider>();
            if (!flights.All(flight =>
            {
                var landed = flight.FindLanding(end, top, end, Spots[to].Place, 0, doors, out float seconds, isThrown: true);
                slowest = MathF.Max(slowest, seconds);
                return landed == end;
            })) continue;
            foreach (int from in starts)
                yield return new(from, to, Spots[from].Floors[0], end, 0, false, slowest + FlightCost + MathF.Abs(Spots[from].Place.X - top.X) / Run,
                    [.. doors], spring);
        }
    }

    float MinSeconds(Floor start, Floor end, int from, int to)
    {
        var way = Spots[to].Place + end.PlatformOffset - Spots[from].Place - start.PlatformOffset;
        return MathF.Max(MathF.Abs(way.X) / Run, MathF.Abs(way.Y) / 40);
    }

    /// All pairs of points that might be joined, each with a floor at either end.
    public IEnumerable<(int from, int to, Floor start, Floor end)> Candidates()
    {
        for (int a = 0; a < Spots.Count; a++)
            for (int b = 0; b < Spots.Count; b++)
                foreach (var start in Spots[a].Floors)
                    foreach (var end in Spots[b].Floors)
                    {
                        if (Surroundings.SlidesBack(Spots[a].Place, Spots[b].Place) || start == end || start.Collider == end.Collider
                            && start.Platform != null)
                            continue;
                        var way = Spots[b].Place + end.PlatformOffset - Spots[a].Place - start.PlatformOffset;
                        float far = MathF.Abs(way.X);
                        if (way.Y >= -MaxDrop && way.Y <= (far < 20 ? MaxWallRise : MaxRise) && far <= (way.Y < -20 ? MaxDistanceDown : MaxDistance)) yield return (a, b, start, end);
                    }
    }

    /// Returns a direct way between two points, or null if a hero can't make it. Its time is that of the slowest hero.
    public Way FindWay(int from, int to, Floor start, Floor end)
    {
        for (int jumps = 0; jumps <= 2; jumps++)
        {
            float slowest = 0;
            var doors = new List<Collider>();
            if (!flights.All(flight =>
            {
                var landed = flight.FindLanding(start, Spots[from].Place + start.PlatformOffset, end, Spots[to].Place + end.PlatformOffset, jumps, doors, out float seconds);
                slowest = MathF.Max(slowest, seconds);
                return landed == end && IsOnFloor(flight.End.X, end);
            })) continue;
            return new(from, to, start, end, jumps, false, slowest + FlightCost + (start.Platform != null || end.Platform != null ? Wait : 0), [.. doors]);
        }
        return null;
    }

    // Whether heroes can jump without stopping their run first. The jump must reach its goal at half speed and at full speed.
    bool WorksWhileRunning(Way way)
    {
        const float tooEarly = 1.2f;                        // units: a running hero may take off this far before the planned point, because he jumps as soon as he is near it
        if (way.IsWalk || way.Spring != null || way.Start.Platform != null || way.End.Platform != null) return false;
        Vector2 start = Spots[way.From].Place, end = Spots[way.To].Place;
        float x = start.X - tooEarly * Sign(end.X - start.X);
        if (x < way.Start.From || x > way.Start.To) return false;
        var doors = new List<Collider>();
        return flights.All(flight =>
            new[] { 0.5f, 1 }.All(runUp => flight.FindLanding(way.Start, At(way.Start, x), way.End, end, way.Jumps, doors, out _, runUp: runUp) == way.End
                && IsOnFloor(flight.End.X, way.End)))
            && doors.TrueForAll(way.Doors.Contains);
    }

    static bool IsOnFloor(float x, Floor floor) => (!floor.OpenEnds.Left || x >= floor.From - LandingMargin) && (!floor.OpenEnds.Right || x <= floor.To + LandingMargin);

    /// Finds the floors that can't be reached from any of the starts, even with all gates open. Returns one place on each of these floors.
    public IEnumerable<Vector2> Unreached(IEnumerable<Vector2> starts)
    {
        var reached = new bool[Spots.Count];
        var next = new Stack<int>(starts.Select(start => Spots.Index().MinBy(spot => Vector2.Distance(spot.Item.Place, start)).Index));
        while (next.TryPop(out int at))
        {
            if (reached[at]) continue;
            reached[at] = true;
            foreach (var way in ways[at]) next.Push(way.To);
        }
        return Spots.Where((spot, i) => !reached[i] && spot.Floors[0].To - spot.Floors[0].From > MinGoalWidth).DistinctBy(spot => spot.Floors[0])
            .Select(spot => spot.Place);
    }

    /// Puts the points and ways into the scene, for the game.
    public void AddToScene()
    {
        var graph = new SceneObject("Ways").Tagged(IAGraph.GraphTag).With<IAGraph>().Add<Graph2D>();
        foreach (var spot in Spots)
        {
            var deck = spot.Floors[0].Platform;
            graph.AddPoint(spot.Place);
            if (deck != null) graph.points[^1].data = new IAGraph.IAGraphPointData { toFollow = deck, placeOnDeck = spot.Place - spot.Floors[0].PlatformPlace };
        }
        foreach (var way in Ways)
        {
            var floor = way.Start.Platform != null ? way.Start : way.End;
            graph.AddWay(new()
            {
                from = way.From,
                to = way.To,
                seconds = way.Seconds,
                jumps = (byte)way.Jumps,
                spring = way.Spring == null ? null : way.Spring.Transform,
                isWalk = way.IsWalk,
                allowsRunningLeap = WorksWhileRunning(way),
                shutWhileOn = way.Doors,
                shutWhileOff = [.. new[] { way.Start, way.End }.Where(each => each.MayVanish).Select(each => each.Collider)],
                deck = floor.Platform,
                stop = floor.PlatformPlace + floor.PlatformOffset,
                deckReturns = floor.Platform != null && !floor.MovesOnce,
            });
        }
    }

    /// Finds how long it takes to get somewhere by the ways found so far.
    sealed class TravelTimes(List<Way>[] ways)
    {
        readonly float[] time = new float[ways.Length];
        readonly PriorityQueue<int, float> frontier = new();

        public float Seconds(int from, int to, float most, bool firmOnes)
        {
            Array.Fill(time, float.PositiveInfinity);
            frontier.Clear();
            time[from] = 0;
            frontier.Enqueue(from, 0);
            while (frontier.TryDequeue(out int at, out float sofar))
            {
                if (at == to || sofar > most) return sofar;
                if (sofar > time[at]) continue;
                foreach (var way in ways[at])
                    if ((way.IsAlwaysOpen || !firmOnes) && sofar + way.Seconds < time[way.To]) frontier.Enqueue(way.To, time[way.To] = sofar + way.Seconds);
            }
            return float.PositiveInfinity;
        }
    }
}
