/// Compares the life of its targets with a value.
public class LifePointSwitchCondition : ReferenceSwitchCondition
{
    public TavikMath.FloatConditionType conditionType;
    public float valueToCompare;

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(HealthManagerGeneric), typeof(Custom2DController), typeof(Reference)];

    public override void OnEnabled()
    {
        // Looks for the health manager on the object itself, not below it.
        SetTest<SceneObject>(target => LifePointCheck(target.Get<HealthManagerGeneric>()));
        SetTest<HealthManagerGeneric>(LifePointCheck);
        SetTest<Custom2DController>(character => LifePointCheck(character.HealthManager));
        base.OnEnabled();
    }

    /// <summary>
    /// A target without a health manager fails every comparison, even one that asks for low life.
    /// With `needAllToRespectCondition`, one such target is enough to keep the condition unmet.
    /// </summary>
    public bool LifePointCheck(HealthManagerGeneric health) => health != null && TavikMath.CompareValues(health.CurrentLife, valueToCompare, conditionType);
}
