/// While the player doesn't steer, a cat that can't stop turns round before an edge or a wall.
public static class CatSense
{
    const float LookAhead = 2, ReactionTime = 0.07f;            // the cat looks `LookAhead` units ahead, plus the distance that it runs in `ReactionTime` seconds
    const float MaxStepHeight = 2.5f, GroundRayHeight = 5, MaxDrop = 6; // units: obstacles above `MaxStepHeight` are walls; the ray that looks for ground starts at `GroundRayHeight`; the cat runs off edges up to `MaxDrop` high
    const float WallSteepness = 0.8f;

    public static void TurnAtObstacles(PlayerControllerCustom cat)
    {
        float way = cat.Facing, speed = cat.RigidB2D.Velocity.X * way;
        if (cat.inputHandler.data.horizontal != 0 || !cat.IsGrounded || cat.IsJumping || speed < 0) return;        // a speed below 0 means that it has just turned
        var grounds = LayerMask.Of(cat.groundLayer, Layers.OnlyPlayerGround);
        float look = LookAhead + speed * ReactionTime;
        Vector2 paws = cat.GetRigidPosition(), ahead = new(way, 0);
        bool isWall = Physics.RayCast(paws + MaxStepHeight * Footing.Up, ahead, look, grounds, out var wall, triggers: false) && !wall.Collider.UsesEffector && MathF.Abs(wall.Normal.X) > WallSteepness;
        if (isWall || !Physics.RayCast(paws + new Vector2(way * look, 0) + GroundRayHeight * Footing.Up, -Footing.Up, GroundRayHeight + MaxDrop, grounds, out _, triggers: false)) cat.FlipCharacter(false);
    }
}
