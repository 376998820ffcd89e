namespace Brondelix.Content.Puppets;

/// A warm-hearted slug in charred leaves, with two matches for feelers. It only wants to hug somebody.
public partial class EmberSlug : Creature
{
    public EmberSlug() : base("slug")
    {
        faceRange = new(18, 10);
        AddBody("torso", height: 60, chest: new(294, 40), order: 20);
        Head = Add("head", Chest, new(394, 145), CutoutOf("neck").Pivot);
        AddPart("neck", Head, Head.Origin, 0, 28);
        AddFace(eyes: new(206, 83), mouth: new(208, 135), order: 40);
        AddRule(pose =>
        {
            Head.Follow();
            (Head.Turn, Head.Scale) = (-pose.Nod, new(1 / (1 + pose.HeadStretch), 1 + pose.HeadStretch));
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        AddMatch("match", new(164, 21), 27, pose => 14 + 0.3f * pose.NearArm.Swing);
        AddMatch("match-far", new(208, 17), 26, pose => -20 + 0.3f * pose.FarArm.Swing);

        // the foot stays flat, and only gets longer and shorter
        var foot = Add("foot", Hips, new(244, 191), CutoutOf("foot").Pivot);
        AddPart("foot", foot, foot.Origin, 0, 29);
        AddRule(pose => (foot.Spot, foot.Turn, foot.Scale) = (foot.PlaceAtRest + new Vector2(pose.X, 0), 0, new(1 + pose.Billow, 1)));

        AddFlame("flame-1", new(174, 27), 18, 16, 1, 0);
        AddFlame("flame-2", new(270, 17), 17, 8, 1.15f, 0.4f);
        AddFlame("flame-1", new(90, 77), 16, 34, 0.8f, 0.7f, "flame-3");
        PlaceSigns(crown: new(160, 20), above: 170);
    }

    // Adds a feeler: a match whose flame shows how the slug feels. `Open` makes the flame larger; at -1, the flame is out.
    void AddMatch(string drawing, Vector2 at, float order, Func<Pose, float> turn)
    {
        var match = Hinge(drawing, Head, at, order, pose => turn(pose) - 0.4f * pose.Nod);
        var flame = Hinge("flicker", match, new(21, 17), order + 0.5f, pose => 8 * pose.Wave(8, order) - 10, drawing + "-flame");
        AddRule(pose => flame.Scale = new(MathF.Max(0.01f, 1 + pose.Open), MathF.Max(0.01f, 1 + pose.Open + 0.16f * pose.Wave(7, 0.2f * order))));
    }

    void AddFlame(string drawing, Vector2 at, float order, float turn, float size, float late, string name = null)
    {
        var flame = Hinge(drawing, Hips, at, order, pose => turn + 7 * pose.Wave(5, late), name);
        AddRule(pose =>
            flame.Scale =
                size * new Vector2(MathF.Max(0.01f, 1 + 0.4f * pose.Open), MathF.Max(0.01f, 1 + 0.7f * pose.Open + 0.14f * pose.Wave(8, late))));
    }

    public override float DrawingScale => 1 / 108f;
    public override float SpaceNeeded => 860;
    public override float Height => 340;

    public override Springiness Springiness { get; } = new(
        Body: new(3.6f, 0.5f), Head: new(3.6f, 0.4f), Arms: new(3, 0.3f), Hands: new(4), Tool: new(4, 0.4f));
}
