using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// Motions of the Centipede's front: a gardener with a hundred feet and 99 boots, proud of his hedges, and in love with anybody's shoes.
public partial class HedgeCentipede
{
    const float BiteWindUp = 0.7f, StampWindUp = 0.9f;

    protected static readonly Pose stand = new() { Nod = -6, Y = -200 };
    protected static readonly Pose reared = stand with { Y = -120, Tool = -0.25f, Lean = -16, Nod = -34, Open = 1, Eyes = Angry, Mouth = Shout, Sign = Alarm };
    protected static readonly Pose bitten = stand with { Y = 0, Tool = 1.05f, Nod = 26, Open = -0.1f, Eyes = Angry, Mouth = Teeth };
    protected static readonly Pose kneesUp = stand with { Y = -60, Tool = -0.1f, Lean = -10, Nod = -12, Twist = 1, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    protected static readonly Pose stamped = stand with { Y = -290, Tool = 0.2f, Nod = 14, Twist = -0.2f, Tail = 16, Eyes = Shut, Mouth = Teeth };
    protected static readonly Pose covered = stand with { Y = -260, Tool = 0.45f, Lean = 10, Nod = 58, Open = -0.3f, Eyes = Shut, Mouth = Teeth };
    protected static readonly Pose dizzy =
        stand with { Y = -60, Tool = 0.85f, Nod = 8, Hat = 66, Open = -0.2f, Eyes = RollingEyes, Mouth = Grin, Sign = Dizzy };

    protected override float CrouchDepth => 40;
    protected override Pose Stand => stand;
    protected override Pose Threat => reared with { Open = 0.6f, Sign = null };
    protected override Pose Floored => dizzy;
    protected override Pose Curled => covered;
    protected override Pose Flailing(float side) =>
        Hurt with { Lean = 16 * side, Bend = 10 * side, Nod = -20, Open = 0.6f, Twist = 0.4f * side, Tail = 20 * side };

    protected static Pose Ploughing(float phase, float wide) => stand with
    {
        Y = stand.Y + 14 * MathF.Sin(phase * 2 * MathF.Tau),
        Lean = wide * MathF.Sin(phase * MathF.Tau),
        Bend = wide * MathF.Cos(phase * MathF.Tau),
        Nod = -6 - 0.4f * wide * MathF.Sin(phase * MathF.Tau),
        Sway = 0.6f,
        Tail = wide * MathF.Cos(phase * MathF.Tau),
    };

    static Motion Walk => new Motion("Walk", 1, loops: true).Cycle(phase => Ploughing(phase, 8)).Call(0.05f, "Sound", "Centipede_March")
        .Call(0.02f, "SpawnGroundFX", "Run").Call(0.5f, "SpawnGroundFX", "Run");

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 2.6f, stand with { Nod = -9, Lean = -3 }, stand with { Y = -214, Lean = 3, Tail = 5 }).Blink(1.8f),
        Walk,
        new Motion("WalkBack", 1, loops: true).Cycle(phase => Ploughing(1 - phase, 6) with { Lean = -8, Eyes = Angry }),
        new Motion("Run", 0.7f, loops: true).Cycle(phase => Ploughing(phase, 10) with { Tool = 0.2f, Eyes = Angry, Mouth = Grin })
            .Call(0.05f, "Sound", "Centipede_March").Call(0.02f, "SpawnGroundFX", "Run"),

        // he turns round, boot by boot
        new Motion("Turn", 1.1f).WithSnappiness(2).Flip(0.8f).Call(0.1f, "Sound", "Centipede_March").Call(0.4f, "SpawnGroundFX", "Run")
            .At(0, stand with { Look = -1, Sway = 0.6f }).At(0.3f, stand with { Lean = -8, Look = -1, LookUp = -0.4f, Sway = 0.6f, Mouth = Oh })
            .At(0.6f, stand with { Lean = 0, Turn = 40, Look = -1, Sway = 0.6f })
            .At(0.799f, stand with { Turn = 88, Look = -1 })
            .At(0.8f, stand with { Turn = 88, Look = -1 })
            .At(1, stand with { Turn = 10, Eyes = Angry })
            .At(1.1f, stand),

