namespace Brondelix.Content.Puppets;

/// Pellwin as a child. He doesn't sneak, he sleepwalks.
public sealed class PellwinSeedling : Seedling
{
    public PellwinSeedling() : base("Pellwin")
    {
        BuildBody(neck: new(46, 12), eyes: new(65, 90), mouth: new(76, 108), leaves: new(65, 10), leavesFar: new(73, 10), tip: new(6, 46),
            tipFar: new(76, 46), arm: new(19, 26), armFar: new(71, 26), hips: 15);
        AddPart("moustache", Face, new(79, 106), 0, 15.8f);
    }

    protected override Pose Stand => new() { Lean = -4, Nod = -4, NearArm = (34, 0), FarArm = (70, 0) };
    protected override Pose Sneaking => new() { Y = 10, Lean = 4, NearArm = (60, 0), FarArm = (100, 0), Eyes = "eye-closed" };
}
