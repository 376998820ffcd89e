using Brondelix.Content;

/// Enemies that roll until a wall throws them on their backs, and those that hide where they are rooted.
public class RollersAndRooted : GroundFoeTest
{
    static SceneObject Roller(Action<RollingAttackState> set = null) => Kind((body, fight, _) =>
    {
        (fight.minAttackCooldown, fight.blockEveryThing, fight.canReceiveDamageCooldown) = (-1, true, 0);
        fight.attackSets[0].attacks[0].overrideStateToGo = StateNames.RollingAttack;
    }).WithState<RollingAttackStateHolder>(StateNames.RollingAttack, h =>
    {
        (h.state.preparationDuration, h.state.forceOnHitWall, h.state.animPreparation, h.state.animRolling) = (1, 150, "EnterChargeLoop", "ChargeAttackLoop");
        set?.Invoke(h.state);
    }, under: StateNames.Base).WithState<RollingStunStateHolder>(StateNames.RollingStun, h =>
        (h.state.animStateStun, h.state.outOfStunAnim) = ("ChargeAttackStunLoop", "ChargeStunOut"), under: StateNames.Base);

    static void Strike(CustomBehavior foe, FightComponent by) => foe.Fight.ReceivedDamageFromTrigger(
        new() { colliderTransform = by.Transform }, new(1, 0, default, 0, null, by, false, "", ""), by.Object, true, true);

    [Fact]
    public void ARollerIsFastAndCanBeHurtOnlyOnItsBack()
    {
        new SceneObject("Wall") { Layer = Layers.Ground }.At(60, 10).With<BoxCollider>(c => c.size = new(4, 20));
        var foe = Engaged(Roller());
        hero.SetPosition(new(50, 0, 0));
        Until(() => foe.GetSpriteDirection() > 0);
        for (int life = 0; life < 2; life++)
        {
            Strike(foe, hero.Fight);
            Assert.Equal(9, foe.HealthManager.CurrentLife);
            Send(foe, StateNames.RollingAttack);
            Wait(0.4f);
            float start = X(foe);
            Wait(0.5f);
            Assert.Equal(start, X(foe), 0.5f);
            Wait(0.6f);
            Assert.InRange(foe.RigidB2D.Velocity.X, 24, 36);
            Assert.False(foe.stateMachine.GetLowestActiveStateTag() == StateNames.Stun);
            Until(() => foe.IsIn(StateNames.RollingStun), 3);
            Assert.InRange(X(foe), 53, 58);
            Wait(1);
            Assert.True(X(foe) < 54);
            Strike(foe, hero.Fight);
            Assert.Equal(8, foe.HealthManager.CurrentLife);
            if (life == 0)
            {
                foe.EffectiveDestroySelf();                     // in the middle of its roll
                Assert.Same(foe, Spawn(foe.Get<PrefabPool.PooledObject>().model, 20));
                Assert.True(foe.FightE.blockEveryThing);
                Until(() => foe.IsIn(StateNames.FightGeneral) && foe.GetSpriteDirection() > 0);
                continue;
            }
            Until(() => foe.IsIn(StateNames.NormalMovement), 4);
            Assert.Equal((true, Kind().Get<AI2DController>().maxSlopeAngle), (foe.FightE.blockEveryThing, foe.maxSlopeAngle));
        }
    }

    [Fact]
    public void ARollThatMeetsNoWallEndsByItself()
    {
        var foe = Engaged(Roller(roll => (roll.rollingDuration, roll.runSpeedRatio) = (1, 1)));
        Send(foe, StateNames.RollingAttack);
        Assert.Equal(2, Until(() => foe.IsIn(StateNames.RollingStun)), 0.1f);
    }

    static SceneObject Rooted()
    {
        var kind = Kind<StaticEnemyStateMachine>(EnemySizeType.immobile);
        kind.Child("Zone", zone => zone.OnLayer(Layers.Default).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(20, 12), true)));
        var graph = new AnimatorGraph { Name = "Jug" }.Trigger("Rising").Trigger("Hide").Trigger("Hit").Trigger("PerformAttack");
        var layer = graph.Layer("Base");
        AnimatorState Showing(string state) => layer.State(state, new ObjectClip(state, 0.5f, loops: true), state);
        Showing("Hide").To("Rising").When("Rising");
        Showing("Rising").To("Idle").AtEnd();
        Showing("Idle").To("Attack").When("PerformAttack");
        Showing("Hit").To("Hide").AtEnd();
        Showing("Attack").To("Idle").AtEnd();
        layer.FromAny("Hit").When("Hit");
        kind.GetBelow<Animator>().graph = graph;
        return kind.Tuned<StaticEnemyStateMachine>(m => (m.detectionZone, m.playerMask) = (m.Transform.FindChildRecursive("Zone").Get<Collider>(), LayerMask.Of(Layers.Player)));
    }

    [Fact]
    public void ARootedFoeRisesNearHeroesAndSinksAtABlow()
    {
        var foe = Spawn(Rooted(), 60);
        Wait(2);
        Assert.False(foe.GetDamageReceiverActivated());
        Assert.Equal(0, foe.GetRigidPosition().Y, 0.01f);
        hero.SetPosition(new(55, 0, 0));
        Assert.Equal(0.5f, Until(() => foe.IsIn(StateNames.FightGeneral)), 0.1f);
        Wait(0.1f);
        Assert.True(foe.GetDamageReceiverActivated());
        Strike(foe, hero.Fight);
        Assert.Equal((8f, true), (foe.HealthManager.CurrentLife, foe.IsIn(StaticEnemyStateMachine.WaitForPlayer)));
        Assert.InRange(Until(() => foe.IsIn(StateNames.FightGeneral)), 1, 3.1f);
        Assert.InRange(Until(() => foe.IsIn(StateNames.Attack)), 1, 3.1f);
        Assert.Equal(0.6f, Until(() => !foe.IsIn(StateNames.Attack)), 0.2f);
        hero.SetPosition(new(0, 0, 0));
        Assert.Equal(3, Until(() => foe.IsIn(StaticEnemyStateMachine.WaitForPlayer)), 0.2f);
    }

    [Fact]
    public void ABeatenRootedFoeComesBackHidden()
    {
        var kind = Rooted();
        var foe = Spawn(kind, 60);
        hero.SetPosition(new(55, 0, 0));
        Until(() => foe.IsIn(StateNames.FightGeneral));
        foe.Death();
        Until(() => !foe.Object.Active, 3);
        Assert.Empty(Manager.GetAllEnemies(true));
        hero.SetPosition(new(0, 0, 0));
        Assert.Same(foe, Spawn(kind, 80));
        Wait(1);
        Assert.True(foe.IsIn(StaticEnemyStateMachine.WaitForPlayer));
    }
}
