/*
 * Asks heroes to press buttons, and changes what they can do or what the game shows. TheRope and
 * TheStone wait for input at a Glyph and choose the next state by the outcome. The other stations
 * react to a plate: they store the hero who came, if they need him, and change his values,
 * abilities or preset, or set a rule. TheJam, TheMoon and TheRule take the change back in a state
 * of their own once the plate is empty, before they wait for the next visit.
 */
namespace Brondelix.Content;

// What scripts ask heroes to do, and which rules scripts set for them.
public sealed partial class ScriptGallery
{
    Action[] PromptStations => [TheRope, TheStone, TheSpring, TheJam, TheMoon, TheRule];

    /// Marks the place at which players see the button to press.
    static SceneObject Glyph(float x, float y) => At("Button", x, y, -1).Scaled(2.6f, 2.6f);

    // One pull opens the gate, the next one shuts it.
    void TheRope()
    {
        float x = Station(56, "A rope", "get hold of it") + 20;
        var gate = BudGate.At(x + 16, 0);
        var rope =
            AddScript(Zone("Rope", x, 4, 8, 8).Child("Knot", o => o.At(0, 4, 0.3f).Drawn("orchard/things/pulley"))
                .Child("Rope", o => o.At(0, 4, 0.4f).Rope(6)));
        var button = Glyph(x, 12);
        // The gate is built shut, which fits the first state. Opening and shutting have states of
        // their own that pass straight on, so one pull makes one change and the next has to be a
        // new press. Both waiting states share one button.
        rope
            .State("The gate is shut", HeroPresses(InputType.grab, "It opens", button))
            .State("It opens", Activated(gate)).Then("The gate is open")
            .State("The gate is open", HeroPresses(InputType.grab, "It shuts", button))
            .State("It shuts", Deactivated(gate)).Then("The gate is shut");
    }

    // Once a hero steps on the plate, all heroes near it have to heave in time. If one of them is too slow, the weight stays where it is.
    void TheStone()
    {
        float x = PlateStation("A weight", "all heave together", out var plate, 60) + 8;
        var weight = At("Weight", x, 2.2f, 0.3f).Movable().Child("Art", o => o.Drawn("orchard/things/weight"));
        // The count of slow heroes decides whether the weight rises. Each failure adds 1 and leads
        // back to "They heave", so the count is set to 0 one state earlier; set in "They heave",
        // it would be wiped by that return. If nobody fails, it is still 0 at the end and the
        // weight flies up. After one failure it is 1, and the weight stays.
        var (crew, slow) = (plate.Variable<List<SceneObject>>("crew"), plate.Variable<int>("slow"));
        MovePlatform Goes(float height, string next) => new() { platform = weight, target = At("Place", x, height), speed = 14, reachTargetEvent = next };
        // GetPlayers stands before LaunchQTE because it fills the crew that LaunchQTE reads. The
        // way down ends at 2.2, the height at which the weight was built, so the next round starts
        // from the same place.
        plate
            .State("It lies there", HeroComes("They spit in their hands"))
            .State("They spit in their hands", new SetNumber { number = slow, to = 0 }).Then("They heave")
            .State("They heave", new GetPlayers { storePlayers = crew, everyFrame = true, inRange = true, range = 20 }, new LaunchQTE
            {
                players = crew,
                inputs = [new(InputType.attack, times: 5)],
                inputDuration = 3,
                disableInputs = LaunchQTE.DisableInputs.AllInputs,
                glyphGameObject = Glyph(x, 12),
                onPlayerFailure = "Somebody is too slow",
                onQTEEnd = "They look up",
            })
            .State("Somebody is too slow", new SetNumber { number = slow, increment = 1 }).Then("They heave")
            .State("They look up", new CompareNumbers { number = slow, equalEvent = "It flies up", moreEvent = "It lies there" })
            .State("It flies up", Goes(24, "It hangs")).State("It hangs", new Pause { seconds = 1.5f }).Then("It comes down")
            .State("It comes down", Goes(2.2f, "It lies there"));
    }

