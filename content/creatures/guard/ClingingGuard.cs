using static EnemyAttackSetType;

namespace Brondelix.Content.Puppets;

/// He has seen where conveyor belts lead, and holds on to a post with both hands. So he has no hand free for his cap.
public class ClingingGuard() : Guard("guard")
{
    static readonly Pose clinging =
        new() { X = 14, Y = -6, Lean = 12, Nod = -10, Look = -0.9f, NearArm = (78, 34), FarArm = (86, 26), NearFoot = (-20, 0), FarFoot = (62, 34, 30), Tail = -8, Grip = 1, Mouth = Teeth };

    static Motion Shivering(string name) => new Motion(name, 0.9f, loops: true).Cycle(phase =>
    {
        float shiver = MathF.Sin(phase * 8 * MathF.Tau);
        return clinging with { Lean = clinging.Lean + 1.6f * shiver, Tail = -8 + 12 * shiver, Look = phase < 0.6f ? -0.9f : 0.3f, Eyes = phase is > 0.55f and < 0.62f ? Shut : null };
    });

    protected override Pose Stand => clinging;

    protected override Motion[] OwnMotions => [Shivering("Idle"), Shivering("Asleep"), .. base.OwnMotions.Where(motion => motion.Name != "Idle")];

    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, EnemySizeType.average, life: 9, width: 3.8f, height: 6, speed: 1)
        .WithLooks(walk: 1)
        .WithAttackBox(new(4.4f, 4.8f), new(4.2f, 2.5f)).Attacks(Normal, Blow("Kick", damage: 3, push: 200)).AttacksAfter(-1, -1)
        .Tuned<AI2DController>(c => (c.maxDistanceVisibility, c.receiveForceFromHitsRatio) = (0, 0))
        .Tuned<EnemyGroundStateMachine>(m => SetDrops(m.dead));
}
