using static EnemiesPropertiesPreset;

/// An enemy that comes back from the pool is a fresh one, whatever its spawner made of it and however it ended.
public class FoeLives : GroundFoeTest
{
    static readonly string[] States =
    [
        StateNames.Attack, StateNames.Defend, StateNames.blockEverything, StateNames.charge, StateNames.chargeStun, StateNames.Frozen, StateNames.Grabbed,
        StateNames.WaitForTrigger, StateNames.Hide, StateNames.Puppet, StateNames.DisableTemporarily, StateNames.FastRunTransition,
        StateNames.Thrown, StateNames.Dash, StateNames.LoopAttack, StateNames.Spawn,
    ];

    /// Fields in which an enemy from the pool may differ from a new one, because nobody notices.
    static readonly string[] Harmless =
    [
        // Times, counters and random values.
        "TimesHandedOut", "FightCollider.currentCD", "FightCollider.resetCount", "nextCheck", "nextForceCheckPlayer", "CurrentStateInfo", "timeSinceGrounded", "timeSinceInState", "attackWaitTime", "waitTime",
        // Fields that an enemy fills once and then keeps, even in the pool.
        "AnimationEventsHandler.flip", "GroundCheck.spareInfos", "ActiveTags.Keys", "ActiveTags.marks", "possibleTags", "controllerInitialPreset",
        // Old values in these fields do no harm, because the game writes each field again before it reads it.
        "currentAttackValue", "currentForceValue", "currentStunValue", "lastPos", "hitPosition", "lastHit", "lastAngle", "justFlipped",
        "LastHitToGround", "lastHitCollider", "nextUpdate", "timeSinceLastStunHeal", "timeBeforeExit", "freezeDuration", "lastLife", "deathFxPlayed", "startedDeathAnim", "xDirection",
        "initialX", "startedSince", "EnemyGroundFightGoNearTarget.randomXValue", "EnemyGroundKeepDistanceFromOthersState.randomXValue", "sizeCategory", "wasGrabbable",
        "timeSinceLost", "animFreezeFinished", "physicFreezeFinished", "hitAnimStarted", "delayCanApplyDamage", "nextStateTag", "initialTavikBoxPosition",
        "framesSinceStart", "normalGravity", "normalXMovementRatio", "normalYMovementRatio", "parameters", "startedAttackAnim", "comeFromAttackAnim", "wasOffGround",
        "charging", "timeSinceCharging", "isExiting", "LockGamePosition.InitialPosition", "LockGamePosition.InitialScale", "initialScaleLife",
        "lastZ", "lastDir", "lastTime", "lastInterruptible", "timeSinceEnter", "totalDuration", "startedOutAnim", "dashDirection", "fixedUpdateCpt",
        "leaveOnCol", "localRigidBodyChanges", "checkAngle", "lastVelocity", "timeSinceNoMovement", "timeSinceSpawning", "fightComp", "myCol", "stayCooldown", "touchCountSinceLastEnable",
    ];

    static readonly Action<AI2DController>[] Fates =
    [
        foe => Send(foe, States[Dice.Shared.Int(0, States.Length)]),
        foe => Send(foe, States[Dice.Shared.Int(0, States.Length)]),
        foe => Stunner.Stun([foe], new(1, 1, false, PixelShaderPresets.Hit, true, cannotDefend: true)),
        foe => EventManager.SendMessage(foe.GetPosition() + Vector3.UnitX * foe.GetSpriteDirection(), CustomMessage.PlayerAttack),
        foe => foe.SendMessageToStateMachine(EnemyStateMachineMessage.BreakDefend, null),
        foe => foe.HealthManager.ApplyDamage(4, null),
        foe => foe.Fight.ApplyStunDamage(5),
        foe => foe.SpawnWithExactPosition = false,
        foe => foe.Death(PlayerNetSpawner.SpawnedPlayers[0].Object),
    ];

    static Modifiers Values<T>(params (string Name, object Value)[] values) => new(typeof(T))
    {
        propertyNames = [.. values.Select(each => each.Name)],
        propertyVarValues = [.. values.Select(each => Holding(each.Value))],
    };

    static TavikVar Holding(object value)
    {
        var holder = new TavikVar();
        holder.SetValue(value);
        return holder;
    }

    static EnemiesPropertiesPreset Champion => new()
    {
        Name = "Champion",
        enemyModifiers = new()
        {
            AI2DControllerModifier = Values<AI2DController>(("maxRunSpeedX", 40f), ("noSuchThing", 1)),
            HealthModifier = Values<HealthManager>(("maxLife", 30f)),
            EnemyFightModifier = Values<EnemyFight>(("randomlyDefend", 1f), ("canBeGrabbed", false)),
            AttackSetModifier = [new() { AttackSetName = "Normal", AttackModifier = Values<EnemyAttack>(("damageValue", 17f)) }],
            StateModifier = [Values<EnemyGroundDefend>(("initialDefendTime", 7f))],
            AllJumpRatio = 2,
        },
    };

