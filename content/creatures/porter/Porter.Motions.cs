using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// He carries what others have picked. Nobody ever asked him whether he wants to.
public partial class Porter
{
    const float WindUpTime = 0.9f;
    const float StepLength = 90;

    static readonly Pose stand = new() { Tool = 38, Grip = 30, Nod = 0 };
    static readonly Pose reared =
        stand with { X = -30, Y = 20, Lean = -12, Nod = -22, Tool = 150, Grip = 20, NearArm = (60, 90), FarArm = (70, 60), Eyes = Angry, Mouth = Shout, Sign = Alarm };
    static readonly Pose swatting =
        stand with { X = 40, Y = -24, Lean = 8, Nod = 20, Tool = 64, Grip = 4, NearArm = (30, 0), FarArm = (40, 0), Eyes = Angry, Mouth = Shout };
    static readonly Pose reaching = stand with { X = -10, Y = -10, Lean = -5, Nod = -30, Tool = 160, Grip = 44, Eyes = Angry, Mouth = Teeth };
    static readonly Pose throwing = stand with { X = 24, Lean = 7, Nod = 4, Tool = 84, Grip = -10, Tail = 10, Eyes = Angry, Mouth = Shout };
    static readonly Pose seated = stand with { X = -20, Y = -50, Lean = -14, Nod = -4, Tool = 70, Grip = 50 };
    static readonly Pose wornOut = stand with { Y = -110, Nod = 24, Tool = 70, Grip = 10, Tail = 14, Hat = 20, Eyes = Shut, Mouth = Grin };

    protected override Pose Stand => stand;
    protected override float CrouchDepth => 30;
    protected override Pose Threat => reared with { Sign = null };
    protected override Pose Floored =>
        stand with { Y = -40, Nod = 20, Tool = 90, NearArm = (40, 0), FarArm = (-40, 0), NearFoot = (40, 0), FarFoot = (-40, 0), Spin = -150 };
    protected override Pose Curled => stand with { Y = -60, Nod = 30, Tool = 30, Grip = 90, Eyes = Shut, Mouth = Teeth };
    protected override Pose Flailing(float side) =>
        Hurt with { Tool = 90 + 40 * side, Grip = 20, NearArm = (50 * side, 20), FarArm = (-50 * side, 20), NearFoot = (-50 * side, 20), FarFoot = (50 * side, 20), Tail = 16 * side, Hat = 14 };

    // one foot at a time; each hind foot lands with a thump and a puff of dust
    static Motion Plod(string name, float seconds, float step, Pose body) => new Motion(name, seconds, loops: true).Striding(step / 0.75f / seconds)
        .Cycle(phase =>
    {
        var (nearHind, nearFore, farHind, farFore) = (Foot(phase), Foot(phase + 0.75f), Foot(phase + 0.5f), Foot(phase + 0.25f));
        float sway = MathF.Sin(phase * MathF.Tau);
        return body with
        {
            Y = body.Y + 6 * MathF.Sin(phase * 2 * MathF.Tau),
            Lean = body.Lean + 1.5f * sway,
            Nod = body.Nod + 4 * sway,
            Tool = body.Tool + 10 * MathF.Sin((phase - 0.15f) * MathF.Tau),
            Tail = 8 * MathF.Sin((phase - 0.1f) * 2 * MathF.Tau),
            NearArm = nearFore,
            FarArm = farFore,
            NearFoot = (nearHind.ahead, nearHind.lift),
            FarFoot = (farHind.ahead, farHind.lift),
        };

        (float ahead, float lift) Foot(float at)
        {
            at -= MathF.Floor(at);
            if (at < 0.75f) return (step * (0.5f - at / 0.75f), 0);
            float air = (at - 0.75f) / 0.25f;
            return (step * (air - 0.5f), 34 * MathF.Sin(air * MathF.PI));
        }
    }).Call(0.02f, "SpawnGroundFX", "Run").Call(seconds / 2, "SpawnGroundFX", "Run").Call(0.02f, "Sound", "Porter_Step")
        .Call(seconds / 2, "Sound", "Porter_Step");

