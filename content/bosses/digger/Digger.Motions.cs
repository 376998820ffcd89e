using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// The Digger's motions. He means well, but he can't see whom he hits. In a pose, `Grip` puts a pillow into his paws.
public partial class Digger
{
    public const float SwipeWindUp = 0.8f, RoarWindUp = 1, ThrowWindUp = 0.7f, ChargeWindUp = 0.6f, HugWindUp = 0.8f, ShakeWindUp = 0.55f; // seconds of warning before each attack

    const float GroundedShare = 0.6f;              // share of a stride for which each foot is on the ground

    static readonly Pose stand = new() { NearArm = (74, 14, -58), FarArm = (66, 34, -66) };
    static readonly Pose drawnBack =
        stand with { X = -40, Lean = -10, Bend = -6, Nod = 10, NearArm = (236, -16, 20), FarArm = (96, 30, -40), Open = 1, Eyes = Angry, Mouth = Teeth };
    static readonly Pose swept = stand with { X = 70, Lean = 16, Bend = 10, Nod = -10, NearArm = (92, 4, 10), FarArm = (30, 20, -20), Eyes = Angry, Mouth = Shout };
    static readonly Pose roaring =
        stand with { X = -20, Y = 14, Lean = -8, Nod = -14, Stretch = 0.05f, NearArm = (222, -10, 30), FarArm = (132, 24, 4), Open = 1, Eyes = Angry, Mouth = Shout, Tail = 14 };
    static readonly Pose slammed =
        stand with { X = 70, Y = -50, Lean = 34, Bend = 14, Nod = -6, NearArm = (66, -6, 20), FarArm = (60, -4, 20), Eyes = Shut, Mouth = Teeth, Squash = 0.04f };
    static readonly Pose dizzy = stand with { Y = -26, Lean = 4, Nod = 12, NearArm = (30, 20, -30), FarArm = (24, 30, -30), Hat = -150, Eyes = Shut, Mouth = Oh };
    static readonly Pose yawning = stand with { Y = 10, Lean = -10, Nod = -26, NearArm = (206, 40, 20), FarArm = (60, 90, 10), Eyes = Shut, Mouth = Shout };
    static readonly Pose running = stand with { X = 30, Y = 6, Lean = 26, Nod = -16, NearArm = (40, 8, 18), FarArm = (36, 24, 4), Eyes = Angry, Mouth = Teeth };
    static readonly Pose plumping = stand with { Lean = 6, Nod = 14, NearArm = (70, 30, 0), FarArm = (64, 40, 0), Grip = 1 };
    static readonly Pose sitting =
        stand with { Y = -62, Lean = -14, Nod = 8, NearArm = (22, 44, -38), FarArm = (26, 54, -26), NearFoot = (190, 34, 64), FarFoot = (80, 16, 52) };
    static readonly Pose sobbing = sitting with { Nod = 20, NearArm = (90, 100, 0), Eyes = Shut, Mouth = Shout };

    protected override float CrouchDepth => 40;
    protected override Pose Stand => stand;
    protected override Pose Threat => roaring;
    protected override Pose Floored => sitting;
    protected override Pose Asleep => sitting with { Nod = 30 };
    protected override Pose Curled => stand with { Y = -40, Lean = 20, Nod = 24, NearArm = (50, 80, 0), FarArm = (50, 80, 0), Eyes = Shut };
    protected override Pose Flailing(float side) =>
        Hurt with { NearArm = (150 + 40 * side, 20), FarArm = (130 - 40 * side, 20), NearFoot = (-10, 40 + 20 * side), FarFoot = (10, 40 - 20 * side) };

    // Makes a gait: he sways from one foot to the other, and feels his way with both paws.
    static Motion MakeGait(string name, float seconds, float step, Pose body, float bounce = 14) => new Motion(name, seconds, loops: true)
        .Striding(step / GroundedShare / seconds).Cycle(phase =>
    {
        float sway = MathF.Sin(phase * MathF.Tau);
        return body with
        {
            Y = body.Y + bounce * MathF.Abs(MathF.Cos(phase * MathF.Tau)),
            Lean = body.Lean + 4 * sway,
            Nod = body.Nod - 5 * MathF.Sin((phase - 0.1f) * MathF.Tau),
            NearArm = body.NearArm with { Swing = body.NearArm.Swing + 10 * sway },
            FarArm = body.FarArm with { Swing = body.FarArm.Swing - 10 * sway },
            NearFoot = Step(phase),
            FarFoot = Step(phase + 0.5f),
        };

        Foot Step(float at)
        {
            at -= MathF.Floor(at);
            if (at < GroundedShare) return (step * (0.5f - at / GroundedShare), 0);
            float air = (at - GroundedShare) / (1 - GroundedShare);
            return (step * (air - 0.5f), 50 * MathF.Sin(air * MathF.PI), 12 * MathF.Sin(air * MathF.Tau));
        }
    }).Call(0.02f, "SpawnGroundFX", "Run").Call(seconds / 2, "SpawnGroundFX", "Run").Call(0.02f, "Sound", "Digger_Step")
        .Call(seconds / 2, "Sound", "Digger_Step");

