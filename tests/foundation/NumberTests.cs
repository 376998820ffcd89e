/// <summary>
/// Checks 16-bit floats, path comparisons and small arithmetic helpers against results worked out
/// by hand. The half tests go from fixed samples to a run through the 65536 bit patterns, then to
/// operators and the packing of two halves into one uint. The path test compares point pairs in
/// both directions around a corner. The last test also draws random numbers, so it compares
/// averages within a tolerance instead of exact values.
/// </summary>
public class NumberTests : GameTest
{
    /// <summary>
    /// One step above 1 is 2^-10 = 0.0009765625, which sets the lowest bit and gives 0x3C01; 1.0004
    /// doesn't reach that step and falls back to 0x3C00.
    /// </summary>
    [Theory]
    [InlineData(1, 0x3C00)]
    [InlineData(-2, 0xC000)]
    [InlineData(65519, 0x7BFF)]                     // rounded toward zero
    [InlineData(65536, 0x7C00)]
    [InlineData(1.0009765625f, 0x3C01)]
    [InlineData(1.0004f, 0x3C00)]
    [InlineData(5.9604645e-8f, 1)]                  // the smallest number above zero that fits into 16 bits
    [InlineData(1e-9f, 0)]
    public void Halves_are_rounded_toward_zero(float single, int bits) => Assert.Equal((ushort)bits, HalfHelper.FloatToHalf(single));

    [Fact]
    public void Every_half_survives_conversion_to_single_and_back()
    {
        // The counter is an int because a ushort would wrap from 65535 to 0 and the loop would
        // never end.
        for (int bits = 0; bits <= ushort.MaxValue; bits++)
        {
            var half = (ushort)bits;
            Assert.Equal((float)BitConverter.UInt16BitsToHalf(half), HalfHelper.HalfToSingle(half));
            // Compares bits, so NaN patterns have to survive the round trip unchanged as well.
            Assert.Equal(half, HalfHelper.FloatToHalf(HalfHelper.HalfToSingle(half)));
        }
    }

    [Fact]
    public void Halves_calculate_and_pack()
    {
        Half a = 3, b = new(0.5f);
        Assert.Equal(3.5f, a + b);
        Assert.Equal((3, 3L, (ushort)3, 3.5, 3.5m), ((int)(a + b), (long)a, (ushort)a, (double)(a + b), (decimal)(a + b)));
        // Zero and its negation count as different here, unlike with float, where 0 == -0 holds.
        Assert.True(b < a && Half.Max(a, b) == a && !(Half.NaN == -Half.NaN) && -new Half(0) != new Half(0));
        uint packed = HalfHelper.Vector2ToHalfVector2(new(1, -2));
        // X lies in the low 16 bits (1 is 0x3C00) and Y in the high ones (-2 is 0xC000).
        Assert.Equal(0xC0003C00, packed);
        Assert.Equal(new(1, -2, 0), HalfHelper.HalfVector2ToVector3(packed));
    }

    [Fact]
    public void Progress_along_a_path()
    {
        Vector2[] path = [new(0, 0), new(10, 0), new(20, 0), new(20, 10)];
        (Vector2 ahead, Vector2 behind)[] pairs =
        [
            (new(12, 1), new(8, 0)), (new(9, 0), new(7, 0)), (new(11, 0), new(9, 0)),
            (new(19, 1.5f), new(18.5f, 1)),         // both before the corner
            (new(21, 0.5f), new(19, 0.5f)),         // one past the corner, one before it
            (new(20, 3), new(21, 1)),
        ];
        foreach (var (ahead, behind) in pairs)
        {
            Assert.True(TavikPath.IsFartherOnPath(path, ahead, behind));
            // The swapped order must give false, or a method that answers true to everything would
            // pass.
            Assert.False(TavikPath.IsFartherOnPath(path, behind, ahead));
        }
        // A path of one point has no segment to progress along, so the answer is false.
        Assert.False(TavikPath.IsFartherOnPath([new(1, 1)], new(2, 2), new(0, 0)));
        // The nearest corner to (8, 0) is path[1], yet it is the point after, because the segment
        // decides and not the distance.
        Assert.Equal((path[0], path[1]), (TavikPath.ClosestPointBehind(path, new(8, 0)), TavikPath.ClosestPointAfter(path, new(8, 0))));
        Assert.Equal((path[1], path[2]), (TavikPath.ClosestPointBehind(path, new(12, 0)), TavikPath.ClosestPointAfter(path, new(12, 0))));
    }

    [Fact]
    public void Small_arithmetic()
    {
        // A sign of 0 counts as positive.
        Assert.Equal((5f, -5f, 5f), (TavikMath.SetSign(-5f, 1), TavikMath.SetSign(5f, -0.5f), TavikMath.SetSign(5f, 0)));
        Assert.True(TavikMath.CompareValues(3, 3, TavikMath.FloatConditionType.SuperiorOrEquals));
        Assert.False(TavikMath.CompareValues(3, 3, (TavikMath.FloatConditionType)7));
        // Of equal minima the first index wins, and an empty list gives -1.
        Assert.Equal((1, -1), (TavikMath.GetMinIndex([4, 2, 2]), TavikMath.GetMaxIndex([])));
        Vector2 a = new(0, 0), b = new(0, 3), c = new(3, 3), d = new(3, 0);
        // At 0.5 the weights are 1/8, 3/8, 3/8 and 1/8, so X = 3 * 3/8 + 3 * 1/8 = 1.5 and Y = 2 *
        // 3 * 3/8 = 2.25.
        Assert.Equal((a, new(1.5f, 2.25f), d), (Bezier2D.Point(a, b, c, d, 0), Bezier2D.Point(a, b, c, d, 0.5f), Bezier2D.Point(a, b, c, d, 1)));

        float sum = 0, squares = 0;
        for (int i = 0; i < 20000; i++)
        {
            float draw = TavikMath.RandomGaussian(10, 2);
            sum += draw;
            squares += (draw - 10) * (draw - 10);
        }
        // With 20000 draws the mean strays by about 2 / sqrt(20000) = 0.014, so a tolerance of 0.1
        // makes a chance failure practically impossible.
        Assert.Equal(10, sum / 20000, 0.1);
        Assert.Equal(2, MathF.Sqrt(squares / 20000), 0.1);
    }
}
