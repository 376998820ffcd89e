/*
 * Holds the winged beetle's own clips and the poses they are made of. OwnMotions lists his clips
 * first and then appends those of the beetle he derives from. The fixed poses build on each other
 * through `with`, and Waving and Struggling work out a pose from a side between -1 and 1. The
 * rules in the constructor turn Tool, Open and Cloth into the angle of the horn, the beat of the
 * wings and the choice of horn drawing.
 */
using static Brondelix.Content.Puppets.SmearShape;

namespace Brondelix.Content.Puppets;

// On foot he moves like a beetle; in the air he has his own motions. In his poses, Tool turns the gimlet that is his horn.
public partial class WingedBeetle
{
    /// <summary>
    /// Seconds before he shoots forward. Dive sets its hit, its movement and its last wind-up key
    /// by this value, but the keys up to 0.52 are fixed. The key at DiveWindUp - 0.05, now 0.65,
    /// has to stay later than those.
    /// </summary>
    const float DiveWindUp = 0.7f;
    /// <summary>
    /// WingAngle holds the wings still at -46 from this value on. The widest Open in Dive is 1.3,
    /// which stays below it, so there the wings go on beating.
    /// </summary>
    const float Spread = 1.5f;                  // value of Open at which his coat lies spread out on the ground

    /// <summary>
    /// The base of his flying poses; a change here also reaches folded, diving and the first keys
    /// of Dive. With Open at 1 the wings swing by 30 * wave - 16, whereas at 0 WingAngle gives 0
    /// and they lie still.
    /// </summary>
    static readonly Pose hanging =
        new() { Y = 40, Lean = 10, Nod = 6, NearArm = (-10, 40), FarArm = (30, 30), NearFoot = (-20, 50, -50), FarFoot = (40, 40, -40), Open = 1 };
    /// <summary>
    /// Static fields get their values in the order in which they are written, so hanging must stay
    /// above this line and diving below it. Open is not set here and stays at 1 from hanging.
    /// </summary>
    static readonly Pose folded =
        hanging with { Y = 120, Lean = 76, Nod = 0, NearArm = (-60, 20), FarArm = (-20, 20), NearFoot = (-180, 150, -80), FarFoot = (-160, 190, -80), Eyes = Angry, Mouth = Teeth };
    /// <summary>
    /// Takes its height, feet and open coat from folded, so the step from wind-up to dive changes
    /// little but the lean, the arms and the face.
    /// </summary>
    static readonly Pose diving = folded with { Lean = 84, Stretch = 0.08f, NearArm = (-84, 0), FarArm = (-70, 0), Eyes = Wince, Mouth = Shout };
    /// <summary>
    /// Cloth = Stuck makes DrawingOf show the horn-stuck drawing. A pose built on this one keeps
    /// that drawing until it clears Cloth, as the key at 1.5 in the Stuck clip does just after the
    /// Gimlet_Out sound at 1.45.
    /// </summary>
    static readonly Pose stuck =
        new() { X = -90, Y = 320, Lean = 128, Nod = 92, Tool = 4, NearArm = (-110, 20), FarArm = (-70, 30), NearFoot = (-190, 560, 60), FarFoot = (-120, 600, 60), Open = 0.4f, Cloth = Stuck, Eyes = Wince, Mouth = Teeth };

