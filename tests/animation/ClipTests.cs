/// <summary>
/// Samples single tracks at chosen times, without a scene or a player, to fix the shape of the
/// curve between keys. The tests cover smooth keys, the seam of a loop and the named eases.
/// </summary>
public class ClipTests : GameTest
{
    /// <summary>
    /// Reads only the first track and its X, which is where a turn keeps its angle.
    /// </summary>
    static float At(SkeletonClip clip, float time) => clip.tracks[0].At(time, clip.length, clip.loops).X;

    [Fact]
    public void AFlowingLineGoesThroughItsKeysAndNeverBeyondThem()
    {
        var clip = new SkeletonClip("Nod", 1).Turn("head", (0, 0), (0.2f, 10), (0.3f, 40), (1, 38));
        Assert.Equal(10, At(clip, 0.2f), 3);
        Assert.Equal(40, At(clip, 0.3f), 3);
        // The steep rise to 40 is followed by a slight fall, where a smooth curve could easily
        // overshoot the key.
        for (float time = 0; time <= 1; time += 0.01f) Assert.InRange(At(clip, time), 0, 40);
        // Past its length, a clip that doesn't loop stays at its last key.
        Assert.Equal(38, At(clip, 5));
    }

    [Theory]
    [InlineData(true)]      // the last key repeats the first
    [InlineData(false)]     // the curve leads back to the first key by itself
    public void ALoopHasNoSeam(bool closed)
    {
        var clip = new SkeletonClip("Walk", 1, true);
        if (closed) clip.Turn("leg", (0, 0), (0.25f, 30), (0.75f, -30), (1, 0));
        else clip.Turn("leg", (0, 0), (0.25f, 30), (0.75f, -30));
        float before = At(clip, 0.999f), at = At(clip, 0), after = At(clip, 0.001f);
        // Equal steps into and out of the seam mean equal slopes. The next check rules out a flat
        // curve, which would pass this one too.
        Assert.Equal(at - before, after - at, 2);
        Assert.NotEqual(before, after);
    }

    [Theory]
    [InlineData(Ease.Linear, 5)]
    [InlineData(Ease.In, 2.5)]
    [InlineData(Ease.Out, 7.5)]
    [InlineData(Ease.Hold, 0)]
    public void EasesLeadToTheNextKey(Ease ease, float halfway)
    {
        // Halfway, In gives 10 * 0.5 * 0.5 = 2.5 and Out mirrors it with 7.5, while Hold stays at
        // the first key until the next one comes.
        var clip = new SkeletonClip("Nod", 1).Turn("head", (0, 0, ease), (1, 10));
        Assert.Equal(halfway, At(clip, 0.5f), 3);
    }
}
