global using Steps = System.Collections.Generic.IEnumerable<Thumbs.Buttons>;
using Brondelix.Content;
using static Thumbs;

/// A player who looks at the level and presses buttons. A step says frame by frame which buttons are held, and a way is a row of steps:
/// `[bot.Run(40), bot.Light(44), bot.Leap(86, 15)]`. Places are in the coordinates of `LevelPart`.
public sealed class Bot(int player, Thumbs thumbs)
{
    public const double Frame = 1 / 60.0;           // seconds of a frame, as in a game that was started with `--steady`

    const float Close = 1.5f, Reach = 6;        // units: distance at which a goal counts as reached; reach of a blow
    const int Patience = 8;                     // frames against a wall before the bot jumps
    const int JumpFrames = 22;                  // frames that a full jump rises

    public int Player => player;
    public Thumbs Thumbs => thumbs;

    /// Null while the player is beaten.
    public Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers.Find(hero => hero != null && hero.playerIdInputs == player && !hero.IsDead);

    public Vector2 Place => Hero.Is(out var hero) ? PlaceOf(hero) : default;

    bool Stands => Hero.Is(out var hero) && hero.IsGrounded;

    /// Plays all bots at once, each on its own way. A beaten bot presses jump until it is back, and then continues its way.
    /// A bot that went through the exit is done.
    public static void Play(Bot[] team, Func<Bot, Steps[]> way, float seconds, Action eachFrame = null, Action frame = null)
    {
        var steps = team.Select(bot => way(bot).SelectMany((step, index) => step.Select(held => (held, index))).GetEnumerator()).ToArray();
        var isDone = new bool[team.Length];
        for (int number = 0; isDone.Contains(false); number++)
        {
            foreach (var (i, bot) in team.Index())
            {
                isDone[i] |= bot.Hero == null && Scenes.FindFirst<TransitionPoint>().Is(out var exit) && exit.ArrivalCount > 0;
                if (bot.Hero == null && !isDone[i]) bot.Thumbs.Hold(number % 30 < 4 ? Buttons.Jump : Buttons.None);
                else bot.Thumbs.Hold((isDone[i] = isDone[i] || !steps[i].MoveNext()) ? Buttons.None : steps[i].Current.held);
                if (!isDone[i] && number * Frame > seconds) throw new TimeoutException($"Player {bot.Player + 1} is stuck at {bot.Place} in step {steps[i].Current.index}");
            }
            if (frame is null) GameLoop.RunFrame(Frame);
            else frame();
            eachFrame?.Invoke();
        }
    }

    /// Runs to that x, climbs what is in the way, and strikes foes.
    public Steps Run(float x)
    {
        for (int blocked = 0; MathF.Abs(x - Place.X) > Close;)
        {
            if (Foe(within: 9).Is(out var foe))
                foreach (var held in Attack(foe)) yield return held;
            else yield return Toward(x);
            blocked = Hero.Is(out var hero) && hero.WallFront && Foe(within: 9) == null ? blocked + 1 : 0;
            if (blocked < Patience) continue;
            foreach (var held in Hop(x)) yield return held;
            blocked = 0;
        }
    }

    /// Opens a level without the rest of the game. The first hero begins at `x`, on the highest ground below `under`.
    /// Without `under`, he begins on the lowest ground there.
    public static Bot Open(string level, float? x = null, float? under = null, int? hero = null)
    {
        (StandaloneStart.startX, StandaloneStart.startBelow, GlobalParam.GlobalGameParam) = (x, under, null); // null, so that the scene loads everything that the game would have loaded
        if (hero is { } number) PlayerNetSpawner.hardwareController[0].playerprefabIndex = number;
        Scenes.Load(level);
        GameLoop.RunFor(1, Frame);
        return new(0, new());
    }

