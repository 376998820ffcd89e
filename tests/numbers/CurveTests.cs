/// <summary>
/// Checks curves and colour gradients at their keys, between them and beyond both ends, where the
/// nearest key's value holds.
/// </summary>
public class CurveTests
{
    [Theory]
    [InlineData(-5, 0)]
    [InlineData(0, 0)]
    [InlineData(0.5, 0.5)]
    [InlineData(0.25, 0.15625)]      // flat at both ends: 3t² - 2t³
    [InlineData(1, 1)]
    [InlineData(1.5, 2)]             // a straight line to 3
    [InlineData(2.5, 3)]             // a step: keeps its value until the next key
    [InlineData(3, 7)]
    [InlineData(99, 7)]
    [InlineData(float.NaN, 0)]
    public void AValueLiesBetweenItsKeysAndIsHeldOutside(float time, float value)
    {
        // The last key is given first, so the curve must sort them. Slopes of 2 on both sides make
        // 1 to 2 a straight line, and the infinite slope into the key at 3 makes the step.
        var curve = new Curve(new(3, 7, float.PositiveInfinity), new(0, 0), new(1, 1, 0, 2), new(2, 3, 2));
        Assert.Equal(value, curve.At(time), 5);
    }

    [Fact]
    public void KeysCanBeReadAndCopied()
    {
        var curve = Curve.Through(new(0, 0), new(1, 2), new(2, 0));
        var copy = new Curve([.. curve.Keys]);
        curve.Add(new(1, 5));
        // Adding at time 1, which already has a key, replaces it: the count stays 3, and the copy
        // still gives 2.
        Assert.Equal((3, 5, 2), (curve.Count, curve.At(1), copy.At(1)));
        Assert.Equal(0, new Curve().At(1));
        Assert.Equal(5, Curve.Line(0, 0, 10, 10).At(5), 5);
    }

    [Fact]
    public void AGradientBlendsItsStops()
    {
        var gradient = new Gradient(new ColorStop(1, Color.Clear), new ColorStop(0.5f, Color.White));
        Assert.Equal((Color.White, Color.White, Color.Clear), (gradient.At(-1), gradient.At(0.5f), gradient.At(2)));
        // 0.75 is halfway between the stops at 0.5 and 1, so alpha is halfway from 1 to 0.
        Assert.Equal(0.5f, gradient.At(0.75f).A, 5);
    }
}
