namespace Brondelix.Content.Puppets;

public partial class EmberSlug
{
    const float Drag = 4;                          // per second

    // With this mass, a force of 1 keeps the slug moving at 1 unit a second against its drag.
    public override SceneObject Make()
    {
        var slug = Template(Name).OnLayer(Layers.Water)
            .With<RigidBody>(b => (b.Mass, b.Drag, b.GravityScale, b.Frozen, b.Interpolated) = (1 / Drag, Drag, 14, Freeze.Rotation, true))
            .With<CapsuleCollider>(c => (c.size, c.offset, c.Material) = (new(2.4f, 2.4f), new(0, 1.2f), CharacterBody.smooth))
            .With<HealthManager>(h => h.maxLife = 2).With<LavaMonsterFight>(f => f.canReceiveDamageCooldown = HitBoxes.FoeHitCooldown)
            .With<LavaMonsterBehavior>(m =>
            {
                (m.targetPlayer, m.maxVisibility, m.maxSpeed, m.changeDirectionSpeed, m.clingRange) = (true, 45, 7, 12, 1.2f);
                (m.minScaleChange, m.maxScaleChange, m.minSpeedChange, m.maxSpeedChange) = (0.85f, 1.1f, 0.72f, 1.4f);
                (m.looksAtTarget, m.hasHitAnim, m.noMovementAfterHitRatio, m.hitForceDuration) = (true, true, 3, 0.15f);
                (m.spawnSpeed, m.spawnWithYZOffset, m.toSpawnOnDeath) = (0.1f, true, FightEffects.SlugGone);
                (m.lumeType, m.dropRatio, m.receiveForceFromHitsRatio) = (EnemyGroundDead.LumeSpawnType.LifeAndMana, 0, 0.1f);
            })
            .With<EmberHug>()
            .Child("HurtBox", box => box.OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 3.4f), new(0, 1.7f), true)));
        slug.WithAttackBox(new(3.6f, 3), new(0.4f, 1.5f));
        var touch = slug.Get<LavaMonsterFight>().attackColliders.attackCol;
        touch.Enabled = true;
        touch.Get<FightCollider>().overrideDamageValue = 3;
        var looks = new SceneObject("Graphics", slug.Transform).Shows(Name).WithSounds();
        looks.Get<Animator>().graph = MakeGraph(Repertoire.Of(Name));
        Highlighting.OutlineFoe(looks);
        slug.Freezes(new(4, 3.4f), new(0, 1.7f), slug.Get<LavaMonsterBehavior>(), slug.Get<EmberHug>(), looks.Get<Animator>(), touch).BecomesAStep(new(5, 3));
        return slug.Tuned<LavaMonsterBehavior>(m => (m.graphics, m.myCollider) = (looks, m.Get<Collider>()));
    }

    static AnimatorGraph MakeGraph(Repertoire motions)
    {
        var graph = new AnimatorGraph { Name = "EmberSlug" };
        var layer = graph.Layer("Base");
        layer.State("Idle", motions.Clip("Walk"));
        foreach (string brief in new[] { "Hit", "Attack", "Joke" }) layer.State(brief, motions.Clip(brief), brief).To("Idle").AtEnd();
        return graph;
    }
}
