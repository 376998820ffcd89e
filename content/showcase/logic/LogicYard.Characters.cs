/*
 * Builds the stations where a bell, plate or trip wire changes something about heroes or enemies,
 * such as their inputs, life, gravity, state or temper. Most methods follow one path: BellStation
 * or PlateStation claims the stretch and hands out a switch, ActivableFor wraps the target in an
 * activable, and Then joins the two. The x that those helpers return lies 20 past the station's
 * start, so the bell or plate is at x - 10. Where an effect has to end, a later step, a toggle or
 * the plate itself undoes it.
 */
namespace Brondelix.Content;

// What switches do to heroes and enemies.
public sealed partial class LogicYard
{
    Action[] CharacterStations =>
    [
        Rooted, HurtAndHeal, Revival, RespawnPlace, Flight, Weightless, SecondGround, Stopped, SentToState, MadeToAct, RunToFlower, Passage, Hammering,
        Unspawned, HarderBlows, BossBar, Flag, Sleeper, Sight, Temper,
    ];

    /// <summary>
    /// Makes a new object named after the activable's type, with the target as its one reference.
    /// The caller's setup runs afterwards, so it can add to what is set here or replace it.
    /// </summary>
    static T ActivableFor<T>(EngineObject target, Action<T> set = null) where T : ReferenceActivable, new() =>
        Place(typeof(T).Name).Add<T>(a => a.references = [target]).Tuned(set);

    /// A station with a bell. Returns the x a little farther on, for the things that the bell affects.
    float BellStation(string title, string hint, out Switch bell, float width = 36)
    {
        float x = Station(width, title, hint);
        bell = When(Bell(x + 10));
        // Ten units past the bell: a caller's x - 10 is the bell, and x - 4 a lamp just beyond it.
        return x + 20;
    }

    /// A station with a plate, whose effect ends when heroes step off. Returns the x for the things that the plate affects.
    float PlateStation(string title, string hint, out Switch plate, float width = 36)
    {
        float x = Station(width, title, hint);
        plate = When(Plate(x + 10));
        return x + 20;
    }

    static SceneObject Beetle(float x) => Put(Creatures.Of("Beetle"), x);

    void Rooted()
    {
        float x = BellStation("Rooted", "2 s without a move", out var bell);
        // Makes two separate activables, one that takes the inputs away and one that gives them
        // back. The changeEnableInputs flag goes with the new value in both.
        ChangeCustom2DControllerTargetActivable Inputs(bool on) =>
            ActivableFor<ChangeCustom2DControllerTargetActivable>(AllHeroes(), a => (a.changeEnableInputs, a.newEnableInput) = (true, on));
        // The lamp burns for the same 2 seconds as the inputs are gone, so it shows how long
        // heroes are rooted. Change both numbers together, or the lamp will mislead.
        bell.Then(Inputs(false)).Then(Lamp(x - 4, burnTime: 2)).Then(Inputs(true), after: 2);
    }

    void HurtAndHeal()
    {
        float x = BellStation("Hurt and heal", "watch your life", out var bell);
        // Leaves the type at its default, which does the hurting here; the second bell names
        // ApplyHeal for the same amount.
        bell.Then(ActivableFor<LifeActivable>(AllHeroes(), a => a.value = 20));
        When(Bell(x + 2)).Then(ActivableFor<LifeActivable>(AllHeroes(), a => (a.type, a.value) = (LifeActivable.LifeActivableType.ApplyHeal, 20)));
        Caption(x - 10, 15, "Hurt");
        Caption(x + 2, 15, "Heal");
    }

    void Revival()
    {
        float x = BellStation("Revival", "all are whole again", out var bell, 40);
        bell.Then(At("Revival", x - 10, 2).Add<ResurectEveryOneActivable>()).Then(Flash(x - 4));
    }

    void RespawnPlace()
    {
        // Must be read before BellStation adds this station. With 12 stations so far it gives 11,
        // the index of the one before this. It would be -1 if this were the yard's first station.
        int before = stations.Count - 1;
        float x = BellStation("Respawn", "ring, then burn", out var bell, 44);
        var mode = Place("Respawn mode").Add<SetRespawnModeActivable>(a => a.targetIndex = before);
        // As a toggle, the bell undoes on the next ring what it did on this one, and the lamp
        // shows which mode holds.
        bell.Tuned(s => s.toggle = true).Then(mode).Then(Lamp(x - 4));
        Caption(x + 4, 10, "lit: one station back");
        Fire(x + 8);
    }

