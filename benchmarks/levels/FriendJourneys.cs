/*
 * Measures how well the friend AI finds its way through a scene. `Measure` loads the scene, clears
 * away what would disturb the count, opens the ways, and draws journeys between places that the
 * way map connects. `Run` then hands these journeys to a group of heroes, who each take a new one
 * when the last is over, and `StartJourney` and `TryEndJourney` keep the record in the `Journey`
 * itself. Fixed seeds make the draw repeatable.
 */
using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Heroes played by the computer go from one random place of a level to another, forty at a time: how many arrive, and where the others end.
/// Gates stand open, ferries turn every eight seconds, and foes are about.
public static class FriendJourneys
{
    const int Count = 1000, HeroesAtOnce = 40, ListedCount = 12;
    const float SettlingTime = 0.4f, ExtraTime = 15, FerryInterval = 8; // seconds before an arrival counts; seconds allowed beyond twice the planned time; seconds until the ferries turn back
    const float ArrivalDistance = 3, ExpectedSpeed = 20;                // units; units a second

    sealed class Journey
    {
        public Vector2 From, To, LastPlace;
        public bool HasArrived, WasHurtAgain, HasDied;
        /// <summary>
        /// `HurtAt` starts far in the past, so that a first hurt never looks like a second one.
        /// </summary>
        public float Seconds, PlannedSeconds, HurtAt = -100;
    }

    public static void Orchard() => Measure("Orchard");
    public static void FightYard() => Measure("FightYard");
    public static void EnemyPens() => Measure("EnemyPens");
    public static void GalleryOfThings() => Measure("GalleryOfThings");
    public static void LogicYard() => Measure("SC1-LogicYard");
    public static void StoryYard() => Measure("StoryYard");
    public static void Roster() => Measure("Roster");
    public static void BossYard() => Measure("BossYard");
    public static void ScoreYard() => Measure("ScoreYard");
    public static void CameraTrail() => Measure("CameraTrail");
    public static void ScriptGallery() => Measure("ScriptGallery");
    public static void Cinema() => Measure("Cinema");
    public static void GroundWalk() => Measure("GroundWalk");

