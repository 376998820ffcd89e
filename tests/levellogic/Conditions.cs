/*
 * Tests the conditions that switch wiring on and off. A test makes a condition, has Heard attach a
 * pen to it, calls Begin, and then moves balls or changes states. The pen writes "+" when the
 * condition switches on and "-" when it switches off, so the expected text fixes both the number
 * and the order of the changes. The pen has to be attached before Begin, or early signs would be
 * lost.
 */
using Brondelix.Content;
using static Tavik.Helpers.TavikMath.FloatConditionType;

public class Conditions : WiringTest
{
    static readonly Vector2 Away = new(50, 0);

    /// <summary>
    /// The collider is a trigger 10 units wide, so a ball at the origin is inside and one at Away
    /// is far outside.
    /// </summary>
    T Zone<T>(Action<T> set) where T : Component, new() => Make(set).Tuned(c => c.Object.With<BoxCollider>(b => (b.size, b.IsTrigger) = (new(10), true)));

    /// <summary>
    /// Starts outside the zones and without gravity, so it stays wherever Move puts it.
    /// </summary>
    static RigidBody Ball() => new SceneObject("Ball").OnLayer(Layers.Projectile).At(Away.X, 0).With<CircleCollider>(c => c.IsTrigger = true).Add<RigidBody>(b => b.GravityScale = 0);

    static void Move(RigidBody ball, Vector2 to)
    {
        // The wait lets the physics notice this position; without it, two moves in a row would
        // count as one.
        ball.Position = to;
        Wait(0.1);
    }

