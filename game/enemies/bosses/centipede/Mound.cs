/// A mound of turf around a character who sticks out of the ground. It moves along with him, and rises and sinks with the land.
public class Mound : Behaviour
{
    const float GroundSearchRange = 14;                         // units up and down

    float homeHeight;                                           // height over its parent

    public override void OnWake() => homeHeight = Transform.LocalPosition.Y;

    public override void OnLateFrame()
    {
        var above = Transform.Parent.Position.Flat() + new Vector2(0, GroundSearchRange / 2);
        if (Physics.RayCast(above, -Vector2.UnitY, GroundSearchRange, LayerMask.Of(Layers.Ground), out var hit))
            Transform.Position = Transform.Position with { Y = hit.Point.Y + homeHeight };
    }
}
