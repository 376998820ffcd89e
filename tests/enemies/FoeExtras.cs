using Brondelix.Content;
using Tavik.Visual;
using static EnemyAttackSetType;

/// What a template or a spawner can add to a walking enemy: foes that appear when it is beaten, markers, habits, a voice, a twin, a body to bump into.
public class FoeExtras : GroundFoeTest
{
    class Given(object value) : ScriptVariable
    {
        public override object Value => value;
    }

    static int Shown(string name) => Scenes.FindAll<Transform>().Count(each => each.Object.Name.StartsWith(name) && each.Object.ActiveInHierarchy);

    [Fact]
    public void YoungSpringFromABeatenFoeAndJoinTheFight()
    {
        Engaged(Kind((body, _, m) => (m.dead.whereToSpawnOnDeath, m.dead.enemiesSpawnedOnDeath) = (body.raycastsOrigin, [Creatures.Reference("Fry"), new(), Creatures.Reference("Fry")]))).Death();
        var young = Manager.GetAllEnemyFightComponents();
        Assert.Equal(2, young.Count);
        var joined = new HashSet<EnemyFight>();
        Until(() =>
        {
            joined.UnionWith(young.Where(each => each.IsInFight()));       // not all need to fight at the same time: a young foe that was shaken off a hero's hat rests for a while
            return joined.Count == young.Count;
        }, 4);
        Assert.All(young, each => Assert.InRange(X(each.controller), -25, 35));
    }

    [Fact]
    public void ValuesFromAScriptLastForOneLife()
    {
        var kind = Kind();
        var values = new SpawnEnemies.EnemyModifiers { component = "EnemyFight", propertyNames = ["maxYRange", "noSuchMember"], propertyValues = [new Given(30f), new Given(1f)] };
        var foe = EnemiesManager.SpawnEnemy(kind, new(90, 0, 0), modifiers: values).Get<AI2DController>();
        Assert.Equal(30, foe.FightE.maxYRange);
        foe.EffectiveDestroySelf();
        Assert.Same(foe, Spawn(kind, 90));
        Assert.Equal(7, foe.FightE.maxYRange);
    }

