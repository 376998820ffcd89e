namespace Brondelix.Content.Puppets;

// What Rasko does at his statues: he drives his pole into a can of beans and leaves it there. Then he pulls another pole from behind his back.
public partial class Rasko
{
    const string PoleInCan = "planted";                 // the pole stays in the can, and his hands are empty

    protected override Motion[] MotionsAtStatues =>
    [
        new Motion("SpecificAction", 1.2f).WithSnappiness(2.4f).Call(0.02f, "Sound", "PC_Jump").Call(0.34f, "CustomControllerEvent", "GrowStick")
            .Call(0.98f, "Sound", "Lever_Switch")
            .At(0, ToolLifted)
            .At(0.16f,
                ToolLifted with { Y = 20, Lean = -12, Bend = -6, Stretch = 0.1f, Nod = -14, NearArm = (150, 14), FarArm = (140, 20), Tool = 96, Grip = 0, NearFoot = (30, 0), FarFoot = (-60, 0, -40), Eyes = "eye-angry", Mouth = "mouth-4" })
            .At(0.3f,
                ToolLifted with { Y = -40, Lean = 34, Bend = 18, Stretch = -0.1f, Nod = 12, NearArm = (64, 8), FarArm = (70, 20), Tool = 20, Grip = 0, NearFoot = (44, 0), FarFoot = (-90, 0, -44), Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.36f,
                ToolLifted with { Cloth = PoleInCan, Y = -30, Lean = 24, Bend = 14, Nod = -6, NearArm = (70, 20), FarArm = (74, 20), NearFoot = (44, 0), FarFoot = (-90, 0, -44) })
            .At(0.54f,
                ToolLifted with { Cloth = PoleInCan, Y = 4, Lean = -16, Bend = -10, Stretch = 0.06f, Nod = -30, NearArm = (-96, 20), FarArm = (112, 20), NearFoot = (40, 0), FarFoot = (-60, 0), Eyes = "eye-open", Mouth = "mouth-5" })
            .At(0.8f,
                ToolLifted with { Cloth = PoleInCan, Y = 2, Lean = -10, Bend = -6, Nod = -18, NearArm = (-80, 30), FarArm = (100, 30), NearFoot = (40, 0), FarFoot = (-60, 0), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.94f,
                ToolLifted with { Cloth = PoleInCan, Y = -14, Lean = 6, Bend = 6, Nod = 4, Look = -0.6f, NearArm = (-120, 70), FarArm = (40, 60), NearFoot = (36, 0), FarFoot = (-66, 0) })
            .At(1, ToolLifted with { Y = -14, Lean = 8, Bend = 6, Nod = 4, NearArm = (-110, 60), FarArm = (40, 60), Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(1.2f, ToolLifted),
    ];
}
