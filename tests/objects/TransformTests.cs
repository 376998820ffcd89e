public class TransformTests : GameTest
{
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-4f, $"expected {expected}, got {actual}");

    [Fact]
    public void ANewParentKeepsTheWorldPlacementThroughMirrorsAndTurns()
    {
        var parent = new SceneObject("hero").Transform;
        parent.SetLocal(new(3, 1, 0), Angles.PlaneRotation(30), new(-2, 2, 2));
        var child = new SceneObject("hand").Transform;
        child.SetLocal(new(5, 4, 2), Angles.PlaneRotation(70), new(1, 3, 1));
        child.Parent = parent;
        Near(new(5, 4, 2), child.Position);
        Near(new(1, 3, 1), child.WorldScale);
        Assert.Equal(70, child.Angle, 3);
        child.SetParent(null, keepWorld: false);
        Assert.NotEqual(5, child.Position.X, 1);
    }

    [Fact]
    public void AMirroredParentMirrorsPlaceTurnAndDirections()
    {
        var body = new SceneObject().Transform;
        var arm = new SceneObject("", body).Transform;
        arm.SetLocal(new(2, 1, 0), Angles.PlaneRotation(20), Vector3.One);
        body.LocalScale = new(-1, 1, 1);
        Near(new(-2, 1, 0), arm.Position);
        Assert.Equal(340, arm.Angle, 3);
        Near(Vector3.Transform(new(-1, 0, 0), Angles.PlaneRotation(-20)), arm.DirectionToWorld(Vector3.UnitX));
        Near(new(0.3f, 0.4f, 0), arm.PointToLocal(arm.PointToWorld(new(0.3f, 0.4f, 0))));
        Near(Vector3.UnitX, arm.DirectionToLocal(arm.DirectionToWorld(Vector3.UnitX)));
    }

    [Theory]
    [InlineData(0, 0, 350), InlineData(20, 0, 0), InlineData(10, 200, 80), InlineData(300, 45, 181)]
    public void AnglesComeBackAsWritten(float x, float y, float z)
    {
        var transform = new SceneObject().Transform;
        transform.LocalAngles = new(x, y, z);
        Near(new(x, y, z), transform.LocalAngles);
    }

    [Fact]
    public void ChildrenAreFoundByPathAndKeepTheirOrder()
    {
        var root = new SceneObject("root").Transform;
        var colliders = new SceneObject("Colliders", root).Transform;
        var physics = new SceneObject("PhysicCollider", colliders).Transform;
        var art = new SceneObject("Art", root).Transform;
        Assert.Same(physics, root.Find("Colliders/PhysicCollider"));
        Assert.Null(root.Find("Colliders/None"));
        art.SetAsFirstSibling();
        Assert.Same(art, root.Child(0));
        Assert.Throws<InvalidOperationException>(() => root.Parent = physics);
        root.DetachChildren();
        Assert.Equal(0, root.ChildCount);
        Assert.Equal(["root", "Art", "Colliders"], Scenes.Active.Roots.Select(each => each.Name));
    }
}
