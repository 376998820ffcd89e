/// A gust carries the hero. The gust is strongest at its start.
public abstract class TransformationTransitionEagle : TransformationTransition
{
    public Vector3 forceToApply;
    public Curve curveForce;                                    // share of the force. The curve is read backwards: the gust starts at large times, and ends at time 1

    protected float GustStrength => transitionSince > 0 && curveForce is not null ? curveForce.At(transitionDuration / transitionSince) : 0;
}
