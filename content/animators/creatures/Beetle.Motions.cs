namespace Brondelix.Content.Puppets;

public partial class Beetle
{
    static readonly Pose stand = new()
    {
        Y = -4,
        Lean = 6,
        Nod = 4,
        Near = (-14, 18),
        Far = (16, 12),
        NearFoot = (-30, 0),
        FarFoot = (40, 0),
    };

    static readonly Gait walk = new(Step: 56, Ground: 0.58f, Lift: 22, ToeOff: 26, HeelDown: 14);

    public override IEnumerable<Motion> Motions =>
    [
        new Motion("Idle", 2, loops: true).Blink(1.2f)
            .At(0, stand)
            .At(1, stand with { Y = -9, Lean = 9, Stretch = -0.04f, Nod = 9, Near = (-18, 24), Far = (18, 18) }),

        // hands hanging, head ahead of the feet
        walk.Carry("Walk", 0.7f, stand with { Y = -7, Lean = 12, Near = (-6, 14), Far = (10, 10) }, bob: 5, arms: 22, (pose, phase) => pose with
        {
            Lean = 12 + 4 * MathF.Sin(phase * MathF.Tau),
            Nod = 10 - 5 * walk.Bounce(phase - 0.15f),
            NearFoot = pose.NearFoot with { X = pose.NearFoot.X - 22 },
            FarFoot = pose.FarFoot with { X = pose.FarFoot.X + 26 },
        }),

        // rears up so that everybody sees it coming, then rams
        new Motion("Attack", 1.1f).Quick(1.6f).Moving(0, 0, 0).Moving(0.56f, 0, 0).Moving(0.62f, 1500, 0).Moving(0.84f, 0, 0)
            .At(0, stand)
            .At(0.22f, stand with { X = -14, Y = 6, Lean = -16, Stretch = 0.08f, Nod = -20, Near = (60, 40), Far = (90, 20), Eyes = "eye-angry", Mouth = "mouth-2" })
            .At(0.5f, stand with { X = -22, Y = -12, Lean = -24, Stretch = -0.06f, Nod = -10, Near = (80, 50), Far = (110, 20), Open = 0.3f, FarFoot = (50, 22, 20), Eyes = "eye-angry", Mouth = "mouth-2" })
            .At(0.6f, stand with { X = 40, Y = -4, Lean = 54, Stretch = 0.12f, Nod = 30, Near = (-70, -10), Far = (-50, -10), NearFoot = (-70, 0, -50), FarFoot = (70, 0), Open = 1, Eyes = "eye-hurt", Mouth = "mouth-3" })
            .At(0.78f, stand with { X = 40, Y = -8, Lean = 50, Stretch = 0.04f, Nod = 30, Near = (-60, 0), Far = (-40, 0), NearFoot = (-70, 0, -50), FarFoot = (70, 0), Open = 0.8f, Eyes = "eye-hurt", Mouth = "mouth-3" })
            .At(1.1f, stand with { Nod = 10 }),

        new Motion("Hit", 0.46f).Quick(2.2f)
            .At(0, stand with { X = -8, Lean = -12, Stretch = -0.12f, HeadStretch = -0.08f, Nod = -30, Near = (50, 20), Far = (80, 10), Open = 0.3f, Eyes = "eye-hurt", Mouth = "mouth-3" })
            .At(0.1f, stand with { X = -20, Y = -4, Lean = -24, Stretch = 0.06f, Nod = -40, Near = (80, 10), Far = (110, 0), Open = 0.5f, FarFoot = (50, 26, 24), Eyes = "eye-hurt", Mouth = "mouth-3" })
            .At(0.3f, stand with { X = 4, Y = -14, Lean = 20, Stretch = -0.05f, Nod = 20, Eyes = "eye-angry", Mouth = "mouth-4" })
            .At(0.46f, stand with { Eyes = "eye-angry" }),

        .. Wounds,
    ];
}
