namespace Brondelix.Content.Puppets;

/// Rasko as a child. He enjoys every bit of sneaking.
public sealed class RaskoSeedling : Seedling
{
    public RaskoSeedling()
        : base("Rasko") =>
            BuildBody(neck: new(44, 8), eyes: new(78, 73), mouth: new(91, 101), leaves: new(74, 11), leavesFar: new(84, 9), tip: new(6, 15),
                tipFar: new(46, 8), arm: new(14, 22), armFar: new(72, 22), hips: 17);

    protected override Pose Stand => new() { Lean = 12, Nod = 4, NearArm = (-34, 0), FarArm = (90, 0), Mouth = "mouth-2" };
    protected override Pose Sneaking => new() { Y = 10, Lean = 30, Nod = 8, NearArm = (94, 0), FarArm = (124, 0), Mouth = "mouth-2" };
}
