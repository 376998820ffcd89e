namespace Tavik.Visual;

/// Tells the art settings which `brownianMotion` makes the camera drift, so that they can change how it drifts.
public class BrownianMotionReference : Behaviour
{
    public BrownianMotion brownianMotion;
}
