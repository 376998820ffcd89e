namespace Brondelix.Content.Puppets;

/// A character, put together from its drawings. What the character does is written as poses.
/// When you add a joint, give its place as a point in the drawing that its parent joint carries, in the units of that drawing, with y down.
public abstract partial class Puppet
{
    public const string WholeFigureBone = "figure"; // the bone that carries all drawings: its scale squashes the figure, and mirrors it when the character turns round
    const string farSuffix = "-far";                // ends the names of the shaded drawings on the far side

    protected const string RollingEyes = "eye-dizzy", Tongue = "mouth-tongue";
    protected static readonly string[] EyeDrawings = ["eye-open", "eye-closed", "eye-angry", "eye-hurt", "eye-happy"],
        MouthDrawings = ["mouth-1", "mouth-2", "mouth-3", "mouth-4", "mouth-5"];

    public readonly string Folder;
    public readonly List<Joint> Joints = [];
    public readonly List<Part> Parts = [];
    public readonly List<Chain> Chains = [];

    readonly List<Joint> markedBones = [];         // bones that the game finds by name, for example to place effects and shots

    protected Joint Root, Hips, Chest, Belly, Ribs, Head, Face;
    protected Limb NearArm, FarArm, NearLeg, FarLeg;
    protected Tool HeldTool;

    protected Puppet(string folder)
    {
        Folder = folder;
        Root = AddAt(Vector2.Zero, "root", null);
        markedBones.Add(AddAt(Vector2.Zero, "TavikBox", Root));
        markedBones.Add(AddAt(new(0, Height / 2), "PhysicCollider", Root));
    }

    public abstract Springiness Springiness { get; }
    public virtual float SpaceNeeded => 860;       // drawing units that it needs around itself
    public virtual float Height => 500;            // drawing units, standing
    public abstract IEnumerable<Motion> Motions { get; }

