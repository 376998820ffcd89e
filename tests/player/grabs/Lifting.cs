using Brondelix.Content;

/// Things and friends are lifted, thrown and let go.
public class Lifting : GrabTest
{
    [Theory]
    [InlineData(5.5f, true), InlineData(6.5f, false), InlineData(-3, false)]
    public void HeLiftsThingsWithinReachInFrontOfHim(float x, bool lifts)
    {
        var crate = Put(Props.Crate(), x).Get<Grabbable>();
        Lift();
        Assert.Equal((lifts, lifts), (IsIn(hero, StateNames.GrabIdle), crate.lastGrabController == hero));
    }

    [Fact]
    public void HeTurnsTowardsHisAimAndRemembersIt()
    {
        var crate = Put(Props.Crate(), 4).Get<RigidBody>();
        Lift();
        Tap(KeyCode.A, 0.7f);
        Assert.Equal(-1, hero.GetSpriteDirection());
        float aimed = Arrow.Angle;
        Tap(KeyCode.J);
        Assert.Null(Arrow);
        Wait(2);
        Assert.True(crate.Position.X < -5 && IsIn(hero, StateNames.NormalMovement) && hero.EnableInputs, $"{crate.Position}");

        Put(Props.Apple(), At.X - 3);
        Lift();
        Assert.Equal(aimed, Arrow.Angle, 0.1f);
    }

    static Transform Arrow => Scenes.FindAll<Transform>().FirstOrDefault(each => each.Object.Name.StartsWith("AimingArrow") && each.Object.ActiveInHierarchy);

    public static TheoryData<string> Ends => [.. ends.Keys];

    [KeepOnReset]
    static readonly Dictionary<string, Action<PlayerControllerCustom>> ends = new()
    {
        ["he jumps"] = _ => Tap(KeyCode.Space),
        ["he loses the ground"] = hero => hero.SetPosition(new(0, 20, 0)),
        ["he is interrupted"] = hero => hero.SendMessageToStateMachine(PlayerStateMachineMessage.Interrupt, null),
        ["he goes to the pool"] = Recycle,
        ["he begins anew on the spot"] = hero => hero.OnInstantiate(),
    };

    [Theory, MemberData(nameof(Ends))]
    public void ADroppedThingCanAlwaysBeLiftedAgain(string end)
    {
        var crate = Put(Props.Crate(), 4).Get<Grabbable>();
        float weight = crate.myRigid.GravityScale;
        Lift();
        ends[end](hero);
        Wait(1.5f);
        Assert.True(crate.canBeGrabbed && crate.myRigid.GravityScale == weight && IsIn(hero, StateNames.NormalMovement));
        Assert.Null(Arrow);
    }

    [Theory, InlineData(0.2f, false), InlineData(1, false), InlineData(1, true)]
    public void AHeroLowersHisArmsWhenHisLoadBreaks(float after, bool isPooled)
    {
        var crate = isPooled ? PrefabPool.Instantiate(Props.Crate(), new Vector3(4, Props.Radius, 0), Quaternion.Identity) : Put(Props.Crate(), 4);
        Wait(0.1f);
        Tap(Grab);
        Wait(after);
        Assert.True(IsIn(hero, StateNames.GrabIdle));
        PrefabPool.Release(crate);
        AssertHandsAreEmpty();
    }

    [Fact]
    public void AHeroLowersHisArmsWhenTheFriendHeCarriesIsBeaten()
    {
        var (friend, _) = Friend(4);
        Lift();
        Assert.True(IsIn(friend, StateNames.Grabbed));
        friend.HealthManager.SetLifeTo(0);
        AssertHandsAreEmpty();
    }

    void AssertHandsAreEmpty()
    {
        Wait(0.1f);
        Assert.True(IsIn(hero, StateNames.NormalMovement));
        Assert.Null(Arrow);
    }

    [Fact]
    public void AFriendIsThrownFarAndLandsAsHimself()
    {
        var (friend, _) = Friend(4);
        var before = (friend.CustomGravity, friend.RigidB2D.Drag, friend.RigidB2D.GravityScale);
        Lift();
        hero.stateMachine.TransitionTo(StateNames.Stun, 1f);
        Assert.True(IsIn(friend, StateNames.Grabbed) && IsIn(hero, StateNames.GrabIdle));
        Tap(Grab);
        Wait(0.3f);
        Assert.True(IsIn(friend, StateNames.Thrown));
        Wait(2);
        Assert.InRange(friend.GetPosition().X, 25, 45);
        Assert.True(IsIn(friend, StateNames.NormalMovement) && friend.IsGrounded && friend.Fight2D.canBeGrabbed && friend.GetDamageReceiverActivated());
        Assert.Equal(before, (friend.CustomGravity, friend.RigidB2D.Drag, friend.RigidB2D.GravityScale));
    }

    [Fact]
    public void AHeroLiftedAsHeAppearsCanBeSteeredAfterwards()
    {
        var (friend, _) = Friend(4);
        friend.AnimationEventHandler.DisableInput();
        Lift();
        Tap(KeyCode.Space);
        Wait(1);
        Assert.Equal((false, true), (IsIn(friend, StateNames.Grabbed), friend.EnableInputs));
    }

