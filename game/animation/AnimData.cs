/// The baked clips of one skeleton, as stored in their own bundle. There, each frame says only how far its points have moved since
/// the one before: such small numbers reduce the download to two thirds.
public class AnimData : Asset, IStoreHooks
{
    public CustomAnimator.AllAnimatorData data = new();

    public void BeforeStoring()
    {
        foreach (var clip in data.data.Values)
            for (int i = clip.allFramesData.Length - 1; i > 0; i--) Shift(clip.allFramesData[i].vertices, clip.allFramesData[i - 1].vertices, -1);
    }

    public void AfterLoading()
    {
        foreach (var clip in data.data.Values)
            for (int i = 1; i < clip.allFramesData.Length; i++) Shift(clip.allFramesData[i].vertices, clip.allFramesData[i - 1].vertices, 1);
    }

    // Half floats are treated as whole numbers, so that nothing is lost.
    static void Shift(HalfVector2[] points, HalfVector2[] before, int sign)
    {
        for (int i = Math.Min(points.Length, before.Length) - 1; i >= 0; i--)
            (points[i].x, points[i].y) = ((ushort)(points[i].x + sign * before[i].x), (ushort)(points[i].y + sign * before[i].y));
    }
}
