namespace Tavik.Visual;

/// Marks the camera that drifts if the scene's look says so.
public class BrownianMotionReference : Behaviour
{
    public BrownianMotion brownianMotion;
}
