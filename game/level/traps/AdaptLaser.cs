/// Stretches the lines and the collider of a beam from its starting points to its end.
public class AdaptLaser : Behaviour
{
    public Transform[] startTransform = [];                     // starting points, each with a line that runs along its local y axis
    public Transform target;
    public BoxCollider laserCollider;
    public bool updateByItself;
    public float laserSizeOffset;                               // units added to the length of the collider

    LineRenderer[] lineRend;
    bool followsTarget;

    public override void OnWake() => lineRend = Array.ConvertAll(startTransform, static start => start != null ? start.Get<LineRenderer>() : null);

    public override void OnStart() => followsTarget = updateByItself && Transform.GetComponentInParents<ThrowLaser>() == null;

    public override void OnLateFrame()
    {
        if (followsTarget) UpdateLaser();
    }

    public void UpdateLaser()
    {
        for (int i = 0; i < lineRend?.Length && target != null; i++)
            if (startTransform[i] != null) StretchToTarget(startTransform[i], lineRend[i]);
    }

    void StretchToTarget(Transform start, LineRenderer line)
    {
        var way = (target.Position - start.Position).Flat();
        float length = way.Length() / Transform.WorldScale.Y, reach = length + laserSizeOffset;
        if (line != null && line.Count > 0) line.SetPoint(line.Count - 1, new(0, length, 0));
        if (line != null && line.Count == 3) line.SetPoint(1, new(0, length / 2, 0));
        if (laserCollider != null) (laserCollider.size, laserCollider.offset) = (laserCollider.size with { Y = reach }, laserCollider.offset with { Y = reach / 2 });
        start.Rotation = target.Rotation = Angles.PlaneRotation(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90);
    }
}
