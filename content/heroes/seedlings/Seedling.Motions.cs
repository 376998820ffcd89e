namespace Brondelix.Content.Puppets;

public abstract partial class Seedling
{
    const float StepLength = 62;                    // length of a running step in drawing units
    const string Shut = "eye-closed", Hurt = "eye-hurt", Glad = "eye-happy", Oh = "mouth-3", Grin = "mouth-2", Teeth = "mouth-4", Shout = "mouth-5";

    Pose Humming => Stand with { Lean = 0, Nod = -9, NearArm = (60, 0), FarArm = (-58, 0), Eyes = Shut, Mouth = Oh };

    public override IEnumerable<Motion> Motions =>
    [
        new Motion("Idle", 1.5f, loops: true).Blink(0.9f).Moving(0, 60, 0).At(0, Stand)
            .At(0.75f, Stand with { Y = -4, Squash = 0.04f, Nod = Stand.Nod - 5, NearArm = (Stand.NearArm.Swing + 8, 0) }),

        new Motion("IdleWaiting", 2.4f).Moving(0, 60, 0).Blink(1.3f).At(0, Stand).At(0.4f, Stand with { Look = -1, Nod = -6 })
            .At(0.9f, Stand with { Look = -1, LookUp = 1, Nod = -16, Mouth = Oh })
            .At(1.4f, Stand with { Y = 12, Squash = -0.1f, NearArm = (70, 0), FarArm = (-60, 0), Eyes = Glad, Mouth = Grin })
            .At(1.6f, Stand with { Y = -6, Squash = 0.12f }).At(2.4f, Stand),

        // sneaks in two poses a step: a quick lift, then a freeze, as if nobody had moved
        new Motion("Walk", 0.8f, loops: true).WithSnappiness(3).Striding(50 / 0.4f).Cycle(phase =>
        {
            bool far = phase >= 0.5f;
            bool lifts = phase % 0.5f < 0.22f;
            Foot ahead = lifts ? new(18, 18, 26) : new(26, 0), behind = new(-18, lifts ? 0 : 4, -26);
            return Sneaking with { Y = lifts ? 6 : 0, Nod = Sneaking.Nod + (lifts ? 6 : 0), NearFoot = far ? behind : ahead, FarFoot = far ? ahead : behind };
        }),

        // the head bobs with each step
        new Motion("Run", 0.34f, loops: true).WithSnappiness(2).Striding(2 * StepLength / 0.34f).Cycle(phase =>
        {
            var (swing, cross) = MathF.SinCos(phase * MathF.Tau);
            float bob = MathF.Abs(swing);
            return Stand with
            {
                Y = 12 * bob, Lean = 16, Nod = 6 - 14 * bob, NearArm = (-30 - 50 * cross, 0), FarArm = (40 + 50 * cross, 0),
                NearFoot = (24 * cross, 16 * MathF.Max(0, -swing), 40 * cross), FarFoot = (-24 * cross, 16 * MathF.Max(0, swing), -40 * cross),
            };
        }),

        new Motion("Turn", 0.12f).WithSnappiness(4).Flip(0.05f)
            .At(0, Stand with { Look = -1 })
            .At(0.04f, Stand with { Look = -1, Y = 8 })
            .At(0.05f, Stand with { Look = -1, Y = 8 })
            .At(0.12f, Stand),

        new Motion("Jump", 0.5f).WithSnappiness(2).Moving(0, 100, 0).Moving(0.05f, 100, 700).Moving(0.5f, 100, 60)
            .At(0, Stand with { Y = -10, Squash = 0.2f })
            .At(0.08f,
                Stand with { Y = 12, Squash = -0.2f, Nod = -16, NearArm = (80, 0), FarArm = (-70, 0), NearFoot = (0, 10, -30), FarFoot = (0, 14, 20), Eyes = Glad, Mouth = Grin })
            .At(0.5f, Stand with { Y = 8, Squash = -0.05f, NearArm = (60, 0), FarArm = (-50, 0), NearFoot = (-6, 8, -30), FarFoot = (8, 14, 10), Mouth = Grin }),

        new Motion("Fall", 0.36f, loops: true).WithSnappiness(2).Moving(0, 60, -800).Cycle(phase =>
        {
            float flaps = MathF.Sin(phase * MathF.Tau);
            return Stand with { Y = 10, Squash = -0.06f, Nod = 12, NearArm = (90 + 40 * flaps, 0), FarArm = (-80 - 40 * flaps, 0), NearFoot = (-8, 14 + 6 * flaps, -24), FarFoot = (10, 12 - 6 * flaps, 20), Mouth = Oh };
        }),

        new Motion("Landing", 0.28f).WithSnappiness(2).Moving(0, 60, -700).Moving(0.03f, 60, 0)
            .At(0, Stand with { Y = -12, Squash = 0.28f, Nod = 14, NearArm = (60, 0), FarArm = (-40, 0), Eyes = Shut })
            .At(0.12f, Stand with { Y = 6, Squash = -0.08f }).At(0.28f, Stand),

        // head over heels
        new Motion("Dash", 0.4f).WithSnappiness(2).Call(0, "Sound", "PC_Dash_Mini").Moving(0, 900, 0)
            .At(0, Stand with { Y = -8, Squash = 0.12f })
            .At(0.05f, Rolled(20))
            .At(0.3f, Rolled(360))
            .At(0.4f, Stand with { Spin = 360 }),

        // hums with closed eyes
        new Motion("PowerUpOn", 0.22f).WithSnappiness(3).At(0, Stand).At(0.1f, Stand with { Y = -10, Squash = 0.16f, Nod = 12, Eyes = Shut }).At(0.22f, Humming),
        new Motion("PowerUpLoop", 1.2f, loops: true).Moving(0, 0, -120).Cycle(phase =>
        {
            var (sway, rise) = MathF.SinCos(phase * MathF.Tau);
            return Humming with { Y = 6 + 5 * rise, Lean = 8 * sway, Nod = -9 + 8 * sway, NearArm = (60 + 12 * rise, 0), FarArm = (-58 - 12 * rise, 0), Squash = 0.03f * rise };
        }),
        new Motion("PowerUpOff", 0.2f).WithSnappiness(3).At(0, Humming).At(0.2f, Stand),
        new Motion("NoPowerUp", 0.6f).WithSnappiness(2)
            .At(0, Stand)
            .At(0.12f, Stand with { Look = 0.8f, Eyes = Shut, Mouth = Teeth })
            .At(0.26f, Stand with { Look = -1, Eyes = Shut, Mouth = Teeth })
            .At(0.4f, Stand with { Look = 0.6f, Eyes = Shut, Mouth = Teeth })
            .At(0.6f, Stand),

        new Motion("Hit", 0.4f).WithSnappiness(3).Moving(0, -300, 200)
            .At(0, Stand with { X = -10, Lean = -30, Nod = -24, NearArm = (90, 0), FarArm = (-90, 0), NearFoot = (10, 14, 40), Eyes = Hurt, Mouth = Shout })
            .At(0.2f, Stand with { X = -6, Lean = -18, Eyes = Hurt, Mouth = Teeth }).At(0.4f, Stand),
        new Motion("Birth", 0.6f).WithSnappiness(2.4f).Moving(0, 0, -500).Moving(0.25f, 0, 0)
            .At(0, Stand.Raised(150) with { Small = 0.4f, NearArm = (90, 0), FarArm = (-90, 0), Eyes = Glad })
            .At(0.25f, Stand with { Squash = 0.35f, Eyes = Shut })
            .At(0.4f, Stand with { Y = 10, Squash = -0.12f, Eyes = Glad, Mouth = Grin })
            .At(0.6f, Stand),
        new Motion("CallNewPlayer", 0.6f).WithSnappiness(2)
            .At(0, Stand)
            .At(0.14f, Stand with { Y = 16, Squash = -0.12f, Nod = -14, NearArm = (130, 0), FarArm = (-110, 0), Mouth = Shout })
            .At(0.42f, Stand with { Squash = 0.1f, NearArm = (110, 0), Mouth = Grin })
            .At(0.6f, Stand),
        new Motion("Death", 0.7f).WithSnappiness(2).At(0, Stand with { Lean = -20, Eyes = Hurt, Mouth = Shout })
            .At(0.25f, Stand with { Y = -8, Lean = -50, Nod = -50, Eyes = Shut, Mouth = Oh })
            .At(0.7f, Stand with { Y = -16, Lean = -80, Nod = -84, NearFoot = (10, 10, 60), FarFoot = (10, 10, 50), Eyes = Shut, Mouth = Oh }),
    ];

    Pose Rolled(float spin) => Stand with { Y = 70, Spin = spin, Nod = 40, Squash = 0.1f, NearArm = (-60, 0), FarArm = (40, 0), Eyes = Shut, Mouth = Grin };
}