    // Heroes fly for as long as the rule is on.
    void Flight()
    {
        float x = BellStation("Flight", "ring and fly", out var bell, 44);
        // The rule holder is made disabled, so the rule rests until the enabler turns it on. Both
        // are kept in variables because Then and ThenOff must act on the same two objects.
        var (enabler, lamp) =
            (Enabler(At("Rule Flight", x)
                .Add<SpecialRuleHolder>(h => (h.rule, h.parameters, h.Enabled) = (SpecialRules.RuleType.AlwaysFlyMode, new(), false))),
                Lamp(x - 4));
        bell.Then(enabler).Then(lamp).Then(ActivableFor<FlyModeActivable>(AllHeroes())).ThenOff(enabler, after: RuleTime).ThenOff(lamp);
    }

    void Weightless()
    {
        var dummy = Put(Dummy.Make(), BellStation("Gravity", "the beetle rises", out var bell));
        GravityChangeActivable Gravity(float value) => ActivableFor<GravityChangeActivable>(dummy, a => a.newValue = value);
        // The beetle's own gravity is read now, while the yard is being built, so the second step
        // restores the value it had before any ring. Between the two it rises for 0.8 s.
        bell.Then(Gravity(-1.5f)).Then(Gravity(dummy.Get<AI2DController>().CustomGravity), after: 0.8f);
    }

    void SecondGround()
    {
        float x = BellStation("Second ground", "it drops through", out var bell, 40) + 2;
        Ledge(x);
        // Its top is at height 0, level with the ground, and it lies on the secondary layer. The
        // beetle leaves the ledge when it changes layers, and this is what catches it 11 units
        // below.
        Solid("Second ground", x, -1, 30, 2, Layers.SecondaryGround);
        var dummy = Put(Dummy.Make(), x, LedgeHeight);
        // The second step puts the beetle back on its usual ground after 2 seconds, so the bell
        // can be tried again without leaving it changed.
        bell.Then(ActivableFor<GroundChangeActivable>(dummy)).Then(ActivableFor<GroundChangeActivable>(dummy, a => a.setToSecondary = false), after: 2);
    }

    /// <summary>
    /// Shared by the ledge's collider, its drawing and the beetle's starting height, which have to
    /// agree.
    /// </summary>
    const float LedgeHeight = 11;

    Collider Ledge(float x) => WithArt(Shelf("Ledge", x, LedgeHeight, 12), "things/ledge", x - 5, LedgeHeight).Get<Collider>();

    void Stopped()
    {
        float x = Station(32, "Reset", "jump at the puff");
        // Spans heights 9.5 to 11.5, so walking beneath does not set it off. It is not limited to
        // the first touch and can be tried again.
        var puff = Zone("Puff", x + 12, 10.5f, 8, 2).Child("Art", o => o.At(0, 0, 0.3f).Drawn("orchard/things/puff"))
            .Add<CollisionSwitchCondition>(c => (c.options, c.onlyActivateFirstTime) = (CollisionOptions.Heroes, false));
        When(puff).Then(ActivableFor<ResetBehaviorTargetActivable>(HeroesAround(x + 12, 12))).Then(Flash(x + 20));
    }

    void SentToState()
    {
        float x = Station(44, "To a state", "walk in: you dash");
        // The zone reaches 4 units to either side of the wire, so a hero elsewhere in the yard is
        // not thrown into a dash.
        When(TripWireAt(x + 10)).Then(ActivableFor<StateMachineReferenceActivable>(HeroesAround(x + 10, 8), a => a.stateName = StateNames.Dash));
    }

    void MadeToAct()
    {
        float x = Station(40, "Action", "you jump, it looks");
        // Used in two roles: the heroes are what the beetle turns to, and also those who are made
        // to jump. The zone runs from x - 2 to x + 34 and so takes in the plate and the beetle.
        var heroes = HeroesAround(x + 16, 36);
        When(Plate(x + 10)).Then(ActivableFor<ActionActivable>(Put(Dummy.Make(), x + 24), a =>
            (a.actionType, a.flipType, a.flipTo) = (ActionActivable.ActionType.Flip, ActionActivable.FlipType.FlipToObject, heroes)));
        When(TripWireAt(x + 10)).Then(ActivableFor<ActionActivable>(heroes, a => a.holdButtonTimeRatio = 1));
    }

    void RunToFlower()
    {
        var flower = things.Put("plants/bellflower", X(BellStation("Run", "off to the flower", out var bell, 56) + 24), Y(0));
        // The offset ends the run 4 units to the left of the flower, not on it.
        bell.Then(ActivableFor<FastRunObjectiveActivable>(AllHeroes(), a => (a.objective, a.targetOffsetPerReference) = (flower.Transform, new(-4, 0))));
    }

