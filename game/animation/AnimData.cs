/// The baked clips of one skeleton, as they travel in their own bundle. There a frame says only how far its points are from
/// where they were in the one before: such small numbers pack into two thirds of the download.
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

    // Halves are taken for whole numbers, so that nothing is lost.
    static void Shift(HalfVector2[] points, HalfVector2[] before, int sign)
    {
        for (int i = Math.Min(points.Length, before.Length) - 1; i >= 0; i--)
            (points[i].x, points[i].y) = ((ushort)(points[i].x + sign * before[i].x), (ushort)(points[i].y + sign * before[i].y));
    }
}
