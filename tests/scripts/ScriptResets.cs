using Brondelix.Content;

/// When a script is switched off in the middle of its work, all its effects must end.
public class ScriptResets : RosterTest
{
    static readonly Dictionary<string, Action<ScriptMachine>> ends = new()
    {
        ["switched off"] = script => script.Enabled = false,
        ["deactivated"] = script => script.Object.Active = false,
        ["destroyed"] = script => EngineObject.Destroy(script.Object),
        ["stopped"] = script => script.Stop(),
    };

    static PlayerCamera Camera => PlayerCamera.singleton;
    static PlayerControllerCustom Hero => HeroOf(0);
    static float Away => Hero.GetPosition().X + 40;

    static RigidBody body;

    static SceneObject Body(BodyKind kind = BodyKind.Kinematic)
    {
        var thing = new SceneObject("Thing").At(Away, Floor + 30).With<RigidBody>(b => (b.Kind, b.GravityScale) = (kind, 0));
        body = thing.Get<RigidBody>();
        return thing;
    }

    static SceneObject Mark(float x = 400) => new SceneObject("Mark").At(x, Floor + 30);
    static SceneObject Rail => new SceneObject("Rail").At(Away, Floor + 20).With<EdgeCollider>(c => (c.points, c.IsTrigger) = ([new(0, 0), new(300, 0)], true));

    static bool Moves => body.Velocity != Vector2.Zero || body.AngularVelocity != 0;

    static readonly Dictionary<string, (Func<ScriptAction> action, Func<bool> holds)> all = new()
    {
        ["rail"] = (() => new FollowRail { railObject = Rail }, () => Camera.railActive && Camera.InfluencesCount() > 0),
        ["march"] = (() => new AutoFollowCam { railObject = Rail, activateDeathIfOffCam = true }, () => !Camera.GetCamTargetInUpdate && Camera.PlayerOffCamAreKilled),
        ["habits"] = (() => new EditCameraParameters { editOffCamBehaviour = true, noOffCamCheck = true }, () => Camera.NoOffCamCheck),
        ["errand"] = (() => new RunToTarget { playerObject = Hero.Object, target = Mark(), exitWhenReachingTarget = false }, () => Hero.stateMachine.IsStateActive(StateNames.FastRunTransition)),
        ["platform"] = (() => new MovePlatform { platform = Body(), direction = Vector2.UnitX, stopWhenReachTarget = false }, () => Moves),
        ["curve"] = (() => new MovePlatformCurve { platform = Body(), target = Mark(), duration = 9 }, () => Moves),
        ["wheel"] = (() => new LinearRotatePlatform { platform = Body(), speed = 90 }, () => Moves),
        ["look"] = (() => new LookAtTarget { platform = Body(), angle = 90, duration = 9 }, () => Moves),
        ["companion"] = (() => new StickToTarget { myObject = Body(), target = Mark(), reachTargetDistance = 0 }, () => body.Position.X == 400),
        ["quake"] = (() => new ShakePhysic { targetObject = Body(), move = new() { _enablePositionNoise = true, _positionFrequency = 9, _positionAmplitude = 3, _positionFractalLevel = 1 }, duration = 9 }, () => body.Position != new Vector2(Away, Floor + 30)),
        ["boss"] = (() => new DisplayBossLifeBar { controllerObject = Hero.Object }, () => PlayerUI.GetPlayerUI().bossLifeBarActivated),
        ["return"] = (() => new CheckWhenShouldReset(), () => PlayerNetSpawner.OnPlayerRespawnToRespawnPath is not null),
    };

    public static TheoryData<string> All => [.. all.Keys];

    [Theory, MemberData(nameof(All))]
    public void NothingStaysBehind(string name)
    {
        var (action, holds) = all[name];
        foreach (var (how, end) in ends)
        {
            Put(0, 0);
            Wait(2);
            var script = Scripting.AddScript(new SceneObject("Story").Off()).State("Only", action());
            script.Object.Active = true;
            Wait(0.4f);
            Assert.True(holds(), how);
            end(script);
            Wait(name is "rail" or "boss" ? 3 : 0.1f);
            Assert.False(name is "companion" ? Moves : holds(), how);
        }
    }

