namespace Brondelix.Content.Puppets;

// Parts that hang on a body and move by rules, which read the pose.
public abstract partial class Puppet
{
    static readonly Fabric danglingFabric = new(Stiffness: 1, Weight: 3, Air: 13, MaxBend: 150);

    readonly List<Action<Pose>> rules = [];

    /// Rules are followed in the order in which they were given.
    protected void AddRule(Action<Pose> rule) => rules.Add(rule);

    /// A stiff drawing that moves along with its parent. `turn` returns its angle, in degrees anticlockwise.
    protected Joint Hinge(string drawing, Joint on, Vector2 at, float order, Func<Pose, float> turn, string name = null)
    {
        var joint = Add(name ?? drawing, on, at, CutoutOf(drawing).Pivot);
        AddPart(drawing, joint, joint.Origin, 0, order, name);
        AddRule(pose =>
        {
            joint.Follow();
            joint.Turn += turn(pose);
        });
        return joint;
    }

    /// Hangs a part from the point `from` of its drawing. The part swings, but never bends or stretches. Returns the bone on which it swings.
    protected Joint Dangle(Part part, Vector2 from, Vector2 to)
    {
        var bone = LetDangle(part, danglingFabric, [from, to]).Bones[0];
        Attach(part, bone);
        return bone;
    }

    /// Fixes a part on a single swinging bone: the part swings along, but doesn't bend.
    protected static void Attach(Part part, Joint bone) =>
        (part.Place, part.Bone, part.BendJoints, part.Columns, part.Rows) = (part.Bone.PlaceAtRest + part.Place - bone.PlaceAtRest, bone, [], 1, 1);

    /// Moves the parts that only this puppet has.
    protected virtual void PoseOwnParts(Pose pose)
    {
        foreach (var rule in rules) rule(pose);
    }
}