    /// The drawing that a part shows, null for none.
    public virtual string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "eyes" => pose.Eyes ?? part.Drawings[0],
        "mouth" => pose.Mouth ?? part.Drawings[0],
        _ when part.Bone == NearArm?.Tip && part.Drawings.Length > 1 => pose.NearHand ?? part.Drawings[0],
        _ when part.Bone == FarArm?.Tip && part.Drawings.Length > 1 => pose.FarHand is { } hand ? hand + farSuffix : part.Drawings[0],
        _ => part.Drawings[0],
    };

    public virtual float OrderOf(Part part, Pose pose) => part.Order;

    /// The texture with all its drawings.
    public Texture DrawingsTexture => CutoutOf(Parts.Find(part => !part.IsDetachable).Drawings[0]).Sprite.texture;

    public Joint Find(string name) => Joints.Find(joint => joint.Name == name);

    // Adds a joint. `setup` is its place, from the ground between the feet.
    Joint AddAt(Vector2 setup, string name, Joint parent)
    {
        var joint = new Joint { Name = name, Parent = parent, Index = Joints.Count, PlaceAtRest = setup };
        Joints.Add(joint);
        return joint;
    }

    /// Adds a joint. `at` is its place in the drawing of `parent`.
    protected Joint Add(string name, Joint parent, Vector2 at, Vector2 origin = default)
    {
        var joint = AddAt(PlaceFromDrawing(parent, at), name, parent);
        joint.Origin = origin;
        return joint;
    }

    static Vector2 PlaceFromDrawing(Joint joint, Vector2 at) => joint.PlaceAtRest + new Vector2(at.X - joint.Origin.X, joint.Origin.Y - at.Y);

    /// The trunk, which bends between the hips and the chest.
    protected void AddBody(string drawing, float height, Vector2 chest, float order)
    {
        var pivot = CutoutOf(drawing).Pivot;
        markedBones.Add(AddAt(Vector2.Zero, WholeFigureBone, Root));
        Hips = AddAt(new(0, height), "hips", markedBones[^1]);
        Hips.Origin = pivot;
        Chest = Add("chest", Hips, chest, chest);
        Belly = Add("belly", Hips, pivot, pivot);
        Ribs = Add("ribs", Chest, chest, chest);
        (Belly.Angle, Ribs.Angle) = (90, 90);
        Belly.Length = Ribs.Length = pivot.Y - chest.Y;
        markedBones.Add(Add("FXbone", Hips, chest));
        var trunk = AddPart(drawing, Belly, pivot, 0, order);
        (trunk.BendJoints, trunk.Rows) = ([Belly, Ribs], 6);
    }

    /// The head and its face. With `dizzy`, it also has rolling eyes and a tongue.
    protected void AddHead(string drawing, Vector2 at, float order, Vector2 eyes, Vector2 mouth, float faceOrder, bool dizzy = false)
    {
        Head = Add("head", Chest, at, CutoutOf(drawing).Pivot);
        AddPart(drawing, Head, Head.Origin, 0, order);
        AddFace(eyes, mouth, faceOrder, dizzy);
    }

    protected void AddFace(Vector2 eyes, Vector2 mouth, float order, bool dizzy = false)
    {
        Face = Add("face", Head, eyes, eyes);
        AddChangingPart("eyes", Face, eyes, order, dizzy ? [.. EyeDrawings, RollingEyes] : EyeDrawings);
        AddChangingPart("mouth", Face, mouth, order, dizzy ? [.. MouthDrawings, Tongue] : MouthDrawings);
    }

    /// Upper arm, lower arm and hand, or thigh, shin and foot. The far side has the same drawings, shaded.
    protected Limb AddLimb(bool isFar, Joint on, Vector2 at, string upper, Vector2 middle, string lower, Vector2 end, string[] tips,
        (float upper, float lower, float tip) order)
    {
        string side = isFar ? farSuffix : "";
        string tip = tips[0].Split('-')[0];
        var first = Add(upper + side, on, at, CutoutOf(upper).Pivot);
        var second = Add(lower + side, first, middle, CutoutOf(lower).Pivot);
        var third = Add(tip + side, second, end, CutoutOf(tips[0]).Pivot);
        AddPart(upper + side, first, first.Origin, 0, order.upper);
        AddPart(lower + side, second, second.Origin, 0, order.lower);
        AddChangingPart(tip + side, third, third.Origin, order.tip, [.. tips.Select(t => t + side)]);
        return new(first, second, third);
    }

    /// Marks the hand that grabs things, and from which shots fly. For most puppets, it is the far one.
    protected void SetGrabbingHand(Limb arm)
    {
        MarkBone("GrabAttacher", arm.Tip, arm.Tip.Origin);
        MarkBone("Bone_Projectile", arm.Tip, arm.Tip.Origin);
    }

    /// Marks a point of the bone `on`, so that the game can find the point by name. `at` is measured in the bone's drawing.
    protected void MarkBone(string name, Joint on, Vector2 at)
    {
        var mark = Add(name, on, at);
        markedBones.Add(mark);
        AddRule(_ => mark.Follow());                // because a rule may have moved the bone that the mark is on
    }

    /// A stiff drawing; the angle is clockwise, as in a drawing program.
    protected Part AddPart(string drawing, Joint on, Vector2 at, float angle, float order, string name = null)
    {
        var part = new Part { Name = name ?? drawing, Drawings = [drawing], Bone = on, Place = PlaceFromDrawing(on, at) - on.PlaceAtRest, Angle = -angle, Order = order };
        Parts.Add(part);
        return part;
    }

    /// Adds a part that has several drawings. Each pose shows one of them.
    protected Part AddChangingPart(string name, Joint on, Vector2 at, float order, params string[] drawings)
    {
        var part = AddPart(drawings[0], on, at, 0, order, name);
        part.Drawings = drawings;
        return part;
    }

    /// Lets a drawing trail behind, bending along a line from its fixed end to its free one.
    protected Chain LetDangle(Part part, Fabric fabric, Vector2[] line)
    {
        var pivot = CutoutOf(part.Drawings[0]).Pivot;
        var points = line.Select(p => part.Bone.PlaceAtRest + part.Place + Geometry.Turned(new(p.X - pivot.X, pivot.Y - p.Y), part.Angle)).ToArray();
        var bones = new Joint[points.Length - 1];
        for (int i = 0; i < bones.Length; i++)
        {
            var bone = points[i + 1] - points[i];
            bones[i] = AddAt(points[i], $"{part.Name}-{i + 1}", i == 0 ? part.Bone : bones[i - 1]);
            (bones[i].Angle, bones[i].Length, bones[i].KeepsScale) = (Angles.OfDirection(bone), bone.Length(), true);
        }
        part.BendJoints = bones;
        // a mesh that is fine along the bones, and coarse across them
        var way = Vector2.Abs(points[^1] - points[0]) / Vector2.Distance(points[^1], points[0]) * bones.Length * 3;
        (part.Columns, part.Rows) = (Math.Max(3, (int)MathF.Round(way.X)), Math.Max(3, (int)MathF.Round(way.Y)));
        var chain = new Chain(part.Bone, bones, fabric);
        Chains.Add(chain);
        return chain;
    }

    /// Bends a drawing along with another one, like a lining with its cloth.
    protected void BendWith(Part part, Part cloth) => (part.BendJoints, part.Rows, part.Columns) = (cloth.BendJoints, cloth.Rows, cloth.Columns);

    protected Part Part(string name) => Parts.Find(part => part.Name == name);

    protected Cutout CutoutOf(string drawing) => Cutout.Of($"{Folder}/{drawing}");
}

/// Two long bones and a hand or foot.
public record Limb(Joint Upper, Joint Lower, Joint Tip);

/// A thing in a hand. `LengthBelowHand` is the distance from the hand down to its lower end, which can stand on the ground.
public record Tool(Joint Bone, bool InFarHand, float LengthBelowHand, float SecondGripOffset = 0);