    void Passage()
    {
        float x = Station(52, "Passage", "it takes you along") + 24;
        foreach (int side in new[] { -8, -3, 3, 8 }) front.Put("plants/fern", X(x + side), Y(-0.3f), 0.7f, flip: side > 0);
        // The zone ends 9 units from the middle and the targets lie at 15, so a hero is set down
        // outside it and does not start the passage over again.
        Zone("Passage", x, 3, 18, 6)
            .With<FastRunTransition>(p => (p.leftTarget, p.rightTarget) = (At("Left", x - 15).Transform, At("Right", x + 15).Transform));
    }

    void Hammering()
    {
        float x = BellStation("All together", "hammer on jump", out var bell, 44);
        bell.Then(Place("Group prompt").Add<InputNeededFromEveryOneActivable>(a =>
        {
            (a.actionNeeded, a.maxTimeToReact, a.positionGraphic) = (ActionId.Jump, 3, At("Glyph", x - 10, 19).Transform);
            // Set before CopyAll is called, so that the 5 is there for it to work from; keep this
            // order.
            a.numberOfInputDependingOnPlayerCount.onePlayerInputsNeeded = 5;
            a.CopyAll();
            (a.toActivateIfSuccess, a.toActivateIfFail) = ([Lamp(x + 4, burnTime: 2)], [Lamp(x + 12, burnTime: 2)]);
        }));
        Caption(x + 4, 10, "Won");
        Caption(x + 12, 10, "Lost");
    }

    void Unspawned()
    {
        var dummy = Put(Dummy.Make(), BellStation("Unspawn", "the beetle falls", out var bell));
        bell.Then(ActivableFor<UnspawnActivable>(dummy));
    }

    void HarderBlows()
    {
        float x = BellStation("Harder", "lit: it hurls you", out var bell, 56);
        bell.Tuned(s => s.toggle = true).Then(Lamp(x - 4))
            .Then(ActivableFor<ChangeFightColliderparameterTargetActivable>(Put(Dummy.Make().Ramming(damage: 1), x + 14), a =>
        {
            // The flag marks the force as something to change. Turning off sets the flag again but
            // leaves the force at its default, which replaces the 300 and 900; without the flag
            // the strong force would stay.
            a.paramOnActivate = new() { overrideOverrideForceValue = true, overrideForceValue = new(300, 900) };
            a.paramOnDeactivate = new() { overrideOverrideForceValue = true };
        }));
    }

    void BossBar()
    {
        var boss = Put(Dummy.Make(EnemySizeType.big), PlateStation("Boss bar", "stay on the plate", out var plate));
        plate.Then(ActivableFor<BossLifeBarTargetActivable>(boss));
    }

    void Flag()
    {
        // The returned x is dropped, since nothing else stands here.
        PlateStation("Flag", "no mode counts it", out var plate, 28);
        plate.Then(ActivableFor<PlayerScoreCaptureTheFlagTargetActivable>(AllHeroes()));
    }

    void Sleeper()
    {
        var beetle = Beetle(BellStation("Sleeper", "ring: it wakes", out var bell, 48) + 4);
        bell.Then(ActivableFor<EnemyActivable>(beetle));
    }

    void Sight()
    {
        // At 0.1 the beetle is all but blind. It stands 24 units from the bell, so the later 40
        // takes in the hero who rings.
        var beetle = Beetle(BellStation("Sight", "ring: it sees you", out var bell, 56) + 14).With<StaysAtStation>()
            .Tuned<AI2DController>(c => c.maxDistanceVisibility = 0.1f);
        bell.Then(ActivableFor<ChangeAI2DControllerTargetActivable>(beetle, a => (a.changeMaxDistanceVisibility, a.newMaxDistanceVisibility) = (true, 40)));
    }

    void Temper()
    {
        // Stands 14 units from the bell, within its sight of 24, so it notices the hero before the
        // ring. What the ring changes is the attack cooldown, from -1 to 0.4.
        var beetle = Beetle(BellStation("Temper", "ring: it attacks", out var bell, 56) + 4).With<StaysAtStation>()
            .Tuned<AI2DController>(c => c.maxDistanceVisibility = 24)
            .Tuned<EnemyFight>(f => f.minAttackCooldown = -1);
        bell.Then(ActivableFor<ChangeEnemyFightTargetActivable>(beetle, a => (a.changeMinAttackCooldown, a.newMinAttackCooldown) = (true, 0.4f)));
    }
}
