/*
 * Supplies the drinking motion he plays at statues, as keys on Stand with gulp sounds timed among
 * them; Billow, which PoseOwnParts turns into belly size, carries the result of the swallowing.
 */
namespace Brondelix.Content.Puppets;

// Borrak drinks from a barrel. He only wanted to try it.
public partial class Borrak
{
    /// <summary>
    /// Billow climbs 0.15, 0.3, 0.4, 0.5, 0.6, 0.7 from key to key and must not fall, or he would
    /// shrink between gulps. The last key leaves him swollen, his belly 1 + 0.4 * 0.7 = 1.28 times
    /// its height, so this motion doesn't bring him back to rest by itself.
    /// </summary>
    protected override Motion[] MotionsAtStatues =>
    [
        new Motion("SpecificAction", 1.15f).WithSnappiness(2).Call(0.2f, "Sound", "Barrel_Gulp").Call(0.46f, "Sound", "Barrel_Gulp").Call(0.7f, "Sound", "Barrel_Gulp")
            .At(0, Stand)
            .At(0.18f,
                Stand with { Y = -30, Lean = 30, Bend = 16, Nod = 22, NearArm = (46, 20), FarArm = (66, 10), NearHand = "hand-open", FarHand = "hand-open", Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(0.32f,
                Stand with { Y = -38, Lean = 36, Bend = 20, Nod = 30, NearArm = (50, 20), FarArm = (70, 10), Billow = 0.15f, Eyes = "eye-closed", Mouth = "mouth-5" })
            .At(0.45f,
                Stand with { Y = -30, Lean = 32, Bend = 18, Nod = 20, NearArm = (46, 20), FarArm = (66, 10), Billow = 0.3f, Eyes = "eye-happy", Mouth = "mouth-3" })
            .At(0.58f,
                Stand with { Y = -38, Lean = 36, Bend = 20, Nod = 30, NearArm = (50, 20), FarArm = (70, 10), Billow = 0.4f, Eyes = "eye-closed", Mouth = "mouth-5" })
            .At(0.84f,
                Stand with { Y = 4, Lean = -14, Stretch = 0.05f, Nod = -26, NearArm = (-30, 40), FarArm = (50, 90), Billow = 0.5f, Eyes = "eye-closed", Mouth = "mouth-2" })
            .At(1.02f,
                Stand with { Y = -14, Lean = 2, Stretch = -0.05f, Nod = 2, NearArm = (-50, 60), FarArm = (54, 60), Billow = 0.6f, Eyes = "eye-open", Mouth = "mouth-4" })
            .At(1.15f,
                Stand with { Y = -16, Lean = 4, Stretch = -0.07f, Nod = 6, NearArm = (-50, 60), FarArm = (54, 60), Billow = 0.7f, Eyes = "eye-open", Mouth = "mouth-4" }),
    ];
}
