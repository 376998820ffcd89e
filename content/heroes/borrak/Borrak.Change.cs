/*
 * Takes him into the pumpkin form and back: Empower hands the set-up to HeroPowers, and Changes
 * supplies an ordinary and a special motion for each direction. The keys start from Stand, the
 * base pose of his other motions too, so a field that a key leaves out falls back to Stand and not
 * to the key before. Cloth and Billow carry the change itself: DrawingOf picks drawings by Cloth,
 * and PoseOwnParts swells belly and ribs by Billow.
 */
namespace Brondelix.Content.Puppets;

// Borrak breathes in until he is too big for his apron. Then he becomes a giant pumpkin, which has a class of its own: `GiantPumpkin`.
public partial class Borrak
{
    /// <summary>
    /// Only the scene object is passed on, so the set-up is the same whatever the power or the
    /// fight.
    /// </summary>
    public override void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power) => HeroPowers.SetUpTransformingPower(hero);

    /// <summary>
    /// DrawingOf shows the shell on his head only while Cloth is "shell". TransformOut closes on
    /// plain Stand, so its last pose no longer asks for it.
    /// </summary>
    static Pose Hatted => Stand with { Cloth = "shell" };       // a piece of the shell is left on his head

    /// <summary>
    /// Each motion's last key sits at its full length, so move both together. Belly height is 1 +
    /// 0.4 * Billow: 1.6 gives 1.64, 2.2 gives 1.88, and -0.2 on the way out gives 0.92, flatter
    /// than at rest. The "bud" keys set no Billow; there Stretch swings from -0.2 to 0.16 to -0.14
    /// instead.
    /// </summary>
    protected override Motion[] Changes =>
    [
        new Motion("TransformIn", 0.55f).WithSnappiness(3).Call(0, "Sound", Sounding.Transformations.Breath).Call(0.18f, "SpawnFX", GiantPumpkin.LightOut)
            .At(0, Stand)
            .At(0.18f, Stand with { Lean = -8, Nod = -16, NearArm = (-50, 30), FarArm = (60, 20), Billow = 1, Eyes = "eye-closed", Mouth = "mouth-5" })
            .At(0.3f, Stand with { Y = -30, Lean = 4, Nod = 10, Billow = 1.6f, Eyes = "eye-open", Mouth = "mouth-4" })
            .At(0.34f, Stand with { Cloth = "bud", Stretch = -0.2f })
            .At(0.44f, Stand with { Cloth = "bud", Stretch = 0.16f })
            .At(0.55f, Stand with { Cloth = "bud", Stretch = -0.14f }),

        // full of fizz, he swells, and his feet leave the ground
        new Motion("TransformInSpecial", 0.6f).WithSnappiness(3)
            .At(0, Stand)
            .At(0.14f, Stand with { Lean = -10, Nod = -20, NearArm = (60, 80), FarArm = (70, 70), Eyes = "eye-happy", Mouth = "mouth-3" })
            .At(0.26f, Stand with { Y = -20, Stretch = -0.1f, Nod = 14, NearArm = (-20, 40), FarArm = (20, 40), Billow = 0.6f, Eyes = "eye-open", Mouth = "mouth-4" })
            .At(0.42f,
                Stand.Raised(10) with { Stretch = 0.06f, NearArm = (-90, 0), FarArm = (90, 0), NearHand = "hand-open", FarHand = "hand-open", Billow = 1.5f, Eyes = "eye-open", Mouth = "mouth-5" })
            .At(0.6f,
                Stand.Raised(50) with { NearArm = (-110, 0), FarArm = (110, 0), NearHand = "hand-open", FarHand = "hand-open", Billow = 2.2f, Eyes = "eye-hurt", Mouth = "mouth-5" }),

        // the air leaves him with a burp, and he falls
        new Motion("TransformOutSpecial", 0.5f).WithSnappiness(3).Moving(0, 0, -600)
            .At(0, Stand.Raised(40) with { Lean = -20, NearArm = (-130, 0), FarArm = (120, 0), NearHand = "hand-open", FarHand = "hand-open", Billow = 1.2f, Eyes = "eye-hurt", Mouth = "mouth-5" })
            .At(0.18f, Stand.Raised(20) with { Lean = 24, Nod = 20, NearArm = (-60, 60), FarArm = (60, 40), Billow = -0.2f, Eyes = "eye-open", Mouth = "mouth-3" })
            .At(0.5f,
                Stand.Raised(10) with { Lean = 14, Nod = 14, NearArm = (-150, 20), FarArm = (150, 10), NearHand = "hand-open", FarHand = "hand-open", Mouth = "mouth-3" }),

        new Motion("TransformOut", 0.8f).WithSnappiness(3).Call(0, "Sound", Sounding.Transformations.ShellBursts)
            .At(0, Hatted with { Y = -40, Stretch = -0.2f, Nod = 20, Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.1f, Hatted with { Y = 10, Stretch = 0.12f, Nod = -14, NearArm = (-120, 0), FarArm = (120, 0), Eyes = "eye-open", Mouth = "mouth-5" })
            .At(0.3f, Hatted with { Y = -20, Lean = 10, Stretch = -0.06f, Nod = 6, NearArm = (20, 80), Eyes = "eye-closed", Mouth = "mouth-4" })
            .At(0.36f, Hatted with { Lean = -4, Nod = -10, NearArm = (24, 84), Eyes = "eye-happy", Mouth = "mouth-5" })
            .At(0.6f, Hatted with { Nod = 4, Look = -1, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.8f, Stand),
    ];
}
