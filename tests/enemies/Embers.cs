using Brondelix.Content;

/// Embers that go after heroes, or after targets that a level gives them. An ember on a hero's side goes after the foes that he hits.
public class Embers : GroundFoeTest
{
    static int kinds;

    static SceneObject Ember(Action<LavaMonsterBehavior> set = null)
    {
        var ember = SceneBuilding.Template("Ember" + kinds++).OnLayer(Layers.Water)
            .With<RigidBody>(b => (b.GravityScale, b.Drag) = (0, 1)).With<CircleCollider>(c => c.radius = 1.4f)
            .With<HealthManager>(h => h.maxLife = 2).With<LavaMonsterFight>().With<LavaMonsterBehavior>(e =>
            {
                (e.maxVisibility, e.targetPlayer, e.changeDirectionSpeed) = (60, true, 20);
                (e.minScaleChange, e.maxScaleChange, e.minSpeedChange, e.maxSpeedChange) = (1, 1, 1, 1);
                e.toSpawnOnDeath = "None";
            })
            .Child("HurtBox", box => box.OnLayer(Layers.EnemyDamageReceiver).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1.5f, true)))
            .Child("Touch", touch => touch.OnLayer(Layers.DamageToPlayer).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1.5f, true))
                .With<FightCollider>(f => (f.attackOnlyPlayers, f.overrideDamageValue) = (true, 3)));
        (ember.GetBelow<FightCollider>().attachedGameObject, ember.Get<LavaMonsterFight>().attackColliders.attackCol) = (ember, ember.GetBelow<FightCollider>().Get<Collider>());
        ember.Get<LavaMonsterBehavior>().myCollider = ember.Get<Collider>();
        set?.Invoke(ember.Get<LavaMonsterBehavior>());
        return ember;
    }

    static LavaMonsterBehavior Spawned(SceneObject kind, float x, float y = 4) => EnemiesManager.SpawnEnemy(kind, new(x, y, 0)).Get<LavaMonsterBehavior>();

    static void Strike(LavaMonsterBehavior ember, FightComponent by, float damage = 1, float push = 0) => ember.Fight.ReceivedDamageFromTrigger(
        new() { colliderTransform = ember.Transform }, new(damage, 0, new(push, 0), 0, ember.GetBelow<Collider>(), by, false, "", ""), ember.Object, true, true);

    [Fact]
    public void AnEmberComesToTheNearestVisibleHeroOrStops()
    {
        var friend = Friend(60);
        var ember = Spawned(Ember(), 40);
        Wait(2);
        Assert.InRange(X(ember), 43, 50);
        friend.Invisible = true;
        Wait(0.1f);
        Assert.DoesNotContain(friend, Manager.playersList);
        Wait(4);
        Assert.InRange(X(ember), 20, 45);
        hero.Invisible = true;
        Wait(3);
        float x = X(ember);
        Wait(1);
        Assert.Equal(x, X(ember), 0.3f);
    }

    [Fact]
    public void AHitStopsAnEmberForAWhileButNotInItsNextLife()
    {
        var kind = Ember(e => (e.hitForceDuration, e.noMovementAfterHitRatio) = (0.1f, 10));
        kind.Get<RigidBody>().GravityScale = 0.01f;
        var ember = Spawned(kind, 40);
        Wait(1);
        Strike(ember, null);
        Wait(0.5f);
        float x = X(ember);
        Wait(0.4f);
        Assert.Equal(x, X(ember), 0.1f);
        Wait(1.2f);
        Assert.True(X(ember) < x - 1);
        ember.SetPlayerAlly(true);
        ember.GoFor(hero.Transform);
        (ember.FightLava.canBeHitByPlayers, ember.maxSpeed) = (false, 0.1f);
        Strike(ember, null);
        Wait(0.1f);
        Assert.Equal((false, 0), (ember.Object.Active, Manager.GetAllLavaEnemiesCount()));

        Assert.Same(ember, Spawned(kind, 40));
        Assert.Equal((true, false, 2f, 0.01f, 1), (ember.targetPlayer, ember.allyOfPlayer, ember.HealthManager.CurrentLife, ember.RigidB2D.GravityScale, Manager.GetAllLavaEnemiesCount()));
        Assert.True(ember.FightLava.CanLavaObjectBeHit(hero.Fight));
        Wait(1);
        Assert.True(X(ember) < 39);
    }

    [Fact]
    public void AnEmberCanSwimThroughGroundAndRisesOutOfIt()
    {
        var kind = Ember();
        (kind.Get<RigidBody>().GravityScale, kind.Get<RigidBody>().Drag, kind.Get<RigidBody>().Mass) = (14, 4, 0.25f);
        var ember = Spawned(kind, 40, 1.4f);
        Physics.IgnoreLayers(Layers.Water, Layers.Ground);
        float lowest = 0;
        for (int i = 0; i < 40; i++)
        {
            Wait(0.1f);
            lowest = float.Min(lowest, ember.GetPosition().Y);
        }
        Assert.InRange(lowest, -6, -0.1f);
        Assert.True(X(ember) < 35);
        ember.RigidB2D.Position = new(X(ember), -1);
        Physics.IgnoreLayers(Layers.Water, Layers.Ground, false);
        Wait(1);
        Assert.InRange(ember.GetPosition().Y, 0.8f, 4);
    }

    [Fact]
    public void AFriendlyEmberAttacksItsHerosTargetsAndHurtsOnlyFoes()
    {
        var ember = Spawned(Ember(e => e.maxSpeed = 12), 8);
        ember.GoForHeroes(asFriend: true);
        Wait(0.5f);
        Assert.Same(hero.Transform, ember.target);
        var foe = Spawn(Kind(Peaceful), 30);
        Wait(0.3f);
        EventManager.SendMessage(new FightComponent.HitInfo(hero.Object, foe.Object, 1), CustomMessage.PlayerHitEnemy);
        Wait(0.1f);
        Assert.Same(foe.Transform, ember.target);
        Until(() => foe.HealthManager.CurrentLife < 9, 5);
        foe.EffectiveDestroySelf();
        Wait(0.1f);
        Assert.Same(hero.Transform, ember.target);
        ember.GoForHeroes(asFriend: false);
        Assert.Equal((false, Layers.DamageToPlayer), (ember.allyOfPlayer, ember.GetBelow<FightCollider>().Layer));
    }

    [Theory]
    [InlineData(true, false, true, false, false)]               // heroes can hit the ember, foes can't
    [InlineData(false, false, false, false, false)]
    [InlineData(true, true, true, true, true)]
    [InlineData(false, true, false, true, true)]
    public void ALevelSetsWhoCanHitAnEmber(bool byHeroes, bool byFoes, bool heroHits, bool foeHits, bool emberHits)
    {
        var ember = Spawned(Ember(), 90);
        var other = Spawned(Ember(), 70);
        var foe = Spawn(Kind(Peaceful), 110);
        Wait(0.1f);
        (ember.FightLava.canBeHitByPlayers, ember.FightLava.canBeHitByEnemies) = (byHeroes, byFoes);
        Assert.Equal((heroHits, foeHits, emberHits, true), (ember.FightLava.CanLavaObjectBeHit(hero.Fight), ember.FightLava.CanLavaObjectBeHit(foe.Fight),
            ember.FightLava.CanLavaObjectBeHit(other.Fight), ember.FightLava.CanLavaObjectBeHit(null)));
    }

    [Fact]
    public void AStrongPushMovesAnEmberInSeveralSteps()
    {
        var ember = Spawned(Ember(e => (e.movementMode, e.maxTranslateSpeed, e.targetPlayer) = (LavaMonsterBehavior.MovementMode.Translates, 2, false)), 90);
        ember.AddForceToRigidBody(new(500, 0), false);
        Assert.Equal(92, X(ember));
        ember.AddForceToRigidBody(Vector2.Zero, false);
        ember.AddForceToRigidBody(Vector2.Zero, false);
        ember.AddForceToRigidBody(Vector2.Zero, false);
        Assert.Equal(95, X(ember));
    }

    // ---- embers in levels

    static SceneObject Skeleton(float x)
    {
        var skeleton = SceneBuilding.Place("Skeleton", x, 5).With<BoneFollowersRoot>();
        foreach (string bone in new[] { BoneFollowersRoot.RootName, "Arm", "Head" }) new SceneObject(bone, skeleton.Transform).Transform.LocalPosition = new(2, 0, 0);
        return skeleton;
    }

    [Fact]
    public void EmbersCoverEachBoneOfASkeletonAndCanMoveToAnother()
    {
        var skeleton = Skeleton(90);
        var cover = SceneBuilding.Place("Cover", 0, 0).With<SpawnLavaMonsterOnTargetActivable>(a => (a.references, a.toSpawn, a.perBoneCount) = ([skeleton], Ember(), 2)).Get<SpawnLavaMonsterOnTargetActivable>();
        cover.Activate();
        var embers = Manager.GetAllLavaEnemies(true).ConvertAll(each => each.Get<LavaMonsterBehavior>());
        Assert.Equal(["Arm", "Arm", "Head", "Head", "Skeleton", "Skeleton"], embers.Select(each => each.target.Name).Order());
        Assert.All(embers, each => Assert.False(each.targetPlayer || each.allyOfPlayer));

        void Send(ChangeLavaMonsterTargetActivable.TargetType type, EngineObject to = null, string bone = "") =>
            SceneBuilding.Place("Order", 0, 0).With<ChangeLavaMonsterTargetActivable>(a => (a.references, a.targetType, a.newTarget, a.boneName) = ([embers[0].Object], type, to, bone)).Get<Activable>().Activate();
        Send(ChangeLavaMonsterTargetActivable.TargetType.Bone, skeleton, "Head");
        Assert.Equal("Head", embers[0].target.Name);
        Send(ChangeLavaMonsterTargetActivable.TargetType.FollowPlayersAsAlly);
        Assert.True(embers[0].targetPlayer && embers[0].allyOfPlayer);
        Send(ChangeLavaMonsterTargetActivable.TargetType.Bone, skeleton, "Tail");
        Assert.Equal((false, true), (embers[0].targetPlayer, embers[0].allyOfPlayer));
        Send(ChangeLavaMonsterTargetActivable.TargetType.Transform, hero.Transform);
        Assert.Equal((false, false, hero.Transform), (embers[0].targetPlayer, embers[0].allyOfPlayer, embers[0].target));
    }
}