    static Motion Walk => Plod("Walk", 1, StepLength, stand with { Y = -6 });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 2.6f, stand, stand with { Y = -8, Nod = 4, Tool = 46, Grip = 22, Tail = 4 }).Blink(1.9f),
        Walk,
        WalkingBackwards(Walk, pose => pose with { Nod = 8, Eyes = Angry }),
        Plod("Run", 0.7f, 110, stand with { Y = -10, Lean = 4, Nod = 8, Tool = 54, Eyes = Angry }),

        // he takes an apple out of his own basket, looks round, and eats it
        new Motion("Joke", 3.2f).WithSnappiness(1.4f).Call(2.3f, "Sound", "Porter_Munch")
            .At(0, stand)
            .At(0.7f, reaching with { Eyes = null, Mouth = null })
            .At(1.2f, stand with { Tool = 100, Grip = 60, Open = 1, Look = -1 })
            .At(1.6f, stand with { Tool = 100, Grip = 60, Open = 1, Look = 0.6f })
            .At(2.2f, stand with { Nod = -10, Tool = 40, Grip = 110, Open = 1, Eyes = Shut, Mouth = Oh })
            .At(2.35f, stand with { Nod = 4, Tool = 50, Grip = 70, Eyes = Glad, Mouth = Teeth })
            .At(2.8f, stand with { Eyes = Glad })
            .At(3.2f, stand),

        Voiced("Taunt", 1.3f, Cry.Jeer, 0.3f).WithSnappiness(2)
            .At(0, stand)
            .At(0.35f, reared with { Sign = null })
            .At(0.8f, reared with { Sign = null, Tool = 160, NearArm = (60, 60) })
            .At(1.1f, stand with { Y = -26, Eyes = Angry })
            .At(1.3f, stand),

        // up goes the trunk, and down
        Attack(WindUpTime, 1.8f).Call(WindUpTime + 0.06f, "SpawnGroundFX", "Land").Hitting(WindUpTime, new(Streak, 300, 60, 900, 330, 0, 0.22f))
            .At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.5f, reared)
            .At(WindUpTime - 0.08f, reared with { X = -44, Tool = 168, Sign = null })
            .At(WindUpTime + 0.05f, swatting)
            .At(WindUpTime + 0.3f, swatting with { Tool = 52 })
            .At(1.5f, stand with { Tool = 50 })
            .At(1.8f, stand),

        // the trunk goes back into the basket; the longer he feels about in it, the farther he throws
        Voiced("EnterLoopAttack", 0.9f, Cry.Warning).WithSnappiness(2).At(0, stand with { Eyes = Angry, Sign = Alarm }).At(0.3f, reaching with { Sign = Alarm })
            .At(0.9f, reaching with { X = -30, Lean = -9, Tool = 176, Grip = 52 }),
        new Motion("LoopAttackLoop", 0.3f, loops: true).WithSnappiness(3)
            .Cycle(phase =>
                reaching with { X = -30, Lean = -9, Tool = 176 + 4 * MathF.Sin(phase * MathF.Tau), Grip = 52 + 8 * MathF.Sin(phase * 2 * MathF.Tau), Tail = 6 * MathF.Sin(phase * MathF.Tau), Open = 1 }),
        Voiced("ExitLoopAttack", 0.9f, Cry.Effort).WithSnappiness(3).Call(0.1f, "SpawnProjectiles").Call(0.08f, "Sound", "Thistle_Throw")
            .At(0, reaching with { Tool = 170, Open = 1 }).At(0.1f, throwing).At(0.5f, throwing with { Tool = 70, Grip = 10 }).At(0.9f, stand),

        new Motion("Jump", 0.3f).WithSnappiness(2).Moving(0, 200, 900).At(0, stand with { Y = -40 })
            .At(0.3f, stand with { Y = 10, NearArm = (30, 20), FarArm = (20, 20), NearFoot = (-30, 20), FarFoot = (-20, 20), Tool = 110, Tail = -20 }),
        new Motion("Landing", 0.3f).WithSnappiness(3).Call(0, "SpawnGroundFX", "Land").Call(0, "Sound", "Porter_Step")
            .At(0, stand with { Y = -70, Squash = 0.05f, Nod = 16, Tail = 24, Hat = 20 }).At(0.3f, stand),

        .. TameMotions,
    ];

    static IEnumerable<Motion> TameMotions =>
    [
        new Motion("Beaten", 1).WithSnappiness(1.6f).Call(0.4f, "SpawnGroundFX", "Land").Call(0.4f, "Sound", "Porter_Step")
            .Call(0.1f, "Sound", SoundOf("porter", Cry.Ouch))
            .At(0, stand with { Lean = -10, Nod = -20, Tool = 130, Eyes = Wince, Mouth = Shout })
            .At(0.4f, seated with { Y = -90, Nod = 20, Hat = 30, Eyes = Wince, Sign = Dizzy })
            .At(0.8f, seated with { Nod = 10, Eyes = Shut, Sign = Dizzy })
            .At(1, seated with { Eyes = Glad }),

        // he waves with his trunk
        new Motion("Wag", 1.6f, loops: true).WithSnappiness(2)
            .Cycle(phase =>
                seated with { Tool = 130 + 30 * MathF.Sin(2 * phase * MathF.Tau), Grip = 16 + 26 * MathF.Sin((2 * phase - 0.2f) * MathF.Tau), Look = -0.6f, Eyes = phase < 0.5f ? Glad : null, Mouth = Grin }),
        new Motion("Mount", 0.14f).WithSnappiness(4).Call(0, "Sound", SoundOf("porter", Cry.Arrival)).At(0, seated with { Eyes = Glad })
            .At(0.14f, stand with { Y = 6, Tool = 110 }),
        new Motion("EndOfControl", 1).WithSnappiness(1.6f).Call(0.2f, "Sound", SoundOf("porter", Cry.Beaten)).Call(0.6f, "SpawnGroundFX", "Land").At(0, stand)
            .At(0.6f, wornOut with { Squash = 0.04f }).At(1, wornOut),
    ];
}
