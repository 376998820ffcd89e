/// <summary>
/// Checks the random numbers by drawing many and looking at their range, spread and repeatability,
/// and samples the noise function finely along a line. Fixed seeds make the statistical limits give
/// the same outcome on every run.
/// </summary>
public class DiceTests
{
    [Theory]
    [InlineData(2, 5)]
    [InlineData(5, 2)]
    public void WholeNumbersExcludeTheUpperEndAndAreEquallyLikely(int from, int to)
    {
        var dice = new Dice(7);
        var counts = new int[10];
        for (int i = 0; i < 30_000; i++) counts[dice.Int(from, to)]++;
        // Both orders of the bounds must give 2, 3 and 4, about 10,000 times each; chance alone
        // strays by about 80.
        Assert.All(counts[2..5], count => Assert.InRange(count, 9_700, 10_300));
        Assert.Equal(30_000, counts[2..5].Sum());
        // An empty range gives its bound instead of failing.
        Assert.Equal(4, dice.Int(4, 4));
        // The width of this range does not fit in an int, so plain int subtraction would overflow.
        Assert.InRange(dice.Int(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1);
    }

    [Fact]
    public void FloatsFillTheirRangeAndSharesStayBelowOne()
    {
        var dice = new Dice(7);
        // The bounds are reversed here too; the mean of -1 to 3 is 1.
        var floats = Enumerable.Range(0, 10_000).Select(_ => dice.Float(3, -1)).ToArray();
        Assert.InRange(floats.Min(), -1, -0.99f);
        Assert.InRange(floats.Max(), 2.99f, 3);
        Assert.InRange(floats.Average(), 0.95f, 1.05f);
        Assert.All(Enumerable.Range(0, 10_000), _ => Assert.InRange(dice.Double(), 0, Math.BitDecrement(1)));
    }

    [Fact]
    public void TheSameSeedOrStateGivesTheSameDraws()
    {
        Dice one = new(3), same = new(3), other = new(4);
        int[] Draw(Dice dice) => Enumerable.Range(0, 8).Select(_ => dice.Int(0, 1000)).ToArray();
        var first = Draw(one);
        Assert.Equal(first, Draw(same));
        Assert.NotEqual(first, Draw(other));
        // The state is taken after eight draws, so setting it back must replay the next eight, not
        // the first.
        ulong state = one.State;
        var next = Draw(one);
        one.State = state;
        Assert.Equal(next, Draw(one));
        Assert.NotEqual(Draw(new()), Draw(new()));
    }

    [Fact]
    public void NoiseIsSmoothAndStaysWithinAboutOne()
    {
        float least = 0, most = 0, steepest = 0;
        for (float x = -500; x < 500; x += 0.01f)
        {
            float value = Noise.At(x);
            (least, most) = (Math.Min(least, value), Math.Max(most, value));
            // A change of at most 0.05 over 0.01 rules out jumps, and the lower limit of 0.01
            // rules out noise that is nearly flat.
            steepest = Math.Max(steepest, MathF.Abs(Noise.At(x + 0.01f) - value));
        }
        Assert.InRange(least, -1.05f, -0.7f);
        Assert.InRange(most, 0.7f, 1.05f);
        Assert.InRange(steepest, 0.01f, 0.05f);
        Assert.Equal(0, Noise.At(3));
    }
}