    // A hero who drinks runs faster and hits harder, until a reset restores his old values.
    void TheSpring()
    {
        float x = PlateStation("A spring", "drink, and run", out var plate, 60);
        var (drinker, speed) = (plate.Variable<SceneObject>("drinker"), plate.Variable<float>("speed"));
        VariableLabel(x, plate, "speed");
        Put(Dummy.Make(), x + 14);
        // Names a controller property, with a value to write. Reading needs just the name, so the
        // value can be left out.
        ListProperties<Custom2DController>.PropertyInfo Of(string name, float value = 0) => new(typeof(PlayerControllerCustom), name, value);
        // The speed is read after it is changed, so the label shows the new 40. The last state
        // waits until the plate is empty; without it, a hero who stays could drink again at once.
        plate
            .State("It bubbles", HeroComes("He drinks", drinker))
            .State("He drinks",
                new EditControllerProperties { targetObject = drinker, properties = [Of(nameof(PlayerControllerCustom.maxRunSpeedX), 40), Of(nameof(PlayerControllerCustom.runSpeed), 500)] },
                new EditPlayerFightProperties { targetObject = drinker, properties = [new(nameof(PlayerFight.allDamagesMultiplier), 3f)] },
                new GetControllerProperties { targetObject = drinker, properties = [Of(nameof(PlayerControllerCustom.maxRunSpeedX))], propertyValues = [speed] },
                new SpawnFX { target = drinker, fxName = PickupEffects.PowerTaken })
            .Then("He has had enough")
            .State("He has had enough", NobodyIsThere("It bubbles"));
    }

    // A hero who stands in the jam can't jump.
    void TheJam()
    {
        float x = PlateStation("Spilled jam", "you stick to it", out var plate);
        At("Jar", x - 6, 1.2f, 0.3f).Child("Art", o => o.Turned(80).Drawn("orchard/things/jam"));
        var stuck = plate.Variable<SceneObject>("stuck");
        // Makes one value for each entry of allAbilityValues, in the same order, since the set
        // holds bare values without names. With jump false, Jump and DoubleJump become false and
        // the rest true; with jump true, all are true.
        ApplyAbilitySetToController Can(bool jump) => new()
        {
            targetObject = stuck,
            abilitySet =
                new() { allValues = [.. GlobalAbilitySet.allAbilityValues.Select(move => jump || move is not (AbilityType.Jump or AbilityType.DoubleJump))] },
        };
        // By the time he is free, the hero has left the plate. The variable still holds him, so he
        // gets his jump back wherever he is.
        plate
            .State("Nobody is stuck", HeroComes("He sticks", stuck))
            .State("He sticks", Can(jump: false), NobodyIsThere("He is free"))
            .State("He is free", Can(jump: true)).Then("Nobody is stuck");
    }

    // On the moon, a hero falls like a feather.
    void TheMoon()
    {
        PlateStation("On the moon", "jump", out var plate, height: 30);
        var guest = plate.Variable<SceneObject>("guest");
        // The preset is made once and used for each visit. The last state sets no preset for the
        // same guest, which ends the moon's gravity. The zone is 30 high, so a floating jump
        // doesn't count as leaving.
        var moon = new PlayerPropertiesPreset { Name = "Moon" };
        moon.playerModifiers.PlayerControllerCustomModifier.Set(nameof(PlayerControllerCustom.customGravity), 1.2f);
        plate
            .State("Nobody is there", HeroComes("Somebody floats", guest))
            .State("Somebody floats", new SetPlayerPreset { targetObject = guest, preset = moon }, NobodyIsThere("He is back"))
            .State("He is back", new SetPlayerPreset { targetObject = guest }).Then("Nobody is there");
    }

    void TheRule()
    {
        PlateStation("A rule", "the gauges hide", out var plate);
        const SpecialRules.RuleType rule = SpecialRules.RuleType.AlwaysHideUISpecialRule;
        // One constant serves both actions, so the rule that is removed is the one that was added.
        // Without the third state, it would outlast the visit.
        plate
            .State("It doesn't hold", HeroComes("It holds"))
            .State("It holds", new AddSpecialRule { rule = rule }, NobodyIsThere("It is over"))
            .State("It is over", new RemoveSpecialRule { rule = rule }).Then("It doesn't hold");
    }
}
