/// A gust carries the hero while he changes into the bird or back.
public abstract class TransformationTransitionEagle : TransformationTransition
{
    public Vector3 forceToApply;
    public Curve curveForce;                                    // share of the force, read backwards: from the curve's end to its time 1

    protected float GustStrength => transitionSince > 0 && curveForce is not null ? curveForce.At(transitionDuration / transitionSince) : 0;
}
