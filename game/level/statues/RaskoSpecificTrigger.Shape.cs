using Tavik.Visual;

// The length of the pole and the direction in which it falls. Level designers choose them; they don't change during play.
public partial class RaskoSpecificTrigger
{
    /// Stored data uses the numbers, so don't change them.
    public enum FallingDirection { Right = 0, Left = 1 }

    public FallingDirection fallingDirection;
    public SceneObject rkPlatformFrieze;                                // the drawing of the pole, built along a line
    public SceneObject[] rkButtonBackground = [];                       // drawings that face the side to which the pole falls
    public float platformLength = 60;                                   // units
    public float exteriorPointOffset = 7.5f, mediumPointOffset = 22.5f; // units from the ends of the pole to the line's outer and inner points

    BoxCollider platformCollider;

    public void ResizePlatform()
    {
        if (!rkPlatformFrieze.Is(out var frieze) || !frieze.Get<PolyLine2D>().Is(out var line) || !frieze.Get<MeshBuilderV3>().Is(out var builder)) return;
        platformCollider = rkPlatform.GetBelow<BoxCollider>(inactiveToo: true);
        (platformCollider.size, platformCollider.offset) = (platformCollider.size with { Y = platformLength }, platformCollider.offset with { Y = platformLength / 2 });
        float[] places = [-exteriorPointOffset, 0, mediumPointOffset, platformLength / 2, platformLength - mediumPointOffset, platformLength, platformLength + exteriorPointOffset];
        line.points = [.. places.Select(static place => new Polyline2DPoint(new(place, 0)))];
        builder.CompleteBuildMesh(false);
        foreach (var each in rkButtonBackground)
            if (each != null) each.Transform.LocalScale = each.Transform.LocalScale with { X = MathF.CopySign(each.Transform.LocalScale.X, fallingDirection == FallingDirection.Left ? 1 : -1) };
    }

    public void InversePlatform() => rkPlatform.Transform.LocalScale *= new Vector3(-1, 1, 1);
}
