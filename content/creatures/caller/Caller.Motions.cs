namespace Brondelix.Content.Puppets;

// He is frightened of almost everything. In his poses, Planted brings the horn to his lips, Billow swells it, and Grip folds his wings.
public partial class Caller
{
    const float WindUpTime = 1.2f;

    static readonly Pose stand = new() { Y = -14, NearArm = (-26, 86), FarArm = (30, 70), NearFoot = (-24, 0), FarFoot = (26, 0), Tool = -4 };
    static readonly Pose inhaling =
        stand with { X = -10, Y = 0, Lean = -14, Bend = -14, Stretch = 0.14f, Nod = -34, NearArm = (20, 70), FarArm = (-50, -20), NearFoot = (-40, 0, -30), FarFoot = (30, 0, -30), Tool = -10, Open = 0.4f, Eyes = Shut, Mouth = Shout, Sign = Alarm };
    static readonly Pose blowing =
        stand with { Y = -8, Lean = -4, Bend = -6, Nod = -22, NearFoot = (-60, 0), FarFoot = (50, 0), Planted = 1, Tool = -34, Billow = 1, Hat = 40, Open = 1, Tail = -24, Cloth = SoundRings, Eyes = Wince, Mouth = Puffed };

    static readonly Gait stalk = new(StepLength: 200, Ground: 0.52f, Lift: 90, ToeOff: 40, HeelDown: -16),
        flee = new(StepLength: 190, Ground: 0.32f, Lift: 130, ToeOff: 50, HeelDown: -10, ForwardShift: 10);

    protected override float CrouchDepth => 60;
    protected override Pose Stand => stand;
    protected override Pose Threat =>
        stand with { Y = -2, Lean = -8, Nod = -18, NearArm = (40, 70), FarArm = (-110, -40), Tool = -50, Open = 0.5f, Eyes = Shut, Mouth = Grin };
    protected override Pose Floored =>
        stand with { Y = -170, Nod = 16, NearArm = (70, 20), FarArm = (110, 10), NearFoot = (150, -70, 20), FarFoot = (120, -110, 30), Tail = 40, Grip = 1, Spin = -82 };

    protected override Pose Flailing(float side) => base.Flailing(side) with { NearArm = (50 + 20 * side, 10), Tool = 14 * side };

    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Hat = 260 * share };

    static Motion Stalk =>
        stalk.MakeCycle("Walk", 0.62f, stand with { Y = -22, Nod = -8, NearArm = (-20, 100), Tool = -14 }, bob: 9, arms: 10,
            (pose, phase) => pose with { HeadForward = 14 * stalk.Bounce(phase), Tail = 10 * stalk.Bounce(phase - 0.2f) });

    protected override Motion[] OwnMotions =>
    [
        // his knees knock while he looks about
        new Motion("Idle", 1.8f, loops: true).WithSnappiness(2).Blink(0.85f).Cycle(phase => stand with
        {
            Y = -20 + 3 * MathF.Sin(12 * phase * MathF.Tau),
            Sway = 0.9f * MathF.Sin(12 * phase * MathF.Tau),
            Look = phase is > 0.5f and < 0.85f ? -1 : 0.3f,
            Nod = phase is > 0.5f and < 0.85f ? -10 : 2,
            Tail = 3 * MathF.Sin(phase * MathF.Tau),
        }),
        Stalk,
        WalkingBackwards(Stalk, pose => pose with { Lean = -12, Nod = 4, FarArm = (80, 50), Mouth = Teeth }),

        // the legs run ahead of him, and he holds on to his beret
        flee.MakeCycle("Run", 0.48f,
            stand with { Y = -24, Lean = -12, Nod = -18, NearArm = (30, 70), FarArm = (160, 50), Tool = -24, Open = 0.8f, Mouth = Shout }, bob: 12, arms: 8,
            (pose, phase) => pose with { Hat = 12 + 12 * flee.Bounce(phase - 0.15f), Tail = -16 + 12 * flee.Bounce(phase - 0.2f) }),

        // he tries a note, and it frightens him
        new Motion("Joke", 2.5f).WithSnappiness(2.2f).Call(0.95f, "Sound", "Caller_Squeak")
            .At(0, stand)
            .At(0.3f, stand with { Look = -1, NearArm = (10, 80) })
            .At(0.6f, stand with { Planted = 1, Tool = 4, Mouth = Oh })
            .At(0.92f, stand with { Planted = 1, Tool = 0, Eyes = Shut, Mouth = Puffed })
            .At(0.99f, stand with { Planted = 1, Billow = 0.8f, Tool = -6, Cloth = SoundRings, Mouth = Puffed })
            .At(1.14f, Flailing(0).Raised(80) with { NearArm = (80, 0), Hat = 130, Eyes = null })
            .At(1.36f, stand with { Y = -90, Lean = 20, Nod = 20, NearArm = (70, 0), FarArm = (150, 70), Hat = 110, Eyes = Wince, Mouth = Teeth })
            .At(1.52f, stand with { Y = -96, Lean = 20, Nod = 24, NearArm = (70, 0), FarArm = (150, 70), HeadStretch = -0.1f, Eyes = Wince, Mouth = Teeth })
            .At(1.85f, stand with { Y = -70, Lean = 10, NearArm = (60, 10), Look = -1, Mouth = Oh }).At(2.2f, Threat).At(2.5f, stand),

        Voiced("Taunt", 1, Cry.Jeer, 0.15f).WithSnappiness(2)
            .At(0, stand)
            .At(0.25f, Threat)
            .At(0.45f, Threat with { Nod = -8, Tool = -30 })
            .At(0.65f, Threat with { Nod = -24, Tool = -60 })
            .At(1, stand),

        // a long breath, on tiptoe, and three blasts that lift his beret
        Voiced("Attack", 2.4f, Cry.Warning).WithSnappiness(2.2f).Call(0.2f, "Sound", "Caller_Breath").Call(WindUpTime, "Sound", "Caller_Horn")
            .At(0, stand with { Sign = Alarm })
            .At(0.16f, stand with { Y = -44, Lean = 18, Nod = 20, Stretch = -0.08f, Eyes = Shut, Mouth = Oh, Sign = Alarm })
            .At(0.55f, inhaling with { Stretch = 0.06f, Nod = -20 })
            .At(0.88f, inhaling)
            .At(1.02f, blowing with { Y = -34, Lean = 10, Nod = 0, Tool = 0, Billow = -0.3f, Hat = 0, Open = 0.3f, Cloth = null, Eyes = null })
            .At(1.15f, blowing with { Y = -46, Lean = 14, Nod = 4, Tool = 2, Billow = -0.4f, Hat = 0, Cloth = null })
            .At(WindUpTime, blowing)
            .At(1.38f, Gasping)
            .At(1.5f, blowing with { Tool = -40 })
            .At(1.66f, Gasping)
            .At(1.8f, blowing with { Y = 0, Nod = -32, Tool = -48, Billow = 1.3f, Hat = 80 })
            .At(2, blowing with { Cloth = null, Billow = 0.4f })
            .At(2.16f, stand with { Y = -50, Lean = 24, Nod = 26, NearArm = (0, 20), FarArm = (10, 10), Eyes = Shut, Mouth = Oh }).At(2.4f, stand),
    ];

    static Pose Gasping => blowing with { Y = -22, Nod = -14, Tool = -24, Billow = 0.1f, Hat = 6, Tail = 0 };
}