    [Fact]
    public void ACrosshairFollowsTheHeroUntilTheShot()
    {
        var foe = Engaged(Kind((_, fight, m) =>
            (fight.minAttackCooldown, fight.attackSets[0].attacks[0].projectile, m.attack.targetShoot) = (-1, Shots.Of(Shots.Thorn), SceneBuilding.Template("Crosshair"))));
        Send(foe, StateNames.Attack);
        Wait(0.5f);
        Assert.InRange(Scenes.FindAll<PrefabPool.PooledObject>().Single(each => each.Object.Name.StartsWith("Crosshair")).Transform.Position.X, 0, 1.5f);
        hero.Invisible = true;
        Wait(0.1f);
        foe.SendMessageToStateMachine(EnemyStateMachineMessage.SpawnProjectile, 0);
        Assert.Equal(0, Shown("Crosshair"));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void AHabitNeedsAllItsConditionsOrOne(bool needsAll, bool happens)
    {
        var foe = Engaged(Kind(Peaceful));
        SpecialBehaviorCondition Within(float bonus) => foe.Object.With<FightZoneSpecialBehaviorCondition>(c => c.BonusRangeX = bonus).GetAll<SpecialBehaviorCondition>()[^1];
        foe.FightE.specialBehaviors.allBehaviors = [new() { happenRandomlyEvery = 50, needAllConditions = needsAll, allConditions = [Within(-8), Within(2)], stateToGo = StateNames.blockEverything }];
        Wait(0.2f);
        Assert.Equal((happens, happens), (foe.IsIn(StateNames.blockEverything), foe.FightE.blockEveryThing));
    }

    [Theory]
    [InlineData(-12, Normal)]
    [InlineData(12, OtherSide)]
    [InlineData(20, null)]
    public void AFoeThatNeverTurnsHasAttacksForEachSide(float x, EnemyAttackSetType? set)
    {
        var foe = Spawn(Kind((body, _, _) => body.maxDistanceVisibility = 0).Attacks(OtherSide, new EnemyAttack()), x);
        Wait(1);
        float wait = 0;
        Assert.Equal(set is not null, VisibilityUtility.AttackPlayerCheckNeedDirection(foe, ref foe.FightE.enemySizeCategory, ref wait, out int side));
        Assert.Equal((-Sign(x), (int)(set ?? Normal)), (side, foe.FightE.CurrentAnimAttackSetIndex));
    }

    [Fact]
    public void AFoesVoiceShadowAndTwinAreMadeOnceAndGoWithIt()
    {
        var kind = Kind().With<ControllableEnemy>();
        kind.With<OnSpawnEnemy>(o => (o.controller, o.audioGo, o.shadow, o.controlledGameObjectAssetBundle)
            = (kind.Get<AI2DController>(), SceneBuilding.Template("Throat"), SceneBuilding.Template("Shade").With<CastShadowModifier>(), "beetle"));
        Spawn(kind, 90).EffectiveDestroySelf();
        Assert.Equal(0, Shown("Throat"));
        var foe = Spawn(kind, 90);
        Wait(1);
        Assert.Equal((1, 1), (Shown("Throat"), foe.shadows.Length));
        Assert.StartsWith("Throat", foe.AnimationEventHandler.eventSound.Object.Name);
        Assert.True(foe.Get<ControllableEnemy>().controlledGameObject.Get<AI2DController>().Hidden);
        foe.DestroySelf();
        Wait(0.1f);
        Assert.Equal(0, Shown("Throat"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void HeroesBumpOnlyIntoFoesWithABodyForThat(bool bumps)
    {
        new SceneObject("Bumper", hero.Transform).OnLayer(Layers.PlayerCharacterCollision).With<BoxCollider>(c => (c.size, c.offset) = (new(2, 4), new(0, 3)));
        var foe = Spawn(Kind((body, _, _) => (body.characterCollider, body.maxDistanceVisibility) = (bumps, 0)), 10);
        Wait(1);
        Input.Keyboard.Press(KeyCode.D);
        Wait(1.5f);
        Assert.Equal(bumps, X(hero) < X(foe));
    }

    [Fact]
    public void AnAimedAttackShowsItsArrowAndRaisesItsWeapon()
    {
        GlobalGameParam.singleton.aimingUIArrowPrefab = SceneBuilding.Template("Pointer");
        var foe = Engaged(Kind((body, fight, m) =>
            (fight.minAttackCooldown, m.loopAttack.aimingBehavior, m.loopAttack.boneOverride) = (-1, true, new SceneObject("Weapon", body.Transform).Add<BoneOverride>())));
        var weapon = foe.GetBelow<BoneOverride>();
        Send(foe, StateNames.LoopAttack);
        Wait(0.6f);
        Assert.Equal((1, 1, 270), (Shown("Pointer"), weapon.overrideAlpha, weapon.angle));
        Until(() => !foe.IsIn(StateNames.LoopAttack));
        Assert.Equal((0, 0), (Shown("Pointer"), weapon.overrideAlpha));
    }

    [Fact]
    public void AnArrivingFoeStopsAtTheGroundAboveItsTarget()
    {
        Manager.enemySizeCategory[(int)EnemySizeType.average].goOutOfSpawningOnGroundCheckTrigger = true;
        var foe = EnemiesManager.SpawnEnemy(Kind(), new(90, 15, 0), 20, new(90, -30, 0), spawnWithoutColliders: true).Get<AI2DController>();
        Until(() => foe.IsIn(StateNames.NormalMovement), 1.5f);
        Wait(0.5f);
        Assert.Equal(0, foe.GetRigidPosition().Y, 0.3f);
    }
}
