namespace Brondelix.Engine;

/// The place, depth, angle, scale or on/off switch of a scene object.
internal sealed class MovingObject(Transform target, TrackKind kind) : Moving
{
    protected override bool CannotBlend => kind == TrackKind.Switch;

    protected override Vector4 Read() => kind switch
    {
        TrackKind.Place => new(target.LocalPosition, 0),
        TrackKind.Depth => new(target.LocalPosition.Z, 0, 0, 0),
        TrackKind.Scale => new(target.LocalScale, 0),
        TrackKind.Turn => new(target.LocalAngle, 0, 0, 0),
        _ => new(target.Object.Active ? 1 : 0, 0, 0, 0),
    };

    protected override void Write(Vector4 value)
    {
        if (target == null) return;
        switch (kind)
        {
            case TrackKind.Place: target.LocalPosition = new(value.X, value.Y, target.LocalPosition.Z); break;
            case TrackKind.Depth: target.LocalPosition = target.LocalPosition with { Z = value.X }; break;
            case TrackKind.Scale: target.LocalScale = new(value.X, value.Y, target.LocalScale.Z); break;
            case TrackKind.Turn: target.LocalAngle = value.X; break;
            default: target.Object.Active = value.X > 0.5f; break;
        }
    }
}
