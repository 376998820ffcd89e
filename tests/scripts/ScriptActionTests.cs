using Brondelix.Content;

/// Script actions, tried with the heroes of the real roster.
public class ScriptActionTests : RosterTest
{
    string heard = "";

    /// Makes a script whose main state has these actions. Each event leads to a state of its own, which leads back.
    static ScriptMachine Story(SceneObject on, string events, Func<ScriptMachine, ScriptAction[]> actions)
    {
        on.Active = false;
        var script = Scripting.AddScript(on);
        script.State("Main", actions(script));
        string[] all = events.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (string each in all) script.On(each, each);
        foreach (string each in all) script.State(each).On("Back", "Main");
        on.Active = true;
        script.Start();
        return script;
    }

    static ScriptMachine Story(string events, Func<ScriptMachine, ScriptAction[]> actions) => Story(new SceneObject("Story"), events, actions);

    /// Plays on, and records which events come, and for which hero.
    void Listen(ScriptMachine script, float seconds)
    {
        for (int i = 0; i < seconds * 60; i++)
        {
            GameLoop.RunFrame(1 / 60.0);
            if (script.StateName == "Main") continue;
            int hero = Living.FindIndex(each => each.Object == (SceneObject)script.Get("whom"));
            heard += $" {script.StateName}{(hero < 0 ? "" : hero)}";
            script.Send("Back");
        }
    }

