/*
 * Animates the cat and wires its motions into a state graph. Idle, Run and Fall are computed from
 * a phase that runs from 0 to 1, while the others are poses set at given times. AddStates refers
 * to the motions by name, so renaming one means changing both places. Gallop, Paw and Hind share
 * GallopTime, PlantedShare and Half with the stride speed of Run, which keeps the paws from
 * sliding: 2 * 170 / 0.4 / 0.36 is about 2361 drawing units a second.
 */
namespace Brondelix.Content.Puppets;

public sealed partial class MoonCat
{
    const string Claws = "paw-claws";
    // `GallopTime`: seconds of one bound. `PlantedShare`: share of a bound for which a paw is on the ground.
    // `Half`: half the way that the cat covers while a paw is on the ground, in drawing units.
    const float GallopTime = 0.36f, PlantedShare = 0.4f, Half = 170;

    static Pose Stand => new() { Lean = -5, Nod = 0, Tail = -6 };

    /// <summary>
    /// Common base of the gallop and the leaps; the with expressions copy it, so the shared pose
    /// itself stays unchanged.
    /// </summary>
    static readonly Pose stretched = new() { Lean = 4, Nod = 6, Cloth = Closed, Tail = -30, Hat = 40 };

    public override IEnumerable<Motion> Motions =>
    [
        // paw by paw, as if the ground were hot
        new Motion("Idle", 0.8f, loops: true).Cycle(phase => Stand with
        {
            NearArm = (0, PawLift(phase), 0), FarArm = (0, PawLift(phase + 0.5f), 0), NearFoot = (0, PawLift(phase + 0.75f)), FarFoot = (0, PawLift(phase + 0.25f)),
            Y = 4 * MathF.Sin(4 * phase * MathF.Tau), Tail = -6 + 12 * MathF.Sin(phase * MathF.Tau), Nod = 3 * MathF.Sin(2 * phase * MathF.Tau),
        }),

        new Motion("Run", GallopTime, loops: true).WithSnappiness(2).Striding(2 * Half / PlantedShare / GallopTime).Cycle(Gallop),

        new Motion("Jump", 0.4f).WithSnappiness(3).Moving(0, 1300, 900)
            .At(0, stretched with { Y = -20, Lean = -18, NearArm = (-60, 60, 0), FarArm = (-30, 70, 0), NearFoot = (-60, 0), FarFoot = (-40, 0) })
            .At(0.1f, Leaping(-30)).At(0.4f, Leaping(-8)),
        new Motion("Fall", 0.5f, loops: true).WithSnappiness(2).Moving(0, 1300, -900).Cycle(phase => Leaping(14 + 4 * MathF.Sin(phase * MathF.Tau))),

        // the cat strikes with all the claws of one paw while it runs on
        new Motion("Slash", 0.3f).WithSnappiness(5).Moving(0, 1300, 0).Call(0.06f, "AttackColOn").Call(0.06f, "SpawnPowerUpFX", PawStroke)
            .Call(0, "Sound", Sounding.Transformations.CatStrike).Call(0.2f, "AttackColOff")
            .At(0, Rearing with { NearArm = (-40, 200, 60) })
            .At(0.05f, Rearing with { NearArm = (90, 280, 60) })
            .At(0.1f, Rearing with { NearArm = (230, 150, 70), X = 40 })
            .At(0.2f, Rearing with { NearArm = (200, 40, 20), Lean = -14 })
            .At(0.3f, stretched),

        new Motion("Dash", 0.3f).WithSnappiness(5).Call(0, "Sound", "PC_Dash_Mini").Moving(0, 2400, 0).At(0, Leaping(0) with { Squash = 0.16f })
            .At(0.3f, Leaping(4) with { Squash = 0.1f }),

        new Motion("TransformIn", 0.3f).WithSnappiness(4).Call(0, "Sound", Sounding.Transformations.CatAppears).Moving(0, 1300, 600)
            .At(0, Leaping(-26) with { Squash = 0.2f }).At(0.1f, Leaping(-26) with { Squash = -0.12f, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.3f, Leaping(0)),
        new Motion("TransformOut", 0.35f).WithSnappiness(3).Call(0, "Sound", Sounding.Transformations.HeroTurnsBack)
            .At(0, Stand with { X = 10, Lean = 8, NearArm = (60, 0, 0), FarArm = (70, 0, 0) }).At(0.14f, Sitting)
            .At(0.35f, Sitting with { Squash = 0.05f }),
        new Motion("Death", 0.5f).WithSnappiness(3).At(0, Stand with { Lean = -20, Eyes = "eye-hurt", Mouth = "mouth-3", Sign = AlmostBurntOut })
            .At(0.5f, Sitting with { Y = -60, Eyes = "eye-closed", Mouth = "mouth-4" }),
    ];

    static Pose Rearing =>
        new() { Lean = -34, Y = 14, Nod = 2, FarArm = (60, 150, 40), NearFoot = (40, 0, 0), FarFoot = (10, 0, 0), Cloth = Closed, Tail = 10, Hat = 40, NearHand = Claws, FarHand = Claws, Eyes = "eye-angry", Mouth = "mouth-5" };

    static Pose Sitting =>
        new() { X = -10, Y = -12, Lean = -46, Nod = -4, NearArm = (-50, 0, 0), FarArm = (-60, 0, 0), NearFoot = (60, 0, 0), FarFoot = (50, 0, 0), Tail = 20, Eyes = "eye-closed", Sign = AlmostBurntOut };

    /// <summary>
    /// The second factor removes the second hump of the doubled sine, so a paw rises only in the
    /// first quarter of its phase, up to 26 at 0.125. With the offsets in Idle, one paw is up at a
    /// time: near front, near hind, far front, far hind.
    /// </summary>
    static float PawLift(float phase) => 26 * MathF.Max(0, MathF.Sin(2 * phase * MathF.Tau)) * (MathF.Sin(phase * MathF.Tau) > 0 ? 1 : 0);

    /// <summary>
    /// The paws follow the lean. At -30 the near front paw is at 150 + 60 = 210 and the near hind
    /// paw at 70 - 60 = 10, so the whole body points upwards.
    /// </summary>
    static Pose Leaping(float lean) =>
        stretched with { Lean = lean, Y = 60, NearArm = (150, 150 - 2 * lean, 10), FarArm = (120, 130 - 2 * lean, 10), NearFoot = (-150, 70 + 2 * lean, -30), FarFoot = (-120, 60 + 2 * lean, -30), Nod = 4 };

    // The cat pushes off with its hind feet, reaches far ahead with its front paws, and gathers all four under it.
    static Pose Gallop(float phase)
    {
        // The offsets below set when each paw touches down: near hind at 0.05, far hind at 0.15,
        // near front at 0.55, far front at 0.65. The body is highest at 0.25, with Y = 36.
        float turn = phase * MathF.Tau, rise = MathF.Sin(turn);
        return stretched with
        {
            Y = 16 + 20 * rise,
            Lean = 10 * MathF.Cos(turn),
            Nod = 4 - 3 * MathF.Cos(turn),
            Tail = -24 + 10 * MathF.Sin(turn - 1),
            NearArm = Paw(phase + 0.45f, 30),
            FarArm = Paw(phase + 0.35f, 30),
            NearFoot = Hind(phase + 0.95f),
            FarFoot = Hind(phase + 0.85f),
        };
    }

    /// <summary>
    /// Reuses the path of a front paw and repacks its three numbers as a Foot. The var pattern
    /// matches whatever Paw returns, so default is never the result.
    /// </summary>
    static Foot Hind(float phase) => Paw(phase, -20) is var paw ? new(paw.Swing, paw.Elbow, paw.Wrist) : default;

    static Arm Paw(float phase, float ahead)
    {
        // Wraps the phase into 0 to 1, because callers add offsets: 1.3 becomes 0.3.
        phase -= MathF.Floor(phase);
        // On the ground the paw goes back at constant speed, as the ground does. With ahead = 30
        // it runs from 200 to -140.
        if (phase < PlantedShare) return new(ahead + Half - 2 * Half * phase / PlantedShare, 0, -20 * phase / PlantedShare);
        float air = (phase - PlantedShare) / (1 - PlantedShare);
        // The cosine starts at -140, where the ground part ended, and returns to 200 for the next
        // touchdown, with the paw 90 high halfway.
        return new(ahead - Half * MathF.Cos(air * MathF.PI), 90 * MathF.Sin(air * MathF.PI), -30 * MathF.Cos(air * MathF.PI / 2));
    }

    public override void AddStates(FormAnimator show)
    {
        AnimatorState idle = show.State("Idle"), run = show.Striding("Run").CallsTwice("FootStep_Run").Calls("SpawnGroundFX", 0, "Run"),
            jump = show.State("Jump", "Jump").Calls("Sound", 0, "PC_Jump"), fall = show.State("Fall");
        // Starting above 4 and stopping below 2 leaves a gap, so a speed wavering around 3 does
        // not flip between the two states.
        idle.To("Run").When("SpeedX", Compare.Above, 4);
        run.To("Idle").When("SpeedX", Compare.Below, 2);
        // Slash ends in the stretched pose that the gallop is built on, so it leads into Run; a
        // cat that is standing still goes on from there to Idle.
        show.State("Slash", "Attack").To("Run").AtEnd();
        show.State("Dash", "Dash").To("Run").When("Dashing", false);
        show.FromAny("Slash").When("PerformAttack");
        show.FromAny("Jump").When("PerformJump");
        show.FromAny("Jump").When("DoubleJump");
        // Without the IsJumping condition, a jump that has just left the ground could be taken for
        // a fall.
        foreach (var ground in new[] { idle, run }) ground.To("Fall").When("IsGrounded", false).When("IsJumping", false);
        jump.To("Fall").AtEnd(0.9f);
        // IsJumping must be off here too, or a jump could be cut short while the cat still counts
        // as grounded.
        foreach (var air in new[] { jump, fall }) air.To("Run").When("IsGrounded").When("IsJumping", false);
    }
}