    static Motion Walk => MakeGait("Walk", 1, 200, stand with { Lean = 6, Nod = -6 });

    static Pose Dizzily(float phase) =>
        dizzy with { X = 14 * MathF.Sin(phase * MathF.Tau), Lean = 4 + 9 * MathF.Sin(phase * MathF.Tau), Nod = 12 + 12 * MathF.Cos(phase * MathF.Tau), NearArm = (30 + 14 * MathF.Cos(phase * MathF.Tau), 20, -30), Sign = Dizzy };

    protected override Motion[] OwnMotions =>
    [
        // his nose is never quite still
        new Motion("Idle", 2.4f, loops: true).Blink(1.1f)
            .Cycle(phase =>
                stand with { Y = -5 + 5 * MathF.Sin(phase * MathF.Tau), Stretch = 0.015f * MathF.Sin(phase * MathF.Tau), Nod = 4 * MathF.Sin((phase - 0.1f) * MathF.Tau), Open = 0.3f + 0.3f * MathF.Sin(phase * 3 * MathF.Tau) }),
        Walk,
        WalkingBackwards(Walk, pose => pose with { Eyes = Angry }),
        MakeGait("Run", 0.7f, 260, stand with { Lean = 12, Nod = -10, Open = 0.5f, Eyes = Angry }),

        // he looks at his clock, and shouts at it
        new Motion("Joke", 3).WithSnappiness(1.4f).Call(1.5f, "Sound", SoundOf(Kind, Cry.Jeer))
            .At(0, stand)
            .At(0.6f, stand with { Nod = 30, NearArm = (50, 70, 0), Look = -0.6f })
            .At(1.4f, stand with { Nod = 30, NearArm = (50, 70, 0), Look = -0.6f, Mouth = Oh })
            .At(1.6f, stand with { Lean = 8, Nod = 24, NearArm = (50, 70, 0), Eyes = Angry, Mouth = Shout })
            .At(2.4f, stand with { Eyes = Shut })
            .At(3, stand),
        Voiced("Taunt", 1.4f, Cry.Jeer, 0.2f).WithSnappiness(2)
            .At(0, stand)
            .At(0.4f, roaring with { Open = 0 })
            .At(1, roaring with { Nod = -4, Open = 0 })
            .At(1.4f, stand),

        new Motion("Turn", 0.5f).WithSnappiness(3).Flip(0.25f).Call(0.3f, "Sound", "Digger_Step").At(0, stand).At(0.249f, Sideways).At(0.25f, Sideways).At(0.5f, stand),

        // he swipes with a paw. As a warning, he draws it back first, and the star on his nose opens toward his target
        Attack(SwipeWindUp, 1.4f, "Elbows").Call(0.1f, "Sound", "Digger_Sniff").Call(SwipeWindUp, "Sound", "Digger_Paw")
            .Hitting(SwipeWindUp, new(Arc, 380, 280, 620, 520, -20, 0.22f))
            .At(0, stand with { Open = 0.6f, Eyes = Angry, Sign = Alarm })
            .At(0.35f, drawnBack with { Sign = Alarm })
            .At(SwipeWindUp - 0.06f, drawnBack with { X = -56, Lean = -14 })
            .At(SwipeWindUp + 0.08f, swept)
            .At(1.1f, swept with { Lean = 12, NearArm = (104, 20, 10) })
            .At(1.4f, stand),

        // he roars, slams both paws down, and everything shakes
        Attack(RoarWindUp, 1.7f, "Lunge").Call(0.05f, "Sound", "Digger_Roar").Call(0.3f, nameof(ShakesTheRoof.DropFewRocks))
            .Call(RoarWindUp + 0.05f, "Sound", "Digger_Paw").Call(RoarWindUp + 0.06f, "SpawnGroundFX", "Land")
            .Hitting(RoarWindUp, new(Streak, 520, 200, 1000, 400, 0, 0.25f))
            .At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.35f, roaring with { Sign = Alarm })
            .At(0.6f, roaring with { X = -26, Nod = -18, Sign = Alarm })
            .At(RoarWindUp - 0.06f, roaring with { X = -50, Y = 34, Lean = -14 })
            .At(RoarWindUp + 0.08f, slammed)
            .At(1.4f, slammed with { Squash = 0 })
            .At(1.7f, dizzy with { Hat = -60 }),

