/// A gust carries her: strongest as it begins.
public abstract class TransformationTransitionEagle : TransformationTransition
{
    public Vector3 forceToApply;
    public Curve curveForce;                                    // by its whole length over the time since it began: 1 at its end

    protected float Gust => transitionSince > 0 && curveForce is not null ? curveForce.At(transitionDuration / transitionSince) : 0;
}
