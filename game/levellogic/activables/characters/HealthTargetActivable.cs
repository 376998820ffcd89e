/// Acts on the life of its targets, whether they are named by their health, their character or their object.
public abstract class HealthTargetActivable : ReferenceActivable
{
    public override Type[] CompatibleTypes => [.. ObjectsOr<HealthManagerGeneric>(), typeof(CustomBehavior)];

    protected void ActsOnHealth(Action<bool, HealthManagerGeneric> act)
    {
        ActsOn(act);
        ActsOnComponent<CustomBehavior>((activated, character) =>
        {
            if (character.HealthManager != null) act(activated, character.HealthManager);
        });
    }
}