        // he shakes himself like a wet dog: heroes close to him fly off
        Attack(ShakeWindUp, 1.3f, "Shake").Call(ShakeWindUp, "Sound", "Digger_Plump").Hitting(ShakeWindUp, new(Spray, 0, 260, 1000, 520, 0, 0.3f))
            .At(0, stand with { Y = -20, Eyes = Shut, Sign = Alarm })
            .At(0.3f,
                stand with { Y = -40, Squash = 0.06f, Lean = 10, Nod = 20, NearArm = (40, 60, 0), FarArm = (40, 60, 0), Eyes = Shut, Mouth = Teeth, Sign = Alarm })
            .At(ShakeWindUp, Shaking(1))
            .At(ShakeWindUp + 0.1f, Shaking(-1))
            .At(ShakeWindUp + 0.2f, Shaking(1))
            .At(ShakeWindUp + 0.3f, Shaking(-1))
            .At(ShakeWindUp + 0.4f, Shaking(0.6f))
            .At(1.3f, stand),

        // throws a pillow, but plumps it up first
        Attack(ThrowWindUp, 1.5f).Call(0.2f, "Sound", "Digger_Plump").Call(0.45f, "Sound", "Digger_Plump").Call(ThrowWindUp + 0.1f, "SpawnProjectiles")
            .Call(ThrowWindUp, "Sound", "Digger_Paw")
            .At(0, plumping with { Sign = Alarm })
            .At(0.2f, plumping with { NearArm = (80, 60, 0), FarArm = (80, 60, 0), Sign = Alarm })
            .At(0.32f, plumping with { Sign = Alarm })
            .At(0.45f, plumping with { NearArm = (80, 60, 0), FarArm = (80, 60, 0), Sign = Alarm })
            .At(ThrowWindUp - 0.05f, stand with { X = -30, Lean = -14, Nod = -10, NearArm = (150, 20, 0), FarArm = (160, 30, 0), Grip = 1, Eyes = Angry })
            .At(ThrowWindUp + 0.1f, stand with { X = 40, Lean = 16, NearArm = (70, 10, 0), FarArm = (80, 0, 0), Grip = 0, Eyes = Angry, Mouth = Shout })
            .At(1.5f, stand),

        // he hops while the clock on his chest rings; then he charges
        Voiced("EnterChargeLoop", ChargeWindUp, Cry.Warning).WithSnappiness(3).Call(0, "Sound", "Digger_Clock").Call(ChargeWindUp - 0.05f, nameof(ShakesTheRoof.DropManyRocks))
            .At(0, stand with { Sign = Alarm })
            .At(0.12f, stand with { Y = 20, Eyes = Angry, Sign = Alarm })
            .At(0.24f, stand with { Y = -14, Sign = Alarm })
            .At(0.36f, stand with { Y = 20, Eyes = Angry, Sign = Alarm })
            .At(ChargeWindUp, running with { X = -40, Lean = 10, Open = 1, Sign = Alarm }),
        MakeGait("ChargeAttackLoop", 0.42f, 300, running with { Open = 1 }, bounce: 24).WithSnappiness(2).HittingArea(20, 40, 400, 420),

