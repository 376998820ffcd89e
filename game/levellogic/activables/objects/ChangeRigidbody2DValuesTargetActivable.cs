/// Changes the mass, drag, gravity or constraints of bodies, with separate settings for activation and deactivation.
public class ChangeRigidbody2DValuesTargetActivable : ReferenceActivable
{
    public ChangeTransformRigidbodyRandom.ChangeRigidbody2DValues newValuesOnActivation = new(), newValuesOnDesactivation = new();

    public override Type[] CompatibleTypes => [.. ObjectOrComponent<RigidBody>(), typeof(CustomBehavior)];

    public override void OnEnabled()
    {
        ActsOnComponent<RigidBody>(ActivateRigidbodyChanges);
        ActsOn<CustomBehavior>((activated, character) => ActivateRigidbodyChanges(activated, character.RigidB2D));
        base.OnEnabled();
    }

    void ActivateRigidbodyChanges(bool activated, RigidBody body)
    {
        if (body != null) (activated ? newValuesOnActivation : newValuesOnDesactivation).ApplyChanges(body);
    }
}