    /// Opens a level and switches to the given hero. With `at`, sets the hero down there, even in mid-air.
    public static void Begin(string level, Vector2? at = null, float settles = 1.5f, int hero = 0)
    {
        GlobalParam.LoadAll();
        Scenes.Load(level);
        GameLoop.RunFor(1, Frame);
        for (int i = 0; i < hero; i++)
        {
            Input.Keyboard.Press(KeyCode.E);
            GameLoop.RunFor(0.05, Frame);
            Input.Keyboard.Release(KeyCode.E);
            GameLoop.RunFor(1, Frame);
        }
        if (at is { } place) SetDown(place, settles);
    }

    /// Moves the first hero, and the camera with it.
    public static void SetDown(Vector2 place, float settles = 1.5f)
    {
        var there = Brondelix.Content.LevelPart.World(place.X, place.Y + 1);
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(there.WithZ(0));
        PlayerCamera.singleton.SetPosition(there.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(settles, Frame);
    }

    /// Runs right, and climbs over what is in the way, until `isIn` returns true.
    public Steps Enter(Func<bool> isIn)
    {
        bool climbs = false;
        for (int frame = 0; !isIn(); frame++)
        {
            if (Hero.Is(out var hero) && (hero.WallFront || hero.IsGrounded)) climbs = hero.WallFront;
            yield return Buttons.Right | (climbs && frame % 40 < JumpFrames ? Buttons.Jump : Buttons.None);
        }
    }

    /// Jumps there and lands, with a second jump where one isn't enough.
    public Steps Leap(float x, float y)
    {
        bool needsTwo = y - Place.Y > 9 || MathF.Abs(x - Place.X) > 18;
        foreach (var held in Hop(x)) yield return held;
        if (needsTwo)
            foreach (var held in Hop(x)) yield return held;
        while (!Stands) yield return Toward(x);
    }

    /// Jumps twice, and holds the second jump to glide until the hero lands or is over that place.
    public Steps Glide(float x)
    {
        foreach (var held in Hop(x)) yield return held;
        do yield return Toward(x) | Buttons.Jump; while (!Stands && MathF.Abs(x - Place.X) > Close);
        while (!Stands) yield return Toward(x);
    }

    /// Goes to the dark lantern at that x, and strikes until it burns; with a jump, if it hangs high.
    public Steps Light(float x)
    {
        var lantern = Scenes.FindAll<ClipActivable>().Where(each => each.Name == "DarkLantern").MinBy(each => Vector2.Distance(PlaceOf(each), Place with { X = x }));
        while (!lantern.IsActivated)
        {
            foreach (var held in Run(x - 4 * Sign(x - Place.X))) yield return held;
            if (PlaceOf(lantern).Y - Place.Y > 10)
                foreach (var held in Hold(Buttons.Jump, 10)) yield return held;
            if (!lantern.IsActivated)
                foreach (var held in Strike(Toward(x))) yield return held;
        }
    }

    /// Goes for the nearest foe until the fight is over.
    public Steps Fight(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in Foe(within: 60, above: 30).Is(out var foe) ? Attack(foe) : [Buttons.None]) yield return held;
    }

    /// Mounts the nearest beast that waits for a rider. One that still fights is beaten first.
    public Steps Mount()
    {
        while (Hero == null || !Hero.isControlled)
        {
            if (NearestMount() is { } beast)
            {
                if (MathF.Abs(PlaceOf(beast).X - Place.X) > 2) yield return Toward(PlaceOf(beast).X);
                else
                    foreach (var held in Tap(Buttons.Grab, 26)) yield return held;
            }
            else
                foreach (var held in Foe(within: 60).Is(out var foe) ? Attack(foe) : [Buttons.None]) yield return held;
        }
    }

    /// Plays `step`, a part of the bot's way, but stops once the hero is past `end`: the camera may have pulled him along after a friend.
    public Steps UpTo(float end, Steps step)
    {
        foreach (var held in step)
        {
            if (Place.X > end) yield break;
            yield return held;
        }
    }

