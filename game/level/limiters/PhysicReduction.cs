namespace Tavik.Visual;

/// Makes a body the heavier the farther it turned or drifted from how it hung at first, so that nobody moves it far.
public class PhysicReduction : Behaviour, IChecked
{
    public float rotationLimit;                 // degrees either way that cost nothing
    public float rotationLimitPower;            // share of the most weight for each degree more
    public float positionLimit;                 // units of drift that cost nothing; 0: drifting never does
    public float positionLimitPower;            // share of the most weight for each unit more
    public float maxMass;                       // on top of its own
    [Needed] public RigidBody kinematicRigidbody2D;     // drift is measured from there

    RigidBody r2D;
    float rotOrigin, massOrigin;
    Vector2 posOrigin;

    Vector2 FromAnchor => r2D.Position - kinematicRigidbody2D.Position;

    public override void OnStart()
    {
        r2D = Get<RigidBody>();
        (posOrigin, rotOrigin, massOrigin) = (FromAnchor, r2D.Angle, r2D.Mass);
    }

    public override void OnPhysicsStep()
    {
        float turned = MathF.Abs(r2D.Angle - rotOrigin), drifted = Vector2.Distance(FromAnchor, posOrigin);
        float share = 0;
        if (turned > rotationLimit) share = (turned - rotationLimit) * rotationLimitPower;
        if (positionLimit > 0 && drifted > positionLimit) share = (drifted - positionLimit) * positionLimitPower;      // whatever its turn
        r2D.Mass = massOrigin + maxMass * Math.Clamp(share, 0, 1);
    }

    public IEnumerable<Mistake> Mistakes() => this.Needs<RigidBody>();
}
