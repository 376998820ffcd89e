namespace Brondelix.Engine;

/// What a camera does to its part of the target before it draws.
public enum CameraClear { Color, Nothing }

/// An eye on the world. It looks along its own +z.
public sealed partial class Camera : Behaviour
{
    public float depth;                             // higher ones draw later, on top
    public LayerMask mask = LayerMask.All;          // the layers it sees
    public CameraClear clear = CameraClear.Color;
    public Color background = Color.Black;
    public float near = 0.3f, far = 1000;           // clip planes, units from the camera
    public float fieldOfView = 60;                  // degrees from the lower to the upper edge
    public bool isOrthographic;                     // without perspective
    public float orthographicHalfHeight = 5;        // half the height that it sees without perspective, in units
    public Rect view = new(0, 0, 1, 1);             // the part of the target that it fills; 0 to 1 from the lower left
    public Picture? target;                         // if empty, it draws to the screen
    public float aspect;                            // width divided by height; 0 uses that of its picture
    [NotStored] public Picture? backdrop;           // drawn behind everything else, instead of the background colour; may be painted over

    /// Whether nothing was in view when it last drew.
    public bool SawNothing { get; internal set; }

    internal int Slot = -1;                         // number of its bit in the results of the visibility test; -1 for none

    /// The first active camera whose object is tagged "MainCamera".
    public static Camera? Main
    {
        get
        {
            foreach (var camera in Cameras.All)
                if (camera.Tag == "MainCamera") return camera;
            return null;
        }
    }

    internal Picture Target => target != null ? target : Screen.Picture;

    /// Size of its part of the target, in pixels.
    public Vector2 SizeInPixels => view.Size * (target != null ? target.Size : Screen.Size);

    public float Aspect
    {
        get
        {
            if (aspect > 0) return aspect;
            var size = SizeInPixels;
            return size.Y > 0 ? size.X / size.Y : 1;
        }
    }

    internal override void JoinPlay() => Cameras.Add(this);
    internal override void LeavePlay() => Cameras.Remove(this);

    /// Draws its picture now, calling all hooks, even if the camera is switched off.
    public void Draw() => DrawingSystem.Draw(this);
}
