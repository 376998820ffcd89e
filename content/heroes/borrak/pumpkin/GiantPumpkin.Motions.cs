namespace Brondelix.Content.Puppets;

public sealed partial class GiantPumpkin
{
    const string Open = "arm-open";
    const float RollTime = 0.9f;                                // seconds for one turn at the clip's own pace

    static Pose Stand => new() { NearArm = (-13, 0), FarArm = (40, 0) };

    static readonly Pose rolled = new() { Cloth = Closed, Tail = 1, Eyes = "eye-angry", Mouth = "mouth-2" };

    public override IEnumerable<Motion> Motions =>
    [
        new Motion("Idle", 1.6f, loops: true).Blink(1.1f).At(0, Stand).At(0.8f, Stand with { Squash = 0.03f, NearArm = (-18, 0), FarArm = (46, 0) }),

        // each turn moves him on by his own circumference, so he never seems to slip
        new Motion("Roll", RollTime, loops: true).WithSnappiness(0).Striding(MathF.Tau * 255 / RollTime)
            .Cycle(phase => rolled with { Y = 74 * MathF.Pow(MathF.Max(0, -MathF.Cos(phase * MathF.Tau)), 3), Spin = 360 * phase }),
        new Motion("Air", 0.7f, loops: true).WithSnappiness(0).Moving(0, 500, 0).Cycle(phase => rolled with { Y = 20, Spin = 360 * phase, Eyes = "eye-happy" }),

        // squashed flat against a wall, then off it again
        new Motion("Bounce", 0.3f).WithSnappiness(4).Call(0, "Sound", Sounding.Transformations.PumpkinBounces).Call(0, "ShakeCamera", "1")
            .At(0, rolled with { X = 20, Squash = -0.15f, Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(0.05f, rolled with { Squash = -0.15f, Eyes = "eye-closed", Mouth = "mouth-3" })
            .At(0.12f, rolled with { Y = 10, Squash = 0.07f, Spin = -60, Eyes = "eye-open", Mouth = "mouth-2" })
            .At(0.3f, rolled with { Spin = -180, Eyes = "eye-happy" }),

        new Motion("TransformIn", 0.4f).WithSnappiness(3).Call(0, "Sound", Sounding.Transformations.PumpkinAppears).Call(0, "ShakeCamera", "1")
            .At(0, Stand with { Squash = 0.3f, NearArm = (60, 0), FarArm = (-20, 0), Eyes = "eye-closed" })
            .At(0.1f,
                Stand.Raised(40) with { Squash = -0.16f, NearArm = (-131, 0), FarArm = (124, 0), NearHand = Open, FarHand = Open, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.26f, Stand with { Squash = 0.1f, NearArm = (-110, 0), FarArm = (110, 0), NearHand = Open, FarHand = Open, Eyes = "eye-happy", Mouth = "mouth-2" })
            .At(0.4f, Stand with { Eyes = "eye-angry", Mouth = "mouth-2" }),

        new Motion("TransformOut", 0.4f).WithSnappiness(3).Call(0, "Sound", Sounding.Transformations.HeroTurnsBack).Cycle(phase =>
            Stand with { X = 7 * MathF.Sin(phase * 60), Squash = -0.1f * phase, NearArm = (-53 - 30 * phase, 0), FarArm = (80 + 20 * phase, 0), NearHand = Open, FarHand = Open, Eyes = "eye-hurt", Mouth = "mouth-3", Sign = AlmostBurntOut }),

        new Motion("Death", 0.5f).WithSnappiness(3).At(0, Stand with { Squash = 0.2f, Eyes = "eye-hurt", Mouth = "mouth-3", Sign = AlmostBurntOut })
            .At(0.5f, Stand with { Squash = 0.4f, Eyes = "eye-closed", Mouth = "mouth-3", Sign = AlmostBurntOut }),
    ];

    public override void AddStates(FormAnimator show)
    {
        AnimatorState idle = show.State("Idle"), roll = show.Striding("Roll"), air = show.State("Air");
        idle.To("Roll").When("SpeedX", Compare.Above, 1);
        roll.To("Idle").When("SpeedX", Compare.Below, 0.6f).When("DesiredSpeedX", Compare.Below, 0.1f);
        foreach (var ground in new[] { idle, roll }) ground.To("Air").When("IsGrounded", false);
        air.To("Roll").When("IsGrounded").When("IsJumping", false);
        show.State("Bounce").To("Air").AtEnd();
    }
}
