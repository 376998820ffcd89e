namespace Brondelix.Engine;

public enum Pole { Positive, Negative }

/// Which part of a stick's way counts.
public enum AxisRange { Full, Positive, Negative }

/// Ties an element of a device to an action.
public sealed record Binding(int Action, int Element, Pole Pole = Pole.Positive, AxisRange Range = AxisRange.Full)
{
    /// What the element adds to its action.
    internal float Contribution(float level)
    {
        if (Range == AxisRange.Positive) level = Math.Max(level, 0);
        if (Range == AxisRange.Negative) level = Math.Max(-level, 0);
        return Pole == Pole.Negative ? -level : level;
    }
}
