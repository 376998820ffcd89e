/// What level designers write on objects to change how characters take them.
public static class GroundTags
{
    public const string
        NoGround = "NoGround",                  // never carries anybody, and is a wall at any angle
        NotWall = "NotWall",                    // never a wall
        NoCrushKill = "NoCrushKill",            // squeezes nobody to death
        CliffCorner = "CliffCorner",            // marks a ledge; its x scale tells the side
        MovingPlatform = "MovingPlatform",      // isn't lost for a moment without contact
        AngularGround = "AngularGround",        // tilts or falls under whoever stands on it
        NoFullAngle = "NoFullAngle";            // those that walk on walls can't do it here
}
