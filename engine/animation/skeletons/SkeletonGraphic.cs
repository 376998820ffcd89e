namespace Brondelix.Engine;

/// Shows a live skeleton on a canvas. The skeleton stands on the pivot of the object's rectangle.
public sealed class SkeletonGraphic : Graphic, IPosed
{
    public Skeleton? skeleton;
    public string skin = "";

    readonly Mesh mesh = new() { Name = "Skeleton" };
    SkeletonPose? pose;
    int drawnVersion;

    public SkeletonPose? Pose
    {
        get
        {
            if (skeleton == null) pose = null;
            else if (pose?.Skeleton != skeleton) (pose, drawnVersion) = (new(skeleton) { Skin = skin }, -1);
            return pose;
        }
    }

    /// Raised for each event of the skeleton's clips.
    public event Action<ClipEvent>? EventRaised;

    void IPosed.RaiseEvent(ClipEvent happening) => EventRaised?.Invoke(happening);

    public override Vector2 PreferredSize => ShownMesh.Bounds.Size.Flat() * Image.UnitsPerSpriteUnit;

    Mesh ShownMesh
    {
        get
        {
            if (Pose is not { } posed) mesh.Clear();
            else if (drawnVersion != posed.Version)
            {
                PoseMesh.Write(posed, mesh);
                drawnVersion = posed.Version;
            }
            return mesh;
        }
    }

    Matrix4x4 SkeletonToWorld => Matrix4x4.CreateScale(Image.UnitsPerSpriteUnit) * Transform.Matrix;

    private protected override Bounds ShownBounds => ShownMesh.Bounds.Transformed(SkeletonToWorld);

    internal override void Paint(Painter painter, float pixelsPerUnit)
    {
        if (color.A > 0 && ShownMesh.VertexCount > 0) painter.Draw(mesh, PaintMaterial, null, SkeletonToWorld, color);
    }
}