    public Steps Dismount()
    {
        while (Hero == null || Hero.isControlled)
            foreach (var held in Tap(Buttons.Grab, 40)) yield return held;
    }

    /// Rides to that x, and leaps over obstacles.
    public Steps Ride(float x)
    {
        while (MathF.Abs(x - Place.X) > 3)
            foreach (var held in IsBarred(x) ? Hop(x) : [Toward(x)]) yield return held;
    }

    bool IsBarred(float x) => Stands && Physics.RayCast(Hero.GetPosition().Flat() + new Vector2(0, 2), new(Sign(x - Place.X), 0), 9, LayerMask.Of(Layers.Ground), out _);

    static Custom2DController MountableOrNull(Custom2DController beast) => beast != null && beast.Object.ActiveInHierarchy && beast.Ai2DController.Is(out var body) && body.CanBeCurrentlyControlledByPlayer ? beast : null;

    Custom2DController NearestMount() => PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers.Where(beast => MountableOrNull(beast) != null && MathF.Abs(PlaceOf(beast).X - Place.X) < 40)
        .MinBy(beast => MathF.Abs(PlaceOf(beast).X - Place.X));

    /// Turns to that side, then strikes.
    public static Steps Strike(Buttons toward) => [toward, toward, .. Hold(Buttons.Strike | toward & Buttons.Up, 3), .. Hold(Buttons.None, 9)];

    public static Steps Hold(Buttons held, int frames) => Enumerable.Repeat(held, frames);

    public static Steps Tap(Buttons pressed, int rest) => Hold(pressed, 4).Concat(Hold(Buttons.None, rest));

    public static Steps Until(Func<bool> holds, Buttons held = Buttons.None)
    {
        while (!holds()) yield return held;
    }

    /// The pips that still hang in cobwebs.
    public static IEnumerable<CoinCollectible> PipsInWebs => Scenes.FindAll<CoinCollectible>().Where(static find => find.IsCoin && find.index >= PickupCatalogue.FirstWebPip);

    public static Vector2 PlaceOf(Component thing) => thing.Transform.Position.Flat() - LevelPart.World(0, 0);

    public Buttons Toward(float x) => MathF.Abs(x - Place.X) < Close / 2 ? Buttons.None : x > Place.X ? Buttons.Right : Buttons.Left;

    Steps Hop(float x)
    {
        for (int i = 0; i < JumpFrames + 2; i++) yield return Toward(x) | (i < JumpFrames ? Buttons.Jump : Buttons.None);
    }

    Steps Attack(Custom2DController foe)
    {
        var way = PlaceOf(foe) - Place;
        var toward = way.X > 0 ? Buttons.Right : Buttons.Left;
        if (MathF.Abs(way.X) > Reach) return Hero.WallFront && Hero.GetSpriteDirection() == Sign(way.X) ? Hop(PlaceOf(foe).X) : [toward];
        return way.Y > 5 ? [.. Hold(Buttons.Jump, 12), .. Strike(toward), .. Strike(toward)] : Strike(toward);
    }

    AI2DController Foe(float within, float above = 5) => EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>())
        .Where(foe => !foe.IsDead && foe.Object.ActiveInHierarchy && !foe.IsIn(StateNames.WaitForTrigger) && PlaceOf(foe) - Place is var way && MathF.Abs(way.X) < within && way.Y > -5 && way.Y < above)
        .MinBy(foe => (IsBehindAWall(foe), Vector2.Distance(PlaceOf(foe), Place)));

    // Foes behind a wall are chosen last: they may have been left outside the gates of a fight.
    bool IsBehindAWall(Custom2DController foe)
    {
        float way = PlaceOf(foe).X - Place.X;
        return Physics.RayCast(Hero.GetPosition().Flat() + new Vector2(0, 2), new(Sign(way), 0), MathF.Abs(way), LayerMask.Of(Layers.Ground), out _);
    }
}
