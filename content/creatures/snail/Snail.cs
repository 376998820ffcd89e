namespace Brondelix.Content.Puppets;

/// A coward behind a shell on which it has painted a fierce face. In its poses, Near and Far move its stalks, and Tool tilts the shell.
public partial class Snail : Creature
{
    const string WithoutHands = "let go";

    public Snail() : base("snail")
    {
        faceRange = new(20, 10);
        AddBody("neck", height: 70, chest: new(84, 130), order: 12);
        Head = Add("head", Chest, new(90, 70), new(90, 70));
        Face = Add("face", Head, new(100, 92), new(100, 92));
        AddChangingPart("mouth", Face, Face.Origin, 15, MouthDrawings);
        AddRule(pose =>
        {
            Head.Follow(new(0, (Head.PlaceAtRest.Y - Chest.PlaceAtRest.Y) * pose.Stretch));
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp));
        });
        AddStalk("stalk-far", "eyes-far", new(110, 40), 8, pose => -26 + 0.3f * pose.FarArm.Swing);
        AddStalk("stalk", "eyes", new(74, 36), 13, pose => 10 + 0.3f * pose.NearArm.Swing);

        // the sole stays flat whatever the neck does, and only gets longer and shorter
        var sole = Add("sole", Hips, Hips.Origin, new(290, 100));
        AddPart("foot", sole, new(250, 150), 0, 10);
        AddRule(pose => (sole.Spot, sole.Turn, sole.Scale) = (Hips.Spot, pose.Tail, new(1 + pose.Billow, 1)));

        var shell = Add("shell", Hips, new(246, 222), new(150, 190));
        AddPart("shell", shell, CutoutOf("shell").Pivot, 0, 20);
        AddPart("hand", shell, new(66, 92), -52, 22);
        AddPart("hand", shell, new(148, 26), -6, 21, "hand-far");
        AddRule(pose => (shell.Spot, shell.Turn) = (shell.PlaceAtRest + new Vector2(pose.X + pose.PlantX, pose.Y + pose.Grip), -pose.Tool));
        PlaceSigns(crown: new(90, 0), above: 200);
    }

    void AddStalk(string drawing, string eye, Vector2 at, float order, Func<Pose, float> turn)
    {
        var stalk = Hinge(drawing, Head, at, order, pose => turn(pose) - pose.Nod + 0.7f * (pose.Lean + pose.Bend));
        var ball = Add(eye, stalk, new(30, 20));
        AddChangingPart(eye, ball, default, order + 1, EyeDrawings);
        AddRule(pose =>
        {
            stalk.Scale = new(1, MathF.Max(0.15f, 1 + pose.HeadStretch));
            ball.Follow();
            ball.Scale = Vector2.One;
        });
    }

    public override float DrawingScale => 1 / 88f;
    public override float SpaceNeeded => 900;
    public override float Height => 400;

    public override Springiness Springiness { get; } = new(
        Body: new(3.4f, 0.5f), Head: new(4, 0.35f), Arms: new(3, 0.3f), Hands: new(4, 0.5f), Tool: new(5, 0.45f));

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "eyes-far" => pose.Eyes ?? part.Drawings[0],
        "hand" or "hand-far" when pose.Cloth == WithoutHands => null,
        _ => base.DrawingOf(part, pose),
    };

    // stalks that bend far forward hang over the shell
    public override float OrderOf(Part part, Pose pose) => pose.Nod > 50 && part.Name is "stalk" or "stalk-far" or "eyes" or "eyes-far"
        ? part.Order + 20 : part.Order;
}
