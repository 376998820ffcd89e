namespace Brondelix.Content;

/// For writing a level's scripts, state by state. Each event that an action sends has the name of the state that follows it:
/// `AddScript(pier).State("The ferry waits", HeroComes("It crosses")).State("It crosses", new MovePlatform { ... }).Then("The ferry waits")`.
public static class Scripting
{
    /// Puts a script on the object that it watches. It begins in the state that is written first.
    public static ScriptMachine AddScript(SceneObject on) => on.Add<ScriptMachine>();

    /// Adds a state. While the script is in it, all these actions run.
    public static ScriptMachine State(this ScriptMachine script, string name, params ScriptAction[] actions)
    {
        script.states.Add(new() { name = name, actions = [.. actions], transitions = actions.SelectMany(ScriptChecks.EventsOf).Distinct().ToDictionary(each => each) });
        return script;
    }

    /// Adds a transition to the state that was added last: the event `happening` leads to the state `next`. Other objects send events with `Send`.
    public static ScriptMachine On(this ScriptMachine script, string happening, string next)
    {
        script.states[^1].transitions[happening] = next;
        return script;
    }

    /// When all actions of the state written last have finished, the script goes on to state `next`.
    public static ScriptMachine Then(this ScriptMachine script, string next) => script.On(ScriptMachine.Finished, next);

    /// Waits until a hero touches the script's own object. `who` keeps that hero for other actions.
    public static CheckOnTrigger HeroComes(string next, ScriptVariable<SceneObject> who = null) =>
        new() { options = ActionCollisionOptions.Heroes, collisionEnterEvent = next, storeGameObject = who ?? new() };

    /// Waits until a hero touches the script's own object. A hero who already stands there counts, too.
    public static CheckOnTrigger SomebodyIsThere(string next, ScriptVariable<SceneObject> who = null)
    {
        var check = HeroComes(next, who);
        check.sendEventOnReEnter = true;
        return check;
    }

    /// Waits until all heroes are at the script's own object together.
    public static CheckOnTrigger AllAreThere(string next)
    {
        var check = SomebodyIsThere(next);
        check.options.allPlayersMustBePresent = true;
        return check;
    }

    /// Waits until a hero leaves the script's own object.
    public static CheckOnTrigger HeroLeaves(string next) => new() { options = ActionCollisionOptions.Heroes, collisionExitEvent = next };

    /// Waits until no hero touches the script's own object.
    public static CheckPlayersIn NobodyIsThere(string next) => new() { noPlayersEvent = next, onlyMostAdvancedPlayer = false, onlyCheckPos = false };

    /// Runs these actions whenever a hero is at the script's own object.
    public static ScriptMachine WhileVisited(this ScriptMachine script, params ScriptAction[] actions) => script
        .State("Nobody is there", HeroComes("Somebody is there"))
        .State("Somebody is there", [.. actions, NobodyIsThere("Nobody is there")]);

    /// Creatures come out in one place and run to another. Each player beyond the first adds one creature. The state is finished once all have come out.
    public static SpawnEnemies Wave(SceneObject from, SceneObject to, params string[] creatures)
    {
        SpawnObjects.ToSpawn[] For(int players) => [.. creatures.Concat(Enumerable.Repeat(creatures[0], players - 1)).CountBy(name => name)
            .Select(kind => new SpawnObjects.ToSpawn { assetBundle = Creatures.Of(kind.Key).Name.ToLowerInvariant(), quantity = kind.Value })];
        return new()
        {
            spawnPosition = from,
            spawnTarget = to,
            spawningSpeed = new(16, 22),
            minimumDistance = 5,
            spawnWithoutColliders = true,
            toSpawn = For(1),
            twoPlayers = For(2),
            threePlayers = For(3),
            fourPlayers = For(4),
            managedPlayers = 4,
        };
    }

    /// Waits until all foes near the script's own object are beaten.
    public static ScriptAction[] FoesAreBeaten(this ScriptMachine script, string next, float within = 70)
    {
        var foes = script.Variable<List<SceneObject>>("foes");
        return [new GetEnemies { storeEnemies = foes, inRange = true, range = within }, new WaitForControllersDeath { enemies = foes, onDeath = next }];
    }

    /// Waits until a hero at the script's own object presses this button, which is shown at `glyphOn`.
    public static WaitForInput HeroPresses(InputType button, string next, SceneObject glyphOn, ScriptVariable<SceneObject> who = null) => new()
    {
        actionNeeded = button,
        inputCatchedEvent = next,
        UIButtonHolder = glyphOn,
        useCollider = true,
        collisionOptions = ActionCollisionOptions.Heroes,
        storeGameObject = who ?? new(),
    };

    public static Activate Activated(params Activable[] activables) => new() { activables = activables, activate = true };
    public static Activate Deactivated(params Activable[] activables) => new() { activables = activables };
}
