/// On a camera that sees only what lies in front of the play: its picture becomes soft and is laid over the level's.
public class SoftForeground : Behaviour
{
    const int Share = 2;                    // its picture is smaller by this
    public float softness = 3;              // pixels of a picture 1080 high
    public Camera behind;                   // sees the rest; the two stay matched while it moves and changes its view
    public float from = -15;                // z of where the foreground begins

    Camera camera;

    /// The soft picture of this frame.
    public Picture Picture => camera.target;

    public override void OnWake()
    {
        camera = Get<Camera>();
        Match();
    }

    public override void OnLateFrame() => Match();

    void Match()
    {
        if (behind == null) return;
        camera.Enabled = behind.Enabled;
        camera.fieldOfView = behind.fieldOfView;
        camera.far = behind.near = MathF.Max(from - Transform.Position.Z, camera.near + 1);
    }

    public override void OnBeforeDraw()
    {
        var screen = Screen.Picture;
        int width = Math.Max(1, screen.Width / Share), height = Math.Max(1, screen.Height / Share);
        if (camera.target != null && camera.target.Width == width && camera.target.Height == height) return;
        DestroyNow(camera.target);
        camera.target = new Picture(width, height) { Name = "Foreground" };
    }

    public override void OnAfterDraw() => Blur.Apply(camera.target, softness * camera.target.Height / 1080f);

    public override void OnDestroyed() => DestroyNow(camera.target);
}
