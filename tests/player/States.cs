/// Tests of the states into which levels and scripts put a hero.
public class States : HeroTest
{
    public States()
    {
        Floor(-300, 300);
        Wait(0.3f);
    }

    void GoTo(string state, object param = null) => hero.stateMachine.TransitionTo(state, param);
    bool Is(string state) => hero.stateMachine.IsStateActive(state);

    [Fact]
    public void AfterAResetHeStandsReadyToPlay()
    {
        GoTo(StateNames.Puppet);
        hero.ResetAll();
        Assert.Equal([StateNames.NormalMovement, StateNames.NormalBehavior, StateNames.Base], hero.stateMachine.possibleTags.Where(Is));
        Assert.True(hero.EnableInputs);
    }

    [Fact]
    public void APuppetIsFreedOnlyWhenItsSceneEnds()
    {
        GoTo(StateNames.Puppet);
        GoTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = new(20, 0) });
        Press(KeyCode.D);
        Wait(0.3f);
        Assert.True(Is(StateNames.Puppet));
        Assert.Equal(0, At.X, 0.01f);
        GoTo(StateNames.NormalMovement);
        Wait(0.3f);
        Assert.True(At.X > 1);
    }

    [Fact]
    public void APuppetStaysBlockedWhenOthersUnblockItsInputs()
    {
        hero.EnableInputs = false;
        hero.SetPushed(true, null, true);
        GoTo(StateNames.Puppet);
        hero.AnimationEventHandler.EnableInput();
        hero.RemoveAllWind();
        Assert.False(hero.EnableInputs);
        hero.BlockInputs(this);
        GoTo(StateNames.NormalMovement);
        Assert.False(hero.EnableInputs);
        hero.ResetBehavior(false, false, false);
        Assert.True(hero.EnableInputs);
    }

    /// Nobody sees the hero and nothing moves him. Afterwards he is back in the same place.
    [Fact]
    public void AHiddenHeroIsNotThere()
    {
        GoTo(StateNames.Hide);
        Press(KeyCode.D);
        Wait(0.5f);
        Assert.Equal((true, false, false, 0f), (hero.Hidden, hero.EnableInputs, hero.physicCol.Object.Get<Collider>().Enabled, MathF.Round(At.X, 2)));
        Release(KeyCode.D);
        GoTo(StateNames.NormalMovement);
        Wait(0.5f);
        Assert.Equal((false, true, true, 0f), (hero.Hidden, hero.EnableInputs, hero.IsGrounded, MathF.Round(At.Y, 1)));
    }

    /// 0.5 seconds are 25 steps. Dead heroes stay disabled.
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(0.5f, false, 25)]
    [InlineData(0.1f, true, int.MaxValue)]
    public void AHeroIsDisabledForTheGivenTime(float seconds, bool dead, int steps)
    {
        GoTo(StateNames.DisableTemporarily, seconds);
        Assert.False(hero.EnableInputs);
        hero.IsDead = dead;
        int count = 0;
        for (; count < 100 && Is(StateNames.DisableTemporarily); count++) GameLoop.RunFrame(Clock.Step);
        Assert.Equal(Math.Min(steps, 100), count, 1.0);
    }

    [Theory]
    [InlineData(20, 0, 1)]
    [InlineData(-20, 1, 1)]
    [InlineData(-20, 0, -1)]
    public void ASentHeroRunsThereAndLooksWhereHeShould(float target, float lookAtEnd, float looks)
    {
        GoTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = new(target, 0), speedRatio = 1, directionAtEnd = lookAtEnd });
        Assert.False(hero.EnableInputs);
        for (int i = 0; i < 120 && Is(StateNames.FastRunTransition); i++) Wait(1 / 60f);
        Assert.InRange(At.X, target - 1, target + 1);
        Wait(0.5f);
        Assert.Equal((true, true, looks), (Is(StateNames.NormalMovement), hero.EnableInputs, hero.GetSpriteDirection()));
    }

    [Fact]
    public void ASentHeroStoppedByAWallCanBePlayedAgain()
    {
        Floor(9, 11, 40, 39);
        GoTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = new(30, 0) });
        Wait(2.5f);
        Assert.Equal((true, true), (Is(StateNames.NormalMovement), hero.EnableInputs));
        var leader = new SceneObject("Leader") { Transform = { Position = new(30, 0, 0) } };
        GoTo(StateNames.FastRunTransition, new FastRunTransitionParam { exitWhenReachingTarget = false, followTarget = leader.Transform });
        Wait(2.5f);
        Assert.True(Is(StateNames.FastRunTransition));
    }

    /// At a wall, the push ends after two seconds. A hero whose inputs were blocked before stays blocked afterwards.
    [Theory]
    [InlineData(5, 1, true)]
    [InlineData(30, 2, false)]
    public void APushedHeroIsSoonFreeAgain(float target, float seconds, bool inputs)
    {
        Floor(9, 11, 40, 39);
        hero.EnableInputs = inputs;
        GoTo(PlayerState_Pushed.Tag, new FastRunTransitionParam { target = new(target, 0) });
        float took = 0;
        for (; took < 4 && Is(PlayerState_Pushed.Tag); took += 1 / 60f) Wait(1 / 60f);
        Assert.InRange(took, seconds - 0.9f, seconds + 0.1f);
        Assert.InRange(At.X, float.Min(target, 7) - 1, float.Min(target, 8) + 1);
        Assert.Equal((true, inputs), (Is(StateNames.NormalMovement), hero.EnableInputs));
    }

    [Fact]
    public void AHeroSentNowhereStays()
    {
        GoTo(StateNames.FastRunTransition);
        Wait(0.3f);
        Assert.Equal((true, true), (Is(StateNames.NormalMovement), hero.EnableInputs));
        Assert.InRange(At.X, -1, 1);
    }

    [Fact]
    public void AfterAWhileOfStandingHeGetsBored()
    {
        Wait(4.5f);
        Assert.Equal(IdleType.normal, hero.IdleType);
        UntilBored();
        Tap(KeyCode.D, 0.2f);
        Assert.Equal(IdleType.normal, hero.IdleType);
        UntilBored();
        Wait(4);                                        // until the hero has finished yawning
        Assert.Equal((IdleType.normal, "Idle"), (hero.IdleType, hero.Animator.State().Name));

        void UntilBored()
        {
            for (int i = 0; i < 660 && hero.IdleType != IdleType.waiting; i++) Wait(1 / 60f);
            Assert.Equal(IdleType.waiting, hero.IdleType);
        }
    }

    [Fact]
    public void ATiltedStickWalksAndABarelyTouchedOneDoesNothing()
    {
        var speeds = new List<float>();
        hero.PlayerInput = null;                        // the test itself sets the stick
        foreach (float stick in new[] { 0.05f, 0.2f, 0.4f, 0.6f, 1 })
        {
            hero.inputHandler.SetInputValue(InputType.horizontal, stick);
            Wait(1);
            speeds.Add(MathF.Round(hero.RigidB2D.Velocity.X / hero.MaxRunSpeedX, 2));
        }
        Assert.Equal([0, 0.28f, 0.28f, 0.65f, 1], speeds);
    }

    [Theory]
    [InlineData(Custom2DController.AbilitySetPriority.Both, false)]
    [InlineData(Custom2DController.AbilitySetPriority.Local_Priority, true)]
    [InlineData(Custom2DController.AbilitySetPriority.Global_Priority, false)]
    public void ALevelCanForbidJumps(Custom2DController.AbilitySetPriority priority, bool jumps)
    {
        hero.AbilitySetPriorityMode = priority;
        GlobalAbilitySet.EnableAbility(AbilityType.Jump, false);
        Tap(KeyCode.Space, 0.2f);
        Assert.Equal(jumps, At.Y > 1);
        Wait(1);
        EventManager.SendMessage(CustomMessage.AllScenesLoaded);
        Tap(KeyCode.Space, 0.2f);
        Assert.True(At.Y > 1);
    }

    /// `canBeLed` says whether the form has the state `Puppet`, in which the level moves the hero. The pigs don't have it.
    [Theory]
    [InlineData(typeof(PlayerStateMachine_Tiger), true)]
    [InlineData(typeof(PlayerStateMachine_Eagle), true)]
    [InlineData(typeof(PlayerStateMachine_BigPig), false)]
    [InlineData(typeof(PlayerStateMachine_InflatablePig), false)]
    public void EveryFormIsReadyToPlayAgainAndAgain(Type kind, bool canBeLed)
    {
        var form = Make("Rasko", new(20, 0, 0), c =>
        {
            EngineObject.DestroyNow(c.Get<StateMachine>());
            c.stateMachine = (StateMachine)c.Object.Add(kind);
        });
        for (int life = 0; life < 2; life++)
        {
            Wait(0.1f);
            Assert.Equal([StateNames.NormalMovement], form.stateMachine.GetLowestActiveStateTags());
            Assert.Single(form.stateMachine.GetState(StateNames.Base).Childstates, each => each.tags.Contains(StateNames.NormalBehavior));
            form.stateMachine.TransitionTo(StateNames.Puppet);
            Assert.Equal(canBeLed, form.stateMachine.IsStateActive(StateNames.Puppet));
            form.ResetAll();
        }
    }
}