    [Fact]
    public void TheSecondPlayerLiftsTheFirst()
    {
        var (_, pad) = Friend(-4);
        Hammer(pad, PadElement.East, 1);
        Wait(0.3f);
        Assert.True(IsIn(hero, StateNames.Grabbed));
    }

    [Theory]
    [InlineData(5, 0, true), InlineData(6, 0, false), InlineData(0, 3, true), InlineData(0, 4, false)]
    public void AFriendGetsDownAtTheSixthPressOrAfterFourSeconds(int presses, float seconds, bool isHeld)
    {
        var (friend, pad) = Friend(4);
        Lift();
        Hammer(pad, PadElement.South, presses);
        Wait(seconds + 0.1f);
        Assert.Equal((isHeld, isHeld), (IsIn(friend, StateNames.Grabbed), IsIn(hero, StateNames.Grab)));
    }

    [Fact]
    public void AFriendIsFreeWhenHisCarrierVanishes()
    {
        var (friend, _) = Friend(4);
        Lift();
        hero.Object.Active = false;
        Wait(0.1f);
        Assert.True(IsIn(friend, StateNames.NormalMovement) && friend.GetPhysCol().Enabled);
    }

    [Fact]
    public void OnlyAHitOnTheThrownHeroEndsHisFlight()
    {
        var (friend, _) = Friend(-20);
        hero.stateMachine.TransitionTo(StateNames.Thrown, Vector2.UnitY);
        HitOn(friend);
        Assert.True(IsIn(hero, StateNames.Thrown));
        HitOn(hero);
        Assert.False(IsIn(hero, StateNames.Thrown));

        hero.stateMachine.TransitionTo(StateNames.Thrown, Vector2.UnitY);
        Recycle(hero);
        hero.stateMachine.TransitionTo(StateNames.Trapped, 1f);
        HitOn(hero);
        Assert.True(IsIn(hero, StateNames.Trapped));
        Wait(1.1f);
        Assert.True(IsIn(hero, StateNames.NormalMovement));
    }

    [Theory]
    [InlineData(0.2f, StateNames.Thrown), InlineData(0.6f, StateNames.Attack)]
    public void LateInAFlightHeCanStrike(float after, string state)
    {
        hero.stateMachine.TransitionTo(StateNames.Thrown, Vector2.UnitY);
        Wait(after);
        Tap(KeyCode.K);
        Assert.True(IsIn(hero, state));
    }

    [Theory]
    [InlineData(true, StateNames.NormalMovement), InlineData(false, StateNames.Thrown)]
    public void AJumpEndsAFlightOnlyIfHeCanJumpInMidAir(bool canJump, string state)
    {
        GlobalAbilitySet.EnableAbility(AbilityType.DoubleJump, canJump);
        hero.stateMachine.TransitionTo(StateNames.Thrown, Vector2.UnitY);
        Wait(0.6f);
        Tap(KeyCode.Space);
        Assert.True(IsIn(hero, state));
    }

    [Fact]
    public void AChargeEndsInAThrowStraightAhead()
    {
        var (friend, _) = Friend(4);
        Lift();
        hero.stateMachine.TransitionTo(StateNames.GrabRun, friend.Transform);
        Wait(1.15f);
        Assert.True(At.X > 8 && IsIn(friend, StateNames.Thrown) && friend.RigidB2D.Velocity.X > 20, $"{At} {friend.RigidB2D.Velocity}");
        Wait(1);
        Assert.True(IsIn(hero, StateNames.NormalMovement) && hero.GetDamageReceiverActivated());
    }

    [Fact]
    public void AFinishingMoveKillsTheEnemy()
    {
        var enemy = Put(Dummy.Body(), 4, 0).Get<AI2DController>();
        hero.stateMachine.TransitionTo(StateNames.GrabKill, enemy.Transform);
        Assert.False(enemy.IsDead);
        hero.SendMessageToStateMachine(PlayerStateMachineMessage.grabOFF, null);
        Assert.True(enemy.IsDead);
    }

    [Theory]
    [InlineData(InputNeededType.MoveStick, "DADA", true), InlineData(InputNeededType.MoveStick, "ADAD", true)]
    [InlineData(InputNeededType.MoveStick, "DDAAD", false), InlineData(InputNeededType.Attack, "DADADA", false)]
    public void FourShakesInTurnFreeHimFromAnEnemy(InputNeededType type, string keys, bool getsFree)
    {
        int freed = 0;
        EventManager.AddListener(CustomMessage.PlayerGrabbedNeededInputLiberation, _ => freed++);
        hero.stateMachine.TransitionTo(StateNames.GrabbedInputNeeded, new GrabbedNeedInputParam { type = type, neededInputsCount = 4, damagePerSecond = 10 });
        foreach (char key in keys) Tap(key == 'A' ? KeyCode.A : KeyCode.D, 0.2f);
        float life = hero.HealthManager.CurrentLife;
        Wait(1);
        Assert.InRange(life, 85, 95);
        Assert.Equal((getsFree, getsFree), (IsIn(hero, StateNames.NormalMovement), hero.HealthManager.CurrentLife == life));
        hero.SendMessageToStateMachine(PlayerStateMachineMessage.PlayerReleasedFromGrab, null);
        Assert.True(freed == 1 && hero.EnableInputs && hero.Fight2D.canAnimationBeInterruptedByHit);
    }
}
