/*
 * Builds one station for each kind of condition, joined to a lamp that stays lit or a flash that
 * marks the moment. When turns a condition into a switch, and Then gives it the light.
 * ShowCondition does this for conditions that watch a reference, such as a beetle, a crate or the
 * heroes. AllHeroes refers to heroes wherever they are, HeroesAround to those inside a zone, and
 * TripWireAt and Ticker also serve other stations of the yard.
 */
using static Tavik.Helpers.TavikMath.FloatConditionType;

namespace Brondelix.Content;

// What a switch can wait for. The conditions that watch spawners are at the spawners' stations.
public sealed partial class LogicYard
{
    Action[] ConditionStations =>
    [
        TripWire, StruckLantern, TeamMiddle, Prompt, StickPrompt, CrateCount, HeroCount, Timer,
        Nearness, LowLife, InSight, InState, InClip, InTheAir, Broken,
    ];

    /// <summary>
    /// Each call places a new object, so a caller may tune its reference without touching another
    /// station's.
    /// </summary>
    static PlayersReference AllHeroes() => Place("Heroes").Add<PlayersReference>();

    /// A lamp that is lit for as long as a condition is met.
    void ShowCondition<T>(float x, EngineObject target, Action<T> set = null) where T : ReferenceSwitchCondition, new() =>
        When(At(typeof(T).Name, x).Add(set).Tuned(c => (c.references, c.triggerOnlyOnce) = ([target], true))).Then(Lamp(x));

    /// The heroes in a zone of this width around a place on the ground.
    static PlayersReference HeroesAround(float x, float width = 30) =>
        Zone("Around", x, 15, width, 30).Add<PlayersReference>(r => (r.onlyInTrigger, r.trigger) = (true, r.Get<Collider>()));

    /// <summary>
    /// A zone 1 wide and 4 high that answers to heroes again and again. A caller that wants a
    /// single use has to add that itself, as OnlyOnce does.
    /// </summary>
    static CollisionSwitchCondition TripWireAt(float x) => Zone("Wire", x, 2, 1, 4)
        .Child("Thistle", o => o.At(0, -2.2f, 0.3f).Scaled(0.3f, 0.3f).Drawn("orchard/plants/dandelion"))
        .Add<CollisionSwitchCondition>(c => (c.options, c.onlyActivateFirstTime) = (CollisionOptions.Heroes, false));

    void TripWire()
    {
        float x = Station(32, "Trip wire", "walk through");
        When(TripWireAt(x + 12)).Then(Flash(x + 12));
    }

    void StruckLantern()
    {
        float x = Station(36, "Dark lantern", "strike it");
        back.Band("things/rope", $"M{X(x + 14)} {Y(60)}V{Y(5.5f)}", 0.25f);
        When(DarkLantern.OnRope(x + 14, 3.2f).IsLit).Then(Lamp(x + 20));
    }

    void TeamMiddle()
    {
        float x = Station(32, "Team", "its middle counts");
        // Tests the middle point of the team, not single heroes: with two heroes at x + 4 and x +
        // 20 the middle is x + 12, on the plate, though neither stands there.
        var plate = Plate(x + 12, width: 10).Tuned(c => c.getCenterOfPlayers = true);
        // The middle rises when heroes jump, so the box is made 16 high to keep hold of it. Its
        // width must stay equal to the plate's 10.
        plate.Object.Tuned<BoxCollider>(c => c.size = new(10, 16));
        When(plate).Then(Lamp(x + 12));
    }

    void Prompt()
    {
        float x = Station(32, "Prompt", "ring the bell");
        When(Bell(x + 12)).Then(Flash(x + 18));
    }

    void StickPrompt()
    {
        float x = Station(32, "Stick", "push up");
        // Tuning comes after Bell has done its own setup, so these values replace the button with
        // an upward push of the stick past half way.
        When(Bell(x + 12).Tuned(c =>
        {
            (c.actionNeeded, c.isAxisInput, c.axisParam.neededValue) = (ActionId.Move_Vertical, true, 0.5f);
            (c.glyphType, c.globalCooldown) = (InputVisual.GlyphEntry.GlyphType.Positive, 1);
        })).Then(Flash(x + 18));
    }

