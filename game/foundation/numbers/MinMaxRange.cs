/// A range from which a random number is picked each time.
public class MinMaxRange
{
    public float rangeStart, rangeEnd;

    public MinMaxRange() { }
    public MinMaxRange(float rangeStart, float rangeEnd) => (this.rangeStart, this.rangeEnd) = (rangeStart, rangeEnd);

    /// Both ends included.
    public float GetRandomValue() => Dice.Shared.Float(rangeStart, rangeEnd);
}

/// A range from which a random whole number is picked each time.
public class IntMinMaxRange
{
    public int rangeStart, rangeEnd;

    public IntMinMaxRange() { }
    public IntMinMaxRange(int rangeStart, int rangeEnd) => (this.rangeStart, this.rangeEnd) = (rangeStart, rangeEnd);

    /// `rangeEnd` itself is never picked, unless both ends are the same.
    public int GetRandomValue() => Dice.Shared.Int(rangeStart, rangeEnd);
}

/// The limits of a range in editing tools.
[AttributeUsage(AttributeTargets.Field)]
public class MinMaxRangeAttribute(float minLimit, float maxLimit) : Attribute
{
    public readonly float minLimit = minLimit, maxLimit = maxLimit;
}

[AttributeUsage(AttributeTargets.Field)]
public class IntMinMaxRangeAttribute(int minLimit, int maxLimit) : Attribute
{
    public readonly float minLimit = minLimit, maxLimit = maxLimit;
}
