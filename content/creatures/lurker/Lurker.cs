namespace Brondelix.Content.Puppets;

/// A plant shaped like a jug, with a lid for a hat. While it hides, only a bud between three leaves can be seen.
public partial class Lurker : Creature
{
    const float HiddenThreshold = 0.97f;           // share: once sunk this far, only the bud is left

    static readonly string[] partsAboveGround = ["stem-1", "stem-2", "stem-3", "hood", "brim", "eyes", "mouth"];

    readonly float hearingDepth;                   // units: how far down it notices heroes. With a larger value, it also notices them farther to the sides

    public Lurker() : this(hears: 0) { }

    protected Lurker(float hears) : base("lurker")
    {
        this.hearingDepth = hears;
        faceRange = new(16, 10);
        AddBody("stem-1", height: 26, chest: new(49, 40), order: 20);
        var middle = Hinge("stem-2", Chest, new(49, 40), 21, _ => 0);
        var top = Hinge("stem-3", middle, new(49, 37), 22, pose => -pose.Tool);
        Head = Add("head", top, new(46, 37), CutoutOf("hood").Pivot);
        AddPart("hood", Head, Head.Origin, 0, 30);
        AddFace(eyes: new(201, 180), mouth: new(189, 250), order: 40);
        AddRule(pose => ShapeStem(pose, middle, top));
        Hinge("brim", Head, new(69, 116), 45, pose => 26 * pose.Open);
        var muzzle = Add("Bone_Projectile", Head, new(189, 262), new(189, 262));       // its seeds leave its mouth
        AddRule(_ => muzzle.Follow());

        var ground = Find(WholeFigureBone);
        AddLeaf("leaf-far", ground, new(-44, -10), 12, 30, new(1, 1));
        AddLeaf("leaf", ground, new(68, -10), 55, -58, new(-0.84f, 0.84f), "leaf-front");
        AddLeaf("leaf", ground, new(-60, -10), 56, 62, new(0.9f, 0.9f), "leaf-back");
        AddPart("bud", Add("bud", ground, new(0, -34), CutoutOf("bud").Pivot), CutoutOf("bud").Pivot, 0, 50);
        AddPart("mound", Add("mound", ground, default, CutoutOf("mound").Pivot), CutoutOf("mound").Pivot, 0, 60);
        AddRule(pose =>
        {
            Find("bud").Turn = -pose.Twist;
            Find("mound").Scale = new(1, 1 + pose.Sway);
        });
        PlaceSigns(crown: new(150, 40), above: 110);
    }

    // `pose.Planted` sinks the plant into its mound, and `pose.Grip` stretches its neck.
    void ShapeStem(Pose pose, Joint middle, Joint top)
    {
        float size = MathF.Max(0.02f, 1 - pose.Planted), length = size * (1 + pose.Grip);
        Chest.Spot = Hips.Point(Hips.PlaceAtRest + (Chest.PlaceAtRest - Hips.PlaceAtRest) * length);
        Belly.Scale = Ribs.Scale = new(length, size);
        Ribs.Spot = Chest.Spot;
        Chest.Scale = new(size, length);
        middle.Follow();
        top.Follow();
        top.Turn -= pose.Tool;
        Head.Follow();
        (Head.Turn, Head.Scale) = (-pose.Nod, new Vector2(1 / (1 + pose.HeadStretch), 1 + pose.HeadStretch) * size);
        Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
    }

    void AddLeaf(string drawing, Joint on, Vector2 at, float order, float turn, Vector2 size, string name = null)
    {
        var leaf = Hinge(drawing, on, at, order, pose => turn + MathF.CopySign(14 * pose.Planted - 8 * pose.Billow, turn), name);
        AddRule(_ => leaf.Scale = size);
    }

    public override float DrawingScale => 1 / 84f;
    public override float SpaceNeeded => 1000;
    public override float Height => 520;

    public override Springiness Springiness { get; } = new(
        Body: new(4, 0.4f), Head: new(4, 0.4f), Arms: new(5), Hands: new(5), Tool: new(4, 0.4f));

    public override string DrawingOf(Part part, Pose pose) => part.Name == "bud" ? pose.Planted > HiddenThreshold ? "bud" : null
        : pose.Planted > HiddenThreshold && Array.IndexOf(partsAboveGround, part.Name) >= 0 ? null : base.DrawingOf(part, pose);
}

/// It lives on a shelf over a street. Heroes walk below it, and it spits at the lights that hang over them.
public class LurkerOverhead() : Lurker(hears: 16)
{
    public override SceneObject Make() => base.Make().Tuned<EnemyFight>(f => (f.maxYRange, f.upOffsetForProjectileTarget) = (22, 17));
}