    /// <summary>
    /// The first ball leaves while the last is still inside, which must write nothing. Then the
    /// last one goes in a way the zone may not notice. The final "+" would be missing if the zone
    /// still believed it was there.
    /// </summary>
    [Theory]
    [InlineData("nothing")]
    [InlineData("layer")]
    [InlineData("disabled")]
    [InlineData("deactivated")]
    [InlineData("destroyed")]
    public void AZoneSwitchesOffWhenTheLastThingLeaves(string meanwhile)
    {
        var plate = Zone<ContactSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.Projectile));
        var (pen, first, last) = (Heard(plate), Ball(), Ball());
        Begin();
        Move(first, Vector2.Zero);
        Move(last, Vector2.Zero);
        Move(first, Away);
        Assert.Equal("+", pen.written);

        if (meanwhile == "layer") last.Layer = Layers.Enemy;
        (plate.Enabled, plate.Object.Active) = (meanwhile != "disabled", meanwhile != "deactivated");
        if (meanwhile == "destroyed") EngineObject.Destroy(last.Object);
        else Move(last, Away);
        // Changes nothing in the rows where the plate stayed on.
        plate.Enabled = plate.Object.Active = true;
        Wait(0.1);
        Move(first, Vector2.Zero);
        Assert.Equal("+-+", pen.written);
    }

    [Fact]
    public void AZoneReactivatedUnderAThingStaysPressed()
    {
        var plate = Zone<ContactSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.Projectile));
        var (pen, ball) = (Heard(plate), Ball());
        Begin();
        Move(ball, Vector2.Zero);
        plate.Object.Active = false;
        Wait(0.1);
        plate.Object.Active = true;
        Wait(0.1);
        Move(ball, Away);
        // Switching off and on again with the zone would have given "+-+-".
        Assert.Equal("+-", pen.written);
    }

    /// <summary>
    /// A ball enters at about 0, 0.2, 0.3 and 0.6 seconds, the third time as the other ball. With a
    /// cooldown for each ball, the entry at 0.2 is swallowed, which leaves three. With a shared
    /// one, the entry at 0.3 is swallowed too, which leaves two.
    /// </summary>
    [Theory]
    [InlineData(true, false, "+")]
    [InlineData(false, false, "+++")]
    [InlineData(false, true, "++")]
    public void ATripWireHasACooldown(bool latches, bool forAll, string heard)
    {
        var pen = Heard(Zone<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime, c.globalCooldown) = (LayerMask.Of(Layers.Projectile), latches, forAll)));
        var (one, other) = (Ball(), Ball());
        Begin();
        foreach (var (ball, to) in new[] { (one, Vector2.Zero), (one, Away), (one, Vector2.Zero), (other, Vector2.Zero), (one, Away), (other, Away), (one, Vector2.Zero) }) Move(ball, to);
        Assert.Equal(heard, pen.written);
    }

    [Fact]
    public void ThingsInAZoneAreCounted()
    {
        var pen = Heard(Zone<ObjectCountInZoneSwitchCondition>(c => (c.options.layers, c.conditionType, c.valueToCompare) = (LayerMask.Of(Layers.Projectile), TavikMath.FloatConditionType.Equals, 2)));
        RigidBody[] balls = [Ball(), Ball(), Ball()];
        // A second collider on the same ball: were colliders counted instead of things, the first
        // ball alone would make 2 and write "+" too early.
        balls[0].Object.Child("Skin", o => o.OnLayer(Layers.Projectile).With<CircleCollider>(c => c.IsTrigger = true));
        Begin();
        Move(balls[0], Vector2.Zero);
        Assert.Equal("", pen.written);
        Move(balls[1], Vector2.Zero);
        Move(balls[2], Vector2.Zero);
        // A destroyed ball must leave the count as well, which runs 1, 2, 3, 2 and is met at both
        // 2s.
        EngineObject.Destroy(balls[2].Object);
        Wait(0.1);
        Assert.Equal("+-+", pen.written);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AThingThatChangesInsideAZoneIsNoLongerCounted(bool isCarriedOff)
    {
        var pen = Heard(Zone<ObjectCountInZoneSwitchCondition>(c => (c.options.layers, c.conditionType, c.valueToCompare) = (LayerMask.Of(Layers.Projectile), TavikMath.FloatConditionType.Equals, 1)));
        var ball = Ball();
        Begin();
        Move(ball, Vector2.Zero);
        if (isCarriedOff) ball.Transform.SetParent(new SceneObject("Hand").Transform);
        else ball.Layer = Layers.Enemy;
        Wait(0.1);
        // The ball was already taken out of the count when it changed, so leaving must not write a
        // second "-".
        Move(ball, Away);
        Assert.Equal("+-", pen.written);
    }

    /// <summary>
    /// The rows fit distances measured from x = 0, midway between the two objects to check, as a
    /// ball at 4 is at least 16 away from either. The first ball is near at 4, far at 6 and near at
    /// 0; the other joins it at -4, and only then are both near.
    /// </summary>
    [Theory]
    [InlineData(false, false, "++")]
    [InlineData(true, false, "+-+")]
    [InlineData(true, true, "+")]
    public void TargetsPassAloneOrTogether(bool holds, bool all, string heard)
    {
        var (group, one, other) = (Make<SimpleReference>(), Ball(), Ball());
        var pen = Heard(Make<DistanceSwitchCondition>(c => (c.references, c.objectsToCheck, c.conditionType, c.valueToCompare, c.triggerOnlyOnce, c.needAllToRespectCondition) =
            ([group], [new SceneObject().At(-20, 0), new SceneObject().At(20, 0).Transform], Inferior, 5, holds, all)));
        Begin();
        Wait(0.1);                                  // the group is still empty: the condition must not be met yet, even if `all` is true
        group.AddReference(one.Object);
        group.AddReference(other.Transform);
        foreach (var (ball, x) in new[] { (one, 4), (one, 6), (one, 0), (other, -4) }) Move(ball, new(x, 0));
        Assert.Equal(heard, pen.written);
    }

    /// <summary>
    /// The parameter is 3, which is above 2 but not above 4. The unknown name is compared with -1,
    /// so that reading a missing parameter as 0 would show up as a "+".
    /// </summary>
    [Theory]
    [InlineData("Speed", 2, "+")]
    [InlineData("Speed", 4, "")]
    [InlineData("Unknown", -1, "")]
    public void AParameterIsCompared(string parameter, float above, string heard)
    {
        var animator = Make<Animator>(a => a.graph = new AnimatorGraph().Float("Speed"));
        var pen = Heard(Make<AnimatorParametersSwitchCondition>(c => (c.references, c.parameterToCompare, c.paramType, c.floatValueToCompare) =
            ([animator.Object], parameter, AnimatorParametersSwitchCondition.ParameterType.floatType, above)));
        Begin();
        animator.SetFloat("Speed", 3);
        Wait(0.1);
        Assert.Equal(heard, pen.written);
    }

    [Fact]
    public void ThingsBrokenEarlierStillCount()
    {
        var (first, second) = (Make<Destructible>(), Make<Destructible>());
        var pen = Heard(Make<DestructionSwitchCondition>(c => (c.references, c.needAllToRespectCondition) = ([first, second.Object], true)));
        Begin();
        first.Hit(1, null);
        Wait(0.1);
        Assert.Equal("", pen.written);
        // No wait follows, so the sign has to be written during the hit itself.
        second.Hit(1, null);
        Assert.Equal("+", pen.written);
    }

    [Fact]
    public void WaitingAllocatesNothing()
    {
        IdleWiring.Make(switches: 10, conditions: 20, movers: 4);
        // Lets the wiring start up first, so that only the 60 idle frames after it are measured.
        Wait(1);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(60, 1 / 60.0)));
    }

    /// <summary>
    /// Filling takes 4 seconds and draining 8. So 2 seconds of song give 0.5, and 2 of silence take
    /// away 0.25. The next 4 would take 0.5 but stop at 0. Then 3 seconds give 0.75, and 1.2 more
    /// would make 1.05 but stop at 1. Once full, it no longer sinks, and no "-" is written.
    /// </summary>
    [Fact]
    public void AGaugeSinksWhenItsSourceStopsUnlessItWasFull()
    {
        var song = Make<Lever>();
        var warm = Make<FillingSwitchCondition>(f => (f.source, f.fillTime, f.drainTime) = (song, 4, 8));
        var pen = Heard(warm);
        Begin();
        foreach (var (sings, seconds, share) in new[] { (true, 2f, 0.5f), (false, 2, 0.25f), (false, 4, 0), (true, 3, 0.75f), (true, 1.2f, 1), (false, 2, 1) })
        {
            song.Hold(sings);
            Wait(seconds);
            Assert.Equal(share, warm.FilledShare, 0.03f);
        }
        Assert.Equal("+", pen.written);
    }
}
