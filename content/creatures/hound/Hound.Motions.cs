using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// Motions of the hound. It trots, gallops and wags its tail like a friendly dog.
public partial class Hound
{
    const float WindUpTime = 0.4f, LungeWindUp = 0.2f;

    static readonly Pose stand = new() { Planted = 1, Nod = 4, NearArm = (-6, 0), FarArm = (10, 0), NearFoot = (0, 0), FarFoot = (0, 0), Tail = -10, Eyes = null };
    static readonly Pose sitting =
        stand with { X = 10, Y = -62, Lean = -24, Nod = -6, NearArm = (-44, 0), FarArm = (-30, 0), NearFoot = (56, 0), FarFoot = (60, 0), Tail = -50 };
    static readonly Pose lying =
        stand with { X = 6, Y = -126, Lean = -4, Nod = -10, NearArm = (88, 6), FarArm = (102, 6), NearFoot = (40, 0), FarFoot = (46, 0), Tail = -40 };
    static readonly Pose crouched =
        stand with { X = -30, Y = -70, Lean = 8, Nod = 6, NearArm = (34, 0), FarArm = (52, 0), NearFoot = (30, 0), FarFoot = (30, 0), Tail = 10, Hat = 50, Eyes = Angry, Mouth = Teeth, Sign = Alarm };
    static readonly Pose leaping =
        stand with { Y = 60, Lean = -6, Nod = 2, Planted = 0, NearArm = (74, 6), FarArm = (60, 10), NearFoot = (-90, 70, -70), FarFoot = (-80, 64, -70), Tail = 30, Hat = 70 };
    static readonly Pose gathered =
        leaping with { Lean = 8, Nod = 10, NearArm = (-40, 60), FarArm = (-52, 60), NearFoot = (110, 70, 30), FarFoot = (120, 60, 30), Tail = 4 };
    static readonly Pose lunging =
        leaping with { Y = 20, Lean = -2, Nod = 4, Stretch = -0.08f, NearArm = (84, 4), FarArm = (76, 6), NearFoot = (-110, 60, -70), FarFoot = (-100, 54, -70), Tail = 40, Hat = 90, Eyes = Angry, Mouth = Teeth };
    static readonly Pose howling =
        stand with { X = -6, Y = -6, Lean = -8, Nod = -58, NearArm = (-10, 0), FarArm = (6, 0), Hat = 90, Tail = -34, Open = 1, Eyes = Shut, Mouth = Oh };
    static readonly Pose worn =
        stand with { Y = -130, Lean = 2, Nod = 26, NearArm = (90, 6), FarArm = (104, 6), NearFoot = (30, 0), FarFoot = (34, 0), Tail = 30, Hat = 40, Eyes = Shut, Mouth = Grin };

    static readonly Gait walk = new(StepLength: 120, Ground: 0.6f, Lift: 30, ToeOff: 24, HeelDown: 0);
    static readonly Gait run = new(StepLength: 170, Ground: 0.33f, Lift: 60, ToeOff: 20, HeelDown: 0);

    protected override Pose Stand => stand;
    protected override float CrouchDepth => 40;
    protected override Pose Threat =>
        stand with { X = -14, Y = -20, Lean = 6, Nod = 12, NearArm = (24, 0), FarArm = (44, 0), Open = 1, Hat = 60, Eyes = Angry, Mouth = Teeth };
    protected override Pose Floored =>
        stand with { Y = -60, Planted = 0, NearArm = (30, 70), FarArm = (60, 50), NearFoot = (50, 120, 20), FarFoot = (90, 110, 20), Tail = 20, Spin = -150 };
    protected override Pose Curled =>
        stand with { Y = -40, Lean = 18, Nod = 60, Planted = 0, NearArm = (20, 90), FarArm = (36, 80), NearFoot = (110, 50), FarFoot = (120, 44), Tail = 120, Hat = 60, Eyes = Shut, Mouth = Teeth };

    protected override Pose Flailing(float side) => Hurt with
    {
        Y = 20,
        Planted = 0,
        NearArm = (40 + 34 * side, 20),
        FarArm = (40 - 34 * side, 20),
        NearFoot = (-30 + 60 * side, 70, -20),
        FarFoot = (-30 - 60 * side, 70, -20),
        Tail = 20 * side,
        Hat = 60,
    };

    const float WagsPerSecond = 3;

    static Pose Wagging(Pose pose, float time, float wide = 26) => pose with { Tail = pose.Tail + wide * MathF.Sin(time * WagsPerSecond * MathF.Tau) };

    // diagonal feet go together
    static Motion Trot(string name, float seconds, Pose body, Gait gait, float bob) => gait.MakeCycle(name, seconds, body, bob, arms: 0, (pose, phase) =>
    {
        Foot near = gait.At(phase + 0.5f), far = gait.At(phase);
        return pose with
        {
            NearArm = (near.X, near.Lift),
            FarArm = (far.X, far.Lift),
            Nod = body.Nod + 4 * gait.Bounce(phase - 0.1f),
            Tail = body.Tail + 8 * MathF.Sin(phase * MathF.Tau),
        };
    });

