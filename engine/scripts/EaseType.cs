namespace Brondelix.Engine;

/// The curve of an eased action. `In` starts slowly, `Out` ends slowly, `InOut` does both.
public enum EaseType
{
    Linear, Spring, Punch,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InSine, OutSine, InOutSine,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBounce, OutBounce, InOutBounce,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
}

public static class Easing
{
    /// Returns the share of the way covered after this share of the time. Some curves overshoot or pull back first; `Punch` returns to its start.
    public static float At(this EaseType type, float time) => type switch
    {
        EaseType.Linear => time,
        EaseType.Spring => 1 - MathF.Exp(-5 * time) * MathF.Cos(4 * MathF.PI * time) * (1 - time),
        EaseType.Punch => MathF.Exp(-5 * time) * MathF.Sin(6 * MathF.PI * time) * (1 - time),
        _ => ((int)type % 3) switch
        {
            0 => In(type, time),
            1 => 1 - In(type - 1, 1 - time),
            _ => time < 0.5f ? In(type - 2, 2 * time) / 2 : 1 - In(type - 2, 2 - 2 * time) / 2,
        },
    };

    static float In(EaseType type, float time) => type switch
    {
        EaseType.InQuad => time * time,
        EaseType.InCubic => time * time * time,
        EaseType.InQuart => MathF.Pow(time, 4),
        EaseType.InQuint => MathF.Pow(time, 5),
        EaseType.InSine => 1 - MathF.Cos(time * MathF.PI / 2),
        EaseType.InExpo => (MathF.Pow(2, 10 * time) - 1) / 1023,
        EaseType.InCirc => 1 - MathF.Sqrt(1 - time * time),
        EaseType.InBounce => Bounce(time),
        EaseType.InBack => time * time * (2.7f * time - 1.7f),
        _ => time * time * MathF.Cos(5 * MathF.PI * (1 - time)),        // elastic
    };

    // Four hops, each twice as long and four times as high as the one before.
    static float Bounce(float time)
    {
        float rest = 1 - time, length = 8 / 11f, from = -length / 2;
        while (rest > from + length) (from, length) = (from + length, length / 2);
        float fromTop = (2 * (rest - from) - length) / (8 / 11f);
        return length * length / (64 / 121f) - fromTop * fromTop;
    }
}
