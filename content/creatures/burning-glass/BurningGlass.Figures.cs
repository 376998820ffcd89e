using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class BurningGlass
{
    const float BeamLength = 70, AimRange = 36;       // units: length of the beam; how near a hero must come before this foe aims at him

    static readonly Vector2 glass = new(0.25f, 6.8f);        // where he holds up the glass, in units

    // The beam first points at the sky, so that heroes see it coming. Then it sweeps down on one side, back up, and down on the other.
    public override SceneObject Make()
    {
        var ant = Foe.Body<EnemyGroundStateMachine>(Name, average, life: 11, width: 3.8f, height: 6, speed: 10).WithLooks(walk: 6)
            .WithAttackBox(new(4.4f, 4.8f), new(4.2f, 2.5f)).Attacks(Normal, Blow("Swat", damage: 6, push: 300, every: 3)).AttacksAfter(1.2f, 2.4f).KeepsAttackingWhenHit()
            .Tuned<EnemyFight>(f =>
            {
                (f.loopAttackChance, f.loopAttackRange) = (0.85f, AimRange);
                (f.randomlyDefend, f.blocksBeforeCounterAttack, f.hitsBeforeAnswer) = (0.7f, 2, 3);
            });
        var beam = Sunbeam(ant);
        return ant.Tuned<EnemyGroundStateMachine>(m =>
        {
            SetDrops(m.dead);
            (m.defend.initialDefendTime, m.defend.defendTimeAddPerParredHit, m.defend.openFromAbove) = (0.8f, 0.4f, true);
            (m.loopAttackType, m.laserAttack.toEnable, m.laserAttack.adaptLaser) = (EnemyGroundStateMachine.LoopAttackType.laser, beam.Object, beam);
            (m.laserAttack.raycastMask, m.laserAttack.maxLaserDistance) = (LayerMask.Of(Layers.Ground), BeamLength);
            m.laserAttack.angleDuringTime = new(new CurveKey(0, 0.25f), new(0.3f, 0.62f), new(0.55f, 0.25f), new(0.85f, -0.12f), new(1, 0.05f));
        });
    }

    static AdaptLaser Sunbeam(SceneObject owner)
    {
        var beam = new SceneObject("Sunbeam", owner.Transform).At(glass.X, glass.Y, -0.5f).Tagged(Custom2DController.SwitchedByStatesTag).Off();
        var end = new SceneObject("End", beam.Transform).Scaled(0.55f, 0.55f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("fight/spark"), 3));
        // a red rim, because pale light alone can't be seen against the sun
        var rim = new SceneObject("Rim", beam.Transform).With<LineRenderer>(l => (l.inWorldSpace, l.Count, l.width, l.order, l.color) =
            (false, 2, 1.3f, 1, new(new ColorStop(0, Color.Hex("#e0452f")), new ColorStop(1, Color.Hex("#e0452f")))));
        var lens = new SceneObject("Lens", beam.Transform).OnLayer(Layers.DamageToPlayer)
            .With<LineRenderer>(l =>
            {
                (l.inWorldSpace, l.Count, l.width) = (false, 2, 0.7f);
                (l.order, l.color) = (2, new(new ColorStop(0, Color.Hex("#fff6d0")), new ColorStop(1, Color.Hex("#ffcf4e"))));
            })
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(0.7f, 1), true))
            .With<DamageTrigger>(t => (t.layers, t.targetType, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), DamageTrigger.TargetType.Players, 4))
            .Child("Gleam", o => o.Scaled(0.55f, 0.55f).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("fight/spark"), 3)));
        return beam.With<AdaptLaser>(a =>
            (a.startTransform, a.target, a.laserCollider, a.updateByItself) =
                ([rim.Transform, lens.Transform], end.Transform, lens.Get<BoxCollider>(), true))
            .Get<AdaptLaser>();
    }
}