    static Motion Stroll => Trot("Walk", 0.5f, stand with { Y = -8 }, walk, bob: 5);

    // all four leave the ground twice: stretched out, and gathered under the body
    static Motion Gallop(string name, float seconds, Pose mood) => new Motion(name, seconds, loops: true).Striding(run.Stride / seconds).WithSnappiness(3).Cycle(phase =>
    {
        Foot near = run.At(phase - 0.12f), far = run.At(phase - 0.04f);
        return mood with
        {
            Y = -26 + 40 * MathF.Abs(MathF.Cos(phase * MathF.Tau)),
            Lean = 9 * MathF.Sin(phase * MathF.Tau),
            Stretch = 0,
            NearArm = (near.X + 10, near.Lift),
            FarArm = (far.X + 24, far.Lift),
            NearFoot = run.At(phase + 0.4f),
            FarFoot = run.At(phase + 0.48f),
            Nod = mood.Nod + 7 * MathF.Sin((phase - 0.1f) * MathF.Tau),
            Tail = mood.Tail + 16 * MathF.Sin((phase - 0.2f) * MathF.Tau),
        };
    });

    protected override Motion[] OwnMotions =>
    [
        Breathing("Idle", 1.6f, stand, stand with { Y = -7, Nod = 8, Tail = 0 }).Blink(1.1f),
        Stroll,
        WalkingBackwards(Stroll, pose => pose with { Nod = 14, Hat = 40, Eyes = Angry, Mouth = Teeth }),
        Gallop("Run", 0.36f, stand with { Nod = 0, Tail = 30, Hat = 60 }),

        // it glances at us, crouches, and sits down with a grin
        new Motion("Joke", 2.6f).WithSnappiness(2)
            .At(0, stand).At(0.2f, stand with { Look = -1, Nod = -10, Tail = -30 }).At(0.5f, stand with { Look = -1, Nod = -10, Tail = 20 })
            .At(0.7f, crouched with { Eyes = null, Mouth = Grin, Sign = null, Look = -1 }).At(0.9f, sitting with { Look = -1, Mouth = Grin, Tail = -20 })
            .At(1.3f, sitting with { Nod = -20, LookUp = 1, Mouth = Grin, Tail = -70 })
            .At(1.7f, sitting with { Nod = -10, Mouth = Grin, Tail = -30, Eyes = Glad })
            .At(2.2f, sitting with { Nod = -6, Tail = -50 })
            .At(2.6f, stand),

        Voiced("Taunt", 0.9f, Cry.Jeer, 0.2f).WithSnappiness(3)
            .Cycle(phase => phase is < 0.1f or > 0.85f ? stand with { Eyes = Angry }
                : Threat with { Y = -20 + 4 * MathF.Sin(phase * 60), Nod = 10 + 6 * MathF.Sin(phase * 40), Mouth = phase % 0.3f < 0.15f ? Shout : Teeth }),

        // it crouches, leaps at the hero in front of it, and bites
        Attack(WindUpTime, 1).Moving(0, 0, 0).Moving(WindUpTime, 1400, 500).Moving(0.7f, 0, 0).Travel(0, 0, 0).Travel(WindUpTime - 0.03f, 0, 0).Travel(0.56f, 330, 0)
            .Travel(0.66f, 370, 0)
            .Call(WindUpTime - 0.02f, "SpawnGroundFX", "Jump").Call(0.66f, "SpawnGroundFX", "Land").Hitting(WindUpTime + 0.02f, new(Streak, 120, 240, 620, 330, 0, 0.22f))
            .At(0, stand with { Eyes = Angry, Sign = Alarm }).At(0.18f, crouched)
            .At(WindUpTime - 0.06f, crouched with { X = -50, Y = -84, Sign = null, Mouth = Shout })
            .At(WindUpTime + 0.04f, leaping with { Eyes = Angry, Mouth = Shout }).At(WindUpTime + 0.14f, leaping with { Y = 40, Nod = 12, Eyes = Angry, Mouth = Teeth })
            .At(0.66f, stand with { Y = -60, Lean = 12, Nod = 20, NearArm = (30, 0), FarArm = (46, 0), Eyes = Angry, Mouth = Teeth })
            .At(0.82f, stand with { Y = -14, Eyes = Angry }).At(1, stand),

        // with a hero on its back: stretched out like a spear, it charges through everything in its way
        Attack(LungeWindUp, 0.9f, "Lunge").Moving(0, 0, 0).Moving(LungeWindUp, 3200, 0).Moving(0.6f, 0, 0).Travel(0, 0, 0)
            .Travel(LungeWindUp - 0.02f, -30, 0).Travel(0.46f, 1000, 0).Travel(0.62f, 1100, 0)
            .Call(LungeWindUp, "SpawnGroundFX", "Jump").Call(0.5f, "SpawnGroundFX", "Land").Hitting(LungeWindUp, new(Streak, 60, 230, 700, 300, 0, 0.34f))
            .At(0, stand with { Eyes = Angry }).At(0.12f, crouched with { X = -60, Y = -84, Sign = null })
            .At(LungeWindUp - 0.02f, crouched with { X = -70, Y = -90, Sign = null, Mouth = Shout })
            .At(LungeWindUp + 0.05f, lunging)
            .At(0.46f, lunging with { Y = 10 })
            .At(0.6f, stand with { X = 10, Y = -60, Lean = -10, Nod = 4, NearArm = (70, 0), FarArm = (86, 0), Eyes = Angry, Mouth = Teeth })
            .At(0.76f, stand with { Y = -14, Eyes = Angry })
            .At(0.9f, stand),

        new Motion("Jump", 0.3f).WithSnappiness(4).Moving(0, 900, 1300).At(0, crouched with { Eyes = null, Mouth = null, Sign = null, Hat = 20 })
            .At(0.06f, leaping with { Lean = -22 }).At(0.3f, leaping with { Lean = -8 }),
        new Motion("Falling", 0.36f, loops: true).WithSnappiness(2).Moving(0, 900, -900)
            .Cycle(phase => gathered with { Lean = 12, NearArm = (40 + 8 * MathF.Sin(phase * MathF.Tau), 10), FarArm = (52, 14), Hat = -20, Tail = -40 }),
        new Motion("Landing", 0.2f).WithSnappiness(4).Call(0, "SpawnGroundFX", "Run")
            .At(0, stand with { Y = -70, Lean = 8, Nod = 12, NearArm = (20, 0), FarArm = (36, 0), Squash = 0.06f, Hat = -20 })
            .At(0.1f, stand with { Y = -36, Nod = 8 }).At(0.2f, stand),
        new Motion("Dash", 0.4f).WithSnappiness(4).Moving(0, 1800, 0)
            .At(0, crouched with { Eyes = null, Mouth = null, Sign = null })
            .At(0.08f, leaping with { Y = 10, Lean = 0 })
            .At(0.3f, leaping with { Y = 0, Lean = 2 })
            .At(0.4f, stand with { Y = -40 }),

        .. TameMotions,
    ];