    [Fact]
    public void APresetLastsForOneLife()
    {
        var kind = Kind((body, _, _) => body.randomSpeedMaxChangeRatio = 0);
        var foe = Spawn(kind, 100, Champion);
        Assert.Equal([40, 30, 1, 17, 7, 2], Figures());
        foe.EffectiveDestroySelf();
        Assert.Same(foe, Spawn(kind, 100));
        Assert.Equal([15, 9, 0, 8, 2, 1], Figures());

        float[] Figures() => [foe.maxRunSpeedX, foe.HealthManager.CurrentLife, foe.FightE.randomlyDefend, foe.FightE.attackSets[0].attacks[0].damageValue,
            foe.Get<EnemyGroundStateMachine>().defend.initialDefendTime, foe.AllJumpRatio];
    }

    [Fact]
    public void APresetReportsAMissingAttackAndSetsTheRest()
    {
        var (preset, warnings) = (Champion, new List<string>());
        preset.enemyModifiers.AttackSetModifier = [new() { AttackSetName = "Tail", AttackModifier = Values<EnemyAttack>(("damageValue", 1f)) }, .. preset.enemyModifiers.AttackSetModifier];
        Log.Handler = (_, format, arguments, _) => warnings.Add(string.Format(format, arguments));
        var foe = Spawn(Kind(), 100, preset);
        Assert.Contains(warnings, line => line.Contains($"Process EnemiesPropertiesPreset \"Champion\" ({foe.Name}) : AttackSets => AttackSet Tail doesnt exist"));
        Assert.Equal(17, foe.FightE.attackSets[0].attacks[0].damageValue);
    }

    [Fact]
    public void AFoeIsAsGoodAsNewAfterEachOfAHundredLives()
    {
        var kind = Kind((_, fight, machine) => (fight.randomlyDefend, fight.stunLimit, machine.defend.defendBreakIsPermanent) = (0.5f, 3, true));
        var fresh = Settled(kind);
        var stale = new SortedSet<string>();
        for (int life = 0; life < 100; life++)
        {
            var foe = Spawn(kind, 9, life % 3 == 0 ? Champion : null);
            for (int moment = 0; moment < 4 && foe.Object.Active; moment++)
            {
                Wait(Dice.Shared.Float(0.05f, 0.5f));
                if (foe.Object.Active && !foe.IsDead) Fates[Dice.Shared.Int(0, Fates.Length)](foe);
            }
            if (foe.Object.Active) foe.EffectiveDestroySelf();
            stale.UnionWith(Settled(kind).DifferencesFrom(fresh, Harmless));
        }
        Assert.Single(foes.Distinct());
        Assert.True(stale.Count == 0, "Put these back in the reset, or list them as harmless:\n" + string.Join('\n', stale));
    }

    // The values of the next foe out of the pool, once it stands far from the hero. No spawner has changed it in this life.
    static FieldValues Settled(SceneObject kind)
    {
        Wait(0.1f);
        var foe = PrefabPool.Instantiate(kind, new Vector3(100, 0, 0), Quaternion.Identity);
        Until(() => foe.Get<AI2DController>().IsIn(StateNames.NormalMovement));
        Wait(0.3f);
        var values = new FieldValues(foe);
        PrefabPool.Release(foe);
        return values;
    }

    [Fact]
    public void AFoesChanceToDefendDoesntGrowFromLifeToLife()
    {
        var kind = Kind((_, fight, _) => (fight.randomlyDefend, fight.minAttackCooldown) = (0.25f, -1));
        for (int life = 0; life < 20; life++) Spawn(kind, 9).EffectiveDestroySelf();
        var foe = Engaged(kind);
        int defences = 0;
        for (int blow = 0; blow < 400; blow++)
        {
            EventManager.SendMessage(Vector3.Zero, CustomMessage.PlayerAttack);
            if (foe.IsIn(StateNames.Defend)) defences++;
            Send(foe, StateNames.AfterAttack);
        }
        Assert.InRange(defences, 70, 130);
    }

    [Fact]
    public void AFoesVoiceIsMadeOnceAndGoesWithIt()
    {
        var kind = Kind();
        kind.Add<OnSpawnEnemy>().controller = kind.Get<AI2DController>();
        kind.Get<OnSpawnEnemy>().audioGo = SceneObject.Template("Voice");
        Spawn(kind, 100).EffectiveDestroySelf();
        var foe = Spawn(kind, 100);
        var voice = foe.AnimationEventHandler.eventSound;
        Assert.Equal((true, 1), (voice.Object.ActiveInHierarchy, foe.RelatedGameObject.Transform.ChildCount));
        foe.DestroySelf();
        Wait(0.1f);
        Assert.True(voice == null);
    }

    [Fact]
    public void TheManagerCountsLivingFoesAndSleepersOnlyOnceAwake()
    {
        var kind = Kind();
        AI2DController beaten = Spawn(kind, 100), destroyed = Spawn(kind, 110), sleeper = Spawn(kind, 120);
        Wait(0.2f);
        Send(sleeper, StateNames.WaitForTrigger);
        Assert.Equal(2, Manager.GetAllEnemiesCount());
        beaten.Death();
        destroyed.DestroySelf();
        Wait(0.1f);
        Assert.Empty(Manager.GetAllEnemies(false));
        Assert.Equal([sleeper], EnemyWaitForTrigger.AllWaitingControllers);

        Send(sleeper, StateNames.NormalMovement);
        Assert.Equal([sleeper.Object], Manager.GetAllEnemies(false));
        Manager.DestroyAllEnemies(EnemiesManager.DestroyType.Enemies);
        Until(() => !sleeper.Object.Active, 3);
    }
}
