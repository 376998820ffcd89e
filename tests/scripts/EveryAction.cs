using System.Reflection;
using Brondelix.Content;
using ScriptActions;

/// Begins every script action and breaks it off: first without any settings, then in the middle of its work. Nothing may be left behind.
public class EveryAction : RosterTest
{
    static readonly SceneObject fry = Creatures.Of("Fry");

    static PlayerControllerCustom Hero => HeroOf(0);

    AI2DController foe;

    static SceneObject Mark(float x = 10) => new SceneObject("Mark").At(Hero.GetPosition().X + x, Floor + 3);

    /// Actions with settings that keep them busy, so that the test can break them off in the middle of their work.
    Dictionary<Type, Func<ScriptAction>> AtWork => new()
    {
        [typeof(LaunchQTE)] = () => new LaunchQTE { inputs = [new(InputType.attack, 9)], inputDuration = 60, disableInputs = LaunchQTE.DisableInputs.AllInputs },
        [typeof(WaitForInput)] = () => new WaitForInput { actionNeeded = InputType.grab },
        [typeof(SpawnObjects)] = () => new SpawnObjects { toSpawn = [new() { prefab = Props.Apple(), quantity = 9 }], timeBetweenSpawn = new(0.1f, 0.1f) },
        [typeof(SpawnEnemies)] = () => Scripting.Wave(Mark(), Mark(15), "Fry", "Fry"),
        [typeof(SpawnProjectile)] = () => new SpawnProjectile { projectile = Shots.Stray(), spawnPoint = Mark(), targetDirection = Vector3.UnitX, distance = 20f },
        [typeof(SpawnCoin)] = () => new SpawnCoin { toSpawn = Pickups.SpilledPip("Gift") },
        [typeof(SpawnFX)] = () => new SpawnFX { fxName = PickupEffects.HeartTaken, target = Hero.Object, spawnType = SpawnFX.SpawnType.OnBone, followBonePosition = true },
        [typeof(SpawnLumes)] = () => new SpawnLumes { lumeCount = 3 },
        [typeof(EditControllerProperties)] = () => new EditControllerProperties { targetObject = Hero.Object, everyFrame = true, properties = [new(typeof(PlayerControllerCustom), nameof(Hero.canDie), true)] },
        [typeof(EditPlayerFightProperties)] = () => new EditPlayerFightProperties { targetObject = Hero.Object, everyFrame = true, properties = [new(nameof(Hero.Fight.allDamagesMultiplier), 1f)] },
        [typeof(EditEnemyFightProperties)] = () => new EditEnemyFightProperties { targetObject = foe.Object, everyFrame = true, properties = [new(nameof(Hero.Fight.allDamagesMultiplier), 1f)] },
        [typeof(SetEnemyAlive)] = () => AsleepFor(new SetEnemyAlive { target = foe.Object }),
        [typeof(SetAllEnemiesAlive)] = () => AsleepFor(new SetAllEnemiesAlive()),
        [typeof(StunController)] = () => new StunController { targetObject = foe.Object, duration = 0.5f },
        [typeof(SetHealth)] = () => new SetHealth { controllerObject = foe.Object, value = 0 },
        [typeof(CanAIAttack)] = () => new CanAIAttack { controllerObject = foe.Object, storeResult = false, everyFrame = true },
        [typeof(WaitForControllersDeath)] = () => new WaitForControllersDeath { enemies = new List<SceneObject> { foe.Object } },
        [typeof(SetBoxCamera)] = () => new SetBoxCamera { boxCameraObject = Mark().With<BoxCollider>(c => c.IsTrigger = true) },
    };

    ScriptAction AsleepFor(ScriptAction alarm)
    {
        foe.stateMachine.TransitionTo(StateNames.WaitForTrigger);
        Wait(0.1f);
        return alarm;
    }

    static int Listeners => ((Dictionary<CustomMessage, Action<object>>)typeof(EventManager).GetField("broadcasters", BindingFlags.Static | BindingFlags.NonPublic).GetValue(null))
        .Values.Sum(each => each?.GetInvocationList().Count(callback => callback.Target is ScriptAction) ?? 0);

