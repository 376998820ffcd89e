using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Creatures with one trick more, for the pens in which that is tried.
public sealed class TrialCreatures : ContentPart
{
    public const string Glass = "BurningGlass", Touchy = "TouchyBeetle", Counting = "CountingBeetle", Flyer = "TameWasp";

    public override void Add(Pack pack)
    {
        foreach (var each in new[] { BurningGlass(), TouchyBeetle(), CountingBeetle(), TameWasp(), RiddenWasp() }) pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, each.Name.ToLowerInvariant()), each);
    }

    static SceneObject Like(string creature, string name)
    {
        var kind = Creatures.Make(creature);
        kind.Name = name;
        return kind;
    }

    // The beam begins in the sky, so that it is seen coming, and comes down on either side.
    static SceneObject BurningGlass()
    {
        var guard = Like("Guard", Glass).Tuned<EnemyFight>(f => (f.randomlyDefend, f.loopAttackChance, f.loopAttackRange, f.attackSets[0].attacks[0].rangeBonus) = (0, 1, 36, 26));
        var beam = Sunbeam(guard);
        return guard.Rests(1.5f, 2.5f).Tuned<EnemyGroundStateMachine>(m =>
        {
            (m.loopAttackType, m.laserAttack.toEnable, m.laserAttack.adaptLaser) = (EnemyGroundStateMachine.LoopAttackType.laser, beam.Object, beam);
            (m.laserAttack.raycastMask, m.laserAttack.maxLaserDistance) = (LayerMask.Of(Layers.Ground), 70);
            m.laserAttack.angleDuringTime = new(new CurveKey(0, 0.25f), new(0.3f, 0.62f), new(0.55f, 0.25f), new(0.85f, -0.12f), new(1, 0.05f));
        });
    }

    static AdaptLaser Sunbeam(SceneObject owner)
    {
        var beam = new SceneObject("Sunbeam", owner.Transform).At(0, 6.6f, -0.5f).Tagged(Custom2DController.StaysOff).Off();
        var end = new SceneObject("End", beam.Transform).Scaled(0.55f, 0.55f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("fight/spark"), 3));
        var lens = new SceneObject("Lens", beam.Transform).OnLayer(Layers.DamageToPlayer)
            .With<LineRenderer>(l =>
            {
                (l.inWorld, l.Count, l.width) = (false, 2, 0.7f);
                (l.order, l.color) = (2, new(new ColorStop(0, Color.Hex("#fff6d0")), new ColorStop(1, Color.Hex("#ffcf4e"))));
            })
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(0.7f, 1), true))
            .With<DamageTrigger>(t => (t.layers, t.targetType, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), DamageTrigger.TargetType.Players, 4))
            .Child("Gleam", o => o.Scaled(0.55f, 0.55f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("fight/spark"), 3)));
        return beam.With<AdaptLaser>(a => (a.startTransform, a.target, a.laserCollider, a.updateByItself) = ([lens.Transform], end.Transform, lens.Get<BoxCollider>(), true)).Get<AdaptLaser>();
    }

    // It stands, and does nobody harm who keeps away from its horn.
    static SceneObject TouchyBeetle()
    {
        var beetle = Like("Beetle", Touchy).Rests(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0);
        return beetle.With<AttackWhenPlayerNear>(r =>
        {
            (r.controller, r.onlyTriggerInThisStates) = (beetle.Get<AI2DController>(), [StateNames.NormalMovement]);
            (r.forwardRange, r.backwardRange, r.upRange) = (9, 0, 6);
            r.cooldown = 2.5f;
        });
    }

    static SceneObject CountingBeetle()
    {
        var beetle = Like("Beetle", Counting).Rests(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0);
        var eyes = new SceneObject("Eyes", beetle.Transform).OnLayer(Layers.Default).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (16, true))
            .With<EnemyVisibility>(v => v.attachedEnemy = beetle).Get<EnemyVisibility>();
        return beetle.Child("Count", o => o.At(0, 9).With<Text>(t => t.size = 1.6f).With<HeadCount>(h => h.eyes = eyes));
    }

    // Too proud to fly for herself, she does for whoever has beaten her, until he has enough.
    static SceneObject TameWasp()
    {
        var wasp = Foe.Body<EnemyGroundStateMachine>("Wasp", EnemySizeType.average, life: 6, width: 2.6f, height: 5.4f, speed: 12).Dressed(walk: 7)
            .Strikes(new(4.4f, 1.8f), new(2.6f, 2.1f)).Attacks(EnemyAttackSetType.Normal, new EnemyAttack { Name = "Sting", duration = 1, damageValue = 6, attackCoolDown = 2, ForceApplied = new(240, 0) });
        wasp.Name = Flyer;
        return wasp.Tameable(ControllableType.None);
    }

    static SceneObject RiddenWasp()
    {
        var twin = Mount.Twin<EnemyFlyControlledStateMachine>((Creature)Cast.Make("Wasp"), ControllableType.None, life: 30, width: 3, height: 6.6f, speed: 24, drag: 5)
            .StrikesFoes(new(4.4f, 1.8f), new(2.6f, 2.1f)).Attacks(EnemyAttackSetType.Normal, new EnemyAttack { Name = "Sting", duration = 0.6f, damageValue = 6, ForceApplied = new(300, 0) }).Rider("head")
            .Tuned<AI2DController>(c => (c.maxSpeedY, c.alignToGround) = (24, false)).Tuned<EnemyFight>(f => f.canControlledAttackInAir = true)
            .Tuned<EnemyFlyControlledStateMachine>(m => m.specialJump.forceXDuringTime = Curve.Line(0, 2.4f, 1, 1));
        twin.Name = Mounts.NameOf(Flyer);
        return twin;
    }
}
