namespace Brondelix.Content;

/// The words in which a level's scripts are written, state by state. What an action tells is named after the state that follows:
/// `Script(pier).State("The ferry waits", Comes("It crosses")).State("It crosses", new MovePlatform { ... }).Then("The ferry waits")`.
public static class Scripting
{
    /// On the object that it watches. It begins with the state that is written first.
    public static ScriptMachine Script(SceneObject on) => on.Add<ScriptMachine>();

    /// While the script is in it, all of these are at work.
    public static ScriptMachine State(this ScriptMachine script, string name, params ScriptAction[] actions)
    {
        script.states.Add(new() { name = name, actions = [.. actions], transitions = actions.SelectMany(ScriptChecks.EventsOf).Distinct().ToDictionary(each => each) });
        return script;
    }

    /// When this happens in the last state, it goes on there. Things outside tell a script by `Send`.
    public static ScriptMachine On(this ScriptMachine script, string happening, string next)
    {
        script.states[^1].transitions[happening] = next;
        return script;
    }

    /// The last state goes on there when all its actions have finished.
    public static ScriptMachine Then(this ScriptMachine script, string next) => script.On(ScriptMachine.Finished, next);

    /// A hero touches the script's own object. `who` keeps him for other actions.
    public static CheckOnTrigger Comes(string next, ScriptVariable<SceneObject> who = null) =>
        new() { options = ActionCollisionOptions.Heroes, collisionEnterEvent = next, storeGameObject = who ?? new() };

    /// A hero touches it, or does so already when the state begins.
    public static CheckOnTrigger SomebodyIsThere(string next, ScriptVariable<SceneObject> who = null)
    {
        var check = Comes(next, who);
        check.sendEventOnReEnter = true;
        return check;
    }

    /// All heroes are there together.
    public static CheckOnTrigger AllAreThere(string next)
    {
        var check = SomebodyIsThere(next);
        check.options.allPlayersMustBePresent = true;
        return check;
    }

    /// A hero leaves it.
    public static CheckOnTrigger Goes(string next) => new() { options = ActionCollisionOptions.Heroes, collisionExitEvent = next };

    /// No hero touches it, or none any more.
    public static CheckPlayersIn NobodyIsThere(string next) => new() { noPlayersEvent = next, onlyMostAdvancedPlayer = false, onlyCheckPos = false };

    /// Whenever a hero is at the script's own object, these are at work.
    public static ScriptMachine WhileVisited(this ScriptMachine script, params ScriptAction[] actions) => script
        .State("Nobody is there", Comes("Somebody is there"))
        .State("Somebody is there", [.. actions, NobodyIsThere("Nobody is there")]);

    /// Creatures come out in one place and run to another, one more for each further player. The state has finished when all are there.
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

    /// Until all foes near the script's own object are beaten.
    public static ScriptAction[] TheyFight(this ScriptMachine script, string next, float within = 70)
    {
        var foes = script.Variable<List<SceneObject>>("foes");
        return [new GetEnemies { storeEnemies = foes, inRange = true, range = within }, new WaitForControllersDeath { enemies = foes, onDeath = next }];
    }

    /// A hero who stands at the script's own object presses that button, which shows over it.
    public static WaitForInput Presses(InputType button, string next, SceneObject glyphOn, ScriptVariable<SceneObject> who = null) => new()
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