    /// Lists what players would still notice after a script has ended.
    string Leftovers() => string.Join(", ", new (bool stays, string what)[]
    {
        (Array.Exists(Hero.inputHandler.AllInputTypes, input => Hero.inputHandler.GetDisabledInputValue(input, DisabledType.none)), "a dead button"),
        (!Hero.EnableInputs || Hero.WillNeverMove || !Hero.stateMachine.IsStateActive(StateNames.NormalMovement) && !Hero.stateMachine.IsStateActive(StateNames.FlyMode), "a hero who can't move"),
        (foe.Frozen || foe.Animator.speed == 0 || foe.IsIn(StateNames.WaitForTrigger) || foe.IsIn(StateNames.Stun), "a frozen foe"),
        (!PlayerCamera.singleton.GetCamTargetInUpdate, "a lock on the camera"),
    }.Where(each => each.stays).Select(each => each.what));

    static readonly Dictionary<string, Action<ScriptMachine>> ends = new()
    {
        ["destroyed"] = script => EngineObject.Destroy(script.Object),
        ["deactivated"] = script => script.Object.Active = false,
        ["switched off"] = script => script.Enabled = false,
    };

    static IEnumerable<Type> Kinds => typeof(LaunchQTE).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ScriptAction)) && !type.IsAbstract);

    [Fact]
    public void NoActionLeavesAnythingBehind()
    {
        var given = AtWork;
        foreach (var kind in Kinds)
        {
            Play(kind, () => (ScriptAction)Activator.CreateInstance(kind), "destroyed");
            if (given.TryGetValue(kind, out var action))
                foreach (string end in ends.Keys) Play(kind, action, end);
        }
    }

    void Play(Type kind, Func<ScriptAction> make, string end)
    {
        foe = EngineObject.Copy(fry, new Vector3(Hero.GetPosition().X + 25, Floor, 0), Quaternion.Identity).Get<AI2DController>();
        Wait(0.1f);
        var story = new SceneObject("Story").At(Hero.GetPosition().X + 12, Floor + 2).Off();
        var script = Scripting.AddScript(story).State("Only", make());
        story.Active = true;
        Wait(0.15f);
        ends[end](script);
        Assert.True(GameLoop.RunUntil(() => Leftovers() == "" && Listeners == 0, 3), $"{kind.Name}, {end}, leaves {Leftovers()}, and {Listeners} listeners");
        Assert.DoesNotContain(Errors, error => error.StartsWith("In the state"));
        Errors.Clear();
        EngineObject.Destroy(story);
        EngineObject.Destroy(foe.Object);
        SpecialRules.singleton.DisableRule(SpecialRules.RuleType.AlwaysFlyMode, new());        // this rule is meant to outlast its script
        Wait(0.05f);
    }

    [Fact]
    public void RunningActionsAllocateNothing()
    {
        foe = EngineObject.Copy(Dummy.Make(), new Vector3(Hero.GetPosition().X + 25, Floor, 0), Quaternion.Identity).Get<AI2DController>();
        Wait(0.1f);
        var given = AtWork;
        var story = new SceneObject("Story").At(Hero.GetPosition().X + 12, Floor + 2).Off();
        var script = Scripting.AddScript(story);
        var seen = script.Variable<List<SceneObject>>("seen");
        script.State("Only",
        [
            new GetEnemies { everyFrame = true, inRange = true, range = 50, storeEnemies = seen },
            new GetClosestEnemy { everyFrame = true, storeEnemy = script.Variable<SceneObject>("closest") },
            new CompareNumbers { number = script.Variable<int>("count"), everyFrame = true },
            new SpawnObjects { toSpawn = [new() { prefab = Props.Apple() }], timeBetweenSpawn = new(99, 99) },
            .. new[] { typeof(LaunchQTE), typeof(WaitForInput), typeof(EditControllerProperties), typeof(EditPlayerFightProperties), typeof(EditEnemyFightProperties), typeof(CanAIAttack), typeof(WaitForControllersDeath) }
                .Select(kind => given[kind]()),
        ]);
        story.Active = true;
        Wait(3);
        Assert.Equal(0, Allocated.By(() => Wait(2)));
    }
}
