using Tavik.Visual;

// How long the pole is, and where it falls. Level designers shape it; in play it stays as it was made.
public partial class RaskoSpecificTrigger
{
    /// Stored data hold the numbers.
    public enum FallingDirection { Right = 0, Left = 1 }

    public FallingDirection fallingDirection;
    public SceneObject rkPlatformFrieze;                // the drawn pole: a line with what is built along it
    public SceneObject[] rkButtonBackground = [];       // look to the side to which it falls
    public float platformLength = 60;                   // units
    public float exteriorPointOffset = 7.5f, mediumPointOffset = 22.5f;         // of the line's points: beyond its ends, and before them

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