    static void Measure(string scene)
    {
        Dice.Shared.Seed(1);
        GlobalParam.GlobalGameParam = null;
        Scenes.Load(scene);
        GameLoop.RunFor(1);
        Vector2 start = CheckPoint.GetLastCheckPoint().Transform.Position.Flat();
        PlayerNetSpawner.MyInstance.Enabled = false;                // or it would remove the heroes that this benchmark creates
        foreach (var hero in Scenes.FindAll<PlayerControllerCustom>()) hero.Object.Active = false;
        foreach (var guide in Scenes.FindAll<YardGuide>()) guide.Enabled = false;
        foreach (var post in Scenes.FindAll<HauntedPost>()) post.Enabled = false;
        foreach (var plate in Scenes.FindAll<BerryPlate>()) EngineObject.Destroy(plate);       // these turn heroes into children, who have another body than the one being watched
        PlayerNetSpawner.TakeOutOfPlay(PlayerNetSpawner.SpawnedPlayers[0]);
        var graph = Scenes.FindFirst<Graph2D>();
        PlayerCamera.singleton.SetPosition(new(0, 10_000, -50));     // far away, because friends stop for each foe on screen
        // Comes before `map.Refresh`, with three seconds between for swings to come down, so that
        // the map is refreshed with the ways already open.
        Open(graph);
        GameLoop.RunFor(3);

        var map = graph.Map;
        map.Refresh();
        int first = map.ClosestTo(start);
        // `NextWay` gives null from a point to itself as well as where no way leads on, so the
        // first point needs its own test.
        int[] reached = [.. Enumerable.Range(0, map.Count).Where(i => i == first || map.NextWay(first, i) is not null)];
        Console.WriteLine($"  {map.Count} points, {map.Ways.Length} ways; heroes get to {reached.Length} points");
        // Leaves out points that have something to follow as starts and goals; heroes may still
        // pass through them.
        var places = reached.Where(i => graph.points[i].data is not IAGraph.IAGraphPointData { toFollow: not null }).ToArray();
        var chance = new Random(1);
        // Draws up to 10,000 pairs but stops at the first 1000 that a way connects. The draws are
        // lazy and share `chance`, so a change to `Somewhere` changes all the journeys after it.
        Journey[] journeys = [.. Enumerable.Range(0, 10 * Count).Select(_ => new Journey { From = Somewhere(), To = Somewhere() }).Where(each => map.HasWay(each.From, each.To)).Take(Count)];
        Run(journeys, map, [.. Enumerable.Range(0, HeroesAtOnce).Select(i => PrefabPool.Instantiate(Hero.Of(Cast.Heroes[i % Cast.Heroes.Length]), start.WithZ(0), Quaternion.Identity).Get<PlayerControllerCustom>())]);
        Console.WriteLine($"  {journeys.Count(each => each.HasArrived) * 100.0 / Count:0.0} of 100 arrive, after {journeys.Average(each => each.Seconds):0.0} s where {journeys.Average(each => each.PlannedSeconds):0.0} were planned; "
            + $"hurt twice in a row: {journeys.Count(each => each.WasHurtAgain)}, beaten: {journeys.Count(each => each.HasDied)}");
        // Groups failures by the nearest multiple of 10 on both axes, so ends at X 47 and 52 both
        // fall to 50. The place, start and goal printed are those of the first journey in the
        // group.
        foreach (var stuck in journeys.Where(each => !each.HasArrived).GroupBy(each => FormatPlace(10 * new Vector2(MathF.Round(each.LastPlace.X / 10), MathF.Round(each.LastPlace.Y / 10)))).OrderByDescending(each => each.Count()).Take(ListedCount))
            Console.WriteLine($"    {stuck.Count()} end near {FormatPlace(stuck.First().LastPlace)}{StationAt(stuck.First().LastPlace)}; one came from {FormatPlace(stuck.First().From)} and was going to {FormatPlace(stuck.First().To)}");

        // Returns a random point of the map, or a place between it and a neighbour that can be reached on foot.
        Vector2 Somewhere()
        {
            // A point without a way on foot is returned as it is. Otherwise the result lies on the
            // straight line to a random neighbour, at a random share of the distance.
            int at = places[chance.Next(places.Length)];
            int[] beside = [.. graph.AllWays().Where(way => way.from == at && way.isWalk).Select(way => way.to)];
            return beside.Length == 0 ? map.PlaceOf(at) : Blend(map.PlaceOf(at), map.PlaceOf(beside[chance.Next(beside.Length)]), chance.NextSingle());
        }
    }

    // Opens gates and walls, unfolds boughs that wait for something, and lets down swings.
    static void Open(Graph2D graph)
    {
        foreach (var way in graph.ways)
        {
            // A way is shut while any of these is on, so all are turned off; those in
            // `shutWhileOff` need the opposite.
            foreach (var door in way.shutWhileOn) door.Enabled = false;
            foreach (var bough in way.shutWhileOff)
            {
                if (bough.Transform.LocalScale.X == 0) bough.Transform.LocalScale = Vector3.One;
                // Goes up through all the parents, because an object stays inactive in the
                // hierarchy while one above it is inactive.
                for (var at = bough.Transform; at != null; at = at.Parent) at.Object.Active = true;
            }
        }
        foreach (var lowering in Scenes.FindAll<MovingObjectActivable>()) lowering.Activate();
    }

    static void Run(Journey[] journeys, WayMap map, PlayerControllerCustom[] heroes)
    {
        GameLoop.RunFrames(2);
        foreach (var hero in heroes)
        {
            // The type has to be set before `InitAI`, which starts the AI for this hero.
            hero.playerAI = hero.Get<PlayerIA>();
            hero.playerAI.type = PlayerIA.IAType.Friend;
            hero.playerAI.InitAI(hero);
        }
        var ferries = Scenes.FindAll<PlatformMoverActivable>();
        var jobs = new Journey[heroes.Length];
        int next = 0, done = 0;
        // `next` counts journeys handed out and `done` those that are over. The loop waits for
        // `done`, so the last journeys are played to their end while heroes without a job idle.
        for (int frame = 0; done < journeys.Length; frame++)
        {
            // Turns the ferries at frame 0 and then once in each interval: they are activated at 0
            // s, deactivated at 8 s, activated at 16 s, and so on.
            if (frame % (int)(FerryInterval / Clock.Step) == 0)
                foreach (var ferry in ferries)
                    if (frame / (int)(FerryInterval / Clock.Step) % 2 == 0) ferry.Activate();
                    else ferry.Deactivate();
            foreach (var (i, hero) in heroes.Index())
            {
                // A death ends the journey in one frame, and the hero is revived here in the next,
                // before `StartJourney` gives out a new one.
                if (hero.IsDead) hero.Resurect();
                if (jobs[i] is null && next < journeys.Length) StartJourney(jobs[i] = journeys[next++], hero, map);
                if (jobs[i] is not { } job || !TryEndJourney(job, hero)) continue;
                jobs[i] = null;
                done++;
            }
            GameLoop.RunFrames(1);
        }
    }

