namespace Brondelix.Content;

public static class Jumps
{
    /// The longer the button is held, the higher the jump.
    public static JumpValues Rising(string name, float force, bool glides, float glide = 0.25f) => new()
    {
        name = name,
        jumpMinimumDuration = 0.1f,
        jumpMaximumDuration = 0.42f,
        jumpYForce = force,
        jumpForceDuringTime = Curve.Line(0, 1, 1, 0.2f),
        canGlide = glides,
        gravityRatioDuringGliding = glide,
    };
}