    [Fact]
    public void ACameraBoxReleasesTheCameraWhenNobodyIsLeft()
    {
        var box = Mark(Away).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4), true));
        var script = Scripting.AddScript(new SceneObject("Story").Off()).State("Only", new SetBoxCamera { boxCameraObject = box, desactivateWhenNoPlayerLeft = true }).Then("Over").State("Over");
        script.Object.Active = true;
        Wait(0.3f);
        Assert.False(Camera.GetCamTargetInUpdate);
        Beat(0);
        Until(() => script.StateName == "Over");
        Assert.True(Camera.GetCamTargetInUpdate);
    }

    /// A script with a single state, which runs `action` at the start, and once more on the event "Again".
    static ScriptMachine Telling(ScriptAction action)
    {
        var script = Scripting.AddScript(new SceneObject("Story").Off()).State("Only", action).On("Again", "Only");
        script.Object.Active = true;
        Wait(0.4f);
        return script;
    }

    [Fact]
    public void ABossBarWithoutABossDisappears()
    {
        var boss = new DisplayBossLifeBar { controllerObject = Hero.Object };
        var script = Telling(boss);
        Assert.True(PlayerUI.GetPlayerUI().bossLifeBarActivated);
        boss.controllerObject = new();
        script.Send("Again");
        Wait(3);
        Assert.False(PlayerUI.GetPlayerUI().bossLifeBarActivated);
    }

    [Fact]
    public void ASettingRestoredByAnotherScriptIsNotRestoredAgain()
    {
        var script = Telling(new EditCameraParameters { editOffCamBehaviour = true, time = 1 });
        Telling(new EditCameraParameters { restoreParameters = true });
        Camera.NoOffCamCheck = true;                        // set by the level in the meantime
        script.Enabled = false;
        Assert.True(Camera.NoOffCamCheck);
    }

    [Fact]
    public void AHeroWhoHasArrivedCanBeSentOnByAnotherScript()
    {
        var first = Telling(new RunToTarget { playerObject = Hero.Object, target = Mark(Hero.GetPosition().X + 8) });
        Until(() => Hero.stateMachine.IsStateActive(StateNames.NormalMovement));
        Wait(0.1f);
        Telling(new RunToTarget { playerObject = Hero.Object, target = Mark() });
        first.Enabled = false;
        Assert.True(Hero.stateMachine.IsStateActive(StateNames.FastRunTransition));
    }

    [Fact]
    public void EveryActionCanEndWithItsLevel()
    {
        foreach (var (action, _) in all.Values)
        {
            var script = Scripting.AddScript(new SceneObject("Story").Off()).State("Only", action());
            script.Object.Active = true;
            Wait(0.2f);
        }
        Scenes.Load("Roster");
        Wait(1);
        Assert.True(Camera.GetCamTargetInUpdate && Camera.InfluencesCount() == 0 && !Camera.NoOffCamCheck);
        Assert.Null(PlayerNetSpawner.OnPlayerRespawnToRespawnPath);
    }

    [Fact]
    public void RunningScriptsAllocateNothing()
    {
        var script = Scripting.AddScript(new SceneObject("Story").Off());
        var leader = Mark(Away);
        script.State("Only",
            new GetAlivePlayerCount { everyframe = true, every = 0 }, new GetPlayers { everyFrame = true, storePlayers = script.Variable<List<SceneObject>>("heroes") },
            new MovePlatform { platform = Body(), target = Mark(9000) }, new MovePlatformCurve { platform = Body(), target = Mark(), duration = 99 }, new LinearRotatePlatform { platform = Body(), speed = 9, fixedUpdate = true },
            new LookAtTarget { platform = Body(), angle = 90, duration = 99 }, new StickToTarget { myObject = Body(), target = leader, reachTargetDistance = 0 },
            new ShakePhysic { targetObject = Body(), move = new() { _enablePositionNoise = true, _positionFrequency = 9, _positionAmplitude = 3, _positionFractalLevel = 1 }, duration = 99 },
            new FollowWithTimeOffset { target = leader, followers = new List<SceneObject> { Mark(), Mark() } }, new ChangeTransformOverTime { targetObject = leader, changeScale = true, newScale = Vector3.One, timeToChangeScale = 99 },
            new FollowRail { railObject = Rail }, new WaitFarFromCam { watchedObject = leader, CheckType = WaitFarFromCam.CheckFarFromCamType.Distance, minDistanceFromCam = 9999 });
        Wait(3);
        script.Object.Active = true;
        Wait(14);                           // by then the yard is quiet, and only the script could still allocate memory
        Assert.Equal(0, Allocated.By(() => Wait(3)));
    }
}
