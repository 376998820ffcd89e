/// Keeps the lower end of a character in the ground: he rises and sinks with the land, also into a ditch.
public class StaysInTheGround : Behaviour
{
    const float GroundSearchRange = 14;                         // units up and down
    const float VerticalSpeed = 30;                             // units a second, up or down

    public float half = 3;                                      // half the character's width, in units. He sinks to the lowest ground within it, or one end of him would stick out at an edge

    RigidBody body;

    public override void OnWake() => body = Get<RigidBody>();

    public override void OnPhysicsStep()
    {
        float land = float.Min(GroundHeightAt(-half), float.Min(GroundHeightAt(0), GroundHeightAt(half)));
        if (land != body.Position.Y && land < float.MaxValue) body.Position = body.Position with { Y = Approach(body.Position.Y, land, VerticalSpeed * Clock.Step) };
    }

    float GroundHeightAt(float aside) =>
        Physics.RayCast(body.Position + new Vector2(aside, GroundSearchRange / 2), -Vector2.UnitY, GroundSearchRange, LayerMask.Of(Layers.Ground), out var hit) ? hit.Point.Y : float.MaxValue;
}
