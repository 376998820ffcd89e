namespace Brondelix.Engine;

public enum AxisPole { Positive, Negative }

/// Which directions of a stick count.
public enum AxisRange { Full, Positive, Negative }

/// Binds an element of a device, such as a key or a stick, to an action.
public sealed record Binding(int Action, int Element, AxisPole Pole = AxisPole.Positive, AxisRange Range = AxisRange.Full)
{
    /// How much the element adds to its action's value.
    internal float Contribution(float level)
    {
        if (Range == AxisRange.Positive) level = Math.Max(level, 0);
        if (Range == AxisRange.Negative) level = Math.Max(-level, 0);
        return Pole == AxisPole.Negative ? -level : level;
    }
}
