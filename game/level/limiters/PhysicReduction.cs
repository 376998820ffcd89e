namespace Tavik.Visual;

/// Makes a body heavier the farther it turns or drifts from its original position, so that nobody can move it far.
public class PhysicReduction : Behaviour, IChecked
{
    public float rotationLimit;                     // degrees to either side that add no weight
    public float rotationLimitPower;                // share of `maxMass` for each further degree
    public float positionLimit;                     // units of drift that add no weight; if 0, drifting never adds any
    public float positionLimitPower;                // share of `maxMass` for each further unit
    public float maxMass;                           // greatest mass that is added to the body's own
    [Needed] public RigidBody kinematicRigidbody2D; // drift is measured from this body

    RigidBody r2D;
    float rotOrigin, massOrigin;
    Vector2 posOrigin;

    Vector2 OffsetFromAnchor => r2D.Position - kinematicRigidbody2D.Position;

    public override void OnStart()
    {
        r2D = Get<RigidBody>();
        (posOrigin, rotOrigin, massOrigin) = (OffsetFromAnchor, r2D.Angle, r2D.Mass);
    }

    public override void OnPhysicsStep()
    {
        float turned = MathF.Abs(r2D.Angle - rotOrigin), drifted = Vector2.Distance(OffsetFromAnchor, posOrigin);
        float share = 0;
        if (turned > rotationLimit) share = (turned - rotationLimit) * rotationLimitPower;
        if (positionLimit > 0 && drifted > positionLimit) share = (drifted - positionLimit) * positionLimitPower;      // replaces the share for turning
        r2D.Mass = massOrigin + maxMass * Math.Clamp(share, 0, 1);
    }

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>();
}
