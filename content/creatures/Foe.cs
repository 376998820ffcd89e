using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The parts that all enemies share. A creature adds its looks, its attacks and what else sets it apart.
public static class Foe
{
    public const float Drag = 8;                    // per second

    /// Makes a foe that has no drawings yet. Lengths are in units, the speed in units a second.
    public static SceneObject Body<TMachine>(string name, EnemySizeType size, float life, float width, float height, float speed) where TMachine
        : StateMachine,
        new()
    {
        var foe = Template(name).With<AI2DController>(c => Tune(c, speed)).WithBody(width, height, Layers.Enemy).With<TMachine>().With<FXEmitter>()
            .With<EnemyFight>(f =>
            {
                (f.enemySizeType, f.hasLightHitAnim) = (size, true);
                (f.visibilityOtherEnemiesDistanceX, f.maxYRange) = (100, 7);
            })
            .Vulnerable(life, width, height);
        var controller = foe.Get<AI2DController>();
        (foe.Get<RigidBody>().Drag, controller.raycastsOrigin) = (Drag, foe.Get<CrushedChecker>().roofs.Transform);
        controller.physicCol.Get<OneWayColliderHandler>().neverLands = foe.Get<EnemyFlyingStateMachine>() != null;
        GatherColliders(controller);
        AddThrownCollider(controller, width, height);
        if (foe.Get<EnemyGenericStateMachine>().Is(out var machine)) machine.followAlly.bonetoAttachFXName = "head";
        if (life >= 9) ScaleLifeByPlayers(foe.Get<HealthManager>());
        return foe;
    }

    static void Tune(AI2DController c, float speed)
    {
        (c.playerIdInputs, c.uniquePlayerPrefabID) = (-1, -1);
        (c.maxRunSpeedX, c.runSpeed) = (speed, speed * Drag);
        (c.maxWalkSpeedX, c.walkSpeed) = (speed / 2, speed / 2 * Drag);
        (c.compensateSlopeRatio, c.compensateSlopeYRatio, c.randomSpeedMaxChangeRatio) = (1, 1, 0.1f);
        (c.customGravity, c.inversedGravity) = (4.5f, -4.5f);
        (c.maxSpeedY, c.maxSpeedRatio_GravityInertia) = (60, 0.2f);
        (c.maxDistanceVisibility, c.randomlyJumpRatioWhenRunning, c.randomlyJumpRatioWhenWaiting) = (48, 0, 0);
        (c.leapHeight, c.jumpValues) =
            (18, [new() { name = "Leap", jumpMinimumDuration = 0.42f, jumpMaximumDuration = 0.42f, jumpYForce = 1000, jumpForceDuringTime = Curve.Line(0, 1, 1, 0.2f) }]);
        c.canBePassive = true;
    }

    // Gathers the colliders that are switched off together while the foe spawns or dies.
    static void GatherColliders(AI2DController c)
    {
        c.colliders = new SceneObject("Colliders", c.Transform);
        c.physicCol.SetParent(c.colliders.Transform);
        c.damageReceiverCollider.Transform.SetParent(c.colliders.Transform);
    }

    static void AddThrownCollider(AI2DController c, float width, float height)
    {
        c.thrownCollider = new SceneObject("ThrownCollider", c.Transform).At(0, height / 2).OnLayer(Layers.PlayerFightCollider)
            .Tagged(Custom2DController.SwitchedByStatesTag).Off()
            .With<BoxCollider>(b => (b.size, b.IsTrigger) = (new(width + 1, height), true))
            .With<FightCollider>(f => (f.attachedGameObject, f.attackOnlyEnemies) = (c.Object, true));
        if (c.Get<EnemyGenericStateMachine>().Is(out var machine)) (machine.thrown.attackValue, machine.thrown.forceValue) = (5, new(250, 0));
    }

    static void ScaleLifeByPlayers(HealthManager h) => (h.twoPlayersLifeFactor, h.threePlayersLifeFactor, h.fourPlayersLifeFactor) = (1.25f, 1.45f, 1.6f);

