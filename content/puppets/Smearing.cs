namespace Brondelix.Content.Puppets;

/// Adds the smears of fast motions to a skeleton and its clips. Each character has its own drawings of smears, in its folder "smears":
/// two for each shape, one at full strength and one that is already fading.
public static class Smearing
{
    /// The bone that an attack collider follows. Its scale is the width and height of the blow, in units of the game.
    public const string BlowBone = "Blow";

    const string BackSlot = "smear", FrontSlot = "smear-front", InnerSuffix = "-turn", FadingSuffix = "-fading";
    const float FadeTime = 0.07f;                       // seconds
    const float RestHeight = 260;                       // drawing units: height of `BlowBone` in motions without a blow
    const float DrawnSize = 320, StreakHeight = 140;    // drawing units: size of the drawings; height of a streak

    public static void Prepare(Skeleton skeleton, string folder, IEnumerable<SmearShape> shapes)
    {
        skeleton.AddBone(BlowBone, "root", y: RestHeight);
        foreach (var (slot, order) in new[] { (BackSlot, -10), (FrontSlot, 100) })
        {
            skeleton.AddBone(slot, "root");
            skeleton.AddBone(slot + InnerSuffix, slot);
            skeleton.AddSlot(slot, slot + InnerSuffix, order);
        }
        foreach (var shape in shapes)
            foreach (string drawing in new[] { NameOf(shape), NameOf(shape) + FadingSuffix })
            {
                string art = $"{folder}/smears/{drawing}";
                var cutout = Cutout.Of(art);
                skeleton.AddDrawing(SlotOf(shape), art, cutout.Size, cutout.Pivot, drawing).area = cutout.Area;
            }
        skeleton.FindSlot(BackSlot).attachmentName = skeleton.FindSlot(FrontSlot).attachmentName = "";
    }

    static string NameOf(SmearShape shape) => shape.ToString().ToLowerInvariant();

    // a ring goes round the body, so it is in front; other smears would only hide the pose there
    static string SlotOf(SmearShape shape) => shape == SmearShape.Ring ? FrontSlot : BackSlot;

    public static void Write(Motion motion, SkeletonClip clip, float unit)
    {
        if (motion.HitBox is { } reach)
            clip.Move(BlowBone, new PointKey(0, reach.Min + reach.Size / 2 - new Vector2(0, RestHeight), Ease.Hold))
                .Scale(BlowBone, new PointKey(0, reach.Size * unit, Ease.Hold));
        foreach (var inSlot in motion.Smears.GroupBy(each => SlotOf(each.smear.Shape))) Write(clip, inSlot.Key, [.. inSlot.OrderBy(each => each.time)]);
    }

    static void Write(SkeletonClip clip, string slot, (float time, Smear smear)[] smears)
    {
        List<NameKey> shown = smears[0].time > 0 ? [new(0, "")] : [];
        List<PointKey> places = [], sizes = [];
        List<Key> tilts = [], turns = [];
        for (int i = 0; i < smears.Length; i++)
        {
            var (start, smear) = smears[i];
            float next = i + 1 < smears.Length ? smears[i + 1].time : float.MaxValue, end = MathF.Min(start + smear.Duration, next - 0.001f);
            shown.Add(new(start, NameOf(smear.Shape)));
            if (end < clip.length) shown.AddRange([new(end - FadeTime, NameOf(smear.Shape) + FadingSuffix), new(end, "")]);

            var size = new Vector2(smear.Width / DrawnSize, smear.Height / (smear.Shape == SmearShape.Streak ? StreakHeight : DrawnSize));
            var (from, to, turn) = Life(smear);
            places.Add(new(start, new(smear.X, smear.Y), Ease.Hold));
            tilts.Add(new(start, smear.Tilt, Ease.Hold));
            sizes.AddRange([new(start, size * from, Ease.Linear), new(start + (end - start) * 0.3f, size, Ease.Linear), new(end, size * to, Ease.Hold)]);
            turns.AddRange([new(start, turn * 0.4f, Ease.Linear), new(end, -turn * 0.6f, Ease.Hold)]);
        }
        clip.Show(slot, [.. shown]).Move(slot, [.. places]).Scale(slot, [.. sizes]).Turn(slot, [.. tilts]).Turn(slot + InnerSuffix, [.. turns]);
    }

    /// The size of a smear at its start and at its end, and the degrees by which it turns meanwhile.
    static (float from, float to, float turn) Life(Smear smear) => smear.Shape switch
    {
        SmearShape.Arc => (0.94f, 1.06f, 50),
        SmearShape.Ring => (0.85f, 1.1f, 1300 * smear.Duration),
        SmearShape.Star => (0.55f, 1.15f, 0),
        _ => (0.8f, 1.12f, 0),
    };
}
