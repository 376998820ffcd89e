using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// She is well bred, and never touches the ground. In her poses, Grip draws out her sting, and Billow folds her wings.
public partial class Wasp
{
    const float WindUpTime = 0.7f;             // seconds: in only half a second, players couldn't see her bow, step under her and strike upward

    static readonly Pose stand = new() { Lean = -6, Nod = -14, Tail = -8, NearArm = (-42, 96), FarArm = (40, -100) };
    static readonly Pose bowed =
        stand with { X = -30, Y = 30, Lean = 52, Bend = 14, Nod = 60, Tail = -52, NearArm = (50, 90), FarArm = (-120, -20), Open = 1, Eyes = Shut, Mouth = Grin, Sign = Alarm };
    static readonly Pose lunging =
        stand with { X = -20, Y = -50, Lean = -12, Nod = 4, Tail = 84, Grip = 0.4f, NearArm = (-90, -100), FarArm = (84, 10), Open = 1, Eyes = Angry, Mouth = Shout };
    static readonly Pose sipping = stand with { NearArm = (20, 110), FarArm = (30, 70), Cloth = Tea };

    protected override float CrouchDepth => 20;
    protected override Pose Stand => stand;
    protected override Pose Threat =>
        stand with { Lean = -12, Nod = -4, Tail = 50, Grip = 0.2f, NearArm = (-100, -80), FarArm = (80, 20), Open = 1, Eyes = Angry, Mouth = Grin };
    protected override Pose Floored => stand with { Y = -150, Nod = -20, Tail = 20, NearArm = (120, 100), FarArm = (100, 10), Billow = 1, Spin = -80 };
    protected override Pose Curled => base.Curled with { Tail = 70 };

    protected override Motion[] OwnMotions =>
    [
        Hover("Idle", 1.42f, 16, stand).Blink(0.9f),
        Hover("Walk", 0.71f, 10, stand with { Lean = 10, Nod = -8, Tail = -26, NearFoot = (-50, 0), FarFoot = (-50, 0) }),
        Hover("WalkBack", 0.71f, 10, stand with { Lean = -18, Nod = -4, Tail = 22, FarArm = (70, 30), Eyes = Angry }),
        Hover("Run", 0.53f, 8,
            stand with { Lean = 28, Nod = 0, Tail = -50, NearArm = (-60, 10), FarArm = (-40, 10), NearFoot = (-130, 0), FarFoot = (-150, 0), Eyes = Angry }),

        // drinks a cup of tea
        new Motion("Joke", 2.8f).Call(0.45f, "Sound", "Wasp_Cup").Call(1.05f, "Sound", "Wasp_Sip")
            .At(0, stand)
            .At(0.25f, stand with { Y = 10, NearArm = (-60, -20), Look = -0.6f })
            .At(0.32f, sipping with { Y = 10, NearArm = (-50, 0) })
            .At(0.65f, sipping with { Y = -8, Nod = 8, NearArm = (30, 70), LookUp = -1 })
            .At(1, sipping with { Y = 8, Nod = -6, NearArm = (84, 76), Tool = -14, Eyes = Shut, Mouth = Oh })
            .At(1.5f, sipping with { Y = 20, Lean = -14, Nod = -30, NearArm = (104, 70), Tool = -54, Tail = 14, Eyes = Shut, Mouth = Oh })
            .At(1.8f, sipping with { Y = -14, NearArm = (30, 70), Look = -0.8f, Eyes = Glad, Mouth = Grin })
            .At(2.15f, sipping with { Y = -4, NearArm = (30, 70), Look = -0.8f, Eyes = Glad, Mouth = Grin })
            .At(2.45f, stand with { Y = 10, NearArm = (-60, -20) }).At(2.8f, stand),

        // fences at nobody: en garde!
        Voiced("Taunt", 1.1f, Cry.Jeer, 0.15f).WithSnappiness(2.4f)
            .At(0, stand)
            .At(0.2f, Threat)
            .At(0.34f, Threat with { X = 16, Tail = 74 })
            .At(0.46f, Threat with { Tail = 40 })
            .At(0.6f, Threat with { X = 16, Tail = 74 })
            .At(0.8f, Threat)
            .At(1.1f, stand),

        // a pirouette out of nowhere
        Voiced("Ready", 0.8f, Cry.Arrival).WithSnappiness(2)
            .At(0, Curled with { Small = 0.25f })
            .At(0.2f, stand with { Y = 40, NearArm = (-150, -20), FarArm = (150, 20), Turn = 180, Open = 1, Eyes = Shut })
            .At(0.42f, Threat with { Turn = 360 })
            .At(0.6f, Threat with { Turn = 360 })
            .At(0.8f, stand with { Turn = 360 }),

        // she bows first; afterwards she must put her ruff in order, and is easy to hit
        Attack(WindUpTime, 1.8f).Moving(0, 0, 1).Moving(WindUpTime, 0, 1).Moving(WindUpTime + 0.06f, 2400, 1).Moving(WindUpTime + 0.4f, 0, 1)
            .Travel(0, 0, 0).Travel(0.3f, -50, 0).Travel(WindUpTime - 0.02f, -80, 0).Travel(WindUpTime + 0.22f, 620, 0).Travel(WindUpTime + 0.4f, 720, 0)
            .Hitting(WindUpTime, new(Streak, 150, 210, 760, 200, 0, 0.3f))
            .At(0, stand with { Y = 14, FarArm = (130, 20), Sign = Alarm }).At(0.16f, bowed).At(WindUpTime - 0.2f, bowed with { Lean = 58, Nod = 68, Eyes = Angry })
            .At(WindUpTime - 0.06f, Threat with { X = -60, Y = 20, Tail = 20, Grip = -0.1f, Squash = 0.08f }).At(WindUpTime + 0.02f, lunging)
            .At(WindUpTime + 0.26f, lunging with { Tail = 90, Grip = 0.25f })
            .At(1.15f, stand with { Y = -50, Lean = 16, Nod = 20, Tail = -24, NearArm = (0, 10), FarArm = (20, 10), Billow = 0.5f, Eyes = Shut, Mouth = Oh })
            .At(1.32f, stand with { Y = -36, Nod = -24, NearArm = (10, 140), FarArm = (40, 130), Eyes = Shut })
            .At(1.46f, stand with { Y = -20, Nod = -4, NearArm = (30, 130), FarArm = (20, 140), Eyes = Shut })
            .At(1.64f, stand)
            .At(1.8f, stand),

        new Motion("GetUp", 0.36f).WithSnappiness(2.6f).At(0, Flailing(-1) with { Spin = -66 }).At(0.18f, Curled with { Spin = 14 })
            .At(0.36f, stand with { Eyes = Angry }),
    ];
}
