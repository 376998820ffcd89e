using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// He swims in the air. In his poses, Tool turns the helmet, Hat lifts it, and Grip waves the stalk.
public partial class Diver
{
    const float WindUpTime = 0.7f;

    static readonly Pose stand = new() { Lean = -26, Nod = 0 };
    static readonly Pose reared = stand with { Y = 40, Lean = -44, Nod = -20, NearArm = (60, 0), FarArm = (70, 0), Eyes = Angry, Mouth = Teeth };
    static readonly Pose folded =
        stand with { Y = -60, Lean = 62, Nod = 62, NearArm = (-110, 0), FarArm = (-150, 0), NearFoot = (-60, 0), FarFoot = (-90, 0), Tail = -20, Eyes = Angry, Mouth = Teeth, Cloth = Folded };
    static readonly Pose dazed =
        stand with { Y = -86, Lean = -8, Nod = 6, NearArm = (-50, 0), FarArm = (60, 0), NearFoot = (90, 0), FarFoot = (-60, 0), Eyes = Wince, Mouth = Oh, Sign = Dizzy, Cloth = StalkThrown };

    protected override float CrouchDepth => 16;
    protected override Pose Stand => stand;
    protected override Pose Threat => reared with { Grip = 1, Mouth = Shout };
    protected override Pose Floored => stand with { Y = -200, Lean = -10, Nod = -10, Spin = -80, Cloth = Folded };

    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Hat = 420 * share, Tool = 130 * share, Cloth = Folded };

    // one flipper after the other
    static Motion Swim(string name, float seconds, float kick, Pose body) => new Motion(name, seconds, loops: true).Cycle(phase =>
    {
        float up = MathF.Sin(phase * MathF.Tau), late = MathF.Cos(phase * MathF.Tau);
        return body with { Y = body.Y + 12 * up, Lean = body.Lean + 3 * late, Nod = body.Nod + 4 * late, Tail = -8 * late, NearFoot = (body.NearFoot.X + kick * late, 0), FarFoot = (body.FarFoot.X - kick * late, 0), FarArm = body.FarArm with { Swing = body.FarArm.Swing + 8 * up } };
    });

    protected override Motion[] OwnMotions =>
    [
        Swim("Idle", 1.3f, 40, stand with { Look = 0.5f, LookUp = -1 }).Blink(0.8f),
        Swim("Walk", 0.8f, 70, stand with { Lean = 10, Nod = 4, NearArm = (-40, 0), NearFoot = (-50, 0), FarFoot = (-60, 0) }),
        Swim("WalkBack", 0.8f, 50, stand with { Lean = -36, Nod = 0, Eyes = Angry }),
        Swim("Run", 0.5f, 80, stand with { Lean = 34, Nod = 10, NearArm = (-80, 0), FarArm = (-60, 0), NearFoot = (-90, 0), FarFoot = (-100, 0), Eyes = Angry }),

        // his breath fogs his helmet from inside, so it doesn't help that he wipes it from outside
        new Motion("Joke", 3).WithSnappiness(2).Call(0.4f, "Sound", "Diver_Breath").Call(1, "Sound", "Diver_Squeak").Call(1.4f, "Sound", "Diver_Squeak")
            .At(0, stand)
            .At(0.35f, stand with { Nod = -10, Eyes = Shut, Mouth = Oh })
            .At(0.7f, stand with { Look = -1, Eyes = Wince, Mouth = Teeth })
            .At(0.95f, Wiping(1))
            .At(1.15f, Wiping(-1))
            .At(1.35f, Wiping(1))
            .At(1.55f, Wiping(-1))
            .At(1.85f, stand with { Look = 0.8f, Mouth = Oh })
            .At(2.1f, stand with { Tool = 30, Look = -1, Mouth = Oh })
            .At(2.35f, stand with { Tool = -20, Look = -1, Mouth = Teeth })
            .At(2.65f, stand with { Look = -0.6f, Eyes = Shut })
            .At(3, stand),

        Voiced("Taunt", 1, Cry.Jeer, 0.2f).WithSnappiness(2.2f)
            .At(0, stand)
            .At(0.2f, Threat)
            .At(0.36f, Threat with { Grip = -1 })
            .At(0.52f, Threat)
            .At(0.68f, Threat with { Grip = -1 })
            .At(1, stand),

        // he throws the stalk away, takes a breath, and jumps as if from a diving board
        Attack(WindUpTime, 1.35f).Moving(0, 0, 0).Moving(WindUpTime, 0, 0).Moving(WindUpTime + 0.05f, 2600, 0).Call(0.1f, "Sound", "Diver_Breath")
            .Travel(0, 0, 0).Travel(0.3f, -30, 0).Travel(WindUpTime - 0.02f, -110, 0).Travel(1.3f, 2500, 0).Hitting(WindUpTime, new(Streak, 60, 250, 560, 330, 0, 0.6f))
            .At(0, stand with { Eyes = Angry, Sign = Alarm })
            .At(0.16f, reared with { Sign = Alarm })
            .At(0.36f, reared with { Y = 70, Lean = -50, Cloth = StalkThrown, Sign = Alarm })
            .At(0.52f, folded with { Y = 0, Lean = 30, Nod = 30 })
            .At(WindUpTime - 0.05f, folded with { X = -40, Squash = 0.06f })
            .At(WindUpTime + 0.03f, folded with { Stretch = 0.06f, Mouth = Shout }).At(1.35f, folded),

        // he has hit the ground. The helmet shakes, and the head in it a little later: now heroes can strike him
        Voiced("Stuck", 1.1f, Cry.Ouch).WithSnappiness(2.6f).Call(0, "Sound", "Diver_Bong").Call(0, "SpawnGroundFX", "Land")
            .At(0, dazed with { Y = -170, Lean = 40, Nod = 50, Squash = 0.24f })
            .At(0.14f, dazed with { Squash = -0.06f })
            .At(0.28f, Rattled(1))
            .At(0.4f, Rattled(-1))
            .At(0.52f, Rattled(1))
            .At(0.64f, Rattled(-1))
            .At(0.76f, Rattled(0.6f))
            .At(0.9f, dazed with { Mouth = Teeth, Sign = null })
            .At(1.1f, stand with { Y = -40, Eyes = Angry }),

        new Motion("GetUp", 0.36f).WithSnappiness(2.6f).At(0, Flailing(-1) with { Spin = -66 }).At(0.18f, Curled with { Spin = 14 })
            .At(0.36f, stand with { Eyes = Angry }),
    ];

    static Pose Wiping(float side) => stand with { Look = -0.4f, NearArm = (112 + 16 * side, 0), Tool = 5 * side, Eyes = Angry, Mouth = Teeth };
    static Pose Rattled(float side) =>
        dazed with { Tool = 15 * side, Look = -side, Nod = 6 - 8 * side, NearArm = (-50 + 30 * side, 0), FarArm = (60 + 30 * side, 0) };
}
