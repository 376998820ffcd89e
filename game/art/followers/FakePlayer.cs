namespace Tavik.Visual;

/// A figure as large as a hero that stands on the ground below the view, for makers to judge a level by. In play it is gone.
public class FakePlayer : Behaviour
{
    public bool isCenter;                       // it hangs in the middle of the view
    public float z = 0.1001f;
    public float distanceMax;                   // units down to the ground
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
        if (isShown) Transform.SetWorld((isCenter ? eye : ground.Point).At(z), Angles.Flat(Angles.OfDirection(ground.Normal) - 90));
    }
}
