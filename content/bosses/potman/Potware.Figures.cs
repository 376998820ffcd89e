using static EnemySizeType;

namespace Brondelix.Content.Puppets;

// What the Potman's three shapes have in common in play.
public abstract partial class Potware
{
    const float ScatteredTime = 5;                 // seconds for which the pieces lie about
    const float BodyWidth = 7;                     // units: width of his body where it touches walls, narrower than he looks

    /// Makes one of the Potman's shapes. All wear the same six pots, on different bones. When this one falls apart, the shape `next` takes its place.
    protected SceneObject MakeShape(float height, float hurtFrom, float speed, float walk, string next, float life = 80)
    {
        var shape = Foe.Body<EnemyGroundStateMachine_Boss_HV>(Name, big, life, BodyWidth, height, speed).WithLooks(walk).KeepsAttackingWhenHit().NeverCalm();
        var body = shape.Get<AI2DController>();
        (body.minimumYForceForJumpHitAnim, body.minimumXForceForHitAnim, body.receiveForceFromHitsRatio) = (5000, 5000, 0);      // blows don't move him: nobody pushes six pots about
        (body.maxDistanceVisibility, body.spawnWithRandomizedScale, body.spawnWithYZOffset, body.KillWhenOffCamera) = (200, false, false, false);
        ((BoxCollider)body.damageReceiverCollider).size = new(15, height - hurtFrom);
        ((BoxCollider)body.damageReceiverCollider).offset = new(0, (height + hurtFrom) / 2);
        body.canBeStunned = false;
        shape.Tuned<HealthManager>(BossArena.WithBossBar);
        // a short cooldown between hits, so that four heroes can hit him at once
        shape.Tuned<EnemyFight>(f =>
            (f.canBeGrabbed, f.canBeStunnable, f.hasLightHitAnim, f.maxYRange, f.canReceiveDamageCooldown) = (false, false, false, 60, 0.05f));
        body.graphics.Get<CustomAnimator>().forceUpdateEvenNotVisible = true;
        foreach (string bone in Bones)
            body.graphics.Child(bone,
                o => o.With<BoneFollower>(f =>
                    (f.customAnimator, f.boneName, f.followBoneScaleXY) = (body.graphics.Get<CustomAnimator>(), bone, false)));
        return shape.ShowsOnBossBar("potman", "Bosses/Potman").Tuned<EnemyGroundStateMachine_Boss_HV>(m =>
        {
            m.enemyReconstruction.spineBonesAndTargetType = [.. Bones.Select(bone => new EnemyReconstruction.SpineBoneTargetType
            {
                bone = body.graphics.Transform.Find(bone),
                typeOfItems = PotPieces.KindOf(bone),
                spare = PotPieces.Piece(bone),
            })];
            m.enemyDeconstruction.delayBeforeReconstruction = ScatteredTime;
            if (next != null) m.enemyDeconstruction.newObjectToContruct = Creatures.Of(next);
        });
    }

    /// Throws a shot at each of these angles, at the moment marked in the attack's clip.
    protected static EnemyAttack WithShot(EnemyAttack attack, Func<SceneObject> shot, params int[] angles)
    {
        attack.projectile = Shots.Of(shot);
        attack.projectilesInfos = angles.Length == 0 ? [new()] : [.. angles.Select(angle => new ProjectilesInfos { angleOffset = angle })];
        return attack;
    }
}
