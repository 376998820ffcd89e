/// Base for acting on the health of targets, which can be listed as health managers, characters or objects.
public abstract class HealthTargetActivable : ReferenceActivable
{
    public override Type[] CompatibleTypes => [.. ObjectOrComponent<HealthManagerGeneric>(), typeof(CustomBehavior)];

    protected void ActsOnHealth(Action<bool, HealthManagerGeneric> act)
    {
        ActsOn(act);
        ActsOnComponent<CustomBehavior>((activated, character) =>
        {
            if (character.HealthManager != null) act(activated, character.HealthManager);
        });
    }
}
