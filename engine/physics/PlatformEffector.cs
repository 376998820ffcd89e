namespace Brondelix.Engine;

/// Makes the colliders of its object solid from above only: heroes jump up through them and land on them.
public sealed class PlatformEffector : Behaviour
{
    public bool oneWay = true;
    public float arc = 180;                 // degrees around up that are solid
    public float rotationalOffset;          // degrees by which the solid side is turned
}
