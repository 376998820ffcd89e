namespace Brondelix.Engine;

/// What a camera does to its part of the target before it draws.
public enum CameraClear { Color, Nothing }

/// An eye on the world. It looks along its own +z.
public sealed class Camera : Behaviour
{
    public float depth;                             // higher ones draw later, on top
    public LayerMask mask = LayerMask.All;          // the layers it sees
    public CameraClear clear = CameraClear.Color;
    public Color background = Color.Black;
    public float near = 0.3f, far = 1000;           // clip planes, units from the camera
    public float fieldOfView = 60;                  // degrees from the lower to the upper edge
    public bool isFlat;                             // no perspective
    public float flatSize = 5;                      // half the height it sees without perspective, in units
    public Rect view = new(0, 0, 1, 1);             // its part of the target, in shares of it
    public Picture? target;                         // the screen, unless set
    public float aspect;                            // width over height; 0 takes that of its picture

    /// The first active camera whose object is tagged "MainCamera".
    public static Camera? Main => throw new NotImplementedException();

    /// In pixels.
    public Vector2 PixelSize => view.Size * (target != null ? target.Size : Screen.Size);

    public float Aspect => aspect > 0 ? aspect : PixelSize.X / PixelSize.Y;

    /// Pixels from the lower left of the screen; z is the distance from the camera.
    public Vector3 WorldToScreen(Vector3 point) => throw new NotImplementedException();
    public Vector3 ScreenToWorld(Vector3 point) => throw new NotImplementedException();

    /// 0 to 1 over its picture from the lower left; z is the distance from the camera.
    public Vector3 WorldToView(Vector3 point) => throw new NotImplementedException();
    public Vector3 ViewToWorld(Vector3 point) => throw new NotImplementedException();

    public bool Sees(Bounds bounds) => throw new NotImplementedException();
    public bool Sees(Vector3 center, float radius) => throw new NotImplementedException();

    /// Draws its picture now, hooks included, whether or not it is switched on.
    public void Draw() => throw new NotImplementedException();
}
