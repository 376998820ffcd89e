namespace Brondelix.Content.Puppets;

/// A drop of trouble on six short legs: all face, and never still. Its cousins differ in pattern and size.
public partial class Fry : Creature
{
    readonly float size;

    public Fry() : this("torso", size: 1) { }

    protected Fry(string torso, float size) : base("fry")
    {
        (this.size, faceRange) = (size, new(34, 12));
        AddBody(torso, height: 56, chest: new(102, 76), order: 20);
        Head = Add("head", Chest, Chest.Origin, Chest.Origin);
        AddFace(eyes: new(140, 74), mouth: new(144, 114), order: 40);
        AddRule(pose =>
        {
            Head.Follow();
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        Hinge("pipe", Chest, new(42, 56), 18, pose => pose.Tail);
        Hinge("feeler", Chest, new(134, 28), 30, pose => 0.3f * pose.NearArm.Swing - pose.Nod);
        Hinge("feeler-far", Chest, new(152, 36), 17, pose => 0.3f * pose.FarArm.Swing - pose.Nod - 24);

        // three legs stand while three swing
        Vector2[] near = [new(56, 136), new(92, 140), new(128, 132)], far = [new(74, 136), new(110, 138), new(144, 128)];
        for (int i = 0; i < 3; i++)
        {
            bool odd = i == 1;
            float spread = i - 1;
            Hinge("leg", Hips, near[i], 19, pose => LegAngle(odd ? pose.FarFoot : pose.NearFoot, pose, spread), $"leg-{i + 1}");
            Hinge("leg-far", Hips, far[i], 10, pose => LegAngle(odd ? pose.NearFoot : pose.FarFoot, pose, spread), $"leg-far-{i + 1}");
        }

        var flower = Add("flower", Find(WholeFigureBone), new(40, 0));
        AddPart("flower", flower, default, 0, 50);
        AddRule(pose => (flower.Spot, flower.Turn, flower.Scale) = (flower.PlaceAtRest, -pose.Tool, new(MathF.Max(0.01f, 0.85f * pose.Planted))));
        PlaceSigns(crown: new(102, 76), above: 170);
    }

    static float LegAngle(Foot foot, Pose pose, float spread) => foot.X + spread * (12 + 44 * pose.Open);

    public override float DrawingScale => size / 68;
    public override float SpaceNeeded => 520;
    public override float Height => 180;

    public override Springiness Springiness { get; } = new(
        Body: new(7, 0.5f), Head: new(5, 0.3f), Arms: new(5, 0.35f), Hands: new(5, 0.3f), Tool: new(7, 0.4f));

    public override string DrawingOf(Part part, Pose pose) => part.Name == "flower" && pose.Planted < 0.05f ? null : base.DrawingOf(part, pose);
}

public class FryStriped() : Fry("torso-striped", size: 1.15f);

public class FryDotted() : Fry("torso-dotted", size: 0.88f);

/// It lives on a shelf over a street, and bumps the lights of heroes who walk below.
public class FryOverhead() : Fry("torso-dotted", size: 1.1f)
{
    const float HitHeight = 5;                  // units: height of the boxes with which it hits and is hit, because the heroes' lights float a little above the shelf

    public override SceneObject Make()
    {
        var fry = MakeBody();
        var (body, blow) = (fry.Get<AI2DController>(), (BoxCollider)fry.Get<FightComponent>().attackColliders.attackCol);
        (body.staysOnBough, body.leapHeight) = (true, 0);
        foreach (var box in new[] { (BoxCollider)body.damageReceiverCollider, blow })
            (box.size, box.offset) = (new(3.4f, HitHeight), new(0, HitHeight / 2 - box.Transform.LocalPosition.Y));
        return fry.With<AttackWhenPlayerNear>(a =>
            (a.controller, a.forwardRange, a.backwardRange, a.upRange, a.downRange, a.cooldown, a.onlyTriggerInThisStates) =
            (body, 5, 1, 0, 20, 1.8f, [StateNames.FightGoNearPlayer, StateNames.FightKeepDistanceFromOthers, StateNames.NormalMovement]));
    }
}