    static void StartJourney(Journey job, PlayerControllerCustom hero, WayMap map)
    {
        // Follows the map from the point nearest the start to the one nearest the goal and adds up
        // the seconds of each way. The loop ends when `NextWay` gives null, at the goal or where
        // the map leads no further.
        for (int at = map.ClosestTo(job.From), to = map.ClosestTo(job.To); map.NextWay(at, to) is { } way; at = way.to) job.PlannedSeconds += way.seconds;
        job.PlannedSeconds = MathF.Max(job.PlannedSeconds, Vector2.Distance(job.From, job.To) / ExpectedSpeed); // if a fallen bough blocks the way, the sum above is 0
        hero.HealthManager.CurrentLife = 100;
        // Without this, the hero would bring the speed of the last journey into the new one.
        hero.RigidB2D.Velocity = default;
        hero.SetPosition((job.From + new Vector2(0, 0.3f)).WithZ(0));
        hero.playerAI.InitAI(hero);
        hero.playerAI.MeetingPoint = job.To;
    }

    // Returns whether the journey is over.
    static bool TryEndJourney(Journey job, PlayerControllerCustom hero)
    {
        job.Seconds += Clock.Step;
        job.LastPlace = hero.GetRigidPosition();
        hero.playerAI.MeetingPoint = job.To;
        // Life is filled up after each hurt, so anything below 100 means a new one. Only a single
        // blow that takes all of it can beat a hero.
        if (hero.HealthManager.CurrentLife < 100 && !hero.IsDead)
        {
            // Hurts at 2 s and 5 s are 3 s apart and count as twice in a row; at 2 s and 2.4 s
            // they don't, nor at 2 s and 11 s. The gap is measured from the latest hurt, not the
            // first.
            job.WasHurtAgain |= job.Seconds - job.HurtAt is > 0.5f and < 8;
            (job.HurtAt, hero.HealthManager.CurrentLife) = (job.Seconds, 100);
        }
        var left = Vector2.Abs(job.To - job.LastPlace);
        job.HasDied = hero.IsDead;
        // Near means within 3 units on each axis, and the hero must stand on the ground, so flying
        // past the goal doesn't count. The settling time keeps a journey with a very near goal
        // from ending at once.
        job.HasArrived = job.Seconds > SettlingTime && hero.IsGrounded && left.X < ArrivalDistance && left.Y < ArrivalDistance;
        // A journey planned for 3 s may last 21 s, which is twice the plan and 15 s more.
        return job.HasArrived || job.Seconds > 2 * job.PlannedSeconds + ExtraTime || hero.IsDead;
    }

    /// <summary>
    /// Takes the last station that lies less than 6 units to the right of the place, or anywhere to
    /// its left. This relies on stations being sorted by X and on `names` having the same order.
    /// With stations at 0, 50 and 100, a place at 46 belongs to the second. Without a guide or such
    /// a station, the text is empty.
    /// </summary>
    static string StationAt(Vector2 place) => Scenes.FindFirst<YardGuide>().Is(out var guide) && Array.FindLastIndex(guide.stations, each => each.X < place.X + 6) is >= 0 and var at ? $" ({guide.names[at]})" : "";

    /// <summary>
    /// Gives whole units counted from the level's own origin, not from the world's.
    /// </summary>
    static string FormatPlace(Vector2 place) => $"({place.X - LevelPart.World(0, 0).X:0}, {place.Y - LevelPart.World(0, 0).Y:0})";
}
