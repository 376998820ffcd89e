/// A gust carries the hero. The gust is strongest at its start.
public abstract class TransformationTransitionEagle : TransformationTransition
{
    public Vector3 forceToApply;
    public Curve curveForce;                                    // share of the force; the curve's input is `transitionDuration` / `transitionSince`, which falls to 1 at the end

    protected float GustStrength => transitionSince > 0 && curveForce is not null ? curveForce.At(transitionDuration / transitionSince) : 0;
}