    static SceneObject ZoneAt(float x) => new SceneObject("Zone").At(x, Floor + 4).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(8, 10), true));

    void JoinSecond()
    {
        Join(1);
        Wait(2);
    }

    [Theory]
    [InlineData(false, " Come0 Come1 Go0 Go1"), InlineData(true, " Come0 Go1")]
    public void AZoneReportsEachVisitorOrTheWholeGroup(bool asOne, string expected)
    {
        JoinSecond();
        float away = HeroOf(0).GetPosition().X, zone = away + 25;
        var script = Story(ZoneAt(zone), "Come Go", story =>
        [
            new CheckOnTrigger
            {
                options = ActionCollisionOptions.Heroes, storeGameObject = story.Variable<SceneObject>("whom"),
                collisionEnterEvent = "Come", firstColliderOnly = asOne, collisionExitEvent = "Go", lastColliderOnly = asOne,
            },
        ]);
        foreach (var (hero, x) in new[] { (0, zone - 2), (1, zone + 2), (0, away), (1, away + 8) })
        {
            Put(hero, x);
            Listen(script, 0.3f);
        }
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void AZoneCanWaitForEverybodyEvenIfTheyAreAlreadyThere()
    {
        JoinSecond();
        float away = HeroOf(0).GetPosition().X, zone = away + 25;
        var script = Story(ZoneAt(zone), "Go", _ => [Scripting.AllAreThere("Go")]);
        Put(0, zone - 2);
        Listen(script, 0.3f);
        Assert.Equal("", heard);
        Put(1, zone + 2);
        Until(() => script.StateName == "Go");
        script.Send("Back");
        Until(() => script.StateName == "Go");
    }

    [Fact]
    public void EveryPressOfAQuickTimeEventIsReported()
    {
        JoinSecond();
        var script = Story("Right Wrong Step Won Lost Over", story => [new GetPlayers { storePlayers = story.Variable<List<SceneObject>>("heroes"), everyFrame = true }, new LaunchQTE
        {
            players = story.Variable<List<SceneObject>>("heroes"), storePlayer = story.Variable<SceneObject>("whom"), inputDuration = 1.5f, disableInputs = LaunchQTE.DisableInputs.NeededInput,
            inputs = [new() { actionsNeeded = 1 << (int)InputType.attack, inputCountRequired = 2, wrongActions = 1 << (int)InputType.jump }],
            onInputRight = "Right", onInputWrong = "Wrong", onPlayerInputSuccess = "Step", onPlayerSuccess = "Won", onPlayerFailure = "Lost", onQTEEnd = "Over",
        }]);
        Listen(script, 0.1f);
        foreach (var (player, button) in new[] { (0, PadElement.West), (1, PadElement.South), (0, PadElement.West) })
        {
            pads[player].Press(button);
            Listen(script, 0.1f);
            pads[player].Release(button);
            Listen(script, 0.1f);
        }
        Listen(script, 1);
        Assert.Equal(" Right0 Wrong1 Right0 Step0 Won0 Lost1 Over1", heard);
    }

    void PressAt(ScriptMachine script, params (float after, int player, PadElement button)[] presses)
    {
        foreach (var (after, player, button) in presses)
        {
            Listen(script, after);
            pads[player].Press(button);
            Listen(script, 0.05f);
            pads[player].Release(button);
        }
        Listen(script, 3);
    }

    // Two steps of a second each: strike once, then jump once. Player 0 errs at first and then gets everything right, player 1 strikes and does no more.
    [Theory]
    [InlineData("", " Wrong0 Right1 Step1 Right0 Step0 Right0 Step0 Won0 Lost1 Over"), InlineData("wrong fails", " Wrong0 Lost0 Right1 Step1 Right0 Step0 Won0 Lost1 Over")]
    [InlineData("first wins", " Wrong0 Right1 Step1 Lost0 Right0 Step0 Won0 Lost1 Over"), InlineData("full time", " Wrong0 Right1 Step1 Right0 Step0 Right0 Step0 Won0 Lost1 Over")]
    public void AQuickTimeEventHasItsRules(string rule, string expected)
    {
        JoinSecond();
        const int strike = 1 << (int)InputType.attack, jump = 1 << (int)InputType.jump;
        var script = Story("Right Wrong Step Won Lost Over", story => [new LaunchQTE
        {
            storePlayer = story.Variable<SceneObject>("whom"), inputDuration = 1, disableInputs = LaunchQTE.DisableInputs.AllInputs,
            inputs = [new() { actionsNeeded = strike, wrongActions = jump }, new() { actionsNeeded = jump }],
            wrongInputFailsQTE = rule == "wrong fails", stopOnFirstSuccess = rule == "first wins", waitFullDuration = rule == "full time",
            onInputRight = "Right", onInputWrong = "Wrong", onPlayerInputSuccess = "Step", onPlayerSuccess = "Won", onPlayerFailure = "Lost", onQTEEnd = "Over",
        }]);
        PressAt(script, (0.1f, 0, PadElement.South), (0.1f, 1, PadElement.West), (0.2f, 0, PadElement.West), (0.6f, 0, PadElement.South));
        Assert.StartsWith(expected, heard);
    }

    [Fact]
    public void PressesCountEvenWhileTheScriptHandlesOthers()
    {
        JoinSecond();
        var script = Story("Won Over", story => [new LaunchQTE { inputs = [new(InputType.attack, 1)], inputDuration = 1, storePlayer = story.Variable<SceneObject>("whom"), onPlayerSuccess = "Won", onQTEEnd = "Over" }]);
        Wait(0.1f);
        foreach (int player in new[] { 0, 1 })
        {
            pads[player].Press(PadElement.West);
            GameLoop.RunFrame(1 / 60.0);
        }
        Listen(script, 0.5f);
        Assert.Equal(" Won0 Won1 Over1", heard);
    }

    [Fact]
    public void LeavingAQuickTimeEventFreesTheButtonAndKeepsTheCount()
    {
        var script = Story("Away Won", _ => [new LaunchQTE { inputs = [new(InputType.attack, 3)], inputDuration = 4, disableInputs = LaunchQTE.DisableInputs.NeededInput, onPlayerSuccess = "Won" }]);
        void Strike(int times)
        {
            for (int i = 0; i < times; i++) Tap(0, PadElement.West);
        }
        Strike(2);
        Assert.True(script.Send("Away"));
        Wait(0.1f);
        Assert.False(HeroOf(0).inputHandler.GetDisabledInputValue(InputType.attack, DisabledType.none));
        script.Send("Back");
        Wait(0.1f);
        Strike(1);
        Until(() => script.StateName == "Won", 0.5f);
    }

    [Fact]
    public void TheFirstPlayerAnswersForAllUnlessHisStateForbidsIt()
    {
        var forbidden = new ControllerConditions.StateCondition { state = StateNames.Stun };
        var script = Story("Pressed", story => [new WaitForInput
        {
            actionNeeded = InputType.attack, inputCatchedEvent = "Pressed", storeGameObject = story.Variable<SceneObject>("whom"), controllerConditions = new() { allConditions = [forbidden] },
        }]);
        JoinSecond();                                   // the script listens to the second player too, although he joins after it has started
        foreach (int player in new[] { 0, 1 }) pads[player].Press(PadElement.West);
        Listen(script, 0.1f);
        foreach (int player in new[] { 0, 1 }) pads[player].Release(PadElement.West);
        HeroOf(0).stateMachine.TransitionTo(StateNames.Stun, new Stunner.StunParameters(1, 1), forceTransition: true);
        Listen(script, 0.1f);
        foreach (int player in new[] { 0, 1 }) pads[player].Press(PadElement.West);
        Listen(script, 0.1f);
        Assert.Equal(" Pressed0 Pressed1", heard);
        Assert.False(HeroOf(1).stateMachine.IsStateActive(StateNames.Attack));
    }

    static SceneObject ViewAt(float x) => new SceneObject("View").At(x, Floor + 20).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4), true));

    /// Script actions that take over the camera or block buttons. However a script ends, nothing may stay taken over or blocked.
    static readonly Dictionary<string, (Func<ScriptAction> action, Func<bool> holds)> holds = new()
    {
        ["Camera"] = (() => new SetBoxCamera { boxCameraObject = ViewAt(HeroOf(0).GetPosition().X + 30) }, () => !PlayerCamera.singleton.GetCamTargetInUpdate),
        ["Button"] = (() => Prompt(LaunchQTE.DisableInputs.NeededInput), () => HeroOf(0).inputHandler.GetDisabledInputValue(InputType.attack, DisabledType.none)),
        ["All inputs"] = (() => Prompt(LaunchQTE.DisableInputs.AllInputs), () => !HeroOf(0).EnableInputs && HeroOf(0).WillNeverMove),
    };

    static LaunchQTE Prompt(LaunchQTE.DisableInputs taken) =>
        new() { players = new List<SceneObject> { HeroOf(0).Object }, inputDuration = 60, disableInputs = taken, inputs = [new() { actionsNeeded = 1 << (int)InputType.attack }] };

    static readonly Dictionary<string, Action<ScriptMachine>> ends = new()
    {
        ["switched off"] = script => script.Enabled = false,
        ["deactivated"] = script => script.Object.Active = false,
        ["destroyed"] = script => EngineObject.Destroy(script.Object),
        ["stopped"] = script => script.Stop(),
        ["left"] = script => script.Send("Leave"),
    };

    public static TheoryData<string> Holds => [.. holds.Keys];

    [Theory, MemberData(nameof(Holds))]
    public void NothingStaysBehind(string hold)
    {
        var (action, isHeld) = holds[hold];
        foreach (var (how, end) in ends)
        {
            var script = Story("Leave", _ => [action()]);
            Wait(0.3f);
            Assert.True(isHeld(), how);
            end(script);
            Wait(0.3f);
            Assert.False(isHeld(), how);
        }
    }

    [Fact]
    public void EnemiesOfAScriptAreLoadedWithItsLevel()
    {
        var place = new SceneObject("Burrow").Off();
        var script = Scripting.AddScript(place).State("Fight", Scripting.Wave(place, place, "Caller"));
        string bundle = AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.Enemy, "caller");
        bool IsRead() => AssetBundleCustomManager.TryGetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, bundle, out _);
        Assert.False(IsRead());
        PlayerNetSpawner.MyInstance.Run(script.Preload());
        Until(IsRead);
    }

    [Fact]
    public void AWaveGoesOnWhereItWasLeft()
    {
        var script = Story("Break", story => [Scripting.Wave(new SceneObject("Burrow").At(HeroOf(0).GetPosition().X + 30, Floor), new SceneObject("Goal").At(HeroOf(0).GetPosition().X + 10, Floor), "Fry", "Beetle", "Fry")]);
        var wave = (SpawnEnemies)script.states[0].actions[0];
        var names = new List<string>();
        wave.timeBetweenSpawn = new(0.5f, 0.5f);
        wave.SpawnEvent += enemy => names.Add(enemy.Name.TrimEnd('1', '2', '3'));
        Wait(0.7f);
        script.Send("Break");
        Wait(2);
        Assert.Equal(2, names.Count);
        script.Send("Back");
        Wait(2);
        Assert.Equal(["Beetle", "Fry", "Fry"], names.Order());
    }

    [Fact]
    public void APlatformSwingsBetweenItsAnglesAndStops()
    {
        var bough = new SceneObject("Bough").With<RigidBody>(b => b.Kind = BodyKind.Kinematic);
        var body = bough.Get<RigidBody>();
        foreach (bool pushes in new[] { false, true })
        {
            body.Angle = 10;
            var script = Story("", _ => [new OscillatingRotation { objectToRotate = bough, LowerAngle = -20, UpperAngle = 30, time = 0.5f, easeType = EaseType.InOutSine, usePhysics = pushes }]);
            float least = 0, most = 0;
            for (int i = 0; i < 120; i++)
            {
                Wait(1 / 60f);
                (least, most) = (MathF.Min(least, body.Angle), MathF.Max(most, body.Angle));
            }
            Assert.Equal((-10, 40), (MathF.Round(least), MathF.Round(most)));
            script.Stop();
            Wait(0.05f);
            float rest = body.Angle;
            Wait(0.2f);
            Assert.Equal(rest, body.Angle);
        }
    }

    [Fact]
    public void AChangedSettingComesBackWhenTheHeroIsReset()
    {
        var hero = HeroOf(0);
        float before = hero.runSpeed;
        Story("", _ => [new EditControllerProperties
        {
            targetObject = hero.Object,
            properties = [new(typeof(PlayerControllerCustom), nameof(hero.runSpeed), before * 2), new(typeof(PlayerControllerCustom), "noSuchMember", 1f), new(typeof(PlayerControllerCustom), nameof(hero.canDie), false)],
        }]);
        Assert.Equal((before * 2, false), (hero.runSpeed, hero.canDie));
        Assert.Contains("noSuchMember", Assert.Single(Errors));
        Errors.Clear();
        hero.ResetModifiedProperties();
        Assert.Equal((before, true), (hero.runSpeed, hero.canDie));
    }
}
