namespace Tavik.Visual;

/// Marks the camera that the scene's look lets drift.
public class BrownianMotionReference : Behaviour
{
    public BrownianMotion brownianMotion;
}
