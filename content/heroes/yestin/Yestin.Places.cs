namespace Brondelix.Content.Puppets;

// Yestin's motions at her statue: she folds a paper swallow, aims, and throws it.
public partial class Yestin
{
    static Pose Aiming =>
        Stand with { Y = 4, Lean = -10, Nod = -8, NearArm = (-50, 30), FarArm = (96, 16), Tool = 20, NearFoot = (-56, 0, -54), FarFoot = (50, 10, -50), Eyes = "eye-open" };

    protected override Motion[] MotionsAtStatues =>
    [
        // a curtsy before she folds the paper swallow
        new Motion("SpecificAction", 0.5f).WithSnappiness(2)
            .At(0, Stand)
            .At(0.2f,
                Stand with { Y = -26, Lean = 20, Bend = 12, Nod = 22, NearArm = (-110, 10), FarArm = (90, 10), Tool = 60, NearFoot = (-70, 0, -40), Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(0.4f,
                Stand with { Y = 14, Lean = -8, Stretch = 0.05f, Nod = -12, NearArm = (-130, 10), FarArm = (140, 10), Tool = 10, Billow = 0.3f, Eyes = "eye-closed" })
            .At(0.5f, Stand),

        new Motion("SwallowAim", 1.6f, loops: true).Moving(0, 120, 0).Blink(1.1f)
            .At(0, Aiming).At(0.8f, Aiming with { Y = 10, Lean = -7, Nod = -12, FarArm = (102, 12), Tool = 12 }),

        // the paper swallow flies off, and she watches it go
        new Motion("SwallowThrow", 0.6f).WithSnappiness(2.4f)
            .At(0, Aiming with { Lean = -22, FarArm = (60, 50), Tool = 70 })
            .At(0.1f,
                Aiming with { Y = 16, Lean = 14, Stretch = 0.08f, Nod = -16, NearArm = (-120, 10), FarArm = (126, 0), Tool = -30, Billow = 0.3f, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.36f,
                Aiming with { Y = 10, Lean = 4, Nod = -20, NearArm = (-90, 20), FarArm = (130, 6), Tool = -10, Billow = 0.1f, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.6f, Stand),
    ];
}
