namespace Brondelix.Content.Puppets;

/// Borrak as a child. When the four sneak past a sleeper, he can hardly bear to look.
public sealed class BorrakSeedling : Seedling
{
    public BorrakSeedling()
        : base("Borrak") =>
            BuildBody(neck: new(63, 13), eyes: new(96, 80), mouth: new(110, 106), leaves: new(92, 18), leavesFar: new(104, 18), tip: new(6, 34),
                tipFar: new(58, 8), arm: new(18, 27), armFar: new(105, 27), hips: 25);

    protected override Pose Stand => new() { Nod = 5, NearArm = (-12, 0), FarArm = (34, 0) };
    protected override Pose Sneaking => new() { Y = 10, Lean = 10, NearArm = (-40, 0), FarArm = (90, 0), Eyes = "eye-hurt", Mouth = "mouth-4" };
}
