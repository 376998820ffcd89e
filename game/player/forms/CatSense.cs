/// Left to itself, a cat that can't stop neither runs over an edge nor against a wall: it turns on its paws. Who steers it decides himself.
public static class CatSense
{
    const float Nose = 2, Reacts = 0.07f;                       // units ahead that it looks, and seconds of its way more
    const float Knee = 2.5f, Back = 5, Leap = 6;                // units: what is higher than a knee is a wall, and what it jumps down from without a thought
    const float Steep = 0.8f;

    public static void Heed(PlayerControllerCustom cat)
    {
        float way = cat.Facing, speed = cat.RigidB2D.Velocity.X * way;
        if (cat.inputHandler.data.horizontal != 0 || !cat.IsGrounded || cat.IsJumping || speed < 0) return;        // below 0 it has just turned
        var grounds = LayerMask.Of(cat.groundLayer, Layers.OnlyPlayerGround);
        float look = Nose + speed * Reacts;
        Vector2 paws = cat.GetRigidPosition(), ahead = new(way, 0);
        bool isWall = Physics.RayCast(paws + Knee * Footing.Up, ahead, look, grounds, out var wall, triggers: false) && !wall.Collider.UsesEffector && MathF.Abs(wall.Normal.X) > Steep;
        if (isWall || !Physics.RayCast(paws + new Vector2(way * look, 0) + Back * Footing.Up, -Footing.Up, Back + Leap, grounds, out _, triggers: false)) cat.FlipCharacter(false);
    }
}
