namespace Tavik.Helpers;

/// Small arithmetic: conditions, signs, the smallest and the largest.
public static class TavikMath
{
    public enum FloatConditionType { Superior = 0, SuperiorOrEquals = 1, Equals = 2, Inferior = 3, InferiorEquals = 4 }
    public enum Coordinate { x = 0, y = 1, z = 2 }

    public struct Half2
    {
        public Half x, y;
    }

    public static bool CompareValues(float val1, float val2, FloatConditionType operation) => operation switch
    {
        FloatConditionType.Superior => val1 > val2,
        FloatConditionType.SuperiorOrEquals => val1 >= val2,
        FloatConditionType.Equals => val1 == val2,
        FloatConditionType.Inferior => val1 < val2,
        FloatConditionType.InferiorEquals => val1 <= val2,
        _ => false,
    };

    /// -1 for an empty list.
    public static int GetMinIndex(List<float> listToCheck)
    {
        int best = -1;
        float min = float.MaxValue;
        for (int i = 0; listToCheck is not null && i < listToCheck.Count; i++)
            if (listToCheck[i] < min) (min, best) = (listToCheck[i], i);
        return best;
    }

    public static int GetMaxIndex(List<float> listToCheck)
    {
        int best = -1;
        float max = float.MinValue;
        for (int i = 0; listToCheck is not null && i < listToCheck.Count; i++)
            if (listToCheck[i] > max) (max, best) = (listToCheck[i], i);
        return best;
    }

    // Returns the first value with the sign of the second; 0 counts as positive.
    public static float SetSign(float value, float sign) => MathF.Abs(value) * Sign(sign);
    public static float SetSign(float value, int sign) => SetSign(value, (float)sign);
    public static int SetSign(int value, int sign) => (int)SetSign((float)value, sign);
    public static float SetSignRef(ref float value, float sign) => value = SetSign(value, sign);
    public static float SetSignRef(ref float value, int sign) => value = SetSign(value, sign);
    public static int SetSignRef(ref int value, int sign) => value = SetSign(value, sign);
    public static Vector3 SetSign(Vector3 value, int sign) => new(SetSign(value.X, sign), SetSign(value.Y, sign), SetSign(value.Z, sign));

    /// 0 for an empty list.
    public static int GetIndexOfClosestValue(float valueToCompare, List<float> list)
    {
        int best = 0;
        for (int i = 1; i < list.Count; i++)
            if (MathF.Abs(list[i] - valueToCompare) < MathF.Abs(list[best] - valueToCompare)) best = i;
        return best;
    }

    public static int GetIndexOfClosestValue(int valueToCompare, List<int> list)
    {
        int best = 0;
        for (int i = 1; i < list.Count; i++)
            if (Math.Abs((long)list[i] - valueToCompare) < Math.Abs((long)list[best] - valueToCompare)) best = i;
        return best;
    }

    /// 0 for an empty list.
    public static int GetMinCoordinateIndex(Coordinate coordinate, List<Vector3> values)
    {
        int best = 0;
        for (int i = 1; i < values.Count; i++)
            if (CoordinateOf(values[i], coordinate) < CoordinateOf(values[best], coordinate)) best = i;
        return best;
    }

    public static int GetMaxCoordinateIndex(Coordinate coordinate, List<Vector3> values)
    {
        int best = 0;
        for (int i = 1; i < values.Count; i++)
            if (CoordinateOf(values[i], coordinate) > CoordinateOf(values[best], coordinate)) best = i;
        return best;
    }

    static float CoordinateOf(Vector3 v, Coordinate coordinate) => coordinate is >= Coordinate.x and <= Coordinate.z ? v[(int)coordinate] : 0;

    public static Vector3 Multiply(Vector3 a, Vector3 b) => a * b;
    public static Vector2 Multiply(Vector2 a, Vector2 b) => a * b;

    public static Half2[] ToHalf2Array(Vector3[] v3Array) => Array.ConvertAll(v3Array, static v => new Half2 { x = new(v.X), y = new(v.Y) });
    public static Half2[] ToHalf2Array(Vector2[] v2Array) => Array.ConvertAll(v2Array, static v => new Half2 { x = new(v.X), y = new(v.Y) });

    /// Returns a random number from a normal distribution: most lie near the mean.
    public static float RandomGaussian(float mean, float standardDeviation)
    {
        double u1 = Dice.Shared.Double(), u2 = Dice.Shared.Double();        // below 1, so the logarithm is finite
        return (float)(Math.Sqrt(-2 * Math.Log(1 - u1)) * Math.Sin(2 * Math.PI * (1 - u2))) * standardDeviation + mean;
    }
}
