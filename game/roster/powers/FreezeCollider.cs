/// A circle that freezes everybody it reaches. When switched off, it goes back to its original size.
public class FreezeCollider : Behaviour
{
    CircleCollider colliderCircle;

    public float originalSize { get; private set; }

    public override void OnStart()
    {
        colliderCircle = Get<CircleCollider>();
        originalSize = colliderCircle.radius;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>().Is(out var character) && character.stateMachine.Is(out var machine)
            && machine.GetState(StateNames.Frozen) is not null) machine.TransitionTo(StateNames.Frozen);
    }

    public override void OnDisabled()
    {
        if (colliderCircle != null) colliderCircle.radius = originalSize;
    }
}