        // he looks down at the heroes' boots, and sighs
        Voiced("Joke", 2.4f, Cry.Jeer, 0.9f).WithSnappiness(1.6f)
            .At(0, stand)
            .At(0.5f, stand with { Tool = 0.5f, Nod = 34, LookUp = -1, Mouth = Oh })
            .At(1.4f, stand with { Tool = 0.55f, Nod = 30, LookUp = -1, Eyes = Glad, Mouth = Grin })
            .At(1.9f, stand with { Nod = -20, Eyes = Shut, Mouth = Oh })
            .At(2.4f, stand),
        Voiced("Taunt", 1.2f, Cry.Jeer, 0.2f).WithSnappiness(2)
            .At(0, stand)
            .At(0.25f, Threat)
            .At(0.45f, Threat with { Open = -0.1f })
            .At(0.65f, Threat)
            .At(0.85f, Threat with { Open = -0.1f })
            .At(1.2f, stand),

        // he rears up and bites. Then he has a mouthful of turf, and his chin stays on the ground for a moment
        Attack(BiteWindUp, 1.9f).Hitting(BiteWindUp, new(Spray, 640, 330, 640, 620, -30, 0.2f)).Call(BiteWindUp + 0.1f, "SpawnGroundFX", "Land")
            .Call(BiteWindUp + 0.08f, "Sound", "Centipede_Snap")
            .At(0, stand with { Open = 0.3f, Eyes = Angry, Sign = Alarm })
            .At(0.3f, reared)
            .At(BiteWindUp - 0.1f, reared with { Tool = -0.35f, Lean = -22 })
            .At(BiteWindUp + 0.06f, bitten with { Open = 0.8f, Mouth = Shout })
            .At(BiteWindUp + 0.12f, bitten with { Squash = 0.04f })
            .At(1.35f, bitten with { Nod = 22, Eyes = null })
            .At(1.6f, stand with { Tool = 0.5f, Nod = 10, Eyes = Shut, Mouth = Teeth })
            .At(1.9f, stand),

        // he stamps with six boots at once
        Attack(StampWindUp, 1.7f, "Lunge").Call(StampWindUp + 0.02f, "SpawnProjectiles").Call(StampWindUp, "SpawnGroundFX", FightEffects.Burrow)
            .Call(StampWindUp, "Sound", "Centipede_Stamp")
            .At(0, stand with { Y = -240, Eyes = Angry, Sign = Alarm })
            .At(0.35f, kneesUp)
            .At(StampWindUp - 0.1f, kneesUp with { Y = -20, Twist = 1.25f })
            .At(StampWindUp + 0.02f, stamped)
            .At(StampWindUp + 0.12f, stamped with { Y = -270 })
            .At(1.35f, stand with { Y = -210, Eyes = null }).At(1.7f, stand),

        // he whistles for fry, which come and fight for him
        Voiced("Spawn", 2.6f, Cry.Warning).WithSnappiness(1.8f).Call(0.6f, "Sound", "Centipede_Whistle")
            .At(0, stand)
            .At(0.5f, stand with { Y = -140, Lean = -12, Nod = -40, Open = 0.5f, Eyes = Shut, Mouth = Oh })
            .At(1.5f, stand with { Y = -130, Lean = -14, Nod = -44, Open = 0.6f, Eyes = Shut, Mouth = Oh })
            .At(1.9f, stand with { Look = 1 })
            .At(2.6f, stand),

        // he ducks behind the hedge on his head: it shields his face, but not his soft back
        new Motion("Defend", 1.2f, loops: true).Cycle(phase => covered with { Lean = 10 + 2 * MathF.Sin(phase * MathF.Tau) }),
        new Motion("HitDefend", 0.3f).WithSnappiness(3).Call(0, "Sound", "Centipede_Leaves").At(0, covered with { Y = -290, Tail = 30, Squash = 0.05f })
            .At(0.3f, covered),
        Voiced("BreakDefend", 0.7f, Cry.Ouch).WithSnappiness(2.6f).At(0, dizzy with { Eyes = Wince, Mouth = Shout, Hat = 40 }).At(0.4f, dizzy with { Hat = 50 })
            .At(0.7f, stand with { Eyes = Angry }),

        // he is beaten: the hedge on his head falls open like a lid, and he sinks into the ground
        Voiced("Death", 2.6f, Cry.Beaten).WithSnappiness(1.8f).Call(0.45f, "SpawnGroundFX", "Land").Call(1.9f, "SpawnGroundFX", FightEffects.Burrow)
            .At(0, reared with { Eyes = Wince, Sign = null })
            .At(0.45f, dizzy)
            .At(1.4f, dizzy with { Nod = 16 })
            .At(1.8f, dizzy with { Y = -400, Tool = 0.4f, Nod = -20, Eyes = Wince, Mouth = Oh })
            .At(2.3f, stand with { Y = -1300, Tool = 0.1f, Eyes = Shut })
            .At(2.6f, stand with { Y = -1400 }),
    ];
}
