namespace Brondelix.Content.Puppets;

/// A ripe poppy head that has turned itself over and walks on its crown. The stalk is its fuse, and its temper is as short.
public partial class Poppy : Creature
{
    const string Swollen = "swollen", Burst = "burst";

    const float SwollenSize = 0.8f, SwollenRise = 20;

    static readonly Vector2 stalkTip = new(129, 49), root = new(42, 104);  // the ends of the stalk, between which the ember runs

    public Poppy() : base("poppy")
    {
        faceRange = new(30, 12);
        AddBody("torso", height: 50, chest: new(137, 130), order: 20);
        var full = Hinge("torso-swollen", Hips, new(137, 254), 20, _ => 0);
        AddRule(_ => full.Scale *= SwollenSize);
        Head = Add("head", Chest, Chest.Origin, Chest.Origin);
        AddFace(eyes: new(147, 112), mouth: new(145, 184), order: 40);
        AddRule(pose =>
        {
            Head.Follow();
            Face.Follow(faceRange * new Vector2(pose.Look, pose.LookUp) - new Vector2(0, 0.6f * pose.Nod));
        });
        AddFoot("toes-back", 238, 10, pose => pose.FarFoot);
        AddFoot("toes", 240, 22, pose => pose.NearFoot);

        var stalk = Hinge("stalk", Chest, new(137, 16), 18, pose => pose.Tail);
        Part("stalk").Drawings = ["stalk", "stalk-short"];
        AddRule(pose => stalk.Spot.Y += pose.Cloth == Swollen ? SwollenRise : 0);
        var ember = Hinge("ember", stalk, stalkTip, 31, pose => 60 * pose.Wave(3));
        AddRule(pose =>
        {
            ember.Spot = stalk.Point(stalk.PlaceAtRest + EmberPlace(pose.Grip));
            ember.Scale = new(0.85f + 0.15f * pose.Wave(9));
        });
        MarkBone("Bone_Projectile", ember, ember.Origin);
        MarkBone("GrabAttacher", Hips, new(137, 150));
        PlaceSigns(crown: new(137, 100), above: 260);
    }

    // The poppy head stands upside down: the two halves of its crown are its feet. They never get far from the body.
    void AddFoot(string drawing, float at, float order, Func<Pose, Foot> foot)
    {
        var toes = Hinge(drawing, Hips, new(137, at), order, pose => 0.1f * foot(pose).X);
        AddRule(pose => toes.Spot += new Vector2(0.2f * foot(pose).X, Math.Clamp(foot(pose).Lift - pose.Y, -10, 20)));
    }

    // The ember's way: up over the bend of the stalk, and down to the head.
    static Vector2 EmberPlace(float share) => Down(Vector2.Lerp(stalkTip, root, share) - new Vector2(0, 130 * share * (1 - share))) - Down(new(41, 117));

    static Vector2 Down(Vector2 inDrawing) => inDrawing with { Y = -inDrawing.Y };

    public override float DrawingScale => 1 / 82f;
    public override float SpaceNeeded => 760;
    public override float Height => 380;

    public override Springiness Springiness { get; } = new(
        Body: new(6, 0.45f), Head: new(5, 0.35f), Arms: new(5, 0.35f), Hands: new(4, 0.3f), Tool: new(6, 0.5f));

    public override string DrawingOf(Part part, Pose pose) => part.Name switch
    {
        "torso" when pose.Cloth is Swollen or Burst => null,
        "torso-swollen" when pose.Cloth != Swollen => null,
        "ember" when pose.Grip >= 1 => null,
        "stalk" when pose.Cloth == Burst => null,
        "stalk" when pose.Grip is > 0.75f and < 1 => "stalk-short",
        _ => base.DrawingOf(part, pose),
    };
}
