/// Damages or heals its targets, or sets their health, both when activated and when deactivated.
public class LifeActivable : HealthTargetActivable
{
    public enum LifeActivableType { ApplyDamage = 0, ApplyHeal = 1, SetLifeTo = 2 }

    public LifeActivableType type;
    public bool forceEvenIfCannotReceiveDamage;
    public float value = 1;

    public override void OnEnabled()
    {
        ActsOnHealth(ApplyDamage);
        base.OnEnabled();
    }

    void ApplyDamage(bool activated, HealthManagerGeneric health)
    {
        if (type == LifeActivableType.ApplyHeal) health.ApplyHeal(value);
        else if (type == LifeActivableType.SetLifeTo) health.SetLifeTo(value);
        else if (forceEvenIfCannotReceiveDamage || !health.RefusesDamage) health.ApplyDamage(value, Object);
    }
}
