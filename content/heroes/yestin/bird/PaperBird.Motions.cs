namespace Brondelix.Content.Puppets;

public sealed partial class PaperBird
{
    static readonly Pose gliding =
        new() { Lean = -2, Nod = 0, NearArm = (40, 0), FarArm = (-44, 0), NearFoot = (0, 0, -40), FarFoot = (0, 0, -24), Mouth = "mouth-1" };
    static readonly Pose beating =
        gliding with { Y = 50, Lean = -24, HeadForward = -30, Nod = -2, Tail = -18, NearArm = (-14, 0), FarArm = (40, 0), NearFoot = (0, 0, -96), FarFoot = (0, 0, -84), Eyes = "eye-hurt", Mouth = "mouth-4", Cloth = Down };
    static readonly Pose darting =
        gliding with { Y = 20, Lean = 26, HeadForward = 0, Nod = 16, Tail = 16, NearArm = (-10, 0), FarArm = (-6, 0), NearFoot = (0, 0, -70), FarFoot = (0, 0, -68), Eyes = "eye-angry", Mouth = "mouth-5", Cloth = Fold };

    public override IEnumerable<Motion> Motions =>
    [
        new Motion("Glide", 1.8f, loops: true).Blink(0.8f).Moving(0, 700, -200).Cycle(phase =>
        {
            float wave = MathF.Sin(phase * MathF.Tau), late = MathF.Sin(phase * MathF.Tau - 0.7f);
            return gliding with { Y = 8 * wave, Lean = 2 + 4 * wave, Nod = 2 * late, Tail = 6 * late, NearArm = (40 + 8 * late, 0), FarArm = (-44 - 8 * late, 0), NearFoot = (0, 0, -40 + 10 * late), FarFoot = (0, 0, -24 + 10 * late) };
        }),

        // the wings beat down fast, and come up more slowly
        new Motion("Flap", 0.42f).WithSnappiness(3).Moving(0, 600, 1200).Moving(0.3f, 700, -100).Call(0, "Sound", "PaperBird_Flap").Call(0, "SpawnFX", "DoubleJump")
            .At(0, gliding with { Y = -16, Lean = -8, NearArm = (10, 0), FarArm = (-10, 0), Eyes = "eye-closed" })
            .At(0.045f, beating with { NearArm = (30, 0), FarArm = (0, 0) }).At(0.09f, beating).At(0.2f, beating with { Y = 40, NearArm = (-26, 0), FarArm = (54, 0) })
            .At(0.21f, gliding with { Y = 34, Lean = -16, NearArm = (80, 0), FarArm = (-84, 0), Eyes = "eye-hurt", Mouth = "mouth-4" }).At(0.42f, gliding),

        // she pecks, and her wings snap shut like a fan
        new Motion("Peck", 0.44f).WithSnappiness(3.4f).Moving(0, 1400, 1).Call(0, "Sound", "PaperBird_Peck").Call(0.06f, "AttackColOn")
            .Call(0.24f, "AttackColOff").Call(0.08f, "SpawnFX", HeroEffects.Blow)
            .At(0, gliding with { X = -30, Lean = -14, HeadForward = -40, Nod = -20, NearArm = (20, 0), FarArm = (-20, 0), Cloth = Fold, Eyes = "eye-angry" })
            .At(0.07f, darting with { X = 60 })
            .At(0.22f, darting with { X = 40, Mouth = "mouth-1" })
            .At(0.3f, gliding with { NearArm = (70, 0), FarArm = (-70, 0) })
            .At(0.44f, gliding),

        new Motion("TransformIn", 0.36f).WithSnappiness(3).Moving(0, 600, 900)
            .At(0, darting with { Y = 170, Small = 0.3f, Turn = -180 })
            .At(0.12f, beating with { Y = 90, Turn = 0 })
            .At(0.2f, beating with { NearArm = (-26, 0), FarArm = (54, 0) })
            .At(0.21f, gliding with { NearArm = (80, 0), FarArm = (-84, 0), Eyes = "eye-happy" })
            .At(0.36f, gliding with { Eyes = "eye-happy" }),

        new Motion("TransformOut", 0.3f).WithSnappiness(3).Moving(0, 100, -300)
            .At(0, gliding with { Eyes = "eye-closed", Sign = AlmostBurntOut })
            .At(0.14f, darting with { Lean = -40, Nod = -20, Eyes = "eye-closed", Mouth = "mouth-1", Sign = AlmostBurntOut })
            .At(0.3f, darting with { Lean = -70, Small = 0.3f, Turn = 180, Eyes = "eye-closed", Mouth = "mouth-1", Sign = AlmostBurntOut }),

        new Motion("Death", 0.4f).WithSnappiness(3).At(0, beating with { Sign = AlmostBurntOut })
            .At(0.4f, darting with { Lean = 60, Eyes = "eye-closed", Mouth = "mouth-3", Sign = AlmostBurntOut }),
    ];

    public override void AddStates(FormAnimator show)
    {
        var glide = show.State("Glide");
        show.State("Flap").To(glide.name).AtEnd();
        show.AttackState("Peck").To(glide.name).AtEnd();
    }
}
