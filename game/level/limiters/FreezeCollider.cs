/// Freezes the characters that come into its circle. Switched off, the circle is as small again as it began.
public class FreezeCollider : Behaviour
{
    public CircleCollider colliderCircle { get; private set; }
    public float originalSize { get; private set; }

    public override void OnStart()
    {
        colliderCircle = Get<CircleCollider>();
        originalSize = colliderCircle.radius;
    }

    public override void OnDisabled()
    {
        if (colliderCircle != null) colliderCircle.radius = originalSize;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>().Is(out var character) && character.stateMachine != null) character.stateMachine.TransitionTo(StateNames.Frozen);
    }
}
