/// When this object touches a platform, the platform carries a chosen character or body along.
/// In the Underworld, a platform on which a hero's light lands carries him along in this way.
public class AttachToRegisterControllers : Behaviour
{
    public RigidBody attachedRigidbody;                 // the body to carry along, if there is no character
    public Custom2DController attachedController;
    public CollidingEnumerator colliderCheck;

    public override void OnEnabled()
    {
        colliderCheck.ExitCollidingEvent += OnCollideExit;
        colliderCheck.StartCollidingEvent += OnCollide;
    }

    public override void OnDisabled()
    {
        colliderCheck.ExitCollidingEvent -= OnCollideExit;
        colliderCheck.StartCollidingEvent -= OnCollide;
        if (attachedController != null) EventManager.SendMessage(attachedController, CustomMessage.RemoveFromAllRegisterController);
    }

    public void OnCollide(SceneObject collider)
    {
        if (!collider.Get<RegisterControllers>().Is(out var platform)) return;
        if (attachedController != null) platform.AddControllerOnPlatform(attachedController);
        else if (attachedRigidbody != null) platform.AddRigidbodyOnPlatform(attachedRigidbody);
    }

    public void OnCollideExit(SceneObject collider)
    {
        if (!collider.Get<RegisterControllers>().Is(out var platform)) return;
        if (attachedController != null) platform.RemoveControllerOnPlatform(attachedController);
        else if (attachedRigidbody != null) platform.RemoveRigidbodyOnPlatform(attachedRigidbody);
    }
}
