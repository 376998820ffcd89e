using Brondelix.Content;

/// A hero's body without any special tricks or drawings: it runs, jumps, glides and drops through platforms.
public static class Walker
{
    const float Drag = 10;                          // per second: the walker starts and stops within a quarter of a second

    public static SceneObject Body(int player)
    {
        var walker = SceneBuilding.Template("Walker").Tagged("Player").WithBody(width: 2.4f, height: 6.4f).With<WalkerMachine>();
        walker.Get<RigidBody>().Drag = Drag;
        Tune(walker.Get<Custom2DController>());
        walker.Get<Custom2DController>().playerIdInputs = player;
        return walker;
    }

    // If the button is held, a jump lasts 0.9 s and rises nearly two heroes high. If it is only tapped, the jump is about half as long and half as high.
    static void Tune(Custom2DController c)
    {
        c.isPlayer = true;
        c.uniquePlayerPrefabID = -1;
        (c.maxRunSpeedX, c.maxWalkSpeedX, c.maxSpeedY) = (26, 11, 60);
        (c.runSpeed, c.walkSpeed) = (c.maxRunSpeedX * Drag, c.maxWalkSpeedX * Drag);       // forces that bring the walker to the two speeds above, despite the drag
        c.xDirectionChangeMalusRatioJumps = 0.8f;
        (c.compensateSlopeRatio, c.compensateSlopeYRatio) = (1, 1);
        (c.customGravity, c.inversedGravity, c.maxSpeedRatio_GravityInertia) = (6, -6, 0.2f);
        c.jumpValues = [Jumps.Rising("Ground", 900, glides: false), Jumps.Rising("Double", 800, glides: true)];
    }
}
