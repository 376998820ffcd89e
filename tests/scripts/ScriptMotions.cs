using Brondelix.Content;

/// What scripts do to bodies, step by step.
public class ScriptMotions : GameTest
{
    readonly RigidBody body;

    public ScriptMotions()
    {
        new SceneObject("Manager").Add<GlobalGameplayManager>();
        body = new SceneObject("Body").At(100, 50).With<RigidBody>(b => (b.Kind, b.GravityScale, b.Drag, b.Mass) = (BodyKind.Kinematic, 0, 0, 4)).Get<RigidBody>();
    }

    /// The state goes on to "Over" when one of its actions says so or all have finished.
    static ScriptMachine Play(params ScriptAction[] actions)
    {
        var script = Scripting.AddScript(new SceneObject("Story").Off()).State("Main", actions).Then("Over").State("Over");
        script.Object.Active = true;
        script.Start();
        return script;
    }

    static int StepsUntil(Func<bool> condition)
    {
        int steps = 0;
        for (; !condition() && steps < 500; steps++) GameLoop.RunFrame(Clock.Step);
        return steps;
    }

    [Fact]
    public void AShakeEndsExactlyWhereItBegan()
    {
        float farthest = 0;
        var script = Play(new ShakePhysic { targetObject = body.Object, move = new() { _enablePositionNoise = true, _positionFrequency = 20, _positionAmplitude = 2, _positionFractalLevel = 2 } });
        Assert.InRange(StepsUntil(() =>
        {
            farthest = MathF.Max(farthest, Vector2.Distance(body.Position, new(100, 50)));
            return script.StateName == "Over";
        }), 102, 104);
        GameLoop.RunFrame(Clock.Step);
        Assert.InRange(farthest, 0.5f, 3);
        Assert.Equal(new(100, 50), body.Position);
    }

    [Theory, InlineData(BodyKind.Dynamic), InlineData(BodyKind.Kinematic)]
    public void ABodyTurnsAroundTheGivenPlace(BodyKind kind)
    {
        body.Kind = kind;
        body.Transform.LocalScale = new(2, 2, 1);
        var script = Play(new LookAtTarget { platform = body.Object, angle = 90, centerOfMass = new SceneObject("Hinge").At(105, 50), duration = 1, reachTargetEvent = "Over" });
        Assert.InRange(StepsUntil(() => script.StateName == "Over"), 50, 53);
        GameLoop.RunFrame(Clock.Step);
        Assert.Equal(90, body.Angle, 0.1f);
        Assert.True(Vector2.Distance(new(105, 45), body.Position) < 0.1f, $"{body.Position}");
    }

    [Theory, InlineData(130, 60), InlineData(80, 30)]
    public void ABodyLooksAtItsTarget(float x, float y)
    {
        var script = Play(new LookAtTarget { platform = body.Object, target = new SceneObject("Target").At(x, y), duration = 0, reachTargetEvent = "Over" });
        StepsUntil(() => script.StateName == "Over");
        GameLoop.RunFrame(Clock.Step);
        Assert.True(Vector2.Distance(Vector2.Normalize(new(x - 100, y - 50)), body.Transform.Up.Flat()) < 0.01f);
    }

    [Fact]
    public void APushLastsItsFullTimeEvenWithoutItsScript()
    {
        body.Kind = BodyKind.Dynamic;
        var script = Play(new AddForceDuringTime2D { gameObject = body.Object, vector = new Vector2(100, 0), forceCurve = Curve.Constant(1) });
        Assert.Equal("Over", script.StateName);
        EngineObject.Destroy(script.Object);
        for (int i = 0; i < 80; i++) GameLoop.RunFrame(Clock.Step);
        Assert.Equal(51 * Clock.Step * 100 / 4, body.Velocity.X, 0.01f);
    }

    [Fact]
    public void ADrivenBodyReachesItsSpeedAndBrakesAtItsGoal()
    {
        (body.Kind, body.Drag) = (BodyKind.Dynamic, 2);
        var script = Play(new MovePlatform { platform = body.Object, target = new SceneObject("Goal").At(130, 50) });
        for (int i = 0; i < 200; i++) GameLoop.RunFrame(Clock.Step);
        Assert.Equal(5, body.Velocity.X, 0.1f);
        StepsUntil(() => script.StateName == "Over");
        float x = body.Position.X;
        for (int i = 0; i < 20; i++) GameLoop.RunFrame(Clock.Step);
        Assert.Equal((x, 129.5f), (body.Position.X, MathF.Round(2 * x) / 2));
    }

    [Theory, InlineData(0.5f, 1, 50), InlineData(1, 0.5f, 50), InlineData(0, 0, 1)]
    public void ATurnWithAStretchEndsWhenBothAreDone(float turnTime, float scaleTime, int frames)
    {
        var thing = new SceneObject("Thing");
        var script = Play(new ChangeTransformOverTime
        {
            targetObject = thing,
            endEvent = "Over",
            changeRotation = true,
            newRotation = new Vector3(0, 0, 80),
            timeToChangeRotation = turnTime,
            changeScale = true,
            newScale = new Vector3(3, 2, 1),
            timeToChangeScale = scaleTime,
        });
        Assert.InRange(StepsUntil(() => script.StateName == "Over"), frames, frames + 2);
        Assert.Equal(80, thing.Transform.Angle, 0.01f);
        Assert.Equal(new(3, 2, 1), thing.Transform.LocalScale);
    }

    [Theory, InlineData(true, 3), InlineData(false, 2)]
    public void AStretchBeginsAtThePresentOrTheOriginalSize(bool atPresent, float halfway)
    {
        var thing = new SceneObject("Thing");
        thing.Transform.LocalScale = new(2);
        Play(new ChangeTransformOverTime { targetObject = thing, changeScale = true, newScale = new Vector3(4), timeToChangeScale = 2, fromCurrentScale = atPresent });
        GameLoop.RunFor(1);
        Assert.Equal(halfway, thing.Transform.LocalScale.X, 0.1f);
    }

    [Fact]
    public void FollowersKeepTheirDistanceAndCloseGaps()
    {
        var leader = new SceneObject("Leader");
        List<SceneObject> row = [new("First"), new("Second"), new("Third")];
        Play(new FollowWithTimeOffset { target = leader, followers = row, movementSpeed = 999, xOffsetPerFollower = 0, yOffsetPerFollower = 0 });
        Walk(2);
        Assert.Equal([1, 2, 3], row.Select(Behind));
        EngineObject.Destroy(row[1]);
        Walk(2);
        Assert.Equal([1, 2], new[] { row[0], row[2] }.Select(Behind));

        // How many fifths of a second a follower is behind. The leader moves 4 units in each.
        int Behind(SceneObject each) => (int)((leader.Transform.Position.X - each.Transform.Position.X) / 4);

        void Walk(float seconds)
        {
            for (int i = 0; i < seconds * 50; i++)
            {
                leader.Transform.Position += new Vector3(0.4f, 0, 0);       // 20 units a second
                GameLoop.RunFrame(Clock.Step);
            }
        }
    }
}
