namespace Brondelix.Content.Puppets;

/// Yestin as a child. She says hush, louder than all the others.
public sealed class YestinSeedling : Seedling
{
    public YestinSeedling()
        : base("Yestin") =>
            BuildBody(neck: new(54, 11), eyes: new(67, 99), mouth: new(78, 131), leaves: new(65, 11), leavesFar: new(71, 11), tip: new(7, 6),
                tipFar: new(60, 8), arm: new(24, 25), armFar: new(82, 25), hips: 18);

    protected override Pose Stand => new() { Lean = -6, Nod = 4, NearArm = (-52, 0), FarArm = (80, 0) };
    protected override Pose Sneaking => new() { Y = 10, Lean = 20, Nod = 6, NearArm = (142, 0), FarArm = (54, 0), Mouth = "mouth-3" };
}
