/*
 * Moves heroes, turns them into children or lets them fly, and shows what a script can learn about
 * them. A method claims its stretch of ground with Station or PlateStation, puts its things there
 * and chains the states of a script. An event carries the name of the state it leads to, so the
 * two strings must match to the letter. HeroComes can store the hero who came in a variable, and
 * later actions of the same script take their target from there.
 */
namespace Brondelix.Content;

// What scripts do with heroes.
public sealed partial class ScriptGallery
{
    Action[] HeroStations => [TheRun, TheDance, TheCount, TheReturn, TheKey, TheFlight, TheSeedlings];

    void TheRun()
    {
        float x = PlateStation("An errand", "he runs to the lamp", out var plate, 70) + 26;
        var lamp = Lamp(x, burnTime: 1);
        var runner = plate.Variable<SceneObject>("runner");
        // The goal has the lamp's x, so the runner stops at the lamp he lights. PlateStation puts
        // the plate at 10 and returns 24; with 26 on top, he runs 40 units from the plate's
        // middle.
        plate
            .State("Nobody is sent", HeroComes("He runs", runner))
            .State("He runs", new RunToTarget { playerObject = runner, target = At("Goal", x), directionAtEnd = -1, targetReachedEvent = "He is there" })
            .State("He is there", Activated(lamp)).Then("Nobody is sent");
    }

    // Each step on the plate brings another move.
    void TheDance()
    {
        PlateStation("A dance", "step on it often", out var plate, height: 30);     // so high that a hero who jumps stays in the plate's zone
        var dancer = plate.Variable<SceneObject>("dancer");
        PerformAction.ActionType[] moves =
            [PerformAction.ActionType.Jump, PerformAction.ActionType.Flip, PerformAction.ActionType.Attack, PerformAction.ActionType.Dash];
        // Two states per move: one waits for a step, the other performs the move and names the
        // next wait. The remainder closes the circle: after Dash, turn 3, (3 + 1) % 4 is 0, so
        // "Jump comes next". The state names come from the moves, so a move must not stand in the
        // array twice.
        foreach (var (turn, move) in moves.Index()) plate
            .State($"{move} comes next", HeroComes($"{move}", dancer))
            .State($"{move}",
                new PerformAction { controllerTarget = dancer, actionType = move, flipType = PerformAction.FlipType.FlipLeft, dashSide = Vector2.UnitX })
            .Then($"{moves[(turn + 1) % moves.Length]} comes next");
    }

    void TheCount()
    {
        float x = Station(50, "A count", "alive, and near") + 26;
        var frame = AddScript(At("Counter", x));
        // The state names no event, so the counting goes on. The labels find both numbers by name,
        // which ties "alive" and "near" to the strings below.
        frame.State("It counts",
            new GetAlivePlayerCount { everyframe = true, storePlayerCount = frame.Variable<int>("alive") },
            new GetPlayers { everyFrame = true, inRange = true, range = 10f, storePlayerCount = frame.Variable<int>("near") });
        VariableLabel(x - 5, frame, "alive");
        VariableLabel(x + 5, frame, "near");
    }

    /// Shows the value of a script's variable as text in the air.
    static void VariableLabel(float x, ScriptMachine script, string variable) => At("Told", x, 11, 0.5f)
        .With<Text>(t => (t.size, t.color) = (5, Color.Hex("#fff3cf"))).With<VariableSign>(s => (s.script, s.variable) = (script, variable));

    void TheReturn()
    {
        float x = Station(56, "Back again", "into the fire; wait") + 24;
        LogicYard.Fire(x);
        var lamp = Lamp(x, burnTime: 2);
        AddScript(At("Watch", x))
            .State("It watches", new CheckWhenShouldReset { onShouldReset = "Somebody is back" })
            .State("Somebody is back", Activated(lamp)).Then("It watches");
    }

    void TheKey()
    {
        float x = PlateStation("A key", "won, not picked up", out var plate);
        At("Jam", x, 0, 0.4f).Drawn("orchard/things/jam");
        // No state leads on from "It is won", so the key is given once, however often heroes step
        // on the plate.
        plate
            .State("It is to be won", HeroComes("It is won"))
            .State("It is won", new UnlockScroll());
    }

    void TheFlight()
    {
        const SpecialRules.RuleType Flying = SpecialRules.RuleType.AlwaysFlyMode;
        // The zone is 60 high because leaving it ends the flight: with the usual 6, the rule would
        // be removed soon after take-off.
        PlateStation("Flight", "fly, but straight up", out var plate, 32, height: 60);
        var flyer = plate.Variable<SceneObject>("flyer");
        plate
            .State("Nobody flies", HeroComes("Somebody may fly", flyer))
            .State("Somebody may fly", new AddSpecialRule { rule = Flying }, new SetFlyMode { target = flyer }).Then("They fly")
            .State("They fly", NobodyIsThere("They have left"))
            .State("They have left", new RemoveSpecialRule { rule = Flying }).Then("Nobody flies");
    }

    // After the first visit, players who change heroes get children. After the second, they get grown-ups again.
    void TheSeedlings()
    {
        PlateStation("Seedlings", "step on it, then Q", out var plate, 32);
        // The last state waits for nothing, so a third visit changes nothing.
        plate
            .State("They are as always", HeroComes("They are children"))
            .State("They are children", new ChangePlayerSubType { newSubType = PlayerSubType.Child }, HeroComes("They are grown up"))
            .State("They are grown up", new ChangePlayerSubType { newSubType = PlayerSubType.Normal });
    }
}
