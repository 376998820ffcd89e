namespace Brondelix.Content.Puppets;

// In his poses, Load pulls the shades over his eyes, and Tool tilts the glass.
public partial class BurningGlass
{
    Pose Aiming =>
        Stand with { Y = 0, Lean = -6, Stretch = 0.12f, Nod = -16, NearArm = (60, 70), FarArm = (178, 0), NearFoot = (-50, 0), FarFoot = (50, 0), Tool = -4, Tail = -12, Load = 1, Mouth = Grin, Cloth = Lit };

    protected override Pose WithoutLostParts(Pose pose, float share) => pose with { Tail = 40 * share };

    protected override Motion[] OwnMotions =>
    [
        // he looks at us through his glass, and warms his own nose
        new Motion("Joke", 2.8f).WithSnappiness(2).Call(1.3f, "Sound", SoundOf(Kind, Cry.Ouch))
            .At(0, Stand)
            .At(0.3f, Stand with { FarArm = (110, 60), Tool = -10, Look = -0.4f, Mouth = Oh })
            .At(0.9f, Stand with { FarArm = (118, 70), Tool = -16, Nod = 10, Look = -0.4f, Mouth = Grin })
            .At(1.2f, Stand with { FarArm = (118, 70), Tool = -16, Nod = 14, Mouth = Grin, Cloth = Lit })
            .At(1.32f, Flailing(0).Raised(46) with { Cloth = Lit })
            .At(1.5f, Stand with { Y = -20, Nod = -20, NearArm = (120, 90), Eyes = Wince, Mouth = Oh })
            .At(1.9f, Stand with { NearArm = (110, 100), Nod = -6, Eyes = Shut, Mouth = Teeth })
            .At(2.3f, Stand with { Look = -1 }).At(2.8f, Stand),

        // down go the shades, up goes the glass
        Voiced("EnterLoopAttack", 0.9f, Cry.Warning).WithSnappiness(2.4f).Call(0.22f, "Sound", "Glass_Shades").Call(0.75f, "Sound", "Glass_Catch")
            .At(0, Stand with { NearArm = (150, 40), Eyes = Angry, Sign = Alarm })
            .At(0.2f, Stand with { NearArm = (150, 60), Eyes = Angry, Mouth = Grin, Sign = Alarm })
            .At(0.32f, Stand with { NearArm = (100, 70), Nod = 8, Load = 1, Mouth = Grin, Sign = Alarm })
            .At(0.6f, Aiming with { FarArm = (120, 20), Cloth = null, Sign = Alarm })
            .At(0.78f, Aiming with { Cloth = null, Sign = Alarm })
            .At(0.8f, Aiming with { Sign = Alarm })
            .At(0.9f, Aiming),

        new Motion("LoopAttackLoop", 0.5f, loops: true)
            .Cycle(phase =>
                Aiming with { Lean = -6 + 1.5f * MathF.Sin(phase * 2 * MathF.Tau), Nod = -16 + 3 * MathF.Sin(phase * MathF.Tau), Tail = -12 + 8 * MathF.Sin(phase * MathF.Tau) }),

        // the shades go up again, and he looks where everybody is
        new Motion("ExitLoopAttack", 0.8f).WithSnappiness(2.4f).Call(0.2f, "Sound", "Glass_Shades")
            .At(0, Aiming with { Cloth = null })
            .At(0.2f, Stand with { NearArm = (150, 50), Load = 0.4f, Mouth = Oh })
            .At(0.36f, Stand with { NearArm = (120, 60), Look = 0.6f, Mouth = Oh })
            .At(0.56f, Stand with { Look = -1, Mouth = Oh })
            .At(0.8f, Stand),

        .. base.OwnMotions,
    ];
}
