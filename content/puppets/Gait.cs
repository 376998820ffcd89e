namespace Brondelix.Content.Puppets;

/// How feet carry a puppet: a planted foot goes back exactly as fast as the puppet goes forward, a lifted foot swings ahead in an arc.
/// <param name="StepLength">How far a planted foot travels, in drawing units.</param>
/// <param name="Ground">The share of the cycle for which a foot is planted; below 0.5 both are in the air at times.</param>
/// <param name="Lift">The highest point of the swing.</param>
/// <param name="ToeOff">Degrees by which the heel is up when the foot leaves the ground.</param>
/// <param name="HeelDown">Degrees by which the toes are up when the foot comes down. Below 0 the heel never comes down: the puppet goes on tiptoe.</param>
/// <param name="ForwardShift">How far both feet are shifted forward, in drawing units. At 0, they step as far ahead of the hips as behind them.</param>
public record Gait(float StepLength, float Ground, float Lift, float ToeOff, float HeelDown, float ForwardShift = 0)
{
    /// How far a whole cycle carries the puppet, in drawing units.
    public float Stride => StepLength / Ground;

    /// -1 while a foot carries the weight, 1 between two steps.
    public float Bounce(float phase) => -MathF.Cos((phase - Ground / 2) * 2 * MathF.Tau);

    /// Returns where a foot is at a phase. At phase 0 it comes down in front.
    public Foot At(float phase)
    {
        phase -= MathF.Floor(phase);
        float front = ForwardShift + StepLength / 2, level = MathF.Min(HeelDown, 0);
        if (phase < Ground)
        {
            float planted = phase / Ground;
            float pitch = planted < 0.2f ? Blend(HeelDown, level, planted / 0.2f) : Blend(level, -ToeOff, Ease((planted - 0.55f) / 0.45f));
            return new(front - StepLength * planted, 0, pitch);
        }
        float air = (phase - Ground) / (1 - Ground);
        // a lifted foot starts and ends its swing at the speed of a planted foot, so that it doesn't jerk
        float slope = -Stride * (1 - Ground), back = front - StepLength;
        float t2 = air * air, t3 = t2 * air;
        float x = back * (2 * t3 - 3 * t2 + 1) + front * (3 * t2 - 2 * t3) + slope * (t3 - 2 * t2 + air) + slope * (t3 - t2);
        float lift = Lift * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(air, 0.8f))), 1.2f);
        float turn = air < 0.35f ? -ToeOff * (1 + 0.35f * MathF.Sin(air / 0.35f * MathF.PI)) : Blend(-ToeOff, HeelDown, Ease((air - 0.35f) / 0.6f));
        return new(x, lift, turn);
    }

    /// A cycle of steps under a body. The body bobs by `bob` units, and the arms swing against the legs by `arms` degrees.
    public Motion MakeCycle(string name, float seconds, Pose body, float bob, float arms, Func<Pose, float, Pose> style = null) =>
        new Motion(name, seconds, loops: true).Striding(Stride / seconds).Cycle(phase =>
        {
            float swing = MathF.Cos(phase * MathF.Tau), bounce = Bounce(phase);
            var pose = body with
            {
                Y = body.Y + bob * bounce,
                Stretch = body.Stretch + bob * 0.003f * bounce,
                Twist = -swing,
                Sway = swing,
                NearArm = body.NearArm with { Swing = body.NearArm.Swing - arms * swing },
                FarArm = body.FarArm with { Swing = body.FarArm.Swing + arms * swing },
                NearFoot = At(phase),
                FarFoot = At(phase + 0.5f),
            };
            return style == null ? pose : style(pose, phase);
        });

    static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