    static IEnumerable<Motion> TameMotions =>
    [
        // beaten, it sits down hard, shakes its head, and lies down, so that nobody takes it for a wild one
        new Motion("Beaten", 0.7f).WithSnappiness(2.4f).Call(0.16f, "SpawnGroundFX", "Land").Call(0.06f, "Sound", SoundOf("hound", Cry.Ouch))
            .At(0, stand with { Lean = -16, Nod = -30, Hat = 60, Eyes = Wince, Mouth = Shout })
            .At(0.16f, sitting with { Y = -80, Nod = 24, Hat = 30, Eyes = Wince, Mouth = Teeth, Sign = Dizzy })
            .At(0.4f, sitting with { Nod = 20, Look = -0.6f, Eyes = Shut, Sign = Dizzy }).At(0.55f, sitting with { Nod = 10, Look = 0.6f })
            .At(0.7f, lying with { Eyes = Glad, Mouth = Grin }),
        new Motion("Wag", 2, loops: true).WithSnappiness(4).Call(0.5f, "Sound", "Hound_Pant").Cycle(phase => Wagging(lying with
        {
            Y = lying.Y + 2 * MathF.Sin(phase * 12 * MathF.Tau),
            Nod = lying.Nod + 6 * MathF.Sin(phase * MathF.Tau),
            Look = phase is > 0.3f and < 0.7f ? -0.8f : 0,
            Hat = 12 * MathF.Sin(phase * 2 * MathF.Tau),
            Eyes = phase is > 0.3f and < 0.7f ? Glad : null,
            Mouth = Grin,
        }, phase * 2, 34)),
        new Motion("Mount", 0.14f).WithSnappiness(5).Call(0, "Sound", SoundOf("hound", Cry.Arrival)).At(0, sitting with { Eyes = Glad, Mouth = Grin })
            .At(0.07f, stand with { Y = -50, Squash = 0.08f, Hat = 40, Mouth = Grin }).At(0.14f, stand with { Y = 4, Mouth = Grin }),

        // one foreleg ahead, the neck bristling, and everybody hears it
        new Motion("Howl", 1.5f).WithSnappiness(2.4f).Call(0.3f, "Sound", "Hound_Howl")
            .At(0, stand)
            .At(0.2f, stand with { Y = -24, Lean = 4, Nod = 26, Mouth = Teeth })
            .At(0.42f, howling)
            .At(0.9f, howling with { Y = 2, Nod = -64 })
            .At(1.25f, howling with { Nod = -54, Open = 0.7f })
            .At(1.5f, stand with { Tail = 10 }),

        new Motion("EndOfControl", 1).WithSnappiness(2.4f).Call(0.2f, "Sound", SoundOf("hound", Cry.Beaten)).Call(0.6f, "SpawnGroundFX", "Land")
            .At(0, stand with { Mouth = Grin })
            .At(0.3f, stand with { Y = -34, Nod = 20, Hat = 30, Eyes = Shut, Mouth = Oh })
            .At(0.6f, worn with { Squash = 0.06f })
            .At(1, worn),
    ];
}
