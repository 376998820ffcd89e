namespace Brondelix.Content.Puppets;

/// The beetle's vain cousin: his coat always stands open, so that one sees what he has under it. His horn is a gimlet.
public partial class WingedBeetle : Beetle
{
    const string Stuck = "stuck", Seat = "seat";

    public WingedBeetle() : base("winged-beetle")
    {
        var horn = Hinge("horn", Head, new(214, 92), 49, _ => 14);
        Part("horn").Drawings = ["horn", "horn-stuck"];
        AddRule(pose => horn.Turn -= pose.Tool);
        AddFeeler(AddPart("antenna", Head, new(120, 20), -14, 48), new(14, 122), new(34, 74), new(64, 30));
        AddFeeler(AddPart("antenna-far", Head, new(158, 20), 14, 47), new(14, 122), new(34, 74), new(64, 30));

        Hinge("wing-far", Chest, new(160, 34), 7, pose => -42 + WingAngle(pose, 0.25f));
        Hinge("shell-far", Chest, new(170, 26), 6, pose => -92 - 20 * pose.Open);
        Hinge("wing", Chest, new(136, 42), 30, pose => -10 + WingAngle(pose, 0));
        Hinge("shell", Chest, new(146, 34), 42, pose => -50 - 34 * pose.Open);
        MarkBone(Seat, Chest, new(76, -56));         // a hero sits on the beetle's shoulders, so that players can see which hero rides him
    }

    // The angle of a beating wing. On the ground, the wings lie still under the shell.
    static float WingAngle(Pose pose, float late) => pose.Open >= Spread ? -46 : pose.Open * (30 * pose.Wave(WingBeatsPerSecond, late) - 16);

    public override float SpaceNeeded => 1000;

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "horn" when pose.Cloth == Stuck => "horn-stuck",
        "wing" or "wing-far" or "shell-far" => part.Drawings[0],
        _ => base.DrawingOf(part, pose),
    };
}
