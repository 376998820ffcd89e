namespace Brondelix.Content.Puppets;

public abstract partial class Puppet
{
    // from the ankle to where the foot touches the ground, y up
    public Vector2 Heel { get; protected init; } = new(-20, -46);
    public Vector2 BallOfFoot { get; protected init; } = new(44, -46);

    protected float shoulderWidth = 14, hipWidth = 10;
    protected float minWristHeight = 40;           // the least height of a wrist
    protected Vector2 faceRange = new(44, 16);

    /// Puts every bone where the pose has it, except for the bones of cloth: a `Chain` swings those.
    public void ApplyPose(Pose pose)
    {
        Hips.Spot = Hips.PlaceAtRest + new Vector2(pose.X, pose.Y);
        Hips.Turn = -pose.Lean;
        Chest.Spot = Hips.Point(Hips.PlaceAtRest + (Chest.PlaceAtRest - Hips.PlaceAtRest) * (1 + pose.Stretch));
        Chest.Turn = -pose.Lean - pose.Bend;
        var grown = new Vector2(1 + pose.Stretch, 1 / (1 + pose.Stretch));     // along the bone, across
        Belly.Follow();
        Ribs.Follow();
        Belly.Scale = Ribs.Scale = grown;

        Head.Follow(new(pose.HeadForward, (Head.PlaceAtRest.Y - Chest.PlaceAtRest.Y) * pose.Stretch));
        Head.Turn = -pose.Nod;
        Head.Scale = new(1 / (1 + pose.HeadStretch), 1 + pose.HeadStretch);
        Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));

        if (NearLeg != null) Step(NearLeg, pose.NearFoot, pose.Sway * hipWidth);
        if (FarLeg != null) Step(FarLeg, pose.FarFoot, -pose.Sway * hipWidth);
        if (NearArm != null) SwingArms(pose);
        foreach (var mark in markedBones) mark.Follow();
        PoseOwnParts(pose);
        if (pose.Spin != 0) SpinAll(pose.Spin);
        AdjustAfterSpin(pose);
    }

    void SwingArms(Pose pose)
    {
        var raised = (Chest.PlaceAtRest.Y - Hips.PlaceAtRest.Y) * pose.Stretch * 0.5f;
        Swing(NearArm, pose.NearArm, new(pose.Twist * shoulderWidth, raised));
        Swing(FarArm, pose.FarArm, new(-pose.Twist * shoulderWidth, raised));
        if (pose.Spin == 0)
            foreach (var arm in new[] { NearArm, FarArm }) KeepAboveGround(arm);
        if (HeldTool != null) Hold(pose);
    }

    /// Places parts that don't spin with the body.
    protected virtual void AdjustAfterSpin(Pose pose) { }

    /// Bends a leg so that its foot stands where `foot` says. `home` is the x from which the place of the foot is measured.
    protected void Step(Limb leg, Foot foot, float sway, float home = 0)
    {
        leg.Upper.Follow(new(sway, 0));
        var turns = foot.Pitch > 0 ? Heel : BallOfFoot;
        float planted = 1 - Math.Clamp(foot.Lift / 60, 0, 1);         // in the air, the foot turns about the ankle
        var ankle = new Vector2(home + foot.X, foot.Lift - Heel.Y) + (turns - Geometry.Turned(turns, foot.Pitch)) * planted;
        Reach(leg, ankle, -1);
        leg.Tip.Turn = foot.Pitch;
    }

    static void Swing(Limb limb, Arm arm, Vector2 shift)
    {
        limb.Upper.Follow(shift);
        limb.Upper.Turn = arm.Swing;
        limb.Lower.Follow();
        limb.Lower.Turn = arm.Swing + arm.Elbow;
        limb.Tip.Follow();
        limb.Tip.Turn = arm.Swing + arm.Elbow + arm.Wrist;
    }

    // long arms would reach through the ground on which a crouching body stands
    void KeepAboveGround(Limb arm)
    {
        if (arm.Tip.Spot.Y >= minWristHeight) return;
        float wrist = arm.Tip.Turn - arm.Lower.Turn;
        Reach(arm, arm.Tip.Spot with { Y = minWristHeight }, 1);
        arm.Tip.Turn = arm.Lower.Turn + wrist;
    }

    protected static void Reach(Limb limb, Vector2 goal, int side)
    {
        (limb.Upper.Turn, limb.Lower.Turn) =
            Geometry.AnglesToReach(limb.Upper.Spot, goal, limb.Lower.PlaceAtRest - limb.Upper.PlaceAtRest, limb.Tip.PlaceAtRest - limb.Lower.PlaceAtRest, side);
        limb.Lower.Spot = limb.Upper.Point(limb.Lower.PlaceAtRest);
        limb.Tip.Spot = limb.Lower.Point(limb.Tip.PlaceAtRest);
    }

    void Hold(Pose pose)
    {
        var (hand, other) = HeldTool.InFarHand ? (FarArm, NearArm) : (NearArm, FarArm);
        var up = Geometry.Turned(Vector2.UnitY, -pose.Tool);
        var grip = HeldTool.Bone.PlaceAtRest - hand.Tip.PlaceAtRest;
        if (pose.Planted > 0)
        {
            var held = new Vector2(pose.PlantX, 0) + up * (HeldTool.LengthBelowHand + pose.Grip);
            float wrist = hand.Tip.Turn - hand.Lower.Turn;
            for (int i = 0; i < 3; i++)         // each time the arm moves, the hand turns with it and misses the tool a little: after three rounds, it is close enough
            {
                var goal = Blend(hand.Tip.Spot, held - Geometry.Turned(grip, hand.Tip.Turn), pose.Planted);
                Reach(hand, goal, 1);
                hand.Tip.Turn = hand.Lower.Turn + wrist;
            }
        }
        HeldTool.Bone.Spot = hand.Tip.Point(HeldTool.Bone.PlaceAtRest) - up * pose.Grip;
        HeldTool.Bone.Turn = -pose.Tool;
        if (pose.Spin == 0) KeepAboveGround(HeldTool, up);
        if (pose.BothHands <= 0) return;
        var second = HeldTool.Bone.Spot + up * HeldTool.SecondGripOffset;
        float bend = other.Tip.Turn - other.Lower.Turn;
        Reach(other, Blend(other.Tip.Spot, second - Geometry.Turned(grip, other.Tip.Turn), pose.BothHands), 1);
        other.Tip.Turn = other.Lower.Turn + bend;
    }

    // the tool slides up through the hand before its end can go into the ground
    static void KeepAboveGround(Tool tool, Vector2 up)
    {
        float below = up.Y * tool.LengthBelowHand * tool.Bone.Scale.Y - tool.Bone.Spot.Y;
        if (below > 0 && up.Y > 0.1f) tool.Bone.Spot += up * (below / up.Y);
    }

    void SpinAll(float degrees)
    {
        var middle = Hips.Spot + (Chest.Spot - Hips.Spot) / 2;
        foreach (var joint in Joints)
        {
            if (joint == Root || joint.Parent == Root && markedBones.Contains(joint)) continue;
            joint.Spot = middle + Geometry.Turned(joint.Spot - middle, -degrees);
            joint.Turn -= degrees;
        }
    }
}
