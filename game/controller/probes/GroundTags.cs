/// Tags that level designers put on objects to change how characters react to them.
public static class GroundTags
{
    public const string
        NoGround = "NoGround",                  // never carries anybody, and is a wall at any angle
        NotWall = "NotWall",                    // never a wall
        NoCrushKill = "NoCrushKill",            // squeezes nobody to death
        CliffCorner = "CliffCorner",            // marks where the ground drops: to the left if the x scale is above 0, to the right if it is below
        MovingPlatform = "MovingPlatform",      // stays in the list of grounds even while the character drops through it
        AngularGround = "AngularGround",        // tilts or falls under whoever stands on it
        NoFullAngle = "NoFullAngle";            // characters that walk on walls can't do so here
}
