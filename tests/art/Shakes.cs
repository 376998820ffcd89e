using Brondelix.Content;

/// Shakes look the same at any frame rate, and nothing keeps moving after them.
public class Shakes : ActorTest
{
    public Shakes() => new SceneObject("Mover").With<ObjectCurveMover>(m => (m.xChange, m.yChange, m.zChange) = (Curve.Constant(3), Curve.Constant(0), Curve.Constant(0)));

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void A_character_is_pushed_about(int framesASecond)
    {
        (actor.RigidB2D.Mass, actor.RigidB2D.Drag) = (1, 1);
        float before = actor.GetRigidPosition().X;
        ObjectCurveMover.MoveObject(actor, 0.5f, 20, false);
        GameLoop.RunFrames(framesASecond / 2, 1.0 / framesASecond);
        Assert.InRange(actor.GetRigidPosition().X - before, 5, 9);
        GameLoop.RunFor(8);
        before = actor.GetRigidPosition().X;
        GameLoop.RunFor(0.5);
        Assert.Equal(before, actor.GetRigidPosition().X, 0.05f);
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void A_bone_leaves_its_place_and_comes_back(int framesASecond)
    {
        var figure = new Skeleton { drawingScale = 1 };
        figure.AddBone("root");
        figure.AddBone("neck", "root", 1, 2);
        figure.AddBone("head", "neck", 0, 3);
        var shown = new SceneObject("Figure").With<SkeletonRenderer>(s => s.skeleton = figure).Get<SkeletonRenderer>();
        shown.Transform.LocalScale = new(-1, 1, 1);
        var tied = BoneObject.MakeAll(shown).Find("root/neck/head").Get<BoneObject>();
        var head = shown.Pose.FindBone("head");
        GameLoop.RunFrames(1);

        ObjectCurveMover.MoveBone(shown.Transform, tied, head, 1, 0.1f, false);
        GameLoop.RunFrames(framesASecond / 2, 1.0 / framesASecond);
        Assert.InRange(head.PlaceInSkeleton.X, 1 + 4, 1 + 5);               // the shake has moved `tied` by 9 units, and the bone follows half of the way
        Assert.Equal(5, head.PlaceInSkeleton.Y, 0.001f);
        GameLoop.RunFor(0.6);
        Assert.Equal(0, Vector2.Distance(new(1, 5), head.PlaceInSkeleton), 0.001f);
        Assert.Equal(0, Vector2.Distance(new(-1, 5), tied.Transform.Position.Flat()), 0.001f);
    }
}
