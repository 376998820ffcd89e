namespace Tavik.Visual;

/// A figure as large as a hero, on the ground below the middle of the view. It helps level designers to judge sizes, and is hidden during play.
public class FakePlayer : Behaviour
{
    public bool isCenter;                       // hangs in the middle of the view instead
    public float z = 0.1001f;
    public float distanceMax;                   // units from the middle of the view down to the ground, at most
    public LayerMask groundOnly;

    float distance;
    Renderer rd;

    public override void OnStart()
    {
        rd = Get<Renderer>();
        if (App.IsPlaying) Object.Active = false;
    }

    public override void OnFrame()
    {
        if (!Camera.Main.Is(out var camera)) return;
        var eye = camera.Transform.Position.Flat();
        Physics.RayCast(eye, -Vector2.UnitY, distanceMax, groundOnly, out Hit ground);
        if (!isCenter) distance = Vector2.Distance(eye, ground.Point);
        bool isShown = distance > 0 || isCenter;
        if (rd != null) rd.Enabled = isShown;
        if (isShown) Transform.SetWorld((isCenter ? eye : ground.Point).WithZ(z), Angles.PlaneRotation(Angles.OfDirection(ground.Normal) - 90));
    }
}
