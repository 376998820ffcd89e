namespace Tavik.Visual;

/// Moves an object along a line from its first point to its last, over and over.
public class AnimateFollowPolyline2D : Behaviour
{
    public PolyLine2D pathPolyline2D;
    public float speed = 1;                     // times a second that it runs along the whole line
    public float rotateSpeed = 6;               // how quickly the object turns to the direction of the line; 0: it doesn't turn

    Vector3[] path = [];
    float currentGlobalDistance, stepDistance, animationTime;

    public override void OnStart()
    {
        if (pathPolyline2D != null) path = pathPolyline2D.GetSmoothPointsWorldSpace();
        stepDistance = 1f / Math.Max(1, path.Length);
    }

    public override void OnEnabled() => animationTime = 0;

    public override void OnFrame()
    {
        if (path.Length < 2) return;
        animationTime += Clock.Delta * speed;
        currentGlobalDistance = stepDistance + animationTime % (1 - stepDistance);
        float at = currentGlobalDistance * path.Length;
        int i = Math.Clamp((int)at, 1, path.Length - 1);
        Transform.Position = Blend(path[i - 1], path[i], at - i);
        var up = (path[i - 1] - path[i]).Flat();
        if (rotateSpeed != 0 && !Same(up, Vector2.Zero))
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.PlaneRotation(Angles.OfDirection(up) - 90), float.Min(1, Clock.Delta * rotateSpeed));
    }
}