    void CrateCount()
    {
        float x = Station(56, "Count", "crate on the plate");
        Put(Props.Crate(), x + 14, Props.Radius);
        var zone = Zone("Scales", x + 30, 2, 24, 4).Child("Slab", o => o.At(0, -1.75f, 0.3f).Scaled(4, 1).Drawn("switches/plate"));
        // Crates are counted by the Projectile layer, so heroes on the slab do not matter. The
        // zone runs from x + 18 to x + 42 and the crate starts at x + 14, so it has to be moved
        // in.
        When(zone.Add<ObjectCountInZoneSwitchCondition>(c =>
            (c.options.layers, c.conditionType, c.valueToCompare) = (LayerMask.Of(Layers.Projectile), SuperiorOrEquals, 1)))
            .Then(Lamp(x + 30));
    }

    void HeroCount()
    {
        float x = Station(44, "Heroes", "a lamp for each");
        // One zone object carries four conditions, which share its reference to the heroes nearby.
        var near = HeroesAround(x + 18, 24).Object;
        // Lamps stand at x + 9, 15, 21 and 27. Three heroes meet the conditions for 1, 2 and 3, so
        // three lamps are lit. The setup captures count and has to run within its own turn of the
        // loop.
        for (int count = 1; count <= 4; count++)
            When(near.Add<PlayerCountSwitchCondition>(c => (c.conditionType, c.valueNeeded) = (SuperiorOrEquals, count))).Then(Lamp(x + 3 + 6 * count));
    }

    /// <summary>
    /// Both ends of the range are the same, so the interval is steady and not random.
    /// </summary>
    static TimedSwitchCondition Ticker(float x, float seconds) => At("Timer", x).Add<TimedSwitchCondition>(c => c.timer = new(seconds, seconds));

    void Timer()
    {
        float x = Station(32, "Timer", "every second");
        // Silent, as it would otherwise sound every second.
        When(Ticker(x, 1)).Then(Flash(x + 12).Tuned(l => l.sound = ""));
    }

    void Nearness()
    {
        float x = Station(32, "Distance", "near the flower");
        var flower = things.Put("plants/bellflower", X(x + 12), Y(0));
        ShowCondition<DistanceSwitchCondition>(x + 12, AllHeroes(), c => (c.objectsToCheck, c.conditionType, c.valueToCompare) = ([flower], Inferior, 7));
    }

    void LowLife()
    {
        float x = Station(36, "Life", "hurt the beetle");
        var dummy = Put(Dummy.Make(), x + 17);
        // Compares with the full life, read while building, so the first loss of life, however
        // small, lights the lamp.
        ShowCondition<LifePointSwitchCondition>(x + 12, dummy, c => (c.conditionType, c.valueToCompare) = (Inferior, dummy.Get<HealthManager>().maxLife));
    }

    void InSight()
    {
        float x = Station(36, "Visible", "show the apple");
        var apple = At("Apple", x + 20, 8).Drawn("fight/apple");
        When(Plate(x + 12)).Then(Enabler(apple));
        ShowCondition<OnVisibleSwitchCondition>(x + 12, apple);
    }

    void InState()
    {
        float x = Station(32, "State", "strike the air");
        // Heroes further than 15 units from the zone's middle are not watched, so a fight at
        // another station leaves this lamp dark.
        ShowCondition<StateMachineSwitchCondition>(x + 12, HeroesAround(x + 10), c => c.neededState = StateNames.Attack);
    }

    void InClip()
    {
        float x = Station(32, "Clip", "stand still");
        ShowCondition<AnimatorCondition>(x + 12, HeroesAround(x + 14, 16), c => c.stateName = "Idle");
    }

    void InTheAir()
    {
        float x = Station(32, "Parameter", "jump");
        // Waits for the parameter to be false: the lamp is lit while a hero is off the ground.
        ShowCondition<AnimatorParametersSwitchCondition>(x + 12, HeroesAround(x + 10), c => (c.parameterToCompare, c.boolValueToCompare) = ("IsGrounded", false));
    }

    void Broken()
    {
        float x = Station(32, "Broken", "strike the crate");
        // Lies on the layer that receives blows, and its trigger answers to the heroes' fight
        // colliders, so a strike breaks it and a touch does not.
        var crate = Zone("Crate", x + 17, 2, 4, 4).OnLayer(Layers.EnemyDamageReceiver).Drawn("orchard/things/crate")
            .With<Destructible>(d => (d.toSpawnOnDestruct, d.soundOnDestruct) = (FightEffects.Knock, "Crate_Break"))
            .With<DestroyOnCollision>(d =>
                (d.collisionType, d.collisionLayer) = (DestroyOnCollision.CollisionType.Trigger, LayerMask.Of(Layers.PlayerFightCollider)));
        ShowCondition<DestructionSwitchCondition>(x + 12, crate);
    }
}
