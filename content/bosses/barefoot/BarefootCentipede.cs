namespace Brondelix.Content.Puppets;

/// The Centipede has lost his boots. He sits behind a roof, and one of his hundred feet comes down from above.
/// In a pose, `Grip` lifts this foot, `PlantX` moves it sideways, and `Billow` makes it throb.
public partial class BarefootCentipede : HedgeCentipede
{
    const float Large = 4, ShinLength = 66 * Large;      // times the size of his other feet; drawing units from one joint to the next
    const int ShinCount = 11;

    public BarefootCentipede()
    {
        var sole = Add("big-foot", Find(WholeFigureBone), default, CutoutOf("big-toes").Pivot);
        AddPart("big-toes", sole, sole.Origin, 0, 60);
        foreach (var (i, at) in new Vector2[] { new(124, 72), new(106, 57), new(88, 48) }.Index())
        {
            var toe = Hinge("big-toe", sole, at * Large, 60.3f - 0.1f * i, pose => 12 + (10 + 34 * pose.Billow) * pose.Wave(2, 0.2f * i), $"big-toe-{i}");
            AddRule(_ => toe.Scale = new(1 - 0.16f * i));
        }

        var sore = Hinge("big-sore", sole, new(72 * Large, 62 * Large), 48, _ => 0);
        AddRule(pose => sore.Scale = new Vector2(1 + 0.07f * pose.Wave(3)));
        var blister = Hinge("bald-glow", sole, new(110 * Large, 60 * Large), 61, _ => 0, "blister");
        Joint[] shins = [.. Enumerable.Range(0, ShinCount).Select(i =>
        {
            string drawing = i == 0 ? "big-shin" : "big-thigh";
            var shin = Add($"big-shin-{i}", Find(WholeFigureBone), default, CutoutOf(drawing).Pivot);
            AddPart(drawing, shin, shin.Origin, 0, 59 - i * 0.1f, shin.Name);
            return shin;
        })];
        AddRule(pose =>
        {
            (sole.Spot, sole.Turn) = (new(pose.PlantX, pose.Grip + 100 * Large), 0);
            (blister.Spot, blister.Scale) = (sole.Point(blister.PlaceAtRest), new Vector2(1 + 0.15f * pose.Wave(2)));
            for (int i = 0; i < shins.Length; i++) (shins[i].Spot, shins[i].Turn) = (sole.Spot + new Vector2(0, (i + 1.1f) * ShinLength), 6 * pose.Wave(1, i * 0.2f));
        });
        MarkBone("SpawnFX", Head, new(375, 440));
        MarkBone("SpawnEnemy", Find(WholeFigureBone), new(0, -260));
    }

    protected override string Shoe(int number) => "toes";

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "blister" => pose.BothHands > 0.5f ? "bald-glow" : null,
        "big-sore" => pose.Billow > 0.5f ? part.Name : null,
        _ when part.Name.StartsWith("big-") && pose is { PlantX: 0, Grip: 0 } => null,      // older motions, in which neither value is set, don't show the large foot
        _ => base.DrawingOf(part, pose),
    };

    public override float SpaceNeeded => 4000;
    public override string[] AttachmentBones => [.. base.AttachmentBones, "big-foot", "SpawnFX", "SpawnEnemy"];
}
