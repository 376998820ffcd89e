using Brondelix.Content;

/// A hero who comes back from the pool is a fresh one, field by field, whatever he has been through.
public class HeroLives : HeroTest
{
    static readonly KeyCode[] Keys = [KeyCode.A, KeyCode.D, KeyCode.W, KeyCode.S, KeyCode.Space, KeyCode.J, KeyCode.K, KeyCode.L, KeyCode.U, KeyCode.I, KeyCode.LeftShift];
    static readonly string[] States = [StateNames.Puppet, StateNames.Hide, StateNames.DisableTemporarily, StateNames.FastRunTransition, StateNames.NormalMovement];

    /// Fields in which a reused hero may differ from a new one, because it makes no difference to players.
    static readonly string[] Harmless =
    [
        // Times, counters and random values.
        "TimesHandedOut", "FightCollider.currentCD", "FightCollider.resetCount", "nextCheck", "nextForceCheckPlayer", "CurrentStateInfo", "timeSinceGrounded", "timeSinceInState", "timeSinceNotMoving", "effectiveWaitBeforeWaitIdleAnim",
        // Created at first use and then kept, so a fresh hero doesn't have them yet.
        "AnimationEventsHandler.flip", "attachToAttack", "PlayerFight.getReady", "PlayerFight.resetAttacks", "GroundCheck.spareInfos", "ActiveTags.Keys", "ActiveTags.marks", "possibleTags",
        // Old values in these fields do no harm: the hero's next use overwrites them before it reads them.
        "grabRunTimer.manager", "CurrentAnimAttackSetIndex", "currentAttackSet", "currentAttackValue", "currentForceValue", "currentStunValue", "PlayerState_Attack.currentAttack", "PlayerState_Attack.set",
        "normalGravity", "normalXMovementRatio", "normalYMovementRatio", "oldVel", "startedAttackAnim", "wasInAir", "wasInterrupted",
        "lastPos", "hitPosition", "lastHit", "lastAngle", "justFlipped", "beginGlidPosX", "endGlidPosX", "gravityInertiaSpeed", "gravityInertiaDampingSpeed",
        "jumpDuration", "jumpPush", "lastAddedForceForInertia", "flipDone", "hasBeenWallBack", "wallDirection", "firstTime", "timeStickOffWall",
        "fastRunTransitionParam", "initialX", "initialDir", "lastHeadwayPlace", "timeWithoutHeadway", "lastEnableCollider", "PlayerState_DisableTemporarily.duration",
        "PlayerState_Attack.firstFrame", "inputForNextAttackWasDone", "requestedSet", "chargeTime", "isCharging", "slowMoObject", "PlayerState_SlowMoHit.angle", "PlayerState_SlowMoHit.keyAiming", "needToResetStickForNewDash", "slideZones", "fisrtTimeSlideGrounded",
        "initialTavikBoxPosition", "doneTavikBoxMvmt", "ikActivated", "startedDeathAnim", "deathFxSpawned",
        "currentCurve", "currentDashDuration", "dashDirection", "dashType", "fixedUpdateCpt", "maxAddForceCount", "maxDashX",
        "PlayerState_Grabbed_NeedInput.kick", "neededAtFirst", "neededLastStep", "shakeCount",
        "nextStateTag", "hitAnimStarted", "oldConstraints", "velocityBefore", "animFreezeFinished", "physicFreezeFinished", "inputsDone",
    ];

    static readonly Action<PlayerControllerCustom>[] Fates =
    [
        hero => hero.stateMachine.TransitionTo(States[Dice.Shared.Int(0, States.Length)], 0.5f),
        hero => hero.SetPushed(true, null, true),
        hero => hero.BlockInputs("a cutscene"),
        hero => hero.CustomGravity = 0,
        hero => hero.UniquePlayerPrefabID = 3,
        hero => hero.HollywoodMode = true,
        hero => hero.SetSlide(true, new() { speedConservation = 0.1f, gravityRatio = 0.5f }),
        hero => Stunner.Stun(hero, 5, 5),
        hero => hero.stateMachine.TransitionTo(StateNames.SlowMoHit, new SceneObject("Apple").With<SlowMotionHittableObject>(a => a.rigid = a.Object.Add<RigidBody>()).Get<SlowMotionHittableObject>()),
        hero => hero.Frozen = true,
        hero => hero.FlipCharacter(true),
        hero => hero.AddForceToRigidBodyImpulse(new(40, 60)),
        hero => hero.stateMachine.TransitionTo(StateNames.Thrown, Vector2.UnitY),
        hero => hero.stateMachine.TransitionTo(StateNames.GrabIdle),
        hero => hero.stateMachine.TransitionTo(StateNames.GrabbedInputNeeded, new GrabbedNeedInputParam { neededInputsCount = 9 }),
        hero => hero.Death(null),
    ];

    [Fact]
    public void AHeroReusedADozenTimesIsAlwaysAsGoodAsNew()
    {
        Floor(-300, 300);
        Floor(12, 14, top: 60, thick: 60);
        var template = hero.Get<PrefabPool.PooledObject>().model;
        var fresh = Settled();
        var stale = new SortedSet<string>();
        for (int life = 0; life < 12; life++)
        {
            Live();
            PrefabPool.Release(hero.Object);
            Wait(0.2f);
            Assert.Same(hero.Object, PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity));
            stale.UnionWith(Settled().DifferencesFrom(fresh, Harmless));
        }
        Assert.True(stale.Count == 0, "Put these back in the reset, or list them as harmless:\n" + string.Join('\n', stale));
    }

    [Fact]
    public void AHeroFrozenForGoodCanBeSteeredInHisNextLife()
    {
        var template = hero.Get<PrefabPool.PooledObject>().model;
        hero.WillNeverMove = true;
        PrefabPool.Release(hero.Object);
        Wait(0.2f);
        Assert.Same(hero.Object, PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity));
        Wait(0.2f);
        Assert.True(hero.EnableInputs);
    }

    [Fact]
    public void APendingTurnIsForgottenInHisNextLife()
    {
        Floor(-300, 300);
        Wait(1.5f);
        var template = hero.Get<PrefabPool.PooledObject>().model;
        hero.EffectivePerformUturn();
        PrefabPool.Release(hero.Object);
        Wait(0.2f);
        PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity);
        Wait(2);
        Assert.Equal(1, hero.GetSpriteDirection());
    }

    FieldValues Settled()
    {
        Wait(1.5f);
        return new(hero.Object);
    }

    void Live()
    {
        for (int moment = 0; moment < 12; moment++)
        {
            var key = Keys[Dice.Shared.Int(0, Keys.Length)];
            Press(key);
            if (Dice.Shared.Int(0, 3) == 0) Tap(KeyCode.Space);
            if (moment > 8) Fates[Dice.Shared.Int(0, Fates.Length)](hero);
            Wait(Dice.Shared.Float(0.03f, 0.4f));
            if (Dice.Shared.Int(0, 3) > 0) Release(key);
        }
        foreach (var key in Keys) Release(key);
    }
}