        // hugs the post and shakes it, so that heroes on the beam above fall off
        Voiced("EnterLoopAttack", HugWindUp, Cry.Warning).WithSnappiness(2).At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.4f, stand with { Nod = -20, NearArm = (130, 30, 0), FarArm = (130, 30, 0), Open = 1, Eyes = Angry, Sign = Alarm }).At(HugWindUp, Hugging(0)),
        new Motion("LoopAttackLoop", 0.24f, loops: true).WithSnappiness(4).Call(0, "Sound", "Digger_Step").Cycle(phase => Hugging(MathF.Sin(phase * MathF.Tau))),
        new Motion("ExitLoopAttack", 0.5f).WithSnappiness(2).At(0, Hugging(0)).At(0.5f, stand),

        Voiced("Yawn", 2, Cry.Snore).WithSnappiness(1.2f).Call(0.2f, "Sound", "Digger_Yawn")
            .At(0, stand)
            .At(0.6f, yawning)
            .At(1.4f, yawning with { Nod = -32, Stretch = 0.04f })
            .At(2, stand with { Nod = 6, Eyes = Shut }),

        Voiced("Sneeze", 1.6f, Cry.Ouch, 0.9f).WithSnappiness(2).At(0, stand).At(0.7f, stand with { Lean = -14, Nod = -30, Open = 1, Eyes = Shut, Mouth = Oh })
            .At(0.9f, stand with { Lean = -16, Nod = -34, Open = 1, Eyes = Shut, Mouth = Oh })
            .At(1, stand with { Y = -30, Lean = 24, Nod = 24, Hat = 60, Eyes = Wince, Mouth = Shout }).At(1.6f, stand),

        // the cap has slipped over his eyes
        new Motion("Stunned", 1.5f, loops: true).Cycle(Dizzily),
        Struck("Hit", -1), Struck("HitBehind", 1), Struck("LightHit", -1),
        Voiced("CapUp", 0.8f, Cry.Effort, 0.2f).WithSnappiness(2)
            .At(0, dizzy)
            .At(0.3f, dizzy with { NearArm = (200, 60, 0), Nod = 0 })
            .At(0.5f, stand with { NearArm = (206, 50, 0), Hat = 30, Eyes = Wince })
            .At(0.8f, stand with { Eyes = Angry }),

        new Motion("Landing", 0.4f).WithSnappiness(2).At(0, stand with { Y = -40, Squash = 0.05f }).At(0.4f, stand),

        // he sits down and sobs. In the scene after the fight, his night light turns up, and his glasses slip onto his nose
        Voiced("Death", 1, Cry.Beaten, 0.3f).WithSnappiness(1.4f).Call(0.5f, "SpawnGroundFX", "Land").Call(0.5f, "Sound", "Digger_Step").At(0, dizzy)
            .At(0.5f, sitting with { Hat = -90, Eyes = Wince, Mouth = Oh }).At(1, sobbing),
        Breathing(Sobs, 0.6f, sobbing, sobbing with { Nod = 12, NearArm = (90, 96, 0), Mouth = Oh }),
        Breathing("Sees", 1.6f, sitting with { Cloth = WithGlasses, Mouth = Oh, Look = -0.4f }, sitting with { Cloth = WithGlasses, Mouth = Grin, Nod = 2, Look = -0.4f }),
        Breathing("Hug", 2.2f, sitting with { Lean = 6, Nod = 26, NearArm = (62, 24, -30), FarArm = (58, 34, -44), Cloth = WithGlasses, Eyes = Shut, Mouth = Oh, Sign = Snore },
            sitting with { Lean = 4, Nod = 18, NearArm = (58, 28, -30), FarArm = (54, 38, -44), Cloth = WithGlasses, Eyes = Shut, Sign = Snore }),
    ];

    static Pose Sideways => stand with { Y = 14, NearArm = (60, 60, 0), FarArm = (50, 60, 0), Turn = 80 };

    static Pose Shaking(float side) =>
        stand with { Y = 10, Lean = 14 * side, Bend = 10 * side, Nod = -20 * side, NearArm = (80 + 60 * side, 30, 0), FarArm = (80 - 60 * side, 30, 0), Tail = 30 * side, Hat = 20, Eyes = Shut, Mouth = Shout };

    static Pose Hugging(float side) =>
        stand with { X = 60 + 16 * side, Lean = 8 + 5 * side, Nod = -24, NearArm = (112, 20, 60), FarArm = (118, 10, 60), Eyes = Shut, Mouth = Teeth };

    // A blow lands: fur flies, and he still doesn't know who hit him.
    Motion Struck(string name, float side) => Voiced(name, 0.4f, Cry.Ouch).WithSnappiness(2.4f)
        .At(0, dizzy with { X = 40 * side, Lean = 14 * side, Nod = 20 * side, Squash = 0.05f, Mouth = Shout, Sign = Dizzy }).At(0.4f, Dizzily(0));
}
