using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// The beetle's only flight: it shoots straight up, horn first, and falls down again.
public partial class Beetle
{
    static Pose Rising => flying with { Y = 10, Lean = -24, Stretch = 0.1f, Nod = -34, NearArm = (-90, -10), FarArm = (-60, -10), Mouth = Shout };

    Motion[] Leap =>
    [
        Voiced("EnterLoopAttack", 0.2f, Cry.Warning).WithSnappiness(3).Call(0.12f, "SpawnGroundFX", "Jump")
            .At(0, stand with { Y = -44, Nod = -20, LookUp = 1, Squash = 0.2f, Open = 0.4f, Eyes = Angry, Sign = Alarm })
            .At(0.12f, Rising with { Sign = Alarm }).At(0.2f, Rising),
        new Motion("LoopAttackLoop", 0.4f, loops: true).Call(0, "Sound", "Beetle_Whirr").Hitting(0.02f, new(Streak, 60, 430, 420, 320, 90, 0.36f))
            .Cycle(phase => Rising with { X = 6 * MathF.Sin(phase * MathF.Tau) }),
        new Motion("ExitLoopAttack", 0.7f).WithSnappiness(2).Call(0, "AttackColOff").At(0, Rising)
            .At(0.16f, flying with { Open = 0, Look = -1, LookUp = -1, Nod = 0, Eyes = null, Mouth = Oh })
            .At(0.7f, flying with { Open = 0.2f, LookUp = -1 }),
    ];
}
