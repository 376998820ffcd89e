/// A gust carries the hero: strongest as it begins.
public abstract class TransformationTransitionEagle : TransformationTransition
{
    public Vector3 forceToApply;
    public Curve curveForce;                                    // share of the force; the curve's input is `transitionDuration` / `transitionSince`, so 1 at the end

    protected float GustStrength => transitionSince > 0 && curveForce is not null ? curveForce.At(transitionDuration / transitionSince) : 0;
}
