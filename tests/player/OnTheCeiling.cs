using Brondelix.Content;
using Pressing = Brondelix.Desktop.Presses;

/// When everything is upside down, the same presses do the same, on the same side of the screen.
public class OnTheCeiling : YardTest
{
    const float LevelGroundAt = 70;                             // units into the station at which the ground is level
    const float Height = 44, Width = 90;                        // units: size of the room

    /// `Presses` lists buttons, each with the seconds at which it is pressed and released. On the ceiling, `CeilingPresses` is used instead if there is one,
    /// because an aimed throw goes where the stick points on screen.
    record Deed(string Name, string Presses, string Thing = null, string CeilingPresses = null);

    record Outcome(float HurtAhead, float HurtBehind, float Way, float High, float Looks, float ThingsWay, float ThingHigh)
    {
        public bool IsLike(Outcome other, float luck) => Looks == other.Looks && Near(HurtAhead, other.HurtAhead, luck) && Near(HurtBehind, other.HurtBehind, luck)
            && Near(Way, other.Way) && Near(High, other.High) && Near(ThingsWay, other.ThingsWay, luck) && Near(ThingHigh, other.ThingHigh, luck);

        static bool Near(float one, float other, float luck = 0) => MathF.Abs(one - other) < 0.5f + 0.03f * MathF.Abs(one) + luck;
    }

    static readonly Deed[] blows =
    [
        new("strikes", "J:0-0.05"),
        new("strikes with the stick held", "D:0-0.6 J:0.02-0.07"),
        new("strikes back", "A:0-0.3 J:0.02-0.07"),
        new("strikes a row", "J:0-0.05 J:0.25-0.3 J:0.5-0.55 J:0.75-0.8"),
        new("strikes up", "W:0-0.3 J:0.1-0.15"),
        new("strikes in a jump", "Space:0-0.2 D:0.1-1 J:0.25-0.3"),
        new("dives", "Space:0-0.25 S:0.2-0.7 J:0.3-0.35"),
        new("dives and steers", "Space:0-0.25 D:0-1 S:0.2-0.7 J:0.3-0.35"),
        new("strikes hard", "K:0-0.8"),
        new("strikes hard back", "A:0-0.1 K:0.05-0.1"),
        new("calls on his power", "I:0-0.05 2"),
        new("calls on it with the stick held", "D:0-1.8 I:0.2-0.25"),
        new("calls on it back", "A:0-0.3 I:0.1-0.15 2"),
        new("calls on it in the air", "Space:0-0.3 I:0.25-0.3 2"),
    ];

    static readonly Deed[] moves =
    [
        new("runs", "A:0-0.7"),
        new("dashes", "LeftShift:0-0.05"),
        new("dashes back", "A:0-0.2 LeftShift:0.1-0.15"),
        new("dashes in the air", "Space:0-0.2 A:0.2-0.4 LeftShift:0.3-0.35"),
        new("jumps", "Space:0-0.4 D:0-0.8"),
        new("jumps twice and glides", "Space:0-0.3 Space:0.5-2 A:0.2-1"),
        new("turns back in a jump", "Space:0-0.4 D:0-0.5 A:0.5-1"),
        new("jumps off a wall", "D:0-1.2 Space:0.3-0.8 Space:1.3-1.6", "wall"),
        new("leaves a wall", "D:0-1.2 Space:0.3-0.8 A:1.3-1.8", "wall"),
        new("throws a crate", "L:0-0.05 J:0.9-0.95 1.5", "crate"),
        new("throws a crate back", "L:0-0.05 A:0.5-1 J:0.9-0.95 1.5", "crate"),
        new("throws a crate up", "L:0-0.05 W:0.5-0.8 J:0.9-0.95 1.5", "crate", "L:0-0.05 S:0.5-0.8 J:0.9-0.95 1.5"),
        new("strikes a crate", "J:0-0.05", "crate"),
        new("strikes an apple", "J:0-0.05", "apple"),
        new("strikes an apple up", "W:0-0.3 J:0.1-0.15", "apple"),
        new("aims a pot", "J:0-0.05 J:0.6-0.65", "pot"),
        new("aims a pot back", "J:0-0.05 W:0.4-0.9 A:0.4-0.9 J:1-1.05", "pot", "J:0-0.05 S:0.4-0.9 A:0.4-0.9 J:1-1.05"),
        new("fans an apple away", "L:0-0.05 O:1.3-1.35", "fan"),
    ];

    readonly List<SceneObject> brought = [];
    Vector2 floor;
    bool isUp;

    float Up => isUp ? -1 : 1;

    SceneObject Bring(SceneObject template, float x, float y)
    {
        var place = floor + new Vector2(x, isUp ? Height - y : y);
        var thing = EngineObject.Copy(template, place.WithZ(0), Angles.PlaneRotation(isUp ? 180 : 0));
        brought.Add(thing);
        return thing;
    }

    SceneObject BringThing(string name)
    {
        if (name == "fan") Bring(Props.Fan(), 1, 0);
        return name switch
        {
            "crate" => Bring(Props.Crate(), 4, Props.Radius),
            "apple" => Bring(Props.Apple(), 4, Props.Radius),
            "fan" => Bring(Props.Apple(), 6, Props.Radius),
            "pot" => Bring(Props.AimedPot(), 4, 4).Transform.Find("Pot").Object,
            "wall" => Bring(Block(4, 30), 10, 15),
            _ => null,
        };
    }