    /// Gives the foe the looks and the motions of the creature of the same name, and its walking speed. `acts` is for a foe that needs other states.
    public static SceneObject WithLooks(this SceneObject foe, float walk, AnimatorGraph acts = null)
    {
        var looks = new SceneObject("Graphics", foe.Transform).Shows(foe.Name).WithSounds();
        looks.Get<Animator>().graph = acts != null ? acts : FoeAnimator.For(foe.Name);
        Highlighting.HighlightFoe(foe, looks);
        if (foe.Get<EnemyFight>().enemySizeType == EnemySizeType.big)
            looks.Get<PixelShaderPresets>().overridePresets =
                [new() { normalPreset = PixelShaderPresets.Hit, overridePreset = CharacterLooks.BigHit }];
        return foe.Tuned<AI2DController>(c =>
        {
            (c.graphics, c.maxWalkSpeedX, c.walkSpeed) = (looks, walk, walk * Drag);
            (c.animationForceXValue, c.animationForceYValue) = (1, 1);      // the foe moves exactly as far as its clips show
            c.spawnWithYZOffset = true;                                     // so that one of two overlapping foes stays in front
        });
    }

    /// Seconds that the foe stands ready before it attacks.
    public static SceneObject AttacksAfter(this SceneObject foe, float least, float most) =>
        foe.Tuned<EnemyFight>(f => (f.minAttackCooldown, f.maxAttackCooldown) = (least, most));

    /// The foe joins a hero whose mount has howled for it.
    public static SceneObject FollowsHowls(this SceneObject foe) => foe.Tuned<AI2DController>(c => c.canBecomeAlly = true);

    /// The foe also fights where a rule of the level keeps others calm.
    public static SceneObject NeverCalm(this SceneObject foe) => foe.Tuned<AI2DController>(c => c.canBePassive = false);

    /// Only a blow that lifts the foe off its feet interrupts its attack.
    public static SceneObject KeepsAttackingWhenHit(this SceneObject foe) => foe.Tuned<EnemyFight>(f => f.isInterruptibleDuringAttacks = false);

    /// Adds a state to the foe's tree of states, below the state with the tag `under`. If `under` is empty, the new state goes directly below the root.
    public static SceneObject WithState<THolder>(this SceneObject foe, string tag, Action<THolder> set, string under = "") where THolder : StateHolder, new()
    {
        foe.With<THolder>(holder =>
        {
            (holder.myTag, holder.parentTag) = (tag, under);
            set(holder);
        });
        foe.GetOrAdd<AdditionalStates>().allNewStates = [.. foe.GetAll<StateHolder>()];
        return foe;
    }

    /// Where gravity points up, the foe lies on its back and paddles.
    public static SceneObject LiesOnItsBack(this SceneObject foe) =>
        foe.WithState<RollingStunStateHolder>(StateNames.RollingStun, h => (h.state.animStateStun, h.state.outOfStunAnim) = ("OnItsBack", "GetUp"),
            under: StateNames.Base);

    /// While the condition holds, the foe may go into this state by itself.
    /// `often` is the chance per second, despite the name `happenRandomlyEvery`.
    public static SceneObject SometimesEnters<TCondition>(this SceneObject foe, string state, float often) where TCondition : SpecialBehaviorCondition, new()
    {
        var tricks = foe.With<TCondition>().Get<EnemyFight>().specialBehaviors;
        tricks.allBehaviors = [.. tricks.allBehaviors, new() { stateToGo = state, happenRandomlyEvery = often, allConditions = [foe.Get<TCondition>()] }];
        return foe;
    }

    /// Gives the foe a set of attacks of this type.
    public static SceneObject Attacks(this SceneObject foe, EnemyAttackSetType type, params EnemyAttack[] attacks)
    {
        var fight = foe.Get<EnemyFight>();
        fight.attackSets = [.. fight.attackSets, new() { Name = type.ToString(), type = type, attacks = attacks }];
        return foe;
    }
}
