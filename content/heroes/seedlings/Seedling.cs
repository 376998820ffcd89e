namespace Brondelix.Content.Puppets;

/// A hero as a child: a head on a bud, two leaves, one drop of light. He has no blows, but he can hum.
public abstract partial class Seedling(string hero) : Puppet("forms/seedling-" + hero.ToLowerInvariant())
{
    static readonly Fabric leaf = new(Stiffness: 26, Weight: 0.2f, Air: 4, Flutter: 40);

    /// The poses for standing, and for sneaking past a sleeper.
    protected abstract Pose Stand { get; }
    protected abstract Pose Sneaking { get; }

    /// Puts the body together. Places are measured in the drawings of torso and head.
    /// Only the tip of a leaf is measured in the drawing of the leaf.
    protected void BuildBody(Vector2 neck, Vector2 eyes, Vector2 mouth, Vector2 leaves, Vector2 leavesFar, Vector2 tip, Vector2 tipFar, Vector2 arm,
        Vector2 armFar, float hips)
    {
        faceRange = new(12, 6);
        AddBody("torso", height: 50, chest: neck, order: 10);
        var torso = Part("torso");
        (torso.BendJoints, torso.Columns, torso.Rows) = ([], 1, 1);
        AddHead("head", at: neck, order: 14, eyes, mouth, faceOrder: 15);
        var near = AddLeaf("leaf", leaves, tip, 13);
        AddLeaf("leaf-far", leavesFar, tipFar, 12.5f);

        var drop = AddPart("lantern", near, tip, 0, 14.5f);
        var pivot = CutoutOf("lantern").Pivot;
        var swinging = Dangle(drop, pivot, pivot + new Vector2(0, 50));
        Attach(AddPart("glow", near, tip + new Vector2(0, 34), 0, -5), swinging);

        Hinge("arm", Hips, arm, 16, pose => pose.NearArm.Swing);
        Hinge("arm-far", Hips, armFar, 4, pose => pose.FarArm.Swing);
        MarkBone("GrabAttacher", Hips, Hips.Origin);              // where a friend holds him
        AddLeg("leg", new(-hips, -20), 9, pose => pose.NearFoot);
        AddLeg("leg-far", new(hips, -20), 3, pose => pose.FarFoot);
    }

    // returns the outer end of the leaf, because the light hangs from it
    Joint AddLeaf(string drawing, Vector2 at, Vector2 tip, float order)
    {
        var pivot = CutoutOf(drawing).Pivot;
        var bone = LetDangle(AddPart(drawing, Head, at, 0, order), leaf, [pivot, Vector2.Lerp(pivot, tip, 0.5f), tip]).Bones[^1];
        bone.Origin = Vector2.Lerp(pivot, tip, 0.5f);
        return bone;
    }

    // a leg stays upright, whatever the body does
    void AddLeg(string drawing, Vector2 from, float order, Func<Pose, Foot> step)
    {
        var joint = Add(drawing, Hips, Hips.Origin + new Vector2(from.X, -from.Y), CutoutOf(drawing).Pivot);
        AddPart(drawing, joint, joint.Origin, 0, order);
        AddRule(pose =>
        {
            var foot = step(pose);
            joint.Spot = new(Hips.Spot.X + from.X + foot.X, joint.PlaceAtRest.Y + foot.Lift);
            joint.Turn = foot.Pitch;
        });
    }

    public override float DrawingScale => 1.1f / 80;
    public override float SpaceNeeded => 560;
    public override float Height => 220;

    public override Springiness Springiness { get; } = new(Body: new(7, 0.55f), Head: new(4.5f, 0.45f), Arms: new(6, 0.5f), Hands: default, Tool: default);
}
