namespace Brondelix.Content.Puppets;

/// The front end of the Hedge Centipede, as far as it shows above the ground. He clips each hedge on his back in a different shape.
/// In a pose, `Tool` bends him from upright at 0 down to the ground at 1, `Y` lifts him out of the ground, and `Open` opens his jaws and lifts his feelers.
public partial class HedgeCentipede : Centipede
{
    // Degrees: how steep his shells are, from the ground up.
    static readonly float[] uprightAngles = [90, 88, 94, 98, 84, 58], down = [90, 92, 72, 40, -4, -46];

    readonly float[] shellAngles = new float[uprightAngles.Length];

    public HedgeCentipede()
    {
        faceRange = new(26, 16);
        AddInvisibleBody(height: -140);
        Add();
        Add();
        Add("segment-plaster");
        for (int i = 0; i < 3; i++) Add();
        AddRule(BendShells);

        Head = Add("head", Find(WholeFigureBone), default, CutoutOf("head").Pivot);
        AddPart("head", Head, Head.Origin, 0, 40);
        Face = Add("face", Head, new(355, 288), new(355, 288));
        AddRule(pose =>
        {
            (Head.Spot, Head.Turn) = (top + new Vector2(-10, 10), -pose.Nod);
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        AddChangingPart("eyes", Face, Face.Origin, 43, [.. EyeDrawings, RollingEyes]);
        AddChangingPart("mouth", Head, new(375, 418), 44, MouthDrawings);
        Hinge("crown", Head, new(125, 68), 39.5f, pose => 0.4f * pose.Tail + pose.Hat);
        Hinge("bald", Head, new(255, 32), 40.5f, _ => 0);
        Hinge("bald-glow", Head, new(255, 18), 40.6f, _ => 0);
        Hinge("antenna", Head, new(415, 68), 41, pose => 20 + 40 * pose.Open + pose.Tail + 4 * pose.Wave(0.8f));
        Hinge("antenna-far", Head, new(485, 108), 30, pose => -8 + 48 * pose.Open + 0.8f * pose.Tail + 4 * pose.Wave(0.8f, 0.2f));
        Hinge("jaw", Head, new(181, 458), 46, pose => -8 - 38 * pose.Open);
        var other = Hinge("jaw-far", Head, new(531, 418), 39, pose => 6 + 44 * pose.Open);
        AddRule(_ => other.Scale = new(-0.86f, 0.86f));
        MarkBone("Bone_Projectile", Find(WholeFigureBone), new(0, -120)); // where a wave of turf begins
        PlaceSigns(crown: new(260, 0), above: 150);
    }

    Vector2 top;

    void BendShells(Pose pose)
    {
        for (int i = 0; i < shellAngles.Length; i++)
            shellAngles[i] = Blend(uprightAngles[i], down[i], pose.Tool) - pose.Lean * (i + 1) / shellAngles.Length - pose.Bend * MathF.Max(0, i - 2) / 3;
        top = JoinShells(Hips.Spot, shellAngles);
    }

    // The bald head under his crown stays hidden until the crown slips.
    public override string DrawingOf(Part part, Pose pose) => part.Name.StartsWith("bald") && pose.Hat < 30 ? null : base.DrawingOf(part, pose);

    public override float SpaceNeeded => 2100;
    public override float Height => 1150;
    public override string[] AttachmentBones => ["shell-1", "shell-3"];

    public override Springiness Springiness { get; } = new(Body: new(2.4f, 0.5f), Head: new(2.6f, 0.45f), Arms: new(3), Hands: new(2.2f, 0.35f), Tool: new(4.5f, 0.6f));
}