    /// <summary>
    /// The last key of each clip written out here falls on the clip's length, so a new length needs
    /// a new last key. Beaten ends in Waving(0), and Wag starts there too because the sine of 0 is
    /// 0, so the one runs into the other without a jump. Wag's sine goes round twice in a loop of
    /// 1.6 seconds, which makes 0.8 seconds for a wave.
    /// </summary>
    protected override Motion[] OwnMotions =>
    [
        // he bores a hole in the air, looks through it, and is proud of the view
        new Motion("Joke", 2.7f).WithSnappiness(2).Call(0.5f, "Sound", "Gimlet_Turn").Call(2.1f, "Sound", SoundOf(Kind, Cry.Jeer))
            .At(0, Stand).At(0.3f, Stand with { Lean = 16, Nod = -6, NearArm = (60, 90), FarArm = (80, 60), Eyes = Angry })
            .At(0.5f, Stand with { X = 10, Lean = 20, Nod = -4, Squash = 0.04f, Tool = 8, Open = 0.3f, Eyes = Angry, Mouth = Teeth })
            .At(0.65f, Stand with { X = 14, Lean = 20, Nod = -4, Tool = -8, Open = 0.3f, Eyes = Angry, Mouth = Teeth })
            .At(0.8f, Stand with { X = 18, Lean = 22, Nod = -4, Tool = 8, Open = 0.3f, Eyes = Angry, Mouth = Teeth })
            .At(0.95f, Stand with { X = 20, Lean = 22, Nod = -4, Tool = -8, Open = 0.3f, Eyes = Angry, Mouth = Teeth })
            .At(1.15f, Stand with { Y = -14, Lean = -4, Nod = 4, Mouth = Oh })
            .At(1.4f, Stand with { X = 20, Y = -20, Lean = 26, HeadForward = 30, Nod = 8, Eyes = Shut, Mouth = Oh })
            .At(1.75f, Stand with { X = 20, Y = -20, Lean = 26, HeadForward = 30, Nod = 8, Mouth = Oh })
            .At(2.05f, Stand with { Lean = -8, Nod = -16, Look = -1, Open = 0.5f, Eyes = Glad, Mouth = Grin })
            .At(2.45f, Stand with { Lean = -8, Nod = -16, Look = -1, Open = 0.5f, Eyes = Glad, Mouth = Grin }).At(2.7f, Stand),

        Hover("Hover", 0.9f, 12, hanging).Blink(0.4f),
        new Motion("GroundToFly", 0.5f).WithSnappiness(2.4f).Call(0.1f, "Sound", "Beetle_Whirr").Call(0.2f, "SpawnGroundFX", "Jump")
            .At(0, Stand with { Y = -30, Squash = 0.16f, Open = 0.2f, Eyes = Angry })
            .At(0.16f, Stand with { Y = -34, Squash = 0.2f, Open = 0.6f, Eyes = Angry })
            .At(0.28f, hanging.Raised(30) with { Squash = -0.16f })
            .At(0.5f, hanging),

        Dive(),

        // the horn is stuck; the rest of him would like to go on
        Voiced("Stuck", 1.7f, Cry.Ouch).WithSnappiness(2.4f).Call(0, "SpawnGroundFX", "Land").Call(1.45f, "Sound", "Gimlet_Out")
            .At(0, stuck with { Squash = 0.16f })
            .At(0.1f, stuck with { Lean = 112, Tool = -10, Squash = -0.06f })
            .At(0.26f, Struggling(1))
            .At(0.4f, Struggling(-1))
            .At(0.54f, Struggling(1))
            .At(0.68f, Struggling(-1))
            .At(0.84f, stuck)
            .At(0.98f, Struggling(1))
            .At(1.12f, Struggling(-1))
            .At(1.28f, Struggling(1) with { Squash = 0.12f })
            .At(1.4f, Struggling(1) with { Squash = 0.16f })
            .At(1.5f,
                stuck with { Y = 200, Lean = 60, Nod = 20, Tool = 0, NearFoot = (-90, 200, -40), FarFoot = (-20, 220, -40), Cloth = null, Eyes = null, Mouth = Oh })
            .At(1.6f, Stand with { Y = -30, Squash = 0.2f, Eyes = Shut }).At(1.7f, Stand with { Eyes = Angry }),

        // beaten, he sits down with his fine coat spread out behind him. He waves, so that nobody thinks he still fights
        Voiced("Beaten", 0.6f, Cry.Beaten).WithSnappiness(2.4f).Call(0.16f, "SpawnGroundFX", "Land")
            .At(0, Flailing(1) with { Nod = -30, Spin = -20 }).At(0.16f, Kicking(0) with { Squash = 0.2f, Sign = Dizzy, Open = Spread })
            .At(0.32f, Kicking(1).Raised(14) with { Sign = Dizzy, Open = Spread }).At(0.6f, Waving(0)),
        new Motion("Wag", 1.6f, loops: true).WithSnappiness(2).Cycle(phase => Waving(MathF.Sin(2 * phase * MathF.Tau))),

        .. base.OwnMotions,
    ];

    /// <summary>
    /// The arm swings between 20 at side -1 and 100 at side 1. The legs get only a fifth of the
    /// side, so they barely stir while he waves.
    /// </summary>
    Pose Waving(float side) => Kicking(0.2f * side) with { NearArm = (60 + 40 * side, 10), Eyes = Shut, Mouth = Oh, Sign = Dizzy, Open = Spread };

    /// <summary>
    /// Side 0 gives the numbers of stuck again, apart from Open, so a change to stuck's limbs or
    /// lean must be made here too. Side 1 leans him to 142 with the horn at -4, side -1 to 114 with
    /// the horn at 12: body and horn turn against each other, and so do the two arms.
    /// </summary>
    static Pose Struggling(float side) => stuck with
    {
        Lean = 128 + 14 * side,
        Tool = 4 - 8 * side,
        NearArm = (-110 + 50 * side, 20),
        FarArm = (-70 - 50 * side, 30),
        NearFoot = (-190 + 60 * side, 560 - 30 * side, 60),
        FarFoot = (-120 - 60 * side, 600 + 30 * side, 60),
        Open = 0.6f,
    };

    // The game turns his whole body towards the hero for the dive, so this clip only moves him straight ahead.
    Motion Dive() => Attack(DiveWindUp, 1.35f, "Dive").Moving(0, 0, 0).Moving(DiveWindUp, 0, 0).Moving(DiveWindUp + 0.05f, 2600, 0)
        .Travel(0, 0, 0).Travel(0.2f, -20, 0).Travel(DiveWindUp - 0.02f, -90, 0).Travel(1.3f, 2300, 0)
        .Hitting(DiveWindUp, new(Streak, 40, 190, 560, 300, 0, 0.6f))
        .At(0, hanging with { Y = 60, Lean = -8, Nod = -10, Eyes = Angry, Mouth = Shout, Sign = Alarm })
        .At(0.16f, hanging with { Y = 80, Lean = -16, Nod = -16, Open = 1.3f, Eyes = Angry, Mouth = Teeth, Sign = Alarm })
        .At(0.36f, hanging with { Y = 90, Lean = 20, Nod = 0, Open = 1.2f, Eyes = Angry, Mouth = Teeth, Sign = Alarm }).At(0.52f, folded)
        .At(DiveWindUp - 0.05f, folded with { X = -50, Squash = 0.06f })
        .At(DiveWindUp + 0.03f, diving).At(1.35f, diving);
}
