/// Pushes characters away for a while when they touch it.
public class Bouncer : Behaviour
{
    public float bounceStrength;
    public float bounceDuration;                            // seconds
    public float maxYNormalizedValue = 1;                   // the part of an upward push beyond this turns into a sideways push
    // Overridden in content/things/Hazards.cs.
    public bool forceDirectionDependOnPosition = true;      // pushes away from this object; if off, along its up direction
    public bool isCollision;                                // reacts to solid contacts instead of trigger contacts
    public bool useLayerMask;
    public LayerMask mask;

    readonly List<Custom2DController> controllerInBounce = new();

    public override void OnEnabled() => controllerInBounce.Clear();

    public override void OnTriggerEnter(Contact contact)
    {
        if (!isCollision) TryBounce(contact.Other);
    }

    /// Characters who are still inside when the push ends are pushed again.
    public override void OnTriggerStay(Contact contact) => OnTriggerEnter(contact);

    public override void OnCollisionEnter(Contact contact)
    {
        if (isCollision) TryBounce(contact.Other);
    }

    void TryBounce(Collider other)
    {
        if (useLayerMask && !mask.Has(other.Layer) || !other.GetAbove<Custom2DController>().Is(out var character)) return;
        if (character.CanBounce() && !controllerInBounce.Contains(character)) Run(Push(character, DirectionTo(other.Transform.Position)));
    }

    Vector2 DirectionTo(Vector3 place)
    {
        var way = forceDirectionDependOnPosition ? Unit((place - Transform.Position).Flat()) : Transform.Up.Flat();
        float excess = way.Y - maxYNormalizedValue;
        return excess > 0 ? new(way.X + excess * Sign(way.X), maxYNormalizedValue) : way;
    }

    IEnumerator<Wait> Push(Custom2DController character, Vector2 direction)
    {
        controllerInBounce.Add(character);
        for (float start = Clock.Now; Clock.Now - start < bounceDuration && character != null;)
        {
            character.AddForceToRigidBody(direction * bounceStrength, false);
            yield return Wait.NextStep;
        }
        controllerInBounce.Remove(character);
    }
}
