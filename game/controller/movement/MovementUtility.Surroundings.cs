// Helps states to look around: for cliffs, corners and walls.
public static partial class MovementUtility
{
    /// Whether there is no ground below within this distance.
    public static bool CliffDetection(Vector2 origin, float distanceToCheck, LayerMask groundLayer, Quaternion rotation)
    {
        var down = Vector3.Transform(-Vector3.UnitY, rotation).Flat();
        return !Physics.LineCast(origin, origin + down * distanceToCheck, groundLayer, out _);
    }

    /// Turns the force diagonally up and forward if only one half of `hits` found ground:
    /// the second half while the character looks right, or the first half while it looks left.
    public static void CornerAngleHandling(LayerMask layerGround, in MouvementParameters p, List<Gap> hits, ref Vector2 bestForce)
    {
        if (hits.Count < 2) return;
        bool firstHalf = false, secondHalf = false;
        for (int i = 0; i < hits.Count; i++)
        {
            firstHalf |= hits[i].IsValid && i < hits.Count * 0.5f;
            secondHalf |= hits[i].IsValid && i >= hits.Count / 2;
        }
        bool looksRight = p.controller.GetSpriteDirection() > 0;
        if (secondHalf && !firstHalf && looksRight) bestForce = new(1, 1);
        if (firstHalf && !secondHalf && !looksRight) bestForce = new(-1, 1);
    }

    /// Finds the side on which something steep is in the way; 0 if there is none.
    public static void WallDetection(ref float wallDirection, Vector2 origin, float wallDetectionDistance, float maxAngle, float direction, LayerMask layerGround)
    {
        var there = origin + new Vector2(wallDetectionDistance * direction, 0);
        if (direction == 0 || VisibilityUtility.IsTargetVisible(origin, there, float.MaxValue, layerGround, out var hit)) wallDirection = 0;
        else if (MathF.Abs(TavikGeometry.AngleBetweenVector2(-hit.Normal, Vector2.UnitY)) > maxAngle) wallDirection = direction;
    }

    /// Lowers the drawn character on a slope, so that both feet reach the ground.
    public static void FootRecalibration(Custom2DController controller, float speedX, float maxAngle, float maxOffset, Transform graphics,
        float normalgraphicsOffset, float lastSlopeAngle)
    {
        if (!(lastSlopeAngle > 0)) return;
        const float fullAngle = 20, leastOffset = 0.1f, fullSpeed = 100, speed = 5;
        float offset = Math.Clamp((lastSlopeAngle / fullAngle + leastOffset) * Math.Clamp(1 - MathF.Abs(speedX) / fullSpeed, 0, 1), 0, maxOffset);
        var at = graphics.LocalPosition;
        graphics.LocalPosition = new(at.X, Blend(at.Y, normalgraphicsOffset - offset, Clock.Step * speed), 0);
    }

    /// Does nothing, because the tiger sticks to the ground by itself.
    public static void StickToGroundTiger(LayerMask layerGround, StateMachine stateMachine, CircleCollider[] circles, BoxCollider box) { }
}
