namespace Brondelix.Content.Puppets;

/// A guard who has found a magnifying glass, and wears shades for it. With those on he can't see a thing.
public partial class BurningGlass : Guard
{
    const string Lit = "lens-lit";

    public BurningGlass() : base("burning-glass")
    {
        var shades = Hinge("shades", Head, new(150, 62), 56, pose => 14 - 16 * pose.Load);
        AddRule(pose =>
        {
            shades.Follow(new Vector2(16, -76) * pose.Load);
            shades.Turn += 14 - 16 * pose.Load;
        });
        var lens = Add("lens", FarArm.Tip, new(42, 43), new(103, 259));
        AddChangingPart("lens", lens, lens.Origin, 60, "lens", Lit);
        AddRule(pose =>
        {
            lens.Follow();
            (lens.Turn, lens.Scale) = (-pose.Tool, new(0.84f));
        });
    }

    public override string DrawingOf(Part part, Pose pose) => part.Name == "lens" && pose.Cloth == Lit ? Lit : base.DrawingOf(part, pose);
}