    static SceneObject Block(float width, float height) => SceneBuilding.Place("Block").OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(width, height));

    Custom2DController Foe(float x)
    {
        var dummy = Dummy.Make();
        dummy.Get<HealthManager>().maxLife = 500;
        return Bring(dummy, x, 0.2f).Get<Custom2DController>();
    }

    static float Lost(Custom2DController who) => who.HealthManager.maxLife - who.HealthManager.CurrentLife;

    void GetReady()
    {
        foreach (var each in brought) if (each != null) EngineObject.Destroy(each);
        brought.Clear();
        if (Live.isTransformation) Live.GoOutOfTransformation();
        Until(() => Live.TransformationManager is null or { IsTransformedOrChanging: false } && Is(StateNames.NormalMovement), 5);
        Live.SetPosition((floor + new Vector2(0, isUp ? Height - 0.2f : 0.2f)).WithZ(0));
        Live.RigidB2D.Velocity = Vector2.Zero;
        if (Live.Facing < 0) Live.FlipCharacter(true);
        Live.FightP.CurrentPowerUpRessource = 100;
    }

    Outcome Play(Deed deed)
    {
        GetReady();
        bool withFoes = deed.Thing is null or "pot";
        var (ahead, behind) = (withFoes ? Foe(6) : null, withFoes ? Foe(-6) : null);
        var thing = deed.Thing == null ? ahead.Object : BringThing(deed.Thing);
        GameLoop.RunFor(0.6);
        Dice.Shared.Seed(3);
        var (from, thingsPlace) = (At, PlaceOf(thing));
        var presses = new Pressing();
        float end = presses.Add(isUp && deed.CeilingPresses != null ? deed.CeilingPresses : deed.Presses) + 0.8f;
        Vector2 way = default, thingsWay = default;
        for (float time = 0; time < end; time += Clock.Step)        // one step a frame, or a press on the ceiling might count one step later than a press on the ground
        {
            presses.Play(time);
            GameLoop.RunFrames(1);
            way = Farthest(way, At - from);
            thingsWay = Farthest(thingsWay, PlaceOf(thing) - thingsPlace);
        }
        presses.Play(end + 1);
        return new(ahead == null ? 0 : Lost(ahead), behind == null ? 0 : Lost(behind), way.X, way.Y, Live.Facing, thingsWay.X, thingsWay.Y);
    }

    static Vector2 PlaceOf(SceneObject thing) => thing == null ? default : thing.Transform.Position.Flat();

    // The greatest distance to either side, and the greatest height off the ground.
    Vector2 Farthest(Vector2 far, Vector2 now) => new(MathF.Abs(now.X) > MathF.Abs(far.X) ? now.X : far.X, MathF.Max(far.Y, now.Y * Up));

    static TopsyTurvy Bells()
    {
        static ToggleActivable Toggle() => new SceneObject("Toggle").Add<ToggleActivable>();
        var bells = new SceneObject("Bells").Add<TopsyTurvy>();
        (bells.upsideDownToggle, bells.cooldownToggle, bells.warningToggle, bells.floatingToggle, bells.battleToggle) = (Toggle(), Toggle(), Toggle(), Toggle(), Toggle());
        return bells;
    }

    void TurnOver()
    {
        Bells().Activate();
        GameLoop.RunFor(3);
        isUp = true;
    }

    void EnterRoom(int hero)
    {
        Enter(hero, "Friends", LevelGroundAt);
        foreach (var power in new[] { SkillType.powerUpRasko, SkillType.powerUpYestin, SkillType.powerUpBorrak, SkillType.powerUpPellwin })
            SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(power, 0);
        Live.FightP.CurrentPowerUpRessource = 100;
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
        floor = At;
        EngineObject.Copy(Block(Width, 4), (floor + new Vector2(0, Height + 2)).WithZ(0), Quaternion.Identity);
        foreach (int side in new[] { -1, 1 }) EngineObject.Copy(Block(4, Height), (floor + new Vector2(side * Width / 2, Height / 2)).WithZ(0), Quaternion.Identity);
    }

    [Theory, InlineData(Rasko, true), InlineData(Rasko, false), InlineData(Yestin, false), InlineData(Borrak, false), InlineData(Pellwin, false)]
    public void EveryMoveWorksAsOnTheFloor(int hero, bool withThings)
    {
        EnterRoom(hero);
        var deeds = withThings ? moves : blows;
        var below = deeds.Select(Play).ToArray();
        GetReady();
        TurnOver();
        var above = deeds.Select(Play).ToArray();
        // Rasko's copies tumble at random, so the results on the floor and on the ceiling may differ more.
        Assert.All(deeds.Select((deed, i) => (deed.Name, below: below[i], above: above[i])),
            each => Assert.True(each.below.IsLike(each.above, luck: hero == Rasko && each.Name.StartsWith("calls") ? 9 : 0), $"{each}"));
    }

    [Fact]
    public void APumpkinRollsAndJumpsOnTheCeilingToo()
    {
        EnterRoom(Borrak);
        Tap(KeyCode.I);
        Until(() => Live.isTransformation && Is(StateNames.NormalMovement));
        TurnOver();
        var from = At;
        Press(KeyCode.Space);
        Until(() => At.Y < from.Y - 8, 1);
        Press(KeyCode.D);
        Until(() => At.X > from.X + 8, 1);
    }

    [Fact]
    public void AFriendsBlowRingsNoBellWhileAHeroIsOverADrop()
    {
        EnterRoom(Rasko);
        var bells = Bells();
        var hole = new SceneObject("Over the dark").Add<BoxCollider>();
        (hole.IsTrigger, hole.size, hole.Transform.Position) = (true, new(10), floor.WithZ(0));
        bells.pitZones = [hole];
        foreach (var (ahead, turns) in new[] { (0, false), (15, true) })
        {
            Live.SetPosition((floor + new Vector2(ahead, 0.2f)).WithZ(0));
            GameLoop.RunFor(0.1);
            bells.Activate();
            GameLoop.RunFor(1);
            Assert.Equal(turns, bells.upsideDownToggle.activated);
        }
    }
}
