namespace Brondelix.Content.Puppets;

/// The Centipede has lost his boots. He sits behind a roof, and one of his hundred feet comes down from above: Grip lifts it, PlantX says where.
public partial class BarefootCentipede : HedgeCentipede
{
    const float Large = 4, Knee = 66 * Large;            // times his other feet; drawing units from one joint to the next
    const int Joints99 = 11;

    public BarefootCentipede()
    {
        var sole = Add("big-foot", Find(Figure), default, Read("big-toes").Pivot);
        Draw("big-toes", sole, sole.Origin, 0, 60);
        var blister = Hinge("bald-glow", sole, new(110 * Large, 60 * Large), 61, _ => 0, "blister");
        Joint[] shins = [.. Enumerable.Range(0, Joints99).Select(i =>
        {
            string drawing = i == 0 ? "big-shin" : "big-thigh";
            var shin = Add($"big-shin-{i}", Find(Figure), default, Read(drawing).Pivot);
            Draw(drawing, shin, shin.Origin, 0, 59 - i * 0.1f, shin.Name);
            return shin;
        })];
        Rule(pose =>
        {
            (sole.Spot, sole.Turn) = (new(pose.PlantX, pose.Grip + 100 * Large), 0);
            (blister.Spot, blister.Scale) = (sole.Point(blister.Setup), new Vector2(1 + 0.15f * pose.Wave(2)));
            for (int i = 0; i < shins.Length; i++) (shins[i].Spot, shins[i].Turn) = (sole.Spot + new Vector2(0, (i + 1.1f) * Knee), 6 * pose.Wave(1, i * 0.2f));
        });
        MarkBone("SpawnFX", Head, new(375, 440));
        MarkBone("SpawnEnemy", Find(Figure), new(0, -260));
    }

    protected override string Shoe(int number) => "toes";

    public override string Shown(Part part, Pose pose) => part.Name switch
    {
        "blister" => pose.BothHands > 0.5f ? "bald-glow" : null,
        _ when part.Name.StartsWith("big-") && pose is { PlantX: 0, Grip: 0 } => null,      // motions that he had before know nothing of it
        _ => base.Shown(part, pose),
    };

    public override float Room => 4000;
    public override string[] Carries => [.. base.Carries, "big-foot", "SpawnFX", "SpawnEnemy"];
}
